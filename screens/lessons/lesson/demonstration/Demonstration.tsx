import { Image, ScrollView, StyleSheet } from 'react-native';
import { DefContents } from '../../../../components/defaultPages';
import { Label } from '../../../../components/Label';
import { pictured } from '../../../../components/named';
import { filterDomWithWidth } from '../../../../components/richText/filters';
import { colors, font, size } from '../../../../components/theme';
import { usePictureSize } from '../../../../components/usePictureSize';
import { useParams } from '../../../../core/navigation';
import { useSelector } from '../../../../core/store';
import type { Demonstration as Demonstrated } from '../../../../services/teaching';
import { LessonPage } from '../LessonPage';
import type { LessonTab } from '../LessonTabs';
import { demonstrated } from './demonstrated';

/** A lecture to learn from, with its material, a teacher's comment and the plan behind it. */
export function Demonstration({ onBack }: { onBack: () => void }) {
  const { videoData, isComment } = useParams<'NewPlayer'>();
  const record = useSelector((state) => state.courseList.exampledetails);
  return (
    <LessonPage
      look={look}
      onBack={onBack}
      tabs={record && isComment != null ? tabsOf(record, isComment) : []}
      videoData={videoData}
    />
  );
}

function tabsOf(record: Demonstrated, isComment: string | number | boolean): LessonTab[] {
  const { title, task, material } = demonstrated(record, isComment);
  return [
    {
      name: '材料详情',
      isThere: true,
      body: (
        <ScrollView contentContainerStyle={styles.page}>
          <Label numberOfLines={1} style={styles.text}>{`题目： ${title}`}</Label>
          <Label style={styles.text}>基本要求：</Label>
          <Label style={styles.text}>{task}</Label>
          <Label style={styles.text}>内容：</Label>
          {filterDomWithWidth(material)}
        </ScrollView>
      ),
    },
    {
      name: '教师点评',
      isThere: isComment === 1,
      body: record.content ? (
        <ScrollView contentContainerStyle={styles.page}>
          <Label style={styles.text}>教师点评：</Label>
          {filterDomWithWidth(record.content)}
        </ScrollView>
      ) : (
        <DefContents msg="暂无老师点评" type="zlzq" />
      ),
    },
    {
      name: '教案示范',
      isThere: true,
      body: (
        <ScrollView contentContainerStyle={styles.page}>
          {record.teaching_plan_url ? <TeachingPlan address={record.teaching_plan_url} /> : null}
        </ScrollView>
      ),
    },
  ];
}

const planWidth = size(345);

/** Its height follows the picture's own shape. */
function TeachingPlan({ address }: { address: string }) {
  const own = usePictureSize(address);
  if (!own) return null;
  const shape = { width: planWidth, height: (planWidth * own.height) / own.width };
  return <Image {...pictured('教案示范')} source={{ uri: address }} style={[styles.plan, shape]} />;
}

const look = {
  nameStyle: { color: colors.textFaintest },
  chosenStyle: { color: colors.brand },
  style: { height: size(46) },
};

const styles = StyleSheet.create({
  page: { padding: size(15), gap: size(8) },
  text: { fontSize: font(14), lineHeight: size(22), color: colors.text },
  plan: { borderRadius: size(8) },
});
