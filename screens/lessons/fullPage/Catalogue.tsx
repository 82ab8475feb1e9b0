import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import type { Question } from '../../../components/question/rules';
import { colors, font, size } from '../../../components/theme';

interface CatalogueProps {
  all: readonly Question[];
  current: Question;
  onShow: (question: Question) => void;
  isContinuous: boolean;
  onContinuous: (isContinuous: boolean) => void;
}

/** Every question that a video explains, by its number. */
export const Catalogue = ({ all, current, onShow, isContinuous, onContinuous }: CatalogueProps) => (
  <View style={styles.all}>
    <View style={styles.head}>
      <Label style={styles.title}>试题目录</Label>
      <Label style={styles.label}>自动连播</Label>
      <Pressable
        accessibilityLabel="自动连播"
        accessibilityRole="switch"
        aria-checked={isContinuous}
        hitSlop={reach(16)}
        onPress={() => onContinuous(!isContinuous)}
        style={[styles.track, isContinuous && styles.trackOn]}
      >
        <View style={styles.knob} />
      </Pressable>
    </View>
    <ScrollView contentContainerStyle={styles.numbers}>
      {all.map((question, place) => {
        const isCurrent = question.key === current.key;
        return (
          <PressArea
            accessibilityState={{ selected: isCurrent }}
            hitSlop={5}
            key={question.key}
            onPress={() => onShow(question)}
            style={[styles.number, isCurrent && styles.current]}
          >
            <Label style={[styles.numberText, isCurrent && styles.currentText]}>{place + 1}</Label>
          </PressArea>
        );
      })}
    </ScrollView>
  </View>
);

const grey = '#CCCCCC';

const styles = StyleSheet.create({
  all: { flex: 1 },
  head: { height: size(40), paddingHorizontal: size(16), flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: font(14), fontWeight: 'bold', color: colors.text },
  label: { marginRight: size(8), fontSize: font(12), color: colors.text },
  track: {
    width: 50,
    height: 16,
    padding: 1,
    borderRadius: 8,
    alignItems: 'flex-start',
    backgroundColor: grey,
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: colors.brand },
  knob: { width: 25, height: 14, borderRadius: 7, backgroundColor: '#FFFFFF' },
  numbers: {
    paddingHorizontal: size(16),
    paddingVertical: size(8),
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: size(10),
  },
  number: {
    width: 40,
    height: 30,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: grey,
    alignItems: 'center',
    justifyContent: 'center',
  },
  current: { backgroundColor: grey },
  numberText: { fontSize: font(14), color: colors.text },
  currentText: { color: '#FFFFFF' },
});
