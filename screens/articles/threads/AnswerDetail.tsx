import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useOnWake } from '../../../components/loading/useOnWake';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { picturesOf } from '../../../components/PictureTiles';
import { colors, font, size } from '../../../components/theme';
import { useArrived } from '../../../components/writing/useHeldForm';
import { tellReason } from '../../../core/messages';
import { navigate, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { AnswerItem } from '../../../services/threads';
import { AnswerCard } from './cards/AnswerCard';
import { BarCard } from './cards/BarCard';
import { QuestionCard } from './cards/QuestionCard';
import { FootButton } from './FootButton';
import { isWaiting, mostFollowUps, splitThread } from './threads';

/** 详情: a question to the teachers with its answer, and what followed. */
export function AnswerDetail() {
  const { id } = useParams<'AnswerDetail'>();
  const thread = useLoaded(() => dispatch({ type: 'app/getAnswer', payload: { id } }), [id], {
    onReturn: true,
    onFailure: tellReason,
  });
  useArrived(
    'followUp',
    thread.data?.map(({ question_desc }) => question_desc),
  );
  useOnWake(thread.reload);
  return (
    <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={thread}>
      {(entries) => <Thread {...splitThread(entries)} />}
    </WhenLoaded>
  );
}

function Thread({ question, followUps }: ReturnType<typeof splitThread>) {
  const { id, type, userIdType, localIndexData } = useParams<'AnswerDetail'>();
  const userId = useSelector((state) => state.app.user.id);
  if (!question) return null;
  const isOwn = type === 'Replied' || type === 'Unresolved' || sameId(userIdType, userId);
  const left = mostFollowUps - followUps.length;
  const ask = () =>
    void dispatch(
      navigate('QuestionAnswering', {
        pageType: 'answerDetail',
        parentId: id,
        questionNum: left,
        localIndexData,
        testQid: question.relation_question_id || null,
      }),
    );
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <QuestionCard
          content={question}
          imageList={picturesOf(question.question_images)}
          isDetails
          isShowBigImg
          questionInfo={question.question_info}
          relationQuestionId={question.relation_question_id}
        />
        <Reply content={question} title="名师解答" />
        {followUps.map((entry) => (
          <Fragment key={entry.id}>
            <AnswerCard
              answer
              content={entry}
              imageList={picturesOf(entry.question_images)}
              title="追问"
              type="question"
            />
            <Reply answer content={entry} title="解答" />
          </Fragment>
        ))}
      </ScrollView>
      {isOwn && !isWaiting(question) && left > 0 && <FootButton onPress={ask} text="追问" />}
    </>
  );
}

interface ReplyProps {
  content: AnswerItem;
  title: string;
  answer?: boolean;
}

/** A teacher's answer, once there is one. */
const Reply = ({ content, ...card }: ReplyProps) =>
  content.answer_time && content.answer_desc ? (
    <AnswerCard
      {...card}
      content={content}
      faceUrl={content.face_url}
      imageList={picturesOf(content.answer_images)}
      nickname={content.nickname}
      type="answer"
    />
  ) : (
    <BarCard title="名师解答">
      <Label style={styles.waiting}>老师解答中，请耐心等待。</Label>
    </BarCard>
  );

const styles = StyleSheet.create({
  page: { paddingVertical: size(12), gap: size(12) },
  waiting: { fontSize: font(14), color: colors.textFaint },
});
