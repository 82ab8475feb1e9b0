import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { TipsModel } from '../../../components/dialogs/TipsModel';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { ChaptFoldlist } from '../../../components/question/chapters/ChaptFoldlist';
import { StackHeader } from '../../../components/shell/StackHeader';
import { navigate } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import type { Chapter } from '../../../services/questions';
import { ClearDialog } from './ClearDialog';
import { forgetOtherSubject, heldChapters, openChapter, openSection } from './chapters';
import { ProgressCard } from './ProgressCard';
import { beginPeriod, endPeriod } from './period';
import { SectionSheet } from './SectionSheet';
import { useLeaving } from './useLeaving';

/** The chapters of the subject: the door to practising, reciting and testing them. */
export function TikuChapterlist() {
  const subject = useSelector((state) => state.app.currentMajor.subjectId);
  const chapters = useLoaded(() => dispatch({ type: 'tiku/getChapterlist' }), [subject], { onReturn: 'behindAnswers' });
  useLoaded(() => dispatch({ type: 'tiku/getChapterTestRecordData' }), [subject], { onReturn: 'behindAnswers' });
  const held = useSelector(heldChapters);
  const record = useSelector((state) => state.tiku.chapterTestRecord);
  const { leave, isOffered, closeOffer } = useLeaving();
  const [divided, setDivided] = useState<Chapter>();
  const [toClear, setToClear] = useState<Chapter>();
  useEffect(() => {
    forgetOtherSubject();
    void beginPeriod();
  }, []);

  const draw = (list: readonly Chapter[]) => (
    <>
      <ProgressCard record={record} />
      <ChaptFoldlist clearChapterInfo={setToClear} goChptest={openChapter} list={list} showModal={setDivided} />
    </>
  );

  return (
    <>
      <StackHeader centred onBack={() => void leave()} title="章节练习" />
      <View style={{ flex: 1 }}>
        <WhenLoaded empty={draw([])} loaded={{ ...chapters, data: held }}>
          {draw}
        </WhenLoaded>
      </View>
      <SectionSheet
        chapter={divided}
        onClose={() => setDivided(undefined)}
        onOpen={(section) => {
          openSection(section);
          setDivided(undefined);
        }}
      />
      <ClearDialog chapter={toClear} onClose={(asked) => setToClear((now) => (now === asked ? undefined : now))} />
      <TipsModel
        cancelText="直接退出"
        confirmText="生成小节"
        content="总结和沉淀更有助于知识点的掌握，确定退出并生成本次小节吗？"
        imgIcon="tips"
        isOpened={isOffered}
        isShowCancelBtn
        onCancel={() => {
          closeOffer();
          endPeriod();
        }}
        onClose={closeOffer}
        onConfirm={() => {
          closeOffer();
          dispatch(navigate('ChapterPeriodicReport'));
        }}
        title=""
      />
    </>
  );
}
