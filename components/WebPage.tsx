import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { Loading } from './defaultPages';
import { LostPage } from './LostPage';
import type { WebPageProps } from './webPageProps';

/** A page in the phone's own web view. */
export function WebPage({ address, onMessage }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  return (
    <WebView
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      domStorageEnabled
      javaScriptEnabled
      mediaPlaybackRequiresUserAction={false}
      mixedContentMode="always"
      onError={({ nativeEvent }) => console.log(nativeEvent.description)}
      // Without a listener the page has nobody to post to, and its script fails.
      onMessage={(event) => onMessage?.(event)}
      ref={view}
      renderError={() => <LostPage onRetry={() => view.current?.reload()} />}
      renderLoading={() => <Loading />}
      source={{ uri: address }}
      startInLoadingState
    />
  );
}
