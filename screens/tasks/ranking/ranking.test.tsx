import { fireEvent, render, screen } from '@testing-library/react-native';
import { RankingList } from './RankingList';

const students = Array.from({ length: 10 }, (_, index) => ({
  user_phone: `1380000${1000 + index}`,
  max_continuity_count: 30,
  clock_in_count: 90,
}));

test('the ranking counts days in a row or in all, and hides the phone numbers of others', async () => {
  const ranking = { my_rank: { rank: 28, max_continuity_count: 3 }, rank: students, my_rank_table_2: {} };
  await render(<RankingList ranking={{ ...ranking, rank_table_2: students.slice(0, 4) }} />);
  screen.getByText('默认用户');
  screen.getByText('3天');
  screen.getByText('138*****003');
  screen.getByText('10');
  expect(screen.queryByText('03')).toBeNull();
  screen.getByLabelText('第3名');

  await fireEvent.press(screen.getByText('累计打卡'));
  expect(screen.getAllByText('90天')).toHaveLength(4);
  expect(screen.queryByText('我的排名')).toBeNull();
});

test('without students there is nothing at all', async () => {
  await render(<RankingList ranking={{ my_rank: {}, rank: [], rank_table_2: [] }} />);
  expect(screen.toJSON()).toBeNull();
});
