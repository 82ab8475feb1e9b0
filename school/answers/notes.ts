/*
 * Keeps a student's notes and describes knowledge points. Notes on questions and on points share
 * one list, study.notes, where the type and the id of the subject matter together identify a note.
 * Saving, deleting and paging all work on that pair, and pointDetail shows the student's note
 * beside the point it belongs to.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { findPoint, findQuestion, lessonVideo, type Point, shortVideo } from '../questions.ts';
import { reviewItem } from '../sets.ts';
import { type Note, pointAsked, questionAsked, type Study, studyOf } from '../study.ts';
import { timeText } from '../times.ts';

/**
 * The two values that note_type takes in requests, also stored as the type of each note.
 */
const onQuestion = 1;
const onPoint = 2;
const pageSize = 15;

/** What explains a knowledge point, by its difficulty: a part of a lesson, or a video from its beginning to its end. */
export const explained: Record<number, { video_url: string; start_time?: string; end_time?: string }> = {
  3: { video_url: shortVideo },
  4: { video_url: lessonVideo, start_time: '00:00:30', end_time: '00:00:40' },
};

/**
 * A level without an entry in explained gives null for the video, and a point without a note gives
 * an empty content.
 */
function pointDetail(study: Study, point: Point) {
  return {
    id: point.id,
    knowledge_name: point.name,
    chapter_name: point.chapter.name,
    level: point.level,
    exam_rate: point.examRate,
    knowledge_desc: point.text,
    video_info: explained[point.level] ?? null,
    content: study.notes.find(({ type, about }) => type === onPoint && about === point.id)?.text ?? '',
  };
}

/** One page of the notes of a kind on a subject, the newest first. */
function page(asked: Asked, type: number, details: (note: Note) => object) {
  const subject = asked.number('subject_id');
  const notes = studyOf(asked).notes.filter((note) => {
    // Looked up by the type of the page, not of the note. The same id may exist for both kinds, so
    // the test of note.type below is what keeps the other kind out.
    const about = type === onQuestion ? findQuestion(note.about) : findPoint(note.about);
    return note.type === type && about?.chapter.subject === subject;
  });
  // Sorting in place is fine here: filter has made a new array, and the order of study.notes stays
  // as it was.
  notes.sort((one, other) => other.time - one.time);
  // Pages count from 1: page 2 covers indexes 15 to 29, and 31 notes make 3 pages. A page past the
  // end is empty but still carries the totals.
  const from = (asked.number('page_num') - 1) * pageSize;
  return {
    total_count: notes.length,
    page_count: Math.ceil(notes.length / pageSize),
    question_note: notes.slice(from, from + pageSize).map((note) => ({
      id: note.id,
      content: note.text,
      update_time: timeText(note.time),
      relation_id: note.about,
      ...details(note),
    })),
  };
}

/** Notes on questions and on knowledge points, and the knowledge points themselves. */
export const notes: Answers = {
  '/app/Intelligent/saveQuestionNote': (asked) => {
    const study = studyOf(asked);
    const type = asked.number('note_type');
    const about = asked.number('relation_id');
    // Refused before anything is written, so no note is saved for an id that finds nothing.
    if (!(type === onQuestion ? findQuestion(about) : findPoint(about))) throw new Refusal('笔记的对象不存在');
    // There is one note for each type and id. Saving again replaces the text, source and time but
    // keeps the note's own id, and the new time moves it to the front of its list.
    const note = study.notes.find((other) => other.type === type && other.about === about);
    const written = { text: asked.text('content'), source: asked.optional('source_id'), time: Date.now() };
    if (note) Object.assign(note, written);
    else study.notes.push({ id: 800_001 + study.notes.length, type, about, ...written });
    return 1;
  },
  '/app/Intelligent/delQuestionNote': (asked) => {
    const study = studyOf(asked);
    const type = asked.number('note_type');
    const about = asked.number('relation_id');
    // Keeps every note that differs in type or in id, so only a match on both is removed. Deleting
    // a note that does not exist changes nothing and also answers 1.
    study.notes = study.notes.filter((note) => note.type !== type || note.about !== about);
    return 1;
  },
  '/app/Intelligent/MyNote/getQuestionList': (asked) =>
    page(asked, onQuestion, ({ about, source }) => ({
      qid: about,
      source_id: source,
      test_title: findQuestion(about)?.stem.replace(/<[^>]*>/g, ''),
    })),
  '/app/Intelligent/MyNote/getKnowledgeList': (asked) =>
    page(asked, onPoint, ({ about }) => ({ knowledge_id: about, knowledge_name: findPoint(about)?.name })),
  '/app/Intelligent/MyNote/getQuestionDetail': (asked) => ({
    detail_data: reviewItem(studyOf(asked), questionAsked(asked, 'question_id')),
  }),
  '/app/Intelligent/MyNote/getKnowledgeDetail': (asked) => ({
    detail_data: pointDetail(studyOf(asked), pointAsked(asked)),
  }),
  '/app/Intelligent/MyError/getKnowledgeDetail': (asked) => pointDetail(studyOf(asked), pointAsked(asked)),
  '/app/Intelligent/getKnowledgeDetail': (asked) => {
    const study = studyOf(asked);
    // Gives an array with one detail for each point of the question, unlike the handlers above,
    // which describe a single point.
    return questionAsked(asked, 'question_id').points.map((point) => pointDetail(study, point));
  },
};
