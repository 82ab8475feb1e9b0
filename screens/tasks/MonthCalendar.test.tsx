import { fireEvent, render, screen } from '@testing-library/react-native';
import { MonthCalendar } from './MonthCalendar';

test('the earliest day can be chosen, the one before it not', async () => {
  const onDayPress = jest.fn();
  const calendar = (month: string) => (
    <MonthCalendar legend={[]} month={month} onDayPress={onDayPress} onMonthPress={() => {}} />
  );
  await render(calendar('2019-07-01'));
  await fireEvent.press(screen.getByLabelText('2019年07月31日'));
  expect(onDayPress).not.toHaveBeenCalled();
  await screen.rerender(calendar('2019-08-01'));
  await fireEvent.press(screen.getByLabelText('2019年08月01日'));
  expect(onDayPress).toHaveBeenCalledWith('2019-08-01');
});
