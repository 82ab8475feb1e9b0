import type { TabTable } from '../components/shell/Tabs';

export const tabs: TabTable = {
  XueIndex: {
    label: '首页',
    icons: [
      require('../app/assets/images/iconImg/daohangdang-dianxue.png'),
      require('../app/assets/images/iconImg/daohangchang-dianxue.png'),
    ],
  },
  TiKuIndex: {
    label: '题库',
    icons: [
      require('../app/assets/images/iconImg/daohangdang-tiku.png'),
      require('../app/assets/images/iconImg/daohangchang-tiku.png'),
    ],
  },
  SVipIndex: {
    label: '学习中心',
    icons: [
      require('../app/assets/images/iconImg/daohang-kecheng2.png'),
      require('../app/assets/images/iconImg/daohang-kecheng.png'),
    ],
  },
  ShoppingMall: {
    label: '选课',
    icons: [
      require('../app/assets/images/iconImg/daohang-zhibo2.png'),
      require('../app/assets/images/iconImg/daohang-zhibo.png'),
    ],
  },
  MyCenterIndex: {
    label: '我的',
    icons: [
      require('../app/assets/images/iconImg/daohangdang-zhongxin.png'),
      require('../app/assets/images/iconImg/daohangchang-wode.png'),
    ],
  },
};
