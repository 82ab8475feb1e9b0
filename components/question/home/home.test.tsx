import { fireEvent, render, screen } from '@testing-library/react-native';
import { FocusPromoteView, NewPersonalRecordsView, SyncExercisesView } from './blocks';
import { membershipFor, offerText } from './membership';
import { QuestionBankTaskIconView } from './QuestionBankTaskIconView';

const right = (auth_code: number | string, auth_name = '') => ({ auth_code, auth_name, auth_status: 0 });
const tiles = [7, 8, 16].map((id) => ({ id, title: `功能${id}`, img: 'x.png' }));

test('a block offers the features that the rights list, granted or not', async () => {
  const onTile = jest.fn();
  await render(<NewPersonalRecordsView onTile={onTile} rights={[right('16'), right(7)]} tiles={tiles} />);
  expect(screen.queryByText('功能8')).toBeNull();
  screen.getByText('New');
  await fireEvent.press(screen.getByText('功能7'));
  expect(onTile).toHaveBeenCalledWith(tiles[0]);

  await render(<FocusPromoteView onTile={onTile} rights={[]} tiles={tiles} />);
  screen.getByText('集中提分');
  expect(screen.queryByText(/功能/)).toBeNull();
});

test('an advert stands before the learning assistant, which only shows with videos', async () => {
  const go = jest.fn();
  const advert = { id: 1, img: 'x.png', title: '活动' };
  const block = { goLearningAssistance: go, onTile: () => {}, rights: [], tiles };
  const { rerender } = await render(<SyncExercisesView {...block} learningHelperData={[]} rightLinkInfo={advert} />);
  expect(screen.queryByText('刷题技巧')).toBeNull();
  await fireEvent.press(screen.getByLabelText('活动'));
  expect(go).toHaveBeenLastCalledWith(advert);
  await rerender(<SyncExercisesView {...block} learningHelperData={[]} />);
  await fireEvent.press(screen.getByText('刷题技巧'));
  expect(go).toHaveBeenLastCalledWith();
  await rerender(<SyncExercisesView {...block} learningHelperData={null} />);
  expect(screen.queryByText('刷题技巧')).toBeNull();
});

test('the task icon needs the feature, and its dot an open task', async () => {
  const onTask = jest.fn();
  const icon = (volume: string, rights = [right(17, 'task')]) => (
    <QuestionBankTaskIconView questionBankTaskClick={onTask} rights={rights} taskVolume={volume} />
  );
  const { rerender } = await render(icon('2', []));
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(icon('2'));
  screen.getByTestId('open-tasks');
  await rerender(icon('0'));
  expect(screen.queryByTestId('open-tasks')).toBeNull();
});

test('the right names the membership, else the feature does', () => {
  const goods = (feature: 'OftenError' | 'IntelligentAtlasView', popType?: string) =>
    membershipFor(feature, popType).goodsId;
  const [vip, svip] = [goods('OftenError'), goods('IntelligentAtlasView', '3')];
  expect(vip).not.toBe(svip);
  expect([goods('IntelligentAtlasView', '1'), goods('OftenError', '2')]).toEqual([vip, svip]);
});

test.each([
  [{ market_type: '5', share_target_count: 3, after_discount_price: '99.00' }, '分享3人免费领VIP题库'],
  [{ market_type: 5, share_target_count: 0, after_discount_price: '99.90' }, '¥99.9  升级SVIP题库'],
  [{ market_type: 5, after_discount_price: 0 }, '升级智能题库'],
  [undefined, '升级智能题库'],
])('the offer %#', (sku, text) => expect(offerText(sku)).toBe(text));
