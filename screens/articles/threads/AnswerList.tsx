import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useOnReturn } from '../../../components/loading/useOnReturn';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { schoolPage } from '../../../components/share/schoolPage';
import { useShare } from '../../../components/share/useShare';
import { StackHeader } from '../../../components/shell/StackHeader';
import { size } from '../../../components/theme';
import { useArrived } from '../../../components/writing/useHeldForm';
import { tellFailure } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { picture } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import type { Id } from '../../../services/records';
import type { AnswerItem } from '../../../services/threads';
import { FootButton } from './FootButton';
import { ListHeader } from './ListHeader';
import { CollectedAnswers, NoQuestions, QuestionRows } from './lists';
import type { AnswersPlace } from './params';
import { belongsTo, majorElsewhere, sortQuestions } from './threads';
import { type ChosenMajor, useMajorChoice } from './useMajorChoice';

/** The student's questions; what is unread is counted anew with them. */
async function loadQuestions(): Promise<Reply<{ questions: AnswerItem[] }>> {
  dispatch({ type: 'app/getUserUnreadStatus' }).catch(console.log);
  const reply = await dispatch({ type: 'app/getAnswersWithUser' });
  return reply && { ...reply, data: { questions: reply.data ?? [] } };
}

const sharedPage = ({ collegeIndex, major }: ChosenMajor) => ({
  title: 'Tarvel答疑',
  description: '专业师资团队为您排忧解惑 ',
  thumbnail: picture('/rn/app/answers/share.png'),
  url: schoolPage(`/answer/answer-list/answer-list?collegeId=${collegeIndex}&majorId=${major.id}&isSyncMajor=true`),
});

/** 答疑: what the student has asked the teachers, and the answers that he keeps. */
export function AnswerList() {
  const userId = useSelector((state) => state.app.user.id);
  const asked = useLoaded(loadQuestions, [userId], {
    onReturn: true,
    onFailure: tellFailure('', '获取答疑数据失败err-'),
  });
  useArrived(
    'question',
    asked.data?.questions.map(({ question_desc }) => question_desc),
  );
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  /** As the page opened: what is asked later doesn't take it elsewhere. */
  const [first, setFirst] = useState<readonly AnswerItem[]>();
  if (asked.data && !first) setFirst(asked.data.questions);
  const { held, loaded, choose, chooser } = useMajorChoice(undefined, first && majorElsewhere(first, majorId));
  const [tab, setTab] = useState<AnswersPlace['answerIndex']>(0);
  /** Every tap on 我的收藏 loads it anew. */
  const [taps, setTaps] = useState(0);
  // Another major begins with all of its subjects, and so does who comes back.
  const [subject, setSubject] = useState<{ of: ChosenMajor | undefined; id: Id | 'all' }>();
  useOnReturn(true, () => setSubject(undefined));
  const subjectId = subject?.of === held ? (subject?.id ?? 'all') : 'all';
  const share = useShare({ page: () => sharedPage(held as ChosenMajor), isLink: false, closesAtOnce: true });

  const localIndexData: AnswersPlace | null = held
    ? {
        collegeDataIndex: held.collegeIndex,
        majorIndex: held.major.id,
        answerIndex: tab,
        subjectIndex: subjectId,
      }
    : null;
  const ask = () =>
    void dispatch(
      navigate('QuestionAnswering', { pageType: 'answerList', parentId: null, localIndexData, testQid: null }),
    );
  const open = ({ id }: AnswerItem) =>
    void dispatch(
      navigate('AnswerDetail', { id, type: tab ? 'Unresolved' : 'Replied', localIndexData, testQid: null }),
    );

  function retry() {
    asked.reload();
    if (loaded.state === 'failed') loaded.reload();
  }

  return (
    <View style={styles.page}>
      <StackHeader
        centred
        right={
          held && (
            <PressArea accessibilityLabel="分享" onPress={share.open} style={styles.share}>
              <Image source={require('../../../app/assets/images/goods/goodsDetailShareBlack.png')} />
            </PressArea>
          )
        }
        title="答疑"
      />
      <WhenLoaded loaded={{ ...asked, reload: retry }}>
        {({ questions }) => (
          <>
            <View style={styles.page}>
              <WhenLoaded loaded={loaded} loading={questions.length ? undefined : <NoQuestions />}>
                {({ major }) => {
                  const isShown = belongsTo(major.id, subjectId);
                  const { replied, unresolved, hasUnread } = sortQuestions(questions.filter(isShown));
                  return (
                    <>
                      <ListHeader
                        hasUnread={hasUnread}
                        major={major}
                        onMajor={choose}
                        onSubject={(id) => setSubject({ of: held, id })}
                        onTab={(chosen) => {
                          setTab(chosen);
                          setTaps(taps + 1);
                        }}
                        subjectId={subjectId}
                        tab={tab}
                      />
                      {tab === 2 ? (
                        <CollectedAnswers isShown={isShown} key={taps} localIndexData={localIndexData} />
                      ) : (
                        <QuestionRows key={tab} onOpen={open} questions={tab ? unresolved : replied} />
                      )}
                    </>
                  );
                }}
              </WhenLoaded>
            </View>
            <FootButton onPress={ask} text="去提问" />
          </>
        )}
      </WhenLoaded>
      {chooser}
      {share.panel}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  share: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', marginRight: size(4) },
});
