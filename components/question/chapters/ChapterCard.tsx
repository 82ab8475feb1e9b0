/*
 * Draws the card of one chapter: its name and progress above three ratings in stars. The card
 * holds no state; the list tells it whether it is open and takes its presses. Its height is fixed
 * and exported with the margins included, because the list computes row positions from it instead
 * of measuring.
 */
import { StyleSheet, View } from 'react-native';
import type { Chapter } from '../../../services/questions';
import type { Count } from '../../../services/records';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';

/** One to five stars; without a rating the chapter has one too. */
const stars = (rating: Count | null | undefined) =>
  '★'.repeat(Math.min(5, Math.max(1, Math.trunc(Number(rating) || 0))));

/**
 * Used both in cardHeight and in the card's style, so that the computed and the drawn height
 * change together.
 */
const margin = size(10);
/** With the space above and below it. */
export const cardHeight = size(88) + 2 * margin;

interface Props {
  chapter: Chapter;
  isOpen: boolean;
  onPress: () => void;
}

export const ChapterCard = ({ chapter, isOpen, onPress }: Props) => (
  <PressArea aria-expanded={isOpen} onPress={onPress} style={[styles.card, isOpen && styles.open]}>
    <View style={styles.row}>
      <Label numberOfLines={1} style={styles.name}>
        {chapter.chapter_name}
      </Label>
      <Progress done={chapter.doescount} total={chapter.testcount} />
    </View>
    <View style={styles.row}>
      <Rating name="难易：" value={chapter.diff} />
      <Rating name="考频：" value={chapter.exam_rate} />
      <Rating name="重要程度：" value={chapter.important_degree} />
    </View>
  </PressArea>
);

/** How many questions were answered, of how many. */
export const Progress = ({ done, total, color }: { done: Count; total: Count; color?: string }) => (
  <Label style={[styles.total, color && { color }]}>
    <Label style={styles.done}>{done ?? 0}</Label>/{total ?? 0}
  </Label>
);

/**
 * The value may be a number, a numeric string or missing. A 7 is cut to five stars, 3.8 is
 * truncated to three, '2' gives two, and 0, null or a text that is no number gives one.
 */
const Rating = ({ name, value }: { name: string; value: Count }) => (
  <Label numberOfLines={1} style={styles.rating}>
    {name}
    <Label style={styles.stars}>{stars(value)}</Label>
  </Label>
);

/**
 * The height here has to equal the size(88) in cardHeight. An open card drops its lower margin and
 * lower round corners so that the panel joins it without a gap; the panel brings a margin of
 * size(10) below itself, which keeps the row's total at cardHeight + panelHeight.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: size(345),
    height: size(88),
    marginVertical: margin,
    paddingHorizontal: size(15),
    borderRadius: 8,
    backgroundColor: colors.card,
    justifyContent: 'space-evenly',
  },
  open: { marginBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(8) },
  name: { flexShrink: 1, maxWidth: size(280), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  total: { fontSize: font(12), color: colors.muted },
  done: { fontSize: font(16), fontWeight: 'bold', color: colors.brand },
  rating: { fontSize: font(12), color: colors.muted },
  stars: { fontSize: font(8) },
});
