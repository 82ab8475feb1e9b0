import { Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getTaskList, type LectureTask } from '../../../services/teaching';
import { LectureRow } from './LectureRow';
import { Prompt } from './Prompt';
import { TwoTabs } from './TwoTabs';

/** 我的点评: the lectures that the student has handed in. It lies right over the tabs. */
export function MyComments() {
  const { subjectid, initialPage } = useParams<'MyComments'>();
  const userId = useSelector((state) => state.comment.user?.id);
  const tasks = useLoaded(() => getTaskList({ subject_id: subjectid, user_id: userId }), [subjectid, userId], {
    onReturn: true,
  });
  return (
    <WhenLoaded
      empty={<FailedPage onRetry={tasks.reload} />}
      loaded={tasks}
      loading={<Loading msg="正在加载，请稍后！" />}
    >
      {({ tasks }) => <Lists first={initialPage} tasks={tasks} />}
    </WhenLoaded>
  );
}

const Lists = ({ tasks, first }: { tasks: readonly LectureTask[]; first?: 0 | 1 }) => (
  <TwoTabs first={first} names={['顺序练习', '模拟实战']}>
    {[
      <Tasks key="1" none={<Prompt name="commentDetails04" text="快去练习点评吧" />} tasks={ofKind(tasks, 1)} />,
      <Tasks key="2" none={<Prompt name="commentDetails03" text="怎么还没实战点评呢？" />} tasks={ofKind(tasks, 2)} />,
    ]}
  </TwoTabs>
);

const ofKind = (tasks: readonly LectureTask[], kind: number) => tasks.filter(({ kinds }) => sameId(kinds, kind));

const Tasks = ({ tasks, none }: { tasks: readonly LectureTask[]; none: React.ReactNode }) =>
  tasks.length === 0
    ? none
    : tasks.map(({ id, test_title, remark_time }) => (
        <LectureRow
          button="查看点评"
          key={id}
          onPress={() => routerNavigate('Commentdetails', { id }, '查看点评')}
          plays={false}
          title={test_title}
        >
          <Label style={{ fontSize: font(12), color: remark_time ? colors.brand : colors.textFaint }}>
            {remark_time ? `点评时间:${remark_time}` : '等待老师点评中...'}
          </Label>
        </LectureRow>
      ));
