import { act, fireEvent, screen } from '@testing-library/react-native';
import { uploadPicture } from '../../../models/uploadPicture';
import { type PickedPicture, pickImageByCamera, pickImageByGalleryMany } from '../../../platform/pickers';
import { drawQuestions, toast } from '../drawQuestions';
import { question } from '../rules/fixture';
import { AnswerPhotos } from './AnswerPhotos';

jest.mock('../../../models/uploadPicture');
jest.mock('../../../platform/pickers');

const photo = (data: string, mime = 'image/jpeg'): PickedPicture => ({
  data,
  mime,
  path: `${data}.jpg`,
  size: 9,
  width: 3,
  height: 4,
});
const onChanged = jest.fn();
const pickFrom = async (row: string) => {
  await fireEvent.press(screen.getByLabelText('添加照片'));
  await fireEvent.press(screen.getByText(row));
};

async function drawAnswer(answer_image_url: string | null) {
  const { list } = await drawQuestions(
    (view) => <AnswerPhotos {...view} onChanged={onChanged} />,
    question({ test_type: '7', answer_image_url }),
    question({ test_type: '7' }),
  );
  return () => list.question(0)?.answer_image_url;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(uploadPicture).mockImplementation(async (_key, data) => `https://x/${data}`);
});

test.each([
  ['as many as there is room for', 'a,b', [photo('1'), photo('2')], 'a,b,https://x/1', '上传成功！'],
  ['only JPEG and PNG', '', [photo('1', 'image/gif'), photo('2', 'image/png')], 'https://x/2', '上传成功！'],
  ['nothing of another kind', 'a', [photo('1', 'image/gif')], 'a', '您有照片格式不支持，请使用jpg或png格式图片替换'],
])('the album adds %s', async (_, before, picked, after, said) => {
  jest.mocked(pickImageByGalleryMany).mockResolvedValue(picked);
  const photos = await drawAnswer(before);
  await pickFrom('从相册中选一张照片');
  expect(photos()).toBe(after);
  expect(toast()).toBe(said);
  expect(onChanged).toHaveBeenCalledTimes(before === after ? 0 : 1);
  expect(!!screen.queryByText('拍一张照片')).toBe(before === after);
});

test('when one upload fails none is added, and cancelling changes nothing', async () => {
  jest.mocked(pickImageByGalleryMany).mockResolvedValue([photo('1'), photo('2')]);
  jest.mocked(uploadPicture).mockRejectedValueOnce(new Error('提交失败'));
  const photos = await drawAnswer(null);
  await pickFrom('从相册中选一张照片');
  expect([photos(), toast()]).toEqual([null, '提交失败，请重新选择！']);

  jest.mocked(pickImageByCamera).mockRejectedValue(new Error('cancelled'));
  await fireEvent.press(screen.getByText('拍一张照片'));
  expect(photos()).toBeNull();
  expect(onChanged).not.toHaveBeenCalled();
});

test('a late photo lands on its question, beside what has changed there meanwhile', async () => {
  let arrive: (address: string) => void = () => {};
  jest.mocked(pickImageByCamera).mockResolvedValue(photo('1'));
  jest.mocked(uploadPicture).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const { list } = await drawQuestions(
    (view) => <AnswerPhotos {...view} />,
    question({ test_type: '7', answer_image_url: 'a,b' }),
    question({ test_type: '7' }),
  );
  await pickFrom('拍一张照片');
  screen.getByText('正在上传...');
  let isUp = false;
  void list.uploaded().then(() => {
    isUp = true;
  });
  await fireEvent.press(screen.getAllByLabelText('删除照片')[0] as never);
  await act(async () => list.show(1));
  expect(isUp).toBe(false);
  await act(async () => arrive('late'));
  expect(isUp).toBe(true);
  expect(list.held.get().questions.map((each) => each.answer_image_url)).toEqual(['b,late', undefined]);
});
