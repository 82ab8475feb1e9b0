import { Image, StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { pictured } from '../../../components/named';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { usePictureSize } from '../../../components/usePictureSize';
import { useParams } from '../../../core/navigation';
import { mapData } from '../../../core/requests';
import { picture } from '../../../core/settings';
import { sameId } from '../../../models/ids';
import { getTaskDetail, type PracticeTask, type Speech } from '../../../services/teaching';
import { LabelTag } from './LabelTag';
import { LectureRow } from './LectureRow';
import { Prompt } from './Prompt';
import { TwoTabs } from './TwoTabs';
import { watch } from './watch';

/** 查看点评: what the teacher says of a lecture, and what was handed in. */
export function Commentdetails() {
  const { id } = useParams<'Commentdetails'>();
  const detail = useLoaded(
    async () =>
      mapData(await getTaskDetail({ id }), ({ task, good_speech_list }) => task && { task, good_speech_list }),
    [id],
  );
  return (
    <WhenLoaded
      empty={<FailedPage onRetry={detail.reload} />}
      loaded={detail}
      loading={<Loading msg="正在加载，请稍后！" />}
    >
      {({ task, good_speech_list }) => (
        <TwoTabs names={['老师点评', '我的上传']}>
          {[<Comment key="comment" speeches={good_speech_list} task={task} />, <Upload key="upload" task={task} />]}
        </TwoTabs>
      )}
    </WhenLoaded>
  );
}

function Comment({ task, speeches }: { task: PracticeTask; speeches: Speech[] }) {
  const isExcellent = sameId(task.good_status, 1);
  return (
    <>
      <Label style={styles.heading}>老师文字点评：</Label>
      {task.content ? (
        <View style={[styles.comment, isExcellent && styles.besideBadge]}>
          <Label style={styles.text}>{task.content}</Label>
          {isExcellent && (
            <Image
              {...pictured('优秀')}
              source={{ uri: picture('/rn/app/tiku/commentDetails/icon01.png') }}
              style={styles.badge}
            />
          )}
        </View>
      ) : (
        <Prompt name="commentDetails01" text="等待老师点评中..." />
      )}
      <Label style={styles.heading}>优秀学员试讲：</Label>
      {speeches.map((speech) => (
        <LectureRow
          button="学员试讲"
          key={speech.id}
          onPress={() => watch(speech, 'student')}
          title={speech.test_title}
        >
          <LabelTag labels={speech.label} />
        </LectureRow>
      ))}
      {speeches.length === 0 && <Prompt name="commentDetails02" text="这篇文章还没有优秀试讲呢..." />}
    </>
  );
}

const Upload = ({ task }: { task: PracticeTask }) => (
  <>
    <Label style={styles.heading}>我的教案：</Label>
    {task.teaching_plan_url ? (
      <Plan address={task.teaching_plan_url} />
    ) : (
      <Prompt name="commentDetails01" text="没有上传课件" />
    )}
    <Label style={styles.heading}>我的试讲视频：</Label>
    {task.video_url ? (
      <PressArea accessibilityLabel="播放试讲视频" onPress={() => watch(task, 'student')}>
        <Image source={{ uri: picture('/rn/app/Commentdetails/commentDetails06.png') }} style={styles.video} />
      </PressArea>
    ) : (
      <Image source={{ uri: picture('/rn/app/Commentdetails/commentDetails05.png') }} style={styles.video} />
    )}
  </>
);

function Plan({ address }: { address: string }) {
  const pixels = usePictureSize(address);
  if (!pixels) return null;
  const height = size(345) * (pixels.height / pixels.width);
  return <Image resizeMode="contain" source={{ uri: address }} style={[styles.plan, { height }]} />;
}

const styles = StyleSheet.create({
  heading: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  comment: { padding: size(15), borderRadius: 8, backgroundColor: colors.card },
  besideBadge: { minHeight: size(56), paddingRight: size(60) },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
  badge: { position: 'absolute', top: 0, right: 0, width: size(56), height: size(56) },
  plan: { width: size(345), borderRadius: 8 },
  video: { width: size(345), height: size(213), borderRadius: 8 },
});
