import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { currentToast } from '../core/messages/toast';
import { askGalleryPermission, checkGalleryPermission } from '../platform/permissions';
import { type PickedPicture, pickImageByGalleryMany } from '../platform/pickers';
import { PictureRow } from './PictureRow';
import type { FormPicture } from './pictureUpload';

jest.mock('../platform/pictureSize', () => ({ pictureSize: async () => ({ width: 750, height: 1294 }) }));
jest.mock('../platform/os', () => ({ os: 'android' }));
jest.mock('../platform/permissions');
jest.mock('../platform/pickers');

const pictures = (...paths: string[]): PickedPicture[] =>
  paths.map((path) => ({
    path,
    data: path,
    mime: path.endsWith('gif') ? 'image/gif' : 'image/png',
    size: 9,
    width: 3,
    height: 4,
  }));
const shown = () => screen.queryAllByLabelText(/^已选图片/).map(({ props }) => props.source.uri);
const add = (...paths: string[]) => {
  jest.mocked(pickImageByGalleryMany).mockResolvedValue(pictures(...paths));
  return fireEvent.press(screen.getByLabelText('上传图片'));
};

function Form(rules: Omit<Parameters<typeof PictureRow>[0], 'pictures' | 'onChange'>) {
  const [held, setHeld] = useState<readonly FormPicture[]>([]);
  return <PictureRow {...rules} onChange={setHeld} pictures={held} />;
}

test('a form takes pictures up to its limit, and gives them back one by one', async () => {
  await render(<Form limit={3} />);
  await add('a', 'b.gif');
  expect(currentToast.get()?.msg).toBe('您有照片格式不支持，请使用jpg或png格式图片替换');
  await add('b', 'c', 'd');
  expect(shown()).toEqual(['a', 'b', 'c']);
  expect(screen.queryByLabelText('上传图片')).toBeNull();
  await fireEvent.press(screen.getAllByLabelText('删除图片')[1] as never);
  expect(shown()).toEqual(['a', 'c']);
  await add('e');
  expect(shown()).toEqual(['a', 'c', 'e']);
});

test('a form may take a whole pick, although it makes more than the limit', async () => {
  await render(<Form limit={2} takesWholePick />);
  await add('a');
  await add('b', 'c');
  expect(shown()).toEqual(['a', 'b', 'c']);
  expect(screen.queryByLabelText('上传图片')).toBeNull();
});

test('an Android phone is told what the album is for before it is opened', async () => {
  jest.mocked(pickImageByGalleryMany).mockClear();
  jest.mocked(checkGalleryPermission).mockResolvedValue(false);
  await render(<Form inOnePick purpose="需要相册权限" />);
  await add('a');
  await fireEvent.press(screen.getByText('拒绝'));
  expect(pickImageByGalleryMany).not.toHaveBeenCalled();
  expect(askGalleryPermission).not.toHaveBeenCalled();
  await add('a');
  await fireEvent.press(screen.getByText('接受'));
  // Without that, it would be told anew each time.
  expect(askGalleryPermission).toHaveBeenCalled();
  expect(shown()).toEqual(['a']);
  expect(screen.queryByLabelText('上传图片')).toBeNull();
});

test('large tiles tell the number of the next picture, and open', async () => {
  await render(<Form limit={3} look="counted" />);
  screen.getByText('0/3');
  await add('a', 'b');
  screen.getByText('3/3');
  await fireEvent.press(screen.getByLabelText('已选图片2'));
  await fireEvent.press(screen.getByLabelText('图片2'));
  expect(screen.queryByLabelText('图片2')).toBeNull();
});
