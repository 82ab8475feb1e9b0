/*
 * Pins down the rules of a quiz that pops up over a video. `question` builds a record with just
 * the fields these rules read, and `play` feeds reported places through `followQuiz` and collects
 * the seconds that come due. Grouping, following and answering are tested apart from one another,
 * without a screen.
 */
import { answerWith, followQuiz, groupQuiz, isRight } from './quizRules';

const question = (id: number, popup_time: string, test_type = '1') => ({
  id,
  lesson_id: 1,
  popup_time,
  test_type,
  test_answer: 'AC',
});

test('questions of the same second come together; one without a time never comes', () => {
  // '0:0:5' and '00:00:05' both give second 5 and share a group in the order given, while '' and
  // '5' lack the three parts and are dropped.
  const groups = groupQuiz([
    question(1, '00:01:00'),
    question(2, '0:0:5'),
    question(3, '00:00:05'),
    question(4, ''),
    question(5, '5'),
  ]);
  expect(groups).toMatchObject([
    { second: 5, list: [{ id: 2 }, { id: 3 }] },
    { second: 60, list: [{ id: 1 }] },
  ]);
});

/** The seconds that are due at each of the reported places. */
function play(...places: number[]) {
  // The follower remembers the last second played, so each run needs a new one.
  const follow = followQuiz();
  const groups = groupQuiz(['00:00:00', '00:00:08', '00:00:09', '00:00:30'].map((time, id) => question(id, time)));
  return places.flatMap((place) => follow(place, groups)?.second ?? []);
}

// At double speed the report 9.9 passes both 8 and 9: it yields 8, and 9 waits for the report
// 10.9.
test.each([
  ['from its beginning, at double speed', [0.5, 1.5, 2.6, 4, 6, 7.9, 9.9, 10.9], [0, 8, 9]],
  ['on from a place', [2, 2.5, 3], []],
  ['leaping over a quiz', [1, 2, 20, 20.5], []],
  ['leaping to a quiz', [1, 30, 30.5], [30]],
  ['back over a quiz, which then comes again', [8.5, 9, 9.5, 3, 4, 5, 6, 7, 8], [8, 9, 8]],
])('a video that plays %s', (_, places, due) => {
  expect(play(...places)).toEqual(due);
});

test('one letter takes the place of another, several are added and taken back', () => {
  expect(answerWith(question(1, ''), 'A', 'B')).toBe('B');
  const several = question(1, '', '2');
  // The answer grows from '' to 'A' to 'AC', and the second tap on A leaves 'C'.
  expect(['A', 'C', 'A'].reduce((answer, letter) => answerWith(several, answer, letter as 'A'), '')).toBe('C');
  expect(isRight(several, 'CA')).toBe(true);
  expect(isRight(several, 'C')).toBe(false);
  expect(isRight({ ...several, test_answer: '' }, '')).toBe(false);
});
