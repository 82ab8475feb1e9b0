import { ScrollView, StyleSheet } from 'react-native';
import { DocumentCard } from '../../../components/documents/DocumentCard';
import { PdfView } from '../../../components/documents/PdfView';
import { useLoaded } from '../../../components/loading/useLoaded';
import { size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { getLessonAppraiseList, type LessonPoint, lessonKnowledgeGetById } from '../../../services/besideLessons';
import { InteractEvaluateView } from '../besideVideo/InteractEvaluateView';
import type { useLessonOffers } from '../besideVideo/lessonOffers';
import { VideoKnowledgePoints } from '../besideVideo/VideoKnowledgePoints';
import type { LessonTab } from './LessonTabs';
import type { VideoPlayerParams } from './params';

interface CourseTabs {
  offers: ReturnType<typeof useLessonOffers>;
  playPoint: (point: LessonPoint) => void;
  practisePoint: (point: LessonPoint) => void;
}

/** What only lessons of a course have beside their details. */
export function useCourseTabs(
  lesson: VideoPlayerParams,
  { offers, playPoint, practisePoint }: CourseTabs,
): LessonTab[] {
  const { lessonId, handoutUrl, teacherId = null } = lesson;
  const userId = useSelector((state) => state.app.user.id);
  const knowledge = useLoaded(() => lessonKnowledgeGetById({ lessonId, userId }), [lessonId, userId], {
    onReturn: 'behindAnswers',
  });
  const interaction = useLoaded(
    () => getLessonAppraiseList({ userId, teacherId, lessonId }),
    [userId, teacherId, lessonId],
  );
  // One by one they would push each other from under the finger.
  const areHere = ![offers, knowledge, interaction].some(({ isAwaited }) => isAwaited);
  const { categories } = offers;
  const { data: points = [] } = knowledge;
  const { data: appraisals = [] } = interaction;
  return [
    {
      name: '配套资料',
      isThere: areHere && categories.length > 0,
      body: (
        <ScrollView contentContainerStyle={styles.list}>
          {categories.map((category) => (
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
      isThere: areHere && points.length > 0,
      body: (
        <ScrollView>
          <VideoKnowledgePoints
            jumpKnowledgeChapterAll={practisePoint}
            jumpKnowledgePosition={playPoint}
            knowledgePointsStateDatas={points}
          />
        </ScrollView>
      ),
    },
    {
      name: '互动',
      isThere: areHere && appraisals.length > 0,
      hasOwnFoot: true,
      body: (
        <InteractEvaluateView
          getLessonAppraiseListData={interaction.reload}
          lessonAppraiseListData={appraisals}
          lessonId={lessonId}
        />
      ),
    },
  ];
}

const styles = StyleSheet.create({ list: { paddingHorizontal: size(16), paddingVertical: size(8) } });
