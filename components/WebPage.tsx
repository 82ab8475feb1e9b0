import { WebView } from 'react-native-webview';
import { DefContents, Loading } from './defaultPages';
import { loadFailed, type WebPageProps } from './webPageProps';

/** A page in the phone's own web view. */
export const WebPage = ({ address, onMessage }: WebPageProps) => (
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
    renderError={() => <DefContents msg={loadFailed} />}
    renderLoading={() => <Loading />}
    source={{ uri: address }}
    startInLoadingState
  />
);
