import { useEffect, useState } from 'react';
import { type DimensionValue, View } from 'react-native';
import { screenH } from '../core/screen';
import { appConfig } from '../core/settings';
import { onKeyboard } from '../platform/keyboard';
import { os } from '../platform/os';
import { WebPage } from './WebPage';
import type { PageMessageEvent } from './webPageProps';

interface WebviewProps {
  path: string;
  /** "course", a lesson's page, fills its parent; any other keeps clear of the keyboard. */
  type?: string;
  width?: DimensionValue;
  /** Of a lesson's page. */
  height?: DimensionValue;
  handleMessage?: (event: PageMessageEvent) => void;
}

const fullHeight = screenH - 80;

/** The provider of live classes is always asked over a secure connection. */
const pageAddress = (path: string) =>
  path.includes(appConfig.liveClassHost) ? path.replace(/^[^:]*:\/\//, 'https://') : path;

/** One web page within a screen. */
export function Webview({ path, type, width = '100%', height = '100%', handleMessage }: WebviewProps) {
  const [free, setFree] = useState(fullHeight);
  useEffect(
    () =>
      onKeyboard({
        shown: (keyboard) => os === 'android' && setFree(fullHeight - keyboard),
        hidden: () => setFree(fullHeight),
      }),
    [],
  );
  const page = <WebPage address={pageAddress(path)} onMessage={handleMessage} />;
  if (type !== 'course') return <View style={{ width, height: free, flexShrink: 1 }}>{page}</View>;
  return (
    <View style={{ flex: 1 }}>
      <View style={{ width, height }}>{page}</View>
    </View>
  );
}
