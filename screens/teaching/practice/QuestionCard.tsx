import { StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { OnPicture } from '../../../components/OnPicture';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import type { ListedQuestion } from '../../../services/teaching';
import { LabelTag } from '../lectures/LabelTag';
import { LectureCard } from '../lectures/LectureCard';

interface QuestionCardProps {
  question: ListedQuestion;
  onStart: () => void;
  /** Of a question on which a lecture was handed in. */
  onView: () => void;
}

export const QuestionCard = ({ question, onStart, onView }: QuestionCardProps) => {
  const { test_title: title, labels, status } = question;
  const button = sameId(status, 0) ? (
    <PressArea accessibilityLabel={`开始练习${title}`} hitSlop={reach(size(30))} onPress={onStart}>
      <OnPicture source={require('../../../app/assets/images/orderPractice/startPractise.png')} style={styles.button}>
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
  );
  return (
    <LectureCard
      button={button}
      divider={require('../../../app/assets/images/orderPractice/itemLine.png')}
      title={title}
    >
      <LabelTag labels={labels} />
    </LectureCard>
  );
};

const styles = StyleSheet.create({
  button: { width: size(82), height: size(30), alignItems: 'center', justifyContent: 'center' },
  start: { fontSize: font(13), color: '#FFFFFF' },
  pill: { borderRadius: size(15), backgroundColor: colors.brandSoft },
  view: { fontSize: font(13), color: colors.brand },
});
