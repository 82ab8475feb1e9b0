/*
 * Puts together the question-bank tab for the current subject. The subject and its rights are read
 * from the store here and handed down, so the features, the task icon and the pop-up all go by the
 * same rights. useTabData supplies the presses, the countdown and the pop-up, and gets a way to
 * scroll the page to its top. The consultation picture, the task icon and the announcement lie
 * beside the scrolled content, so they stay in place while it moves.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { aboveGlobalModal, GlobalModal } from '../../../components/adverts/GlobalModal';
import { PressArea } from '../../../components/PressArea';
import { QuestionBankTaskIconView } from '../../../components/question/home/QuestionBankTaskIconView';
import { TikuSopModalView } from '../../../components/question/home/TikuSopModalView';
import { RemotePicture } from '../../../components/RemotePicture';
import { SubjectFrame } from '../../../components/subjects/SubjectFrame';
import { ModalDropdown } from '../../../components/tabHeader/ModalDropdown';
import { colors, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { useFront } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import type { TestlibPermission } from '../../../services/records';
import { jumpFromTab } from './advertJump';
import { FunctionArea } from './FunctionArea';
import { openTasks } from './tiles';
import { useAdverts } from './useAdverts';
import { useTabData } from './useTabData';

/**
 * One array for all renders, so that a subject without rights does not hand its children a new
 * value each time.
 */
const noRights: TestlibPermission[] = [];

/** The question-bank tab: the features of the current subject. */
export function TikuIndex() {
  const content = useRef<ScrollViewInstance>(null);
  const front = useFront();
  // GlobalModal reports here whether it is shown, and the task icon then moves up to
  // aboveGlobalModal to stay clear of it.
  const [isAnnouncing, setIsAnnouncing] = useState(false);
  // The page jumps to the top without animation. Until the ScrollView is mounted the ref is empty
  // and the call does nothing.
  const { presses, countDown, pop, closePop } = useTabData(() => content.current?.scrollTo({ y: 0, animated: false }));
  const { consultation } = useAdverts();
  const barHeight = useSelector((state) => state.app.barHeight);
  const taskVolume = useSelector((state) => state.tiku.notDoneTaskCount);
  const subject = useSelector((state) => currentSubject(state.app));
  // Without a subject, or with one that carries no list, the children still get an empty list and
  // need no check of their own.
  const rights = subject?.testlib_permission ?? noRights;
  // The pop-up is handed on only while the tab is in front, so it does not open over another page.
  // It is kept in the meantime and shows when the tab comes back.
  return (
    <UniversalBar barHeight={barHeight} bgColor={colors.page}>
      <ModalDropdown countDown={countDown} originalPage="题库" />
      <SubjectFrame presses={presses}>
        <ScrollView contentContainerStyle={styles.content} ref={content}>
          <FunctionArea rights={rights} subject={subject} />
        </ScrollView>
        {consultation && (
          <PressArea
            accessibilityLabel={consultation.title || '咨询'}
            onPress={() => jumpFromTab(consultation)}
            style={styles.consultation}
          >
            <RemotePicture source={{ uri: consultation.img }} style={styles.consultationPicture} />
          </PressArea>
        )}
        <QuestionBankTaskIconView
          bottom={isAnnouncing ? aboveGlobalModal : undefined}
          questionBankTaskClick={() => openTasks(rights)}
          rights={rights}
          taskVolume={taskVolume}
        />
        <GlobalModal goPop={jumpFromTab} onShown={setIsAnnouncing} pageName="TikuIndex" />
      </SubjectFrame>
      <TikuSopModalView onClose={closePop} pop={front ? pop : undefined} rights={rights} />
    </UniversalBar>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: size(10), paddingBottom: size(24) },
  consultation: { position: 'absolute', right: 0, bottom: '30%' },
  consultationPicture: { width: size(50), height: size(50) },
});
