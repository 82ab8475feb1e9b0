import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { ComingPage } from './ComingPage';
import { LostPage } from './LostPage';
import type { WebPageProps } from './webPageProps';

/** A page in the phone's own web view. */
export function WebPage({ address, onMessage }: WebPageProps) {
  const [turn, setTurn] = useState(0);
  const openAnew = () => setTurn((before) => before + 1);
  return (
    <WebView
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      domStorageEnabled
      javaScriptEnabled
      key={turn}
      mediaPlaybackRequiresUserAction={false}
      // A phone that needs its memory for another app ends the page, and leaves a blank one.
      onContentProcessDidTerminate={openAnew}
      onError={({ nativeEvent }) => console.log(nativeEvent.description)}
      // Without a listener the page has nobody to post to, and its script fails.
      onMessage={(event) => onMessage?.(event)}
      onRenderProcessGone={openAnew}
      renderError={() => <LostPage onRetry={openAnew} />}
      renderLoading={() => <ComingPage />}
      source={{ uri: address }}
      startInLoadingState
    />
  );
}
