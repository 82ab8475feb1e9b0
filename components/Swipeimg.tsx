import { type ImageProps, StyleSheet } from 'react-native';
import { Carousel } from './Carousel';
import { PressArea } from './PressArea';
import { RemotePicture } from './RemotePicture';
import { colors, size } from './theme';

interface Banner {
  img?: string | null;
  url?: string | null;
  title?: string | null;
}

interface SwipeimgProps<B extends Banner> {
  imgList: readonly B[];
  /** "tk": a banner's picture is its `img`; else its `url`. */
  istype?: string;
  /** Seconds that each picture stays. */
  autoTime?: number;
  /** Turns forwards, or backwards. */
  isloop?: boolean;
  imgResizeMode?: ImageProps['resizeMode'];
  onDetail?: (banner: B) => void;
  marginTop?: number;
  /** Of the pictures, in the design. */
  height?: number;
  radius?: number;
  /** The name under which analytics counts its taps. */
  element?: string;
}

/** A picture carousel. */
export const Swipeimg = <B extends Banner>({
  imgList,
  istype,
  autoTime = 3,
  isloop = false,
  imgResizeMode = 'cover',
  onDetail,
  marginTop = 0,
  height = 90,
  radius = 8,
  element,
}: SwipeimgProps<B>) => (
  <Carousel
    count={imgList.length}
    draw={(page) => {
      const banner = imgList[page];
      const uri = istype === 'tk' ? banner?.img : banner?.url;
      return (
        <PressArea
          accessibilityLabel={banner?.title || `图片${page + 1}`}
          activeOpacity={0.5}
          element={element}
          onPress={() => banner && onDetail?.(banner)}
          style={[styles.page, { height: size(height) }]}
        >
          {!!uri && (
            <RemotePicture
              resizeMode={imgResizeMode}
              source={{ uri }}
              style={[styles.picture, { borderRadius: radius }]}
            />
          )}
        </PressArea>
      );
    }}
    isBackwards={!isloop}
    style={{ marginTop, height: size(height), borderRadius: radius }}
    turnsAfter={autoTime}
  />
);

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  picture: { width: size(345), height: '100%', backgroundColor: colors.brandSoft },
});
