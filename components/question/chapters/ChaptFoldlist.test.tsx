/*
 * Checks the chapter list through its texts, as a user would press and read it. One list of two
 * chapters goes through opening, switching and closing, with mock callbacks that show which
 * chapter and code each button hands on. A second list checks how ratings turn into stars.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Chapter } from '../../../services/questions';
import { ChaptFoldlist } from './ChaptFoldlist';

/**
 * The defaults hold the rating cases too: diff 0 gives one star, exam_rate 7 is cut to five, and
 * the string '2' gives two.
 */
const chapter = (fields: Partial<Chapter>): Chapter => ({
  id: 1,
  chapter_name: '存货',
  doescount: 3,
  testcount: 20,
  diff: 0,
  exam_rate: 7,
  important_degree: '2',
  errorcount: 2,
  collectcount: 1,
  chaptertest_id: 0,
  sections: [],
  ...fields,
});
const section = { id: 5, chapter_id: 1, section_name: '确认', chapter_name: '存货', does_count: 0, total_count: 9 };
const divided = chapter({ hassection: true, sections: [section] });
/**
 * It claims sections but has none, and its chaptertest_id is null, so neither the section button
 * nor the clear button may show. In the chapter above, the id 0 still counts as one.
 */
const plain = chapter({ id: 2, chapter_name: '固定资产', hassection: true, sections: [], chaptertest_id: null });

test('one chapter at a time is open, with the buttons that it has a use for', async () => {
  const goChptest = jest.fn();
  const showModal = jest.fn();
  await render(
    <ChaptFoldlist clearChapterInfo={() => {}} goChptest={goChptest} list={[divided, plain]} showModal={showModal} />,
  );
  // No press on a card comes first, because the list starts with its first chapter open.
  await fireEvent.press(screen.getByText('分节练习'));
  expect(showModal).toHaveBeenCalledWith(divided);
  screen.getByText('清空记录');

  await fireEvent.press(screen.getByText('固定资产'));
  expect(screen.queryByText('分节练习')).toBeNull();
  expect(screen.queryByText('清空记录')).toBeNull();
  await fireEvent.press(screen.getByText('背题模式'));
  expect(goChptest).toHaveBeenCalledWith('5', plain);

  // A second press on the open chapter closes it and opens no other.
  await fireEvent.press(screen.getByText('固定资产'));
  expect(screen.queryByText('背题模式')).toBeNull();
});

test('a rating shows one to five stars', async () => {
  await render(<ChaptFoldlist clearChapterInfo={() => {}} goChptest={() => {}} list={[plain]} showModal={() => {}} />);
  for (const stars of ['★', '★★★★★', '★★']) screen.getByText(stars);
});
