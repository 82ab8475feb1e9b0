import { act, render, screen } from '@testing-library/react-native';
import { View as MockView } from 'react-native';
import { screenH } from '../core/screen';
import { appConfig } from '../core/settings';
import * as keyboard from '../platform/keyboard';
import { Webview } from './Webview';
import type { WebPageProps } from './webPageProps';

jest.mock('../platform/os', () => ({ os: 'android' }));
jest.mock('./WebPage', () => ({
  WebPage: ({ address }: WebPageProps) => <MockView accessibilityLabel={address} />,
}));

test('live classes come over a secure connection, and a page keeps clear of the keyboard', async () => {
  const listen = jest.spyOn(keyboard, 'onKeyboard').mockReturnValue(() => {});
  const live = `${appConfig.liveClassHost}/room?next=http://example.com`;
  await render(<Webview path={`http://${live}`} />);
  const { parent } = screen.getByLabelText(`https://${live}`);
  await act(async () => listen.mock.lastCall?.[0].shown(300));
  expect(parent).toHaveStyle({ height: screenH - 380 });
  await act(async () => listen.mock.lastCall?.[0].hidden());
  expect(parent).toHaveStyle({ height: screenH - 80 });

  await screen.rerender(<Webview path="http://example.com/shop" type="course" />);
  expect(screen.getByLabelText('http://example.com/shop')).toBeTruthy();
});
