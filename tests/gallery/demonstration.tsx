import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../components/buttons';
import { RouteContext } from '../../core/navigation';
import { picture } from '../../core/settings';
import { dispatch, getState } from '../../core/store';
import { NewPlayer } from '../../screens/lessons/lesson/NewPlayer';
import type { NewPlayerParams } from '../../screens/lessons/lesson/params';
import type { Demonstration } from '../../services/teaching';

const material = '<p>春天来了，小草从地下探出头来。<br>那是春天的眉毛吧？</p><p>早开的野花一朵两朵。</p>';
const demand = '基本要求：\n（1）有感情地朗读课文。\n（2）十分钟内完成，要有板书。';
const teaching_plan_url = picture('/articles/plan.png');

const teachers = { example_title: '《找春天》', example_demand: demand, example_material: material, teaching_plan_url };
const students = { test_title: '《找春天》试讲', test_demand: '自定要求', test_material: material, teaching_plan_url };

/** A teacher's demonstration, and a student's with and without a comment. */
const shown: [name: string, isComment: 0 | 1, record: Demonstration][] = [
  ['老师示范', 0, teachers],
  ['学员试讲', 1, { ...students, content: '<p>教态自然，<b>板书工整</b>。导入可以再短一些。</p>' }],
  ['未点评', 1, students],
];

function Demonstrations() {
  const [params, setParams] = useState<NewPlayerParams>();
  const open = (title: string, isComment: 0 | 1, exampledetails: Demonstration) => {
    dispatch({ type: 'courseList/updateState', payload: { exampledetails } });
    const videoData = { title, url: picture('/videos/clip.mp4'), id: 1 };
    setParams({ pageType: 'teacherDemo', sourcePage: 'teacherDemo', isComment, videoData });
  };
  if (!params)
    return (
      <View>
        {shown.map(([name, isComment, record]) => (
          <Button key={name} onPress={() => open(name, isComment, record)} text={name} />
        ))}
      </View>
    );
  const route = { key: getState().router.routes[0]?.key ?? '', routeName: 'NewPlayer' as const, params: { ...params } };
  return (
    <RouteContext value={route}>
      <NewPlayer />
    </RouteContext>
  );
}

export const pages = { Demonstrations };
