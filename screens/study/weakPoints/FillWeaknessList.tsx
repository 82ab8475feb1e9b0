import { ScrollView, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import type { WeakPoints } from '../../../services/lessonTests';
import { PointHead } from './PointHead';
import { sourceOf, useWeakPoints } from './weakPoints';

/** 补短板: the knowledge points of a lesson or of a day, and which of them still need practice. */
export function FillWeaknessList() {
  const params = useParams<'FillWeaknessList'>();
  return (
    <WhenLoaded
      empty={<DefContents msg="暂无知识点数据" />}
      failedIsEmpty="refused"
      isEmpty={({ knowledge_info }) => knowledge_info.length === 0}
      loaded={useWeakPoints(params)}
      loading={<Loading msg="正在加载，请稍后！" />}
    >
      {(points) => (
        <ScrollView contentContainerStyle={styles.page}>
          <Summary points={points} />
          {points.knowledge_info.map((point) => {
            const knowledgeId = sourceOf(params).idOf(point);
            return (
              <PressArea
                key={knowledgeId}
                onPress={() => routerNavigate('FillWeaknessDetails', { ...params, knowledgeId }, '补短板')}
              >
                <PointHead point={point} />
              </PressArea>
            );
          })}
        </ScrollView>
      )}
    </WhenLoaded>
  );
}

function Summary({ points: { knowledge_info, passCount, totalCount } }: { points: WeakPoints }) {
  const [all, mastered] = [Number(totalCount) || 0, Number(passCount) || 0];
  return (
    all > 0 && (
      <View style={styles.summary}>
        <Label numberOfLines={1} style={styles.lesson}>
          {knowledge_info[0]?.lesson_name}
        </Label>
        <View style={styles.counts}>
          <Label style={styles.count}>
            已掌握：<Label style={styles.mastered}>{mastered}个</Label>
          </Label>
          <Label style={styles.count}>
            未掌握：<Label style={styles.open}>{all - mastered}个</Label>
          </Label>
        </View>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  page: { padding: size(15), gap: size(12) },
  summary: { padding: size(15), gap: size(12), borderRadius: 8, backgroundColor: colors.card },
  lesson: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  counts: { flexDirection: 'row', gap: size(30) },
  count: { fontSize: font(13), color: colors.textSoft },
  mastered: { color: colors.brand },
  open: { color: colors.alert },
});
