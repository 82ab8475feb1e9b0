import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { getState } from '../../../core/store';
import { network } from '../../../platform/network';
import { InlineVideo } from '../../../player/InlineVideo';
import type { VideoHandle } from '../../../player/videoProps';
import type { GoodsImage } from '../../../services/goodsDetail';

/** Until the school has pictures of the goods. */
const places: GoodsImage[] = ['video', 'image', 'image', 'image', 'image'].map((type) => ({ type, img: '' }));

/** The goods in pictures, one at a time, perhaps with a video. */
export function HeaderSwiper({ images }: { images: GoodsImage[] }) {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  const items = images.length > 0 ? images : places;
  const page = { width, height: width };
  return (
    <View style={page}>
      <ScrollView
        horizontal
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {items.map((item, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture is its place.
          <View key={place} style={page}>
            {item.type === 'video' && item.videoPosterUrl ? (
              <Video isShown={place === shown} item={item} />
            ) : (
              <Image resizeMode="stretch" source={{ uri: item.img }} style={styles.whole} />
            )}
          </View>
        ))}
      </ScrollView>
      <Label
        accessibilityLabel={`第${shown + 1}张，共${items.length}张`}
        style={[styles.count, items[shown]?.type === 'video' && styles.aboveControls]}
      >
        {shown + 1}/{items.length}
      </Label>
    </View>
  );
}

/** A live room that opened the goods is still heard below them. */
const isInLesson = () => getState().router.routes.some(({ routeName }) => routeName === 'LiveWebview');

/**
 * It starts by itself where that costs nothing and nobody listens to a lesson, else with a tap on its cover. Once left for
 * a picture, it stands still.
 */
function Video({ item, isShown }: { item: GoodsImage; isShown: boolean }) {
  const [isStarted, setStarted] = useState(false);
  useEffect(() => {
    if (isInLesson()) return;
    network.kind().then((kind) => kind === 'wifi' && setStarted(true), console.log);
  }, []);
  const video = useRef<VideoHandle>(null);
  useEffect(() => {
    if (!isShown) video.current?.pause();
  }, [isShown]);
  if (isStarted) {
    return <InlineVideo autoPlay inlineOnly isCovered={!isShown} ref={video} style={styles.video} url={item.img} />;
  }
  return (
    <PressArea accessibilityLabel="播放视频" onPress={() => setStarted(true)} style={styles.video}>
      <Image resizeMode="cover" source={{ uri: item.videoPosterUrl }} style={styles.whole} />
      <View style={styles.play}>
        <IconFont color="#FFFFFF" name="san-bofanganniu" size={44} />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%', backgroundColor: colors.line },
  video: { width: '100%', height: '100%' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  aboveControls: { bottom: size(50) },
  count: {
    position: 'absolute',
    right: size(15),
    bottom: size(15),
    paddingHorizontal: size(10),
    borderRadius: size(10),
    fontSize: font(11),
    lineHeight: size(20),
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    overflow: 'hidden',
  },
});
