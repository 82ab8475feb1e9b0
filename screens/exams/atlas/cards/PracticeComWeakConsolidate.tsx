import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { size } from '../../../../components/theme';
import { navigate } from '../../../../core/navigation';
import { dispatch } from '../../../../core/store';
import type { ChapterKnowledge } from '../../../../services/atlas';
import { AtlasLink } from './AtlasLink';
import { trackAtlas, useAtlas } from './atlasParams';
import { styles } from './atlasStyles';
import { degrees, PracticeComDegreeCard } from './PracticeComDegreeCard';
import { PracticeComNewCard } from './PracticeComNewCard';

/** 薄弱点巩固: the chapters with the way to their weak points. */
export function PracticeComWeakConsolidate({ chapterknowledge = [] }: { chapterknowledge?: ChapterKnowledge[] }) {
  const { isLocked, enter, dialog } = useAtlas();
  useEffect(() => trackAtlas('ViewKnowledgeConsolidation'), []);
  const study = ({ chapter_id, chapter_name }: ChapterKnowledge) => {
    trackAtlas('DoWeakKnowledgePoints', { DoWeakKnowledgePoints: chapter_name });
    dispatch(
      navigate('TikuChapterall', {
        typeid: 'intelligentAtlas',
        examName: '智能图谱',
        chapterName: chapter_name,
        chapterid: chapter_id,
      }),
    );
  };
  return (
    <View style={styles.page}>
      {chapterknowledge.length > 0 && (
        <PracticeComNewCard title="知识点掌握" titleRight={<Legend />}>
          {chapterknowledge.map((chapter) => {
            const counts = [chapter.master_count, chapter.not_master_count, chapter.not_does_count].map(
              (count) => Number(count) || 0,
            );
            return (
              <View key={chapter.chapter_id} style={own.chapter}>
                <View style={styles.row}>
                  <Label style={[styles.text, own.name]}>{chapter.chapter_name}</Label>
                  {Number(chapter.not_master_count) > 0 && (
                    <AtlasLink isLocked={isLocked} onPress={() => enter(() => study(chapter))} text="薄弱知识点学习" />
                  )}
                </View>
                <PracticeComDegreeCard valueList={counts} />
              </View>
            );
          })}
        </PracticeComNewCard>
      )}
      {dialog}
    </View>
  );
}

const Legend = () => (
  <View style={styles.legend}>
    {degrees.map(({ name, color }) => (
      <View key={name} style={styles.legendEntry}>
        <View style={[own.dot, { backgroundColor: color }]} />
        <Label style={styles.legendText}>{name}</Label>
      </View>
    ))}
  </View>
);

const own = StyleSheet.create({
  chapter: { marginTop: size(20), marginHorizontal: size(16) },
  name: { flexShrink: 1 },
  dot: { width: size(8), height: size(8), borderRadius: size(4) },
});
