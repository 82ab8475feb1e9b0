import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { Spinner } from '../../../../components/loading/Spinner';
import { size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast, tellReason } from '../../../../core/messages';
import { navigate } from '../../../../core/navigation';
import { routerNavigate } from '../../../../core/pages';
import { dispatch } from '../../../../core/store';
import { currentStudent } from '../../../../models/app/currentStudent';
import type { ChapterTestParams } from '../../../practice/timedTest/params';
import { askForMatches, type Chapter, type Choices, testOf } from './choices';

function openMockPaper() {
  const { subjectId, userId } = currentStudent();
  dispatch(
    navigate('PaperTestDettagliView', {
      subjectid: subjectId,
      userid: userId,
      examName: '模拟测试',
      originalPage: 'syncTest',
      chaptername: '同步测试',
    }),
  );
}

interface StartButtonProps {
  choices: Choices;
  chapters?: readonly Chapter[];
}

/** Starts the test that the student has chosen, or first asks whether fewer questions will do. */
export function StartButton({ choices, chapters = [] }: StartButtonProps) {
  const { isSending, submit } = useSubmission();
  const [shortfall, setShortfall] = useState<{ test: ChapterTestParams; count: number }>();
  const [isAsking, setAsking] = useState(false);

  const open = (test: ChapterTestParams, userTrue: boolean) =>
    routerNavigate('TikuChapertest', { ...test, userTrue }, '同步测试');

  function start() {
    if (choices.range === 'mock') return openMockPaper();
    const test = testOf(choices, chapters);
    if (test.chapterSet === '') return showToast({ msg: '请选择章节后在做题！' });
    void submit(() => askForMatches(test), {
      onFailure: tellReason,
      leadOn(found) {
        const count = Number(found?.test_count) || 0;
        if (found?.status) return open(test, false);
        if (count === 0) return showToast({ msg: '没有符合筛选条件的题目！' });
        setShortfall({ test, count });
        setAsking(true);
      },
    });
  }

  function acceptFewer() {
    setAsking(false);
    if (shortfall) open(shortfall.test, true);
  }

  return (
    <>
      <GradientButton btnText="开始做题" customBtnStyle={styles.button} onClickBtn={start}>
        {isSending ? <Spinner color="#FFFFFF" says="正在加载..." /> : undefined}
      </GradientButton>
      <TipsModel
        cancelText="重新设置"
        confirmText="继续做题"
        content={`符合筛选条件的题目数量仅为${shortfall?.count}道！`}
        isOpened={isAsking}
        isShowCancelBtn
        onClose={() => setAsking(false)}
        onConfirm={acceptFewer}
        title="温馨提示"
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', alignSelf: 'center', bottom: size(20), width: size(315) },
});
