interface Timetable {
  major: number;
  name: string;
  /** The courses with their pictures; some have none yet. */
  courses: [name: string, picture?: string][];
}

/** The class timetables, as the school lists them. */
export const timetables: Timetable[] = [
  {
    major: 3,
    name: '会计中级',
    courses: [['中级会计实务VIP全程班', 'accounting'], ['财务管理VIP全程班', 'finance'], ['经济法VIP全程班']],
  },
  { major: 14, name: '会计实训', courses: [['出纳实务实训', 'training']] },
  { major: 3, name: '会计中级（冲刺）', courses: [['考前名师串讲营', 'sprint']] },
  { major: 17, name: '计算机二级', courses: [['二级MS Office通关班', 'office']] },
];
