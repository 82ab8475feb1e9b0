import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { Progress } from '../../../components/question/chapters/ChapterCard';
import { colors, font, size } from '../../../components/theme';
import type { ConfusionPoint } from '../../../services/practice';
import { SoftPill } from './SoftPill';

interface Props {
  point: ConfusionPoint;
  isOpen: boolean;
  onPress: () => void;
  onExplain: () => void;
  onPractise: () => void;
}

/** A point with what is done of it, and under the open one what can be done. */
export const PointCard = ({ point, isOpen, onPress, onExplain, onPractise }: Props) => (
  <View style={styles.card}>
    <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.head}>
      <Label numberOfLines={1} style={styles.name}>
        {point.knowledge_name}
      </Label>
      <Progress color={colors.textFaint} done={point.does_count} total={point.total_count} />
      <IconFont color={colors.textFaint} name={isOpen ? 'san-zhankai' : 'san-jinru'} size={14} />
    </PressArea>
    {isOpen && (
      <View style={styles.ways}>
        <SoftPill onPress={onExplain} text="易混点分析" />
        <SoftPill onPress={onPractise} text="习题练习" />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: size(345),
    paddingHorizontal: size(15),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  head: { minHeight: size(56), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  name: { flex: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  ways: { paddingBottom: size(15), flexDirection: 'row', justifyContent: 'flex-end', gap: size(12) },
});
