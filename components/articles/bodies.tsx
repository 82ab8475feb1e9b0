import { type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Article } from '../../services/articles';
import { Label } from '../Label';
import { loadedLater } from '../loading/loadedLater';
import { PressArea, type PressAreaProps } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { colors, font, size } from '../theme';

export interface BodyProps {
  item: Article;
  /** Leads to the article's page. Left out on that page itself, where the text stands whole. */
  onOpen?: () => void;
}

/** More lines than these only the article's page has. */
export const mostLines = 5;

/** For who can't see an article that has only pictures, or a video; the others are read by their text. */
const nameOf = ({ content, info_title, account_name }: Article) =>
  content ? undefined : info_title || account_name || '查看详情';

interface OpeningProps extends Pick<BodyProps, 'onOpen'>, Pick<PressAreaProps, 'holdsButtons' | 'accessibilityLabel'> {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What leads to the article's page, unless this is it. */
export const Opening = ({ onOpen, style, children, ...rest }: OpeningProps) =>
  onOpen ? (
    <PressArea {...rest} onPress={onOpen} style={style}>
      {children}
    </PressArea>
  ) : (
    <View style={style}>{children}</View>
  );

const PictureViewer = loadedLater(async () => (await import('../PictureViewer')).PictureViewer);

/** A text with pictures, each of which opens over the whole screen. */
export function ArticlePictures({ item, onOpen }: BodyProps) {
  const [viewed, setViewed] = useState<number>();
  const pictures = item.info_image.split(',').filter(Boolean);
  return (
    <>
      <Opening holdsButtons onOpen={onOpen} style={styles.body}>
        <Opening accessibilityLabel={nameOf(item)} onOpen={onOpen}>
          <Label numberOfLines={onOpen && mostLines} style={styles.text}>
            {item.content}
          </Label>
        </Opening>
        {pictures.length > 0 && (
          <View style={[styles.pictures, pictures.length > 2 && styles.spread]}>
            {pictures.map((address, place) => (
              <PressArea accessibilityLabel={`查看图片${place + 1}`} key={address} onPress={() => setViewed(place)}>
                <RemotePicture source={{ uri: address }} style={styles.picture} />
              </PressArea>
            ))}
          </View>
        )}
      </Opening>
      {viewed !== undefined && (
        <PictureViewer onClose={() => setViewed(undefined)} pictures={pictures} start={viewed} />
      )}
    </>
  );
}

/** A longer text by its title, with a small picture. */
export const ArticleText = ({ item, onOpen }: BodyProps) => (
  <PressArea onPress={onOpen} style={[styles.body, styles.row]}>
    <View style={styles.texts}>
      <Label numberOfLines={1} style={[styles.text, styles.title]}>
        {item.info_title}
      </Label>
      <Label numberOfLines={1} style={[styles.text, styles.summary]}>
        {item.content}
      </Label>
    </View>
    {!!item.info_image && <RemotePicture source={{ uri: item.info_image }} style={styles.thumbnail} />}
  </PressArea>
);

/** A video by its cover: it plays on the article's page. */
export const ArticleVideo = ({ item, onOpen }: BodyProps) => (
  <PressArea accessibilityLabel={nameOf(item)} onPress={onOpen} style={styles.body}>
    <Label numberOfLines={5} style={styles.text}>
      {item.content}
    </Label>
    <View style={styles.cover}>
      {!!item.cover_img && <RemotePicture source={{ uri: item.cover_img }} style={StyleSheet.absoluteFill} />}
      <View style={styles.shade}>
        <Image source={require('../../app/assets/images/course/videoPlayIcon.png')} style={styles.play} />
      </View>
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: size(16) },
  text: { fontSize: font(14), lineHeight: size(22), color: colors.text },
  pictures: { marginTop: size(10), flexDirection: 'row', flexWrap: 'wrap', gap: size(7) },
  spread: { justifyContent: 'space-between' },
  picture: { width: size(92), height: size(92), borderRadius: size(14), backgroundColor: colors.brandSoft },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  texts: { flex: 1, gap: size(6) },
  title: { fontWeight: 'bold' },
  summary: { fontSize: font(12), color: colors.textFaint },
  thumbnail: { width: size(64), height: size(64), borderRadius: size(8), backgroundColor: colors.brandSoft },
  cover: {
    width: size(311),
    height: size(180),
    marginTop: size(10),
    borderRadius: size(14),
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.dim,
  },
  play: { width: size(42), height: size(42) },
});
