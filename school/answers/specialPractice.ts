/*
 * Offers a subject's questions grouped by section, and by single points within a section. The list
 * hands out a chapter_id made from the subject, and later requests send it back so that
 * subjectOfSpecial can find the subject again. The place where practice stands is kept in
 * study.places under a key for section and subject or for a point, and clearing has to remove the
 * same keys.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { findPoint, questionsOf } from '../questions.ts';
import { practiceSet } from '../sets.ts';
import {
  placeOfPoint,
  placeOfSection,
  specialChapter,
  specialSectionAsked,
  specialSections,
  subjectOfSpecial,
} from '../special.ts';
import { answered, studyOf } from '../study.ts';

/** The questions of the section that was asked for, in the subject that its chapter tells. */
function questionsAsked(asked: Asked) {
  const questions = questionsOf(subjectOfSpecial(asked.number('chapter_id')));
  return questions.filter(specialSectionAsked(asked).holds);
}

export function specialSet(asked: Asked) {
  const chapter = asked.number('chapter_id');
  // The key holds the subject as well, so the same section has a place of its own in each subject.
  const place = placeOfSection(specialSectionAsked(asked), subjectOfSpecial(chapter));
  return practiceSet(studyOf(asked), place, questionsAsked(asked), chapter);
}

/** Practice by what it trains, and the points that are easily confused. */
export const specialPractice: Answers = {
  '/app/ChapterTest/getSpecialChapterInfo': (asked) => {
    const study = studyOf(asked);
    const subject = asked.number('subject_id');
    const questions = questionsOf(subject);
    if (questions.length === 0) throw new Refusal('当前科目没有专项练习');
    // The counts are taken afresh from the answers, and a question held by several sections counts
    // in each of them.
    return {
      sections: specialSections.map((section) => ({
        id: section.id,
        chapter_id: specialChapter(subject),
        section_name: section.name,
        section_desc: section.about,
        is_special: section.byPoint,
        does_count: answered(study, questions.filter(section.holds)),
        total_count: questions.filter(section.holds).length,
      })),
    };
  },
  '/app/ChapterTest/getConfusionPointList': (asked) => {
    const study = studyOf(asked);
    const questions = questionsAsked(asked);
    // Points are compared as objects, not by id, so questions must share the same point object to
    // be grouped. A question with two points counts under both, and the totals can add up to more
    // than the number of questions.
    return [...new Set(questions.flatMap(({ points }) => points))].map((point) => {
      const own = questions.filter(({ points }) => points.includes(point));
      return {
        id: point.id,
        knowledge_name: point.name,
        knowledge_desc: point.text,
        does_count: answered(study, own),
        total_count: own.length,
      };
    });
  },
  '/app/ChapterTest/viewConfusionPointTest': (asked) => {
    const point = findPoint(asked.number('point_id'));
    if (!point) throw new Refusal('没有这个易混点');
    const questions = questionsAsked(asked).filter(({ points }) => points.includes(point));
    return practiceSet(studyOf(asked), placeOfPoint(point), questions, asked.number('chapter_id'));
  },
  '/app/SpecialTest/clearRecord': (asked) => {
    const study = studyOf(asked);
    // Several sections may come at once: '1,3' becomes [1, 3]. Ids that match no section are
    // ignored.
    const chosen = asked.text('section_id').split(',').map(Number);
    const subject = subjectOfSpecial(asked.number('chapter_id'));
    for (const section of specialSections.filter(({ id }) => chosen.includes(id))) {
      study.places.delete(placeOfSection(section, subject));
      // Answers are kept by question, so those shared with another section disappear there too.
      // The record of tries stays.
      for (const question of questionsOf(subject).filter(section.holds)) {
        study.answers.delete(question.id);
        // A section practised by point has left a place for each point besides its own.
        if (section.byPoint) for (const point of question.points) study.places.delete(placeOfPoint(point));
      }
    }
    return 1;
  },
};
