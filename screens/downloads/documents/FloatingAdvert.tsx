import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { clickAdvData } from '../../../components/adverts/jump';
import { usePageAdverts } from '../../../components/adverts/usePageAdverts';
import { PressArea } from '../../../components/PressArea';
import { openAnswers } from '../../../components/prompts';
import { size } from '../../../components/theme';
import type { Id } from '../../../services/records';

/** The page that the adverts are written for. */
const categoryPage = 67;

/** Lies over a category of documents, where the school has an advert for it. */
export function FloatingAdvert({ categoryId }: { categoryId: Id }) {
  const { height } = useWindowDimensions();
  const advert = usePageAdverts(categoryPage, { infoId: categoryId, relation_type: '2' }).data?.fixedimg;
  if (!advert) return null;
  return (
    <PressArea
      accessibilityLabel={advert.title || '查看详情'}
      onPress={() => clickAdvData(advert, 'pdfDownload', (isAllowed) => openAnswers(isAllowed, '我的课程'))}
      style={[styles.place, { bottom: height / 4 }]}
    >
      <Image source={{ uri: advert.img }} style={styles.picture} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0 },
  picture: { width: size(54), height: size(54) },
});
