import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { filterDom } from '../../../components/richText/filters';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { local, readValue } from '../../../core/storage';
import { os } from '../../../platform/os';
import { InlineVideo } from '../../../player/InlineVideo';
import type { WeakPoint } from '../../../services/lessonTests';
import { CountCard } from './CountCard';
import { PointHead } from './PointHead';
import { findPoint, firstCount, sourceOf, useWeakPoints } from './weakPoints';

/** The number of questions chosen last, for all points; it outlives an end of the client during a test. */
const countKey = 'fillWeaknessTestCount';

const inset = size(15);

/** One weak point: what it is about, and the way into a test. */
export function FillWeaknessDetails() {
  const params = useParams<'FillWeaknessDetails'>();
  const loaded = useWeakPoints(params);
  const [isFull, setFull] = useState(false);
  const point = findPoint(params, params.knowledgeId, loaded.data?.knowledge_info);
  return (
    <>
      {!isFull && <StackHeader backColor="#777777" centred title="补短板" />}
      <WhenLoaded
        empty={<DefContents msg="暂无知识点数据" />}
        failedIsEmpty="refused"
        isEmpty={() => !point}
        loaded={loaded}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {() => point && <Point isFull={isFull} onFullScreen={setFull} point={point} />}
      </WhenLoaded>
    </>
  );
}

interface PointProps {
  point: WeakPoint;
  isFull: boolean;
  onFullScreen: (isFull: boolean) => void;
}

function Point({ point, isFull, onFullScreen }: PointProps) {
  const { bottom } = useSafeAreaInsets();
  const available = Number(point.question_count) || 0;
  const [chosen, setChosen] = useState<number>();
  const [last, setLast] = useState<number>();
  useEffect(() => {
    readValue(countKey).then((stored) => stored && setLast(Number(stored)), console.log);
    return () => void local.remove(countKey).catch(console.log);
  }, []);
  const count = Math.min(available, chosen ?? firstCount(available, last));
  const { typeName, idOf } = sourceOf(useParams<'FillWeaknessDetails'>());

  function start() {
    if (count === 0) return showToast({ msg: '请选择试题！' });
    setChosen(count);
    local.set(countKey, count).catch(console.log);
    const { id: lessonId, knowledge_name: examName } = point;
    const test = { typeName, knowledgeId: idOf(point), lessonId, testCount: count, examName };
    routerNavigate('CourseHomework', test, '补短板');
  }

  const video = os !== 'ios' && point.knowledge_video;
  return (
    <ScrollView
      contentContainerStyle={!isFull && [styles.page, { paddingBottom: inset + bottom }]}
      scrollEnabled={!isFull}
    >
      {!isFull && (
        <>
          <PointHead isWhole point={point} />
          <CountCard available={available} count={count} onChange={setChosen} onStart={start} point={point} />
        </>
      )}
      <View style={!isFull && styles.card}>
        {!isFull && <Label style={styles.title}>知识点内容</Label>}
        {video ? <InlineVideo onFullScreen={onFullScreen} style={styles.video} url={video} /> : null}
        {!isFull && filterDom(point.knowledge_desc, font(14), colors.text)}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: inset, gap: size(12) },
  card: { padding: size(15), gap: size(12), borderRadius: 8, backgroundColor: colors.card },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  video: { width: '100%', height: size(180) },
});
