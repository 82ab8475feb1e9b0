import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appConfig } from '../../core/settings';
import { network } from '../../platform/network';
import { pictureSize } from '../../platform/pictureSize';
import { filterDom, filterInformationArticle, filterInterviewWithWidth } from './filters';

jest.mock('../../platform/pictureSize', () => ({ pictureSize: jest.fn(async () => ({ width: 800, height: 400 })) }));

test('a picture is fitted to the room, and found on the site of the question bank', async () => {
  await render(filterInterviewWithWidth('<img src="/statics/a.png" alt="图">', 200));
  await act(async () => {});
  const picture = screen.getByLabelText('图');
  expect(picture.props.source).toEqual({ uri: `${appConfig.staticFilesUrl}/tiku/statics//a.png` });
  expect(picture).toHaveStyle({ width: 200, aspectRatio: 2 });
});

test('a text that changes back to an earlier picture shows it at its size', async () => {
  const text = (name: string) => filterInterviewWithWidth(`<img src="${name}.png" alt="${name}">`, 200);
  await render(text('one'));
  for (const name of ['two', 'one']) {
    await screen.rerender(text(name));
    await act(async () => {});
    expect(screen.getByLabelText(name)).toHaveStyle({ width: 200 });
  }
});

test('a picture that does not load is named, and loaded once the network is back', async () => {
  const onReturn = jest.spyOn(network, 'onReturn');
  jest.mocked(pictureSize).mockRejectedValueOnce(new Error('404'));
  await render(filterDom('<p>甲<img src="b.png" alt="图"></p>'));
  await act(async () => {});
  expect(screen.getByText(/图加载失败/)).toBeOnTheScreen();
  await act(async () => onReturn.mock.calls[0]?.[0]());
  expect(screen.getByLabelText('图')).toBeOnTheScreen();
});

test("a tap on an article's picture hands over the article with a link for each", async () => {
  const onPicture = jest.fn();
  await render(filterInformationArticle('<p>甲</p><img src="c.png"><img src="d.png">', onPicture));
  const [, second] = screen.getAllByRole('button');
  if (second) await fireEvent.press(second);
  expect(onPicture).toHaveBeenCalledTimes(1);
  expect(onPicture.mock.calls[0]?.[0].match(/tvl-img:[^"]+/g)).toEqual(['tvl-img://c.png', 'tvl-img://d.png']);
});

test('a table is as large as the text around it', async () => {
  await render(filterDom('<p>甲</p><table><tr><td>乙</td></tr></table>', 18));
  for (const text of ['甲', '乙']) expect(screen.getByText(text)).toHaveStyle({ fontSize: 18 });
});

test('nothing gives an empty text, the number 0 does not', async () => {
  const { rerender } = await render(filterDom(null));
  expect(screen.toJSON()).toMatchObject({ type: 'Text', children: [] });
  await rerender(filterDom(0));
  expect(screen.getByText('0')).toBeOnTheScreen();
});
