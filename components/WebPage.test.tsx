import { act, render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebPage } from './WebPage';

const mockOpen = jest.fn<void, [WebViewProps]>();
jest.mock('react-native-webview', () => {
  const { useState } = jest.requireActual<typeof import('react')>('react');
  return {
    WebView(props: WebViewProps) {
      useState(() => mockOpen(props));
      return null;
    },
  };
});

test('a page that the phone has ended to free its memory opens anew', async () => {
  await render(<WebPage address="https://live.example/1" />);
  for (const end of ['onContentProcessDidTerminate', 'onRenderProcessGone'] as const) {
    await act(async () => mockOpen.mock.lastCall?.[0][end]?.({} as never));
  }
  expect(mockOpen).toHaveBeenCalledTimes(3);
});
