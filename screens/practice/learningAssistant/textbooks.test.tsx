import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { registerRoutes } from '../../../core/navigation';
import { appStore, dispatch, getState } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { GetAdvertisement } from '../../../services/adverts';
import { Textbooks } from './Textbooks';

jest.mock('../../../services/adverts', () => ({ GetAdvertisement: jest.fn() }));
registerRoutes(['newGoodsDetail']);

const open = () =>
  render(
    <Provider store={appStore.getStore()}>
      <Textbooks />
    </Provider>,
  );
const slot = (text: string) => ({ ret: 200, data: { fomat_text: text } });
const banners = JSON.stringify({ data: { 3: { type: '3', value: '351', img: 'x.png' } } });

beforeEach(() => {
  startAnew();
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, majorId: 3 } } });
});

test("the current major's banner leads to its goods", async () => {
  jest.mocked(GetAdvertisement).mockResolvedValue(slot(banners));
  await open();
  await fireEvent.press(await screen.findByLabelText('配套教材'));
  expect(route()).toMatchObject({ name: 'newGoodsDetail', params: { goodsId: '351' } });
});

test.each([
  ['a broken slot', async () => slot('{'), '当前科目暂无配套教材！'],
  ['an empty slot', async () => slot('{}'), '当前科目暂无配套教材！'],
  ['no banner for the major', async () => slot(banners.replace('3', '4')), '当前科目暂无配套教材！'],
  ['a lost connection', () => Promise.reject(new Error('lost')), '当前科目暂无配套教材！'],
  ['a refusal', async () => ({ ret: 400 }), '当前科目暂无配套教材！'],
])('%s', async (_, answer, text) => {
  jest.mocked(GetAdvertisement).mockImplementation(answer as typeof GetAdvertisement);
  await open();
  await screen.findByText(text);
});
