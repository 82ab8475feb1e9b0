import { ScrollView } from 'react-native';
import { showToast } from '../../core/messages';
import { picture } from '../../core/settings';
import { Ulist } from '../../screens/unplaced/Ulist';
import { ruled, UserInfoList } from '../../screens/unplaced/UserInfoList';
import type { GalleryPages } from './Root';

const say = (msg: string) => () => showToast({ msg });
const icon = (name: string) => picture(`/rn/app/my/index/${name}.png`);

export const pages: GalleryPages = {
  AccountLists: () => (
    <ScrollView>
      <UserInfoList bor={ruled} color="#AAAAAA" leftIcon="shoujihao" msg="138****0000" name="账号" onlyRead />
      <UserInfoList color="#00CC99" leftIcon="mima" msg="修改密码" name="密码" onPress={say('密码')} />
      <Ulist
        onchangePage={(routeName, params) => showToast({ msg: `${routeName} ${JSON.stringify(params)}` })}
        userList={[
          { id: 3, leftImage: icon('timetable'), title: '我的课表', routeName: 'MySchedule' },
          {
            id: 5,
            leftImage: icon('questions'),
            title: '常见问题',
            rightText: '新',
            routeName: 'Anser',
            params: { type: 1 },
          },
        ]}
      />
    </ScrollView>
  ),
};
