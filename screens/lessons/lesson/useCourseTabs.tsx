import { ScrollView, StyleSheet } from 'react-native';
import { DocumentCard } from '../../../components/documents/DocumentCard';
import { PdfView } from '../../../components/documents/PdfView';
import { useLoaded } from '../../../components/loading/useLoaded';
import { size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { entries } from '../../../models/replies';
import { type KnowledgePoint, lessonKnowledgeGetById } from '../../../services/course';
import { getLessonAppraiseList } from '../../../services/gateway/courses';
import { InteractEvaluateView } from '../parts/InteractEvaluateView';
import { askForOffers } from '../parts/lessonOffers';
import { VideoKnowledgePoints } from '../parts/VideoKnowledgePoints';
import type { LessonTab } from './LessonTabs';
import type { VideoPlayerParams } from './params';

interface PointActions {
  playPoint: (point: KnowledgePoint) => void;
  practisePoint: (point: KnowledgePoint) => void;
}

/** What only lessons of a course have beside their details. */
export function useCourseTabs(lesson: VideoPlayerParams, { playPoint, practisePoint }: PointActions): LessonTab[] {
  const { lessonId, courseId, oldShiftId, handoutUrl, teacherId = null } = lesson;
  const userId = useSelector((state) => state.app.user.id);
  const offers = useLoaded(() => askForOffers({ courseId, oldShiftId, isOpen: 0 }), [courseId, oldShiftId]);
  const points = useLoaded(() => lessonKnowledgeGetById({ lessonId, userId }), [lessonId, userId], { onReturn: true });
  const appraisals = useLoaded(
    () => getLessonAppraiseList({ userId, teacherId, lessonId }),
    [userId, teacherId, lessonId],
  );
  const { has_download, data } = offers.data?.categories ?? {};
  const categories = isGranted(has_download) ? entries(data) : null;
  const knowledge = entries(points.data);
  return [
    {
      name: '配套资料',
      isThere: !!categories,
      body: (
        <ScrollView contentContainerStyle={styles.list}>
          {categories?.map((category) => (
            <DocumentCard
              category={category}
              key={category.category_id}
              onPress={() => {
                const { category_id: categoryId, category_name: categoryName } = category;
                dispatch(push('pdfDownloadDetails', { categoryId, categoryName }));
              }}
            />
          ))}
        </ScrollView>
      ),
    },
    { name: '讲义', isThere: !!handoutUrl, body: <PdfView address={handoutUrl ?? ''} /> },
    {
      name: '知识点',
      isThere: !!knowledge,
      body: (
        <ScrollView>
          <VideoKnowledgePoints
            jumpKnowledgeChapterAll={practisePoint}
            jumpKnowledgePosition={playPoint}
            knowledgePointsStateDatas={knowledge ?? []}
          />
        </ScrollView>
      ),
    },
    {
      name: '互动',
      isThere: !!entries(appraisals.data),
      hasOwnFoot: true,
      body: (
        <InteractEvaluateView
          getLessonAppraiseListData={appraisals.reload}
          lessonAppraiseListData={appraisals.data}
          lessonId={lessonId}
        />
      ),
    },
  ];
}

const styles = StyleSheet.create({ list: { paddingHorizontal: size(16), paddingVertical: size(8) } });
