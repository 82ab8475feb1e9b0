import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../../../components/Avatar';
import { Label } from '../../../../components/Label';
import { PictureTiles } from '../../../../components/PictureTiles';
import { QuestionText } from '../../../../components/question/QuestionText';
import { colors, font, size } from '../../../../components/theme';
import { currencyDate } from '../../../../core/dates';
import type { AnswerItem } from '../../../../services/threads';
import { BarCard } from './BarCard';

interface AnswerCardProps {
  content: AnswerItem;
  /** Addresses of its pictures. */
  imageList: readonly string[];
  /** What it shows of the entry: the teacher's answer, or what was asked. */
  type: 'answer' | 'question';
  title: string;
  /** Leaves out the teacher. */
  answer?: boolean;
  nickname?: string;
  faceUrl?: string | null;
  onAnswer?: (content: AnswerItem) => void;
}

/** A teacher's answer, or what a student has asked further. */
export function AnswerCard({ content, imageList, type, title, answer, nickname, faceUrl, onAnswer }: AnswerCardProps) {
  const isAnswer = type === 'answer';
  return (
    <BarCard onPress={onAnswer && (() => onAnswer(content))} title={title}>
      {!answer && !!nickname && (
        <View style={styles.teacher}>
          <Avatar address={faceUrl} width={44} />
          <Label style={styles.name}>{nickname}</Label>
        </View>
      )}
      <QuestionText color={colors.text} fontSize={14} html={isAnswer ? content.answer_desc : content.question_desc} />
      <PictureTiles name={title} pictures={imageList} />
      <Label style={styles.time}>{currencyDate(isAnswer ? content.answer_time : content.create_time, 11)}</Label>
    </BarCard>
  );
}

const styles = StyleSheet.create({
  teacher: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  name: { fontSize: font(14), color: colors.text },
  time: { fontSize: font(12), color: colors.textFaint },
});
