import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { type ConfusionPoint, getConfusionPointList } from '../../../services/practice';
import type { Id } from '../../../services/records';
import { PointCard } from './PointCard';

const explain = ({ knowledge_name, knowledge_desc }: ConfusionPoint) =>
  routerNavigate(
    'SpecialPracticeAnalysisView',
    { headName: knowledge_name, explanation: knowledge_desc },
    knowledge_name,
  );

/** 易错易混: the points of a section that are easily confused. */
export function SpecialPracticeListView() {
  const { sectionId, chapterId, isSpecial } = useParams<'SpecialPracticeListView'>();
  const user = useSelector((state) => state.app.user.id);
  const points = useLoaded(
    () => getConfusionPointList({ user_id: user, section_id: sectionId, chapter_id: chapterId }),
    [user, sectionId, chapterId],
    { onReturn: 'behindAnswers' },
  );
  const [open, setOpen] = useState<Id>();
  const isExplained = !sameId(isSpecial, 2);

  const practise = ({ id, knowledge_name }: ConfusionPoint) =>
    routerNavigate(
      'TikuChapterall',
      {
        typeid: 'specialPracticeList',
        examName: '专项练习',
        chapterName: knowledge_name,
        chapterid: chapterId,
        sectionId,
        pointId: id,
      },
      knowledge_name,
    );

  return (
    <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={points}>
      {(list) => (
        <SpacedList
          contentContainerStyle={styles.list}
          data={list}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <PointCard
              isOpen={isExplained && sameId(item.id, open ?? list[0]?.id)}
              onExplain={() => explain(item)}
              onPractise={() => practise(item)}
              onPress={() => (isExplained ? setOpen(item.id) : practise(item))}
              point={item}
            />
          )}
          space={size(12)}
        />
      )}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: size(12) } });
