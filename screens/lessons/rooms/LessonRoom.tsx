/*
 * Shows a lesson's web page over the whole screen and does what that page asks for. Its messages
 * pass through `listenTo`, which turns the phone or opens the goods, a consultation or the share
 * panel above the page; `services` and `overlay` let a caller add to both the handling and the
 * drawing. The round button and the phone's back button share `goBack`, which offers the exit
 * paper before it leaves. The watch time is reported on unmount instead, so it doesn't depend on
 * the way out.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { PressArea } from '../../../components/PressArea';
import { openAnswers } from '../../../components/prompts';
import { useShare } from '../../../components/share/useShare';
import { useTurning } from '../../../components/shell/turning';
import { colors, font } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { Webview } from '../../../components/Webview';
import { back, useBackButton, useFrontCheck, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { lockLandscape, lockPortrait, unlockOrientation } from '../../../platform/orientation';
import { getLessonDetailVideo } from '../../../services/lessons';
import { consult } from '../besideVideo/consultation';
import { lessonShare, type SharedLesson } from '../besideVideo/lessonShare';
import { useExitPaper } from '../exitPaper/useExitPaper';
import { listenTo, type Services } from './pageMessages';
import type { WebviewParams } from './params';
import { useLessonAdverts } from './useLessonAdverts';
import { useRoomGoods } from './useRoomGoods';
import { useWatchEnd } from './useWatchEnd';

/** Where the school's site plays a lesson; what the server sends as a text is a lesson of a course to it. */
function positionOf(isOpen: WebviewParams['isOpen']): SharedLesson['position'] {
  if (isOpen === 1) return 'publicClass';
  return isOpen === 2 ? 'topicCourses' : 'shareRecording';
}

interface LessonRoomProps {
  /** What else is done for the page, and drawn over it. */
  services?: Services;
  overlay?: ReactNode;
}

/** The page of a lesson, a live room above all, over the whole screen. All that it opens lies over it. */
export function LessonRoom({ services, overlay }: LessonRoomProps) {
  const lesson = useParams<'LiveWebview'>();
  const { type, path, lessonId, isPublic, isOpen, sourcePage } = lesson;
  const insets = useSafeAreaInsets();
  // A page of type "course" doesn't get the client's own full-screen button; any other has it
  // until the first press.
  const [canFill, setCanFill] = useState(type !== 'course');
  const turn = useTurning(unlockOrientation);

  const goods = useRoomGoods(lesson);
  const { data: details } = useLoaded(() => getLessonDetailVideo({ lessonId, isPublic }), [lessonId, isPublic]);
  // With a lesson's id the adverts are those of that public lesson, with undefined those of
  // lessons in general.
  const { notice, fixedimg } = useLessonAdverts(sourcePage === 'publicReservation' ? lessonId : undefined);
  const place = { sourcePage, answers: (isAllowed: boolean) => openAnswers(isAllowed, '我的课程') };
  const share = useShare({
    // Until the details are here, or if they carry no name, the route's name is shared.
    page: () => lessonShare(details?.name ?? lesson.routeName, { ...lesson, position: positionOf(isOpen) }),
    isLink: false,
    closesAtOnce: true,
  });

  // `useWatchEnd` returns a new function on each render. The effect event always calls the latest
  // one, so the effect below needs no dependencies.
  const countEnd = useEffectEvent(useWatchEnd(lesson));
  // Only the cleanup matters, and with an empty list it runs at unmount. As a dependency, a
  // changing function would report an end after every render.
  useEffect(() => () => countEnd(), []);
  const leave = () => void dispatch(back());
  const paper = useExitPaper({ lessonId, showPopup: lesson.showPopup, onLeave: leave });
  // When the paper is offered the room stays and turns upright for it; `leave` then runs through
  // the paper's `onLeave`. Otherwise the room is left at once.
  function goBack() {
    if (!paper.offer()) return leave();
    turn(lockPortrait);
  }
  useBackButton(goBack);

  const isInFront = useFrontCheck();
  /** The page doesn't know that the first tap of a double tap has opened something over it. */
  const once = (open: () => void) => () => {
    // Asked at the moment of the tap, not at render: by the second tap the room is no longer in
    // front, and the tap is dropped.
    if (isInFront()) open();
  };
  // `services` is spread last, so a caller's handler replaces one of the same name here. Neither
  // those handlers nor the turning that `listenTo` adds pass through `once`.
  const listen = listenTo(turn, {
    goods: once(goods.open),
    counselling: once(() => consult({ advert: notice, guides: details?.learn_guide_teacher_all, ...place })),
    infomercial: once(() => fixedimg && consult({ advert: fixedimg, ...place })),
    share: once(share.open),
    ...services,
  });
  return (
    <UniversalBar isBarHidden isFull={false}>
      <View
        style={[
          styles.room,
          {
            paddingTop: insets.top,
            paddingBottom: insets.bottom,
            paddingLeft: insets.left,
            paddingRight: insets.right,
          },
        ]}
      >
        <View style={styles.page}>
          <Webview handleMessage={listen} path={path} type={type} />
          {overlay}
          <RoundButton name="返回" onPress={goBack} style={styles.back} />
          {canFill && (
            <RoundButton
              name="全屏"
              onPress={() => {
                // The button goes for good after this, even if the page later turns the phone
                // upright again.
                turn(lockLandscape);
                setCanFill(false);
              }}
              style={styles.fill}
            />
          )}
        </View>
      </View>
      {goods.sheet}
      {share.panel}
      {paper.window}
    </UniversalBar>
  );
}

/**
 * The slop of 4 on each side makes the 40 wide circle answer to touches over 48.
 */
const RoundButton = ({ name, onPress, style }: { name: string; onPress: () => void; style: object }) => (
  <PressArea accessibilityLabel={name} hitSlop={4} onPress={onPress} style={[styles.button, style]}>
    <Label style={styles.name}>{name}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  /** Its page is dark: a light strip beside it would shine. */
  room: { flex: 1, backgroundColor: '#000000' },
  page: { flex: 1, backgroundColor: colors.page },
  button: {
    position: 'absolute',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: font(12), color: '#FFFFFF' },
  back: { top: 8, left: 8 },
  fill: { bottom: 16, right: 16, backgroundColor: '#000000' },
});
