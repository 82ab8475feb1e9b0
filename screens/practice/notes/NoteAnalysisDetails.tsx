import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { TestAnaly } from '../../../components/question/analysis/TestAnaly';
import { QuestionTestDesc } from '../../../components/question/QuestionTestDesc';
import { QuestionTestOption } from '../../../components/question/QuestionTestOption';
import { QuestionTestType } from '../../../components/question/QuestionTestType';
import type { Change } from '../../../components/question/questionList';
import { changeQuestion, flattenSet, type QuestionItem } from '../../../components/question/rules';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { replace, useBackButton, useParams } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { mapData } from '../../../core/requests';
import { dispatch, useSelector } from '../../../core/store';
import { askForQuestions } from '../../../models/answerQueue';
import { MyNoteGetQuestionDetail } from '../../../services/notes';
import type { Id } from '../../../services/records';

const plain = { fontSize: 16, nightPattern: false } as const;

/** A question on which the student took a note, with everything there is to learn about it. */
export function NoteAnalysisDetails() {
  const { testQid, noteId, sourceId } = useParams<'NoteAnalysisDetails'>();
  const userId = useSelector((state) => state.app.user.id);
  const noted = useLoaded(async () => {
    const reply = await askForQuestions(
      () => MyNoteGetQuestionDetail({ noteId, userId, questionId: testQid }),
      'review',
    );
    return mapData(reply, ({ detail_data }) => detail_data);
  });
  const scroller = useRef<ScrollViewInstance>(null);

  const leave = () => dispatch(replace('MyNotesDetails', { typeInx: 0, sensorsdataparams: pageTitle('我的笔记') }));
  useBackButton(leave);

  return (
    <View style={styles.page}>
      <StackHeader backSize={14} centred onBack={leave} title="全部解析" titleStyle={styles.title} />
      <View style={styles.page}>
        <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={noted}>
          {(question) => (
            <ScrollView
              contentContainerStyle={styles.content}
              keyboardShouldPersistTaps="handled"
              onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
              ref={scroller}
            >
              <NotedQuestion item={question} setId={sourceId} />
            </ScrollView>
          )}
        </WhenLoaded>
      </View>
    </View>
  );
}

function NotedQuestion({ item, setId }: { item: QuestionItem; setId: Id | undefined }) {
  const fontSize = useSelector((state) => state.tiku.testSetup.fontSize);
  const [questions, setQuestions] = useState<ReturnType<typeof changeQuestion>>(() =>
    flattenSet([{ testlib: [item] }]),
  );
  const [question] = questions;
  if (!question) return null;
  const view = {
    question,
    onChange: (fields: Change) => setQuestions((now) => changeQuestion(now, question.key, fields)),
    // Also at night this page is shown by day.
    setup: { fontSize, nightPattern: false },
  };
  return (
    <>
      <QuestionTestType question={question} setup={plain} />
      <View>
        <QuestionTestDesc question={question} setup={plain} />
        <QuestionTestOption {...view} review showsRight />
      </View>
      <TestAnaly {...view} framesNote set={{ testid: setId }} setType="chapter" />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  title: { fontSize: 16 },
  content: { paddingVertical: size(12), paddingBottom: size(40), gap: size(12) },
});
