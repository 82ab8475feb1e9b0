import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '../../../components/loading/useLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { navigate, useBackButton, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { clientId } from '../../../models/app/clientId';
import { courseAppraiseGetList } from '../../../services/courses';
import { type Lesson, newGetCourseLesson } from '../../../services/lessons';
import { findLesson } from './chapters';
import { EvaluationsPane } from './evaluations/EvaluationsPane';
import { LessonActionsContext } from './LessonActions';
import { LessonsPane } from './LessonsPane';
import { ListTabs, type PaneName } from './ListTabs';
import { usePlay } from './play/usePlay';
import { canSubscribe, HeaderTools } from './tools/HeaderTools';
import { useStageAdvert } from './tools/useStageAdvert';
import { useSignInGate } from './useSignInGate';

const leave = () => void dispatch(navigate('SVipIndex'));

/** 课程列表: the lessons of a stage, and what students say about its course. */
export function Livelist() {
  const { stageid } = useParams<'Livelist'>();
  return <Stage key={stageid} />;
}

function Stage() {
  const { courseIndexId, stageid, stageName } = useParams<'Livelist'>();
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const [pane, setPane] = useState<PaneName>('课程');
  const stage = { course_id: courseIndexId, stage_id: stageid, subject_id: subjectId, major_id: majorId };
  const lessons = useLoaded(
    () => newGetCourseLesson({ ...stage, id: userId, client_id: clientId() }),
    [userId, subjectId, courseIndexId, stageid],
    { onReturn: 'behindAnswers' },
  );
  const evaluations = useLoaded(
    () => courseAppraiseGetList({ userId, courseId: courseIndexId }),
    [userId, courseIndexId],
    { onReturn: true },
  );

  const { advert, reload: reloadAdvert } = useStageAdvert();

  const start = usePlay();
  const ensureSignedIn = useSignInGate(lessons, (wanted, list) => {
    if (list.coursedetails.length === 0) return leave();
    const lesson = findLesson(list, wanted);
    if (lesson) start(lesson);
  });
  const play = (lesson: Lesson) => {
    if (ensureSignedIn(lesson)) start(lesson);
  };
  useBackButton(leave);

  return (
    <LessonActionsContext value={{ ensureSignedIn, play, asOf: lessons.asOf }}>
      <StackHeader
        onBack={leave}
        right={<HeaderTools lessons={lessons.data} onChange={lessons.reload} />}
        rightWidth={canSubscribe(lessons.data) ? bothTools : undefined}
        title={stageName}
      />
      <ListTabs
        chosen={pane}
        evaluations={Number(evaluations.data?.appraise_count)}
        onChoose={(name) => {
          setPane(name);
          if (name === '评价') evaluations.reload();
          else reloadAdvert();
        }}
      />
      {/* Keeps its place in the list behind the evaluations. */}
      <View style={[styles.pane, pane !== '课程' && styles.hidden]}>
        <LessonsPane advert={advert} lessons={lessons} />
      </View>
      {pane === '评价' && <EvaluationsPane evaluations={evaluations} />}
    </LessonActionsContext>
  );
}

/** The width of the bell and the downloads. */
const bothTools = 80;

const styles = StyleSheet.create({
  pane: { flex: 1, backgroundColor: colors.page },
  hidden: { display: 'none' },
});
