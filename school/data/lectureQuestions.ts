/**
 * Holds the questions for trial lectures, each with the text to teach and the demands on the
 * candidate. Two small helpers put the texts into shape while the list is built: `demands` makes
 * numbered plain text, `paragraphs` makes HTML. The list is fixed once the module has loaded, and
 * lectures elsewhere refer to its entries by id.
 */
export interface LectureQuestion {
  /**
   * Keep it stable: the lectures in `lectures.ts` name their question by this number, as 1501 does
   * for the kite text.
   */
  id: number;
  /**
   * 215 or 216, the subjects of major 19.
   */
  subject: number;
  title: string;
  /**
   * The school year; some questions have none, so a reader must cope without it.
   */
  label?: string;
  /**
   * Plain text with line breaks, not HTML like `material`. Question 1504 has a bare sentence,
   * without heading or numbers.
   */
  demand: string;
  /** HTML. */
  material: string;
  /** Drawn in simulated exams alone. */
  forExams?: true;
}

/**
 * Numbers start at 1 because `place` starts at 0: two lines give three rows, the heading, then （1）
 * and （2）.
 */
const demands = (...lines: string[]) =>
  ['基本要求:', ...lines.map((line, place) => `（${place + 1}）${line}`)].join('\n');
/**
 * Texts go in unescaped, so a `<` in one would be read as markup. Nothing is put between the
 * paragraphs, which lets question 1503 append its picture as one more.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/** What candidates are to teach. */
export const lectureQuestions: LectureQuestion[] = [
  {
    id: 1501,
    subject: 215,
    title: '《山坡上的风筝》',
    label: '二年级',
    demand: demands('有感情地朗读课文。', '指导学生认读三个生字。', '要有适当的板书，十分钟内完成。'),
    material: paragraphs(
      '放学了，小满抱着风筝跑上山坡。风来了，风筝晃一晃，飞起来了。',
      '“再高一点！”小满一边跑一边喊。线越放越长，风筝越来越小，像一只停在云边的鸟。',
      '妈妈在山坡下招手。小满收起线，风筝慢慢回到他的怀里，带着一点云的凉意。',
    ),
  },
  {
    id: 1502,
    subject: 215,
    title: '《雨后的小巷》',
    label: '三年级',
    demand: demands('体会文中描写声音的词语。', '设计一个说话练习。', '配合教学内容适当板书。'),
    material: paragraphs(
      '雨停了，小巷醒过来。屋檐滴答滴答，水缸叮咚叮咚，谁家的木门吱呀一声开了。',
      '青石板亮亮的，照得见灯笼，也照得见跑过的孩子。',
    ),
  },
  {
    id: 1503,
    subject: 215,
    title: '《爷爷的工具箱》',
    label: '四年级',
    demand: demands('抓住动作描写，体会人物特点。', '要有师生互动。'),
    material: `${paragraphs('爷爷眯起一只眼，把木条举到窗前看了又看，用拇指轻轻一抹，才点点头，把它放进那只旧工具箱。')}<p><img src="/files/articles/notebook.png" width="128"></p>`,
  },
  {
    id: 1504,
    subject: 215,
    title: '识字课：带“木”字旁的字，从“树、林、桥”到“校、样、板”，看看它们的意思有什么联系',
    label: '一年级',
    demand: '用游戏帮助学生记字，指导书写其中一个。',
    material: paragraphs('树　林　桥　校　样　板'),
  },
  {
    id: 1505,
    subject: 215,
    title: '口语交际：我学会的一件事',
    demand: demands('创设情境，让学生愿意说。', '指导学生把过程说清楚。'),
    material: paragraphs('你最近学会了什么？是怎样学会的？遇到困难时想了什么办法？说给同桌听一听。'),
  },
  {
    id: 1506,
    subject: 215,
    title: '写话：给一片树叶写封信',
    label: '二年级',
    demand: demands('指导书信的称呼和署名。', '要有范例点评。'),
    material: paragraphs('秋天，一片树叶落在你的书包上。它从哪里来？你想对它说什么？'),
  },
  {
    id: 1511,
    subject: 215,
    title: '《灯塔与海鸥》',
    demand: demands('分角色朗读课文。', '引导学生体会灯塔的心情。'),
    material: paragraphs('“你每天站着，不闷吗？”海鸥问。', '“有船回家的晚上，就不闷。”灯塔说着，又亮了一下。'),
    forExams: true,
  },
  {
    id: 1512,
    subject: 215,
    title: '《第一场雪》',
    demand: demands('品味比喻句。', '设计朗读指导环节。'),
    material: paragraphs('雪落在屋顶上，像给小村盖了一床新棉被。烟囱从被子里探出头，呼出一口白气。'),
    forExams: true,
  },
  {
    id: 1601,
    subject: 216,
    title: '一元一次方程的应用',
    label: '七年级',
    demand: demands('从生活情境引入。', '讲清等量关系。'),
    material: paragraphs('一根绳子对折后比桌子长二十厘米，折成三段后比桌子短十厘米。桌子有多长？'),
  },
];
