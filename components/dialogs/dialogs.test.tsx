import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { modelShow, popupShow } from '../../core/messages';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { OverlayLayer } from '../shell/OverlayLayer';
import { sectionAt } from './AnswerMajorModal';
import { Dialog } from './Dialog';
import { EndOfTestModal } from './TestModals';
import { TipsModel } from './TipsModel';

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('the tips dialog above all screens closes at once and calls back 800 ms later', async () => {
  jest.useFakeTimers();
  await render(<OverlayLayer />);
  const [replaced, confirm] = [jest.fn(), jest.fn()];
  await act(async () => modelShow({ title: '第一个', onConfirm: replaced }));
  await act(async () => modelShow({ onConfirm: confirm }));
  expect(screen.queryByText('第一个')).toBeNull();
  expect(screen.getByText('提示文本')).toBeTruthy();
  expect(screen.queryByText('取消')).toBeNull();
  await press('确认');
  expect(screen.queryByText('确认')).toBeNull();
  await act(async () => jest.advanceTimersByTime(799));
  expect(confirm).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(1));
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(replaced).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a tap beside a popup closes it, one beside a dialog does not', async () => {
  await render(<OverlayLayer />);
  await act(async () => modelShow({}, <Label>对话框</Label>));
  expect(screen.queryByLabelText('收起')).toBeNull();
  await act(async () => popupShow(<Label>新版本</Label>));
  await fireEvent.press(screen.getByLabelText('收起'));
  expect(screen.queryByText('新版本')).toBeNull();
});

test('a double tap on what opens a popup leaves it open', async () => {
  await render(
    <>
      <PressArea onPress={() => popupShow(<Label>新版本</Label>)}>
        <Label>检查更新</Label>
      </PressArea>
      <OverlayLayer />
    </>,
  );
  const tap = { nativeEvent: { pageX: 100, pageY: 200 }, timeStamp: Date.now() };
  await fireEvent.press(screen.getByText('检查更新'), tap);
  await fireEvent.press(screen.getByLabelText('收起'), tap);
  expect(screen.getByText('新版本')).toBeTruthy();
});

function TwoWindows({ follow }: { follow: () => void }) {
  const [isFirst, setFirst] = useState(true);
  return (
    <>
      <Dialog visible={isFirst}>
        <PressArea accessibilityLabel="欢迎" onPress={() => setFirst(false)} />
      </Dialog>
      <Dialog visible={!isFirst}>
        <PressArea accessibilityLabel="新人专享" onPress={follow} />
      </Dialog>
    </>
  );
}

test('a double tap on a window that makes way for another does nothing there', async () => {
  const follow = jest.fn();
  await render(<TwoWindows follow={follow} />);
  const tap = { nativeEvent: { pageX: 50, pageY: 400 } };
  await fireEvent.press(screen.getByLabelText('欢迎'), tap);
  await fireEvent.press(screen.getByLabelText('新人专享'), tap);
  expect(follow).not.toHaveBeenCalled();
});

test("a screen's tips dialog calls back at once and closes where an action is missing", async () => {
  const [onClose, onConfirm] = [jest.fn(), jest.fn()];
  const { rerender } = await render(<TipsModel isOpened isShowCancelBtn onClose={onClose} onConfirm={onConfirm} />);
  await press('确认');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
  await press('取消');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('提醒')).toBeTruthy();
  await rerender(<TipsModel isOpened onClose={onClose} title="" />);
  expect(screen.queryByText('提醒')).toBeNull();
  await press('确认');
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('a test that is being handed in cannot be handed in again', async () => {
  const [close, confirm] = [jest.fn(), jest.fn()];
  await render(<EndOfTestModal isSubmit modalVisible testModalClose={close} testModalConfirm={confirm} />);
  await press('正在交卷');
  await press('再检查一下');
  expect(confirm).not.toHaveBeenCalled();
  expect(close).toHaveBeenCalledTimes(1);
});

test.each([
  [-60, -1],
  [0, 0],
  [249, 0],
  [251, 1],
  [9000, 2],
])('scrolled to %d, the pane shows the college at place %d', (y, place) => {
  expect(sectionAt([0, 300, 600], y)).toBe(place);
});
