/*
 * Shows the adverts and feature blocks for the current subject, or a notice in their place. An
 * interview major gets one block of its own tiles, and other majors get four blocks. Taps on tiles
 * go to openTile or openInterviewTile with the rights the blocks were drawn with, and taps on
 * adverts go to jumpFromTab.
 */
import { View } from 'react-native';
import { DefContents, NotLogIn } from '../../../components/defaultPages';
import {
  BasicsFunctionView,
  FocusPromoteView,
  NewPersonalRecordsView,
  SyncExercisesView,
  TestSprintView,
} from '../../../components/question/home/blocks';
import type { FeatureRights } from '../../../components/question/home/featureRights';
import { Swipeimg } from '../../../components/Swipeimg';
import { navigate } from '../../../core/navigation';
import { routerNavigateLogin } from '../../../core/pages';
import { dispatch, useSelector } from '../../../core/store';
import { isSignedIn, systemAuth } from '../../../models/app/rights';
import type { PictureAdvert } from '../../../services/adverts';
import type { Subject } from '../../../services/records';
import { jumpFromTab } from './advertJump';
import { isInterviewMajor } from './practiceUser';
import {
  focusPromote,
  interviewTiles,
  openInterviewTile,
  openTile,
  personalRecords,
  syncExercises,
  testSprint,
} from './tiles';
import { useAdverts } from './useAdverts';

/**
 * An advert takes precedence over the assistant. Without one the assistant opens with the page
 * type of the question bank.
 */
function openAssistant(advert?: PictureAdvert) {
  if (advert) return jumpFromTab(advert);
  dispatch(navigate('LearningAssistanceDom', { pageType: '题库' }));
}

/** The adverts and features of a subject, or why it has none. */
export function FunctionArea({ subject, rights }: { subject: Subject | undefined; rights: FeatureRights }) {
  const isForInterviews = useSelector((state) => isInterviewMajor(state.app.currentMajor.majorId));
  const signedIn = useSelector((state) => isSignedIn(state.app));
  const learningHelperData = useSelector((state) => state.tiku.learningHelperData);
  const { banners, rightLink } = useAdverts();
  // Only a tiku of exactly 0 hides the features; a missing subject or a missing record of rights
  // leaves them in place. Interview majors skip the check. It has to stay below the hooks, which
  // must run in the same order on every render.
  if (!isForInterviews && subject && systemAuth(subject, 1)?.tiku === 0) {
    // A student who is signed in learns that the subject has no question bank, while a visitor is
    // offered the login.
    return signedIn ? (
      <DefContents msg="当前科目没有题库！" />
    ) : (
      <NotLogIn goLogin={routerNavigateLogin} info="登录后,才能看到属于您的学习题库~" />
    );
  }
  // The properties shared by the four blocks. Tiles are opened with the same rights that the
  // blocks receive.
  const block = { rights, onTile: (tile: Parameters<typeof openTile>[0]) => openTile(tile, rights) };
  return (
    <View>
      {banners.length > 0 && (
        <Swipeimg imgList={banners} imgResizeMode="stretch" isloop istype="tk" onDetail={jumpFromTab} />
      )}
      {isForInterviews ? (
        <BasicsFunctionView onTile={(tile) => openInterviewTile(tile, rights)} tiles={interviewTiles} />
      ) : (
        <>
          <SyncExercisesView
            {...block}
            goLearningAssistance={openAssistant}
            learningHelperData={learningHelperData}
            rightLinkInfo={rightLink}
            tiles={syncExercises}
          />
          <FocusPromoteView {...block} tiles={focusPromote} />
          <TestSprintView {...block} tiles={testSprint} />
          <NewPersonalRecordsView {...block} tiles={personalRecords} />
        </>
      )}
    </View>
  );
}
