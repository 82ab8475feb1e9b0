/*
 * Serves practice of one knowledge point and saves its progress in the student's study. Both
 * handlers build the key of the saved place with placeOf, so what testSave writes is stored under
 * the key that chapterAllTest passes on.
 */
import type { Answers } from '../asked.ts';
import { questionsOn } from '../mastery.ts';
import { practiceSet, recordOf } from '../sets.ts';
import { pointAsked, questionAsked, studyOf } from '../study.ts';
import { keepAnswer } from './practice.ts';

/**
 * Point 12 gives 'lesson 12'; the prefix sets these keys apart from bare ids in the same map.
 */
const placeOf = (point: string | number) => `lesson ${point}`;

/** Practice of a knowledge point that a lesson explains; it has a place of its own. */
export const lessonPractice: Answers = {
  '/app/LessonKnowledge/chapterAllTest': (asked) => {
    const point = pointAsked(asked);
    return practiceSet(studyOf(asked), placeOf(point.id), questionsOn(point), recordOf(point.chapter));
  },
  '/app/LessonKnowledge/testSave': (asked) => {
    const { collected, places } = studyOf(asked);
    // Only 'test' keeps an answer. Any other save_type changes the collection: testanswer 1 adds
    // the question with the current time, anything else removes it.
    if (asked.text('save_type') === 'test') keepAnswer(asked, asked.optional('answerImageUrl'));
    else if (asked.number('testanswer') === 1) collected.set(questionAsked(asked, 'qid').id, Date.now());
    else collected.delete(questionAsked(asked, 'qid').id);
    places.set(placeOf(pointAsked(asked).id), asked.number('id'));
    return 1;
  },
};
