import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PictureTiles } from '../../../../components/PictureTiles';
import { PressArea } from '../../../../components/PressArea';
import type { QuestionItem } from '../../../../components/question/rules';
import { colors, font, size } from '../../../../components/theme';
import { currencyDate } from '../../../../core/dates';
import type { Id } from '../../../../services/records';
import type { AnswerItem } from '../../../../services/threads';
import { BarCard } from './BarCard';
import { RelatedQuestion } from './RelatedQuestion';

interface QuestionCardProps {
  content: Pick<AnswerItem, 'question_desc' | 'create_time'>;
  /** Addresses of its pictures. */
  imageList: readonly string[];
  /** A tap on a picture opens it. */
  isShowBigImg?: boolean;
  /** The whole text, not only its beginning. */
  isDetails?: boolean;
  /** The question of the question bank that it is about, by its id, and all of it. */
  relationQuestionId?: Id | null;
  questionInfo?: QuestionItem;
}

/** What a student has asked the teachers. */
export function QuestionCard({
  content: { question_desc, create_time },
  imageList,
  isShowBigImg = false,
  isDetails,
  relationQuestionId,
  questionInfo,
}: QuestionCardProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <BarCard title="我的提问">
      <Label numberOfLines={isDetails ? undefined : 4} style={styles.text}>
        {question_desc}
      </Label>
      <PictureTiles name="提问" opens={isShowBigImg} pictures={imageList} />
      {!!relationQuestionId && !!questionInfo && (
        <>
          <PressArea onPress={() => setOpen(true)} style={styles.link}>
            <Label style={styles.linkText}>查看试题</Label>
            <IconFont color={colors.brand} name="san-jinru" size={10} />
          </PressArea>
          <RelatedQuestion item={questionInfo} onClose={() => setOpen(false)} visible={isOpen} />
        </>
      )}
      <Label style={styles.time}>{currencyDate(create_time, 11)}</Label>
    </BarCard>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
  link: {
    minHeight: Math.max(36, size(32)),
    paddingHorizontal: size(14),
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    borderRadius: size(18),
    backgroundColor: colors.brandSoft,
  },
  linkText: { fontSize: font(12), color: colors.brand },
  time: { fontSize: font(12), color: colors.textFaint },
});
