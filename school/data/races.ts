interface Race {
  id: number;
  name: string;
  /** The first and the last day, counted from today. */
  days: [from: number, to: number];
  paper: number;
  /** Nobody has been ranked yet. */
  unranked?: true;
}

/** The mock-exam leagues by major. */
export const races: Record<number, Race[]> = {
  3: [
    { id: 1, name: '第一期全真模考', days: [-45, -31], paper: 61 },
    { id: 2, name: '第二期强化模考', days: [-9, 5], paper: 62 },
    { id: 3, name: '第三期冲刺模考', days: [-1, 13], paper: 63, unranked: true },
    { id: 4, name: '考前终极模考', days: [20, 27], paper: 64 },
  ],
};

export const raceRules = [
  '1. 赛期内每个科目可参加一次排名，以最近一次交卷的成绩为准。',
  '2. 试卷限时作答，时间用完后请及时交卷。',
  '3. 得分相同时，用时较短者排名靠前。',
  '4. 分享后即可查看全部试题解析。',
];

/** Who else took part: the share of the points, the seconds needed, and whether there is a picture. */
export const rivals: [name: string, share: number, seconds: number, hasPicture?: true][] = [
  ['林间小鹿', 0.96, 3125, true],
  ['一次过三科的会计小达人', 0.93, 3540],
  ['阿哲', 0.93, 3622, true],
  ['小满', 0.88, 2987],
  ['税务局旁边的猫', 0.84, 3410, true],
  ['夜读的小朱', 0.79, 3305],
  ['向阳', 0.75, 3598, true],
  ['今天也要刷题', 0.71, 2760],
  ['橙子汽水', 0.66, 3444],
  ['周周复盘', 0.58, 3012, true],
  ['备考第三年', 0.47, 2650],
  ['佛系考生', 0.31, 1290],
];
