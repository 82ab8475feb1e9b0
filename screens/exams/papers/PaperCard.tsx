import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { Paper, PaperGroup } from '../../../services/papers';
import { isTaken, nextStep, outcome, type Step } from './paperLists';

interface PaperCardProps {
  group: PaperGroup;
  /** Of the list. */
  asOf: number | undefined;
  isOpen: boolean;
  isLocked: boolean;
  onPress(): void;
  onPaper(paper: Paper): void;
}

/** A chapter with its papers under it while it is open. */
export const PaperCard = ({ group, asOf, isOpen, isLocked, onPress, onPaper }: PaperCardProps) => (
  <View style={styles.card}>
    <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.head}>
      <Label numberOfLines={1} style={styles.chapter}>
        {group.chapter_name}
      </Label>
      <IconFont color={colors.textFaint} name={isOpen ? 'san-zhankai' : 'san-zhedie'} size={16} />
    </PressArea>
    {isOpen &&
      group.papers.map((paper) => (
        <PaperLine key={paper.id} onPress={() => onPaper(paper)} paper={paper} step={nextStep(paper, isLocked, asOf)} />
      ))}
  </View>
);

const green = { color: colors.brand, backgroundColor: colors.brandSoft };

const looks: Record<Step, { text: string; color: string; backgroundColor: string }> = {
  unlock: { text: '升级题库', color: colors.brand, backgroundColor: '#E4FBF5' },
  wait: { text: '暂未更新', color: colors.muted, backgroundColor: '#EDEEF1' },
  take: { text: '开始练习', ...green },
  report: { text: '查看报告', ...green },
};

function PaperLine({ paper, step, onPress }: { paper: Paper; step: Step; onPress(): void }) {
  const { word, color, soft } = outcome(paper);
  const { text, ...own } = looks[step];
  const look = step === 'report' && isTaken(paper) ? { color, backgroundColor: soft } : own;
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {paper.paper_name}
        </Label>
        {isTaken(paper) && (
          <Label style={styles.result}>
            考试结果：<Label style={{ color }}>{word}</Label>
          </Label>
        )}
      </View>
      <PressArea
        hitSlop={reach(size(28))}
        onPress={onPress}
        style={[styles.button, { backgroundColor: look.backgroundColor }]}
      >
        <Label style={[styles.buttonText, { color: look.color }]}>{text}</Label>
        {step === 'unlock' && <IconFont color={look.color} name="suoding" size={12} />}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(345),
    alignSelf: 'center',
    paddingHorizontal: size(15),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  head: { minHeight: size(56), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chapter: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  line: {
    minHeight: size(64),
    paddingVertical: size(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(14), color: colors.text },
  result: { fontSize: font(12), color: colors.textFaint },
  button: {
    width: size(84),
    height: size(28),
    borderRadius: size(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(3),
  },
  buttonText: { fontSize: font(12) },
});
