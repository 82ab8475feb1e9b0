/*
 * Gathers what stands in for content that is absent: an empty or failed page, a request to sign
 * in, a broken video, and signs that something loads. These pieces keep no data of their own;
 * texts and actions come in as props, and most texts have a default. `DefContents` and `NotLogIn`
 * share one button and one fallback picture, and `Loading` is `LoadingSign` laid over the screen.
 */
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { screenW } from '../core/screen';
import { picture } from '../core/settings';
import { Label } from './Label';
import { PressArea, reach } from './PressArea';
import { RemotePicture } from './RemotePicture';
import { colors, font, size } from './theme';
import { useSaid } from './useSaid';
import { patience } from './useWaitingSign';

/**
 * Used for a `type` without an entry in `pictures` and for the sign-in page. The paths are literal
 * because the bundler resolves each `require` at build time.
 */
const nothing = require('../app/assets/images/error/load-fail.png');

/**
 * `DefContents` looks its `type` up here. The keys are plain strings, so a misspelt one raises no
 * type error and just ends at the fallback picture.
 */
const pictures: Record<string, ImageSourcePropType> = {
  flkc: require('../app/assets/images/error/flkc.png'),
  live: require('../app/assets/images/error/emptyList.png'),
  ct: require('../app/assets/images/error/ct.png'),
  sc: require('../app/assets/images/error/sc.png'),
  order: require('../app/assets/images/error/order.png'),
  ptjc: require('../app/assets/images/error/ptjc.png'),
  noflow: require('../app/assets/images/nofolow.png'),
  zlzq: require('../app/assets/images/error/zlzq.png'),
  publicPlayBack: require('../app/assets/images/error/public_palyback.png'),
  publicPlayLive: require('../app/assets/images/error/public_live.png'),
  myAnswer: require('../app/assets/images/error/news.png'),
  failed: require('../app/assets/images/error/unplugged.png'),
};

/**
 * The picture is shown in any case, while the message and the button each depend on their own
 * props.
 */
interface DefContentsProps {
  /** What is missing, or that it "failed" to load; anything else shows the picture for nothing at all. */
  type?: string;
  /**
   * Null or undefined leaves the line out; an empty string still takes up its place with the
   * margin above.
   */
  msg?: string | null;
  /**
   * Has no effect without `goShoppingMall`, since a button that does nothing is not drawn.
   */
  btnName?: string | null;
  /**
   * Gets no arguments, so a function with optional parameters can be passed as it is.
   */
  goShoppingMall?: (() => void) | null;
}

/** Fills a page or a list that has nothing to show. */
export const DefContents = ({ type = '', msg, btnName, goShoppingMall }: DefContentsProps) => (
  <View style={styles.page}>
    <Image resizeMode="contain" source={pictures[type] ?? nothing} style={[styles.picture, styles.first]} />
    {msg != null && <Label style={[styles.text, styles.message]}>{msg}</Label>}
    {btnName != null && goShoppingMall && <PageButton onPress={goShoppingMall} text={btnName} />}
  </View>
);

/** Asks a signed-out user to sign in. */
export const NotLogIn = ({ info, goLogin }: { info?: string; goLogin?: () => void }) => (
  <View style={styles.page}>
    <Label style={[styles.text, styles.info]}>{info}</Label>
    <Image resizeMode="contain" source={nothing} style={[styles.picture, styles.second]} />
    <PageButton onPress={() => goLogin?.()} text="去登录" />
  </View>
);

/**
 * The arrow around `onPress` keeps the press event from the caller's function. The constant may
 * stand below the components that use it, because they read it only when they render.
 */
const PageButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressArea hitSlop={reach(size(30))} onPress={() => onPress()} style={styles.button}>
    <Label style={styles.buttonText}>{text}</Label>
  </PressArea>
);

/** Stands in for a video that failed to play. */
export const DefPlayerError = ({
  msg = '视频播放失败，老师被外星人抓走啦~',
  onBack,
}: {
  /**
   * Stands in one paragraph with the link text, parted from it by a wide space, so the two wrap
   * together and a tap on either goes back.
   */
  msg?: string;
  onBack?: () => void;
}) => (
  <View style={styles.page}>
    <Image resizeMode="contain" source={require('../app/assets/images/error/player.png')} style={styles.player} />
    <PressArea accessibilityRole="link" hitSlop={10} onPress={() => onBack?.()} style={styles.retry}>
      <Label style={styles.playerText}>
        {`${msg} \u3000`}
        <Label style={styles.link}>返回重试</Label>
      </Label>
    </PressArea>
  </View>
);

/** Lies over the whole screen while something loads or is being handed in. */
export function Loading({ bgColor, msg = '正在加载...', color }: LoadingSignProps & { bgColor?: string }) {
  // The hook follows a turned or resized window, which the fixed `screenW` of the styles does not.
  // The overlay is placed at its parent's top left corner, so it covers the screen only under a
  // parent that starts there.
  const { width, height } = useWindowDimensions();
  useSaid(msg, patience);
  return (
    <View role="status" style={[styles.over, { width, height, backgroundColor: bgColor }]}>
      <LoadingSign color={color} msg={msg} />
    </View>
  );
}

/**
 * `Loading` takes these too and passes `color` on even when it is undefined; the default in
 * `LoadingSign` then applies.
 */
interface LoadingSignProps {
  msg?: string;
  /** The text's, where it stands neither on a page by day nor on one by night. */
  color?: string;
}

/** Says that something loads, in the middle of its place. */
export const LoadingSign = ({ msg = '正在加载...', color = colors.muted }: LoadingSignProps) => (
  <View style={styles.loading}>
    <ActivityIndicator color={colors.brand} size="small" />
    <Label style={[styles.loadingText, { color }]}>{msg}</Label>
  </View>
);

/** A thin dashed line, `width` units of the design wide. */
export const DashedView = ({ width }: { width: number }) => (
  <RemotePicture
    resizeMode="stretch"
    source={{ uri: picture('/rn/app/icon/dashed.png') }}
    style={{ width: size(width), height: size(2) }}
  />
);

/**
 * Shares of `screenW` are worked out once, when the module loads. On a screen 375 wide the picture
 * is 210 by 134.4 and the button 150 by 30, with a radius of 15 that rounds its ends fully.
 */
const styles = StyleSheet.create({
  page: { width: '100%', alignItems: 'center' },
  picture: { width: 0.56 * screenW, height: 0.3584 * screenW },
  first: { marginTop: size(73) },
  second: { marginTop: 0.06 * screenW },
  text: { fontSize: font(12), color: colors.textFaint, textAlign: 'center' },
  message: { marginTop: size(15) },
  info: { marginTop: 0.12 * screenW },
  button: {
    width: 0.4 * screenW,
    height: 0.08 * screenW,
    marginTop: 20,
    borderRadius: 0.04 * screenW,
    backgroundColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(14), color: '#FFFFFF' },
  player: { width: '80%', height: 0.5 * screenW },
  retry: { marginTop: 20 },
  playerText: { fontSize: font(12), lineHeight: 20, color: '#6B6B6B', textAlign: 'center' },
  link: { fontSize: font(14), color: colors.brand },
  over: { position: 'absolute', top: 0, left: 0 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  loadingText: { fontSize: font(12) },
});
