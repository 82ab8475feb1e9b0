import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { OnPicture } from '../../../components/OnPicture';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { ListedQuestion } from '../../../services/teaching';
import { LabelTag } from '../lectures/LabelTag';

interface QuestionCardProps {
  question: ListedQuestion;
  onStart: () => void;
  /** Of a question on which a lecture was handed in. */
  onView: () => void;
}

export const QuestionCard = ({ question, onStart, onView }: QuestionCardProps) => {
  const { test_title: title, labels, status } = question;
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Label style={styles.title}>{title}</Label>
        <LabelTag labels={labels} />
      </View>
      <Image source={require('../../../app/assets/images/orderPractice/itemLine.png')} style={styles.line} />
      {sameId(status, 0) ? (
        <PressArea accessibilityLabel={`开始练习${title}`} hitSlop={reach(size(30))} onPress={onStart}>
          <OnPicture
            source={require('../../../app/assets/images/orderPractice/startPractise.png')}
            style={styles.button}
          >
            <Label style={styles.start}>开始练习</Label>
          </OnPicture>
        </PressArea>
      ) : (
        <PressArea
          accessibilityLabel={`查看点评${title}`}
          hitSlop={reach(size(30))}
          onPress={onView}
          style={[styles.button, styles.pill]}
        >
          <Label style={styles.view}>查看点评</Label>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    padding: size(15),
    gap: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  texts: { flex: 1, gap: size(8) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  line: { width: 2, height: size(50) },
  button: { width: size(82), height: size(30), alignItems: 'center', justifyContent: 'center' },
  start: { fontSize: font(13), color: '#FFFFFF' },
  pill: { borderRadius: size(15), backgroundColor: colors.brandSoft },
  view: { fontSize: font(13), color: colors.brand },
});
