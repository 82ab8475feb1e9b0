/**
 * Builds the rich text of the longer articles and lists the labels that stand under an article.
 * Small helpers turn a picture's name, paragraphs or rows of cells into HTML, and each body joins
 * such pieces with nothing between them, so their order in the array is their order on the page.
 * It all happens once, while the module loads. Both records are keyed by the article's id; an id
 * without an entry, such as 9005 among the texts, gives undefined.
 */
const image = (name: string) => `<p><img src="/files/articles/${name}.png" width="100%"></p>`;
/**
 * Each argument becomes a paragraph of its own. The text goes in unescaped, which article 9001
 * needs for its `<strong>`; a literal "<" would have to be written as an entity.
 */
const lines = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
/**
 * The first row becomes the header, because its index 0 is falsy and picks `th`; every later row
 * gets `td`. So `table(['a'], ['1'])` holds `<tr><th>a</th></tr><tr><td>1</td></tr>`. Give each
 * row as many cells as the header, or the columns no longer line up.
 */
const table = (...rows: string[][]) =>
  `<table border="1">${rows
    .map((cells, row) => `<tr>${cells.map((cell) => (row ? `<td>${cell}</td>` : `<th>${cell}</th>`)).join('')}</tr>`)
    .join('')}</table>`;

/** What the longer articles say in full, as rich text. */
export const articleTexts: Record<number, string> = {
  9001: [
    lines(
      '今年的考试报名已经开始。<strong>缴费成功才算报名完成</strong>，每年都有同学卡在最后一步，请对照下面的步骤再检查一遍。',
    ),
    '<h3>一、报名分四步</h3>',
    '<ol><li>注册账号，填写学历和工作年限；</li><li>核对姓名与证件号码；</li><li>上传白底免冠照片；</li><li>选择科目并缴费。</li></ol>',
    image('ticket'),
    '<h3>二、重要时间</h3>',
    table(
      ['事项', '时间', '提醒'],
      ['网上报名', '六月中旬至七月初', '截止当天中午十二点关闭'],
      ['打印准考证', '考前两周', '核对考点地址'],
      ['考试', '九月上旬', '分三个批次，以准考证为准'],
      ['成绩查询', '十月下旬', '官网查询，不收取费用'],
    ),
    '<h3>三、照片怎么拍</h3>',
    lines('照片不合格会被退回，重新审核需要两到三天，建议在截止前一周完成上传。'),
    image('calendar'),
    lines('报名遇到问题，可以点击下方标签联系老师。祝大家报名顺利！'),
  ].join(''),
  9002: [
    lines(
      '上班族备考，难的不是每天学多久，而是<strong>知道今天该学什么</strong>。这份计划按每天一小时安排，共三个月。',
    ),
    table(
      ['阶段', '每天做什么', '达到什么'],
      ['第一个月', '听一讲课，做当讲作业', '过完全部考点'],
      ['第二个月', '重做错题，补薄弱章节', '正确率到七成'],
      ['第三个月', '每周三套整卷，限时完成', '稳定在六十五分以上'],
    ),
    image('plan'),
    lines('周末不要补太多新课，用来复盘一周的错题。请假两天也没关系，从断掉的那一讲接着学就好。'),
  ].join(''),
  9003: [
    lines('为了感谢大家的支持，凡在读学员，均可免费领取本季配套讲义一份。'),
    image('notebook'),
    '<h3>怎么领取</h3>',
    '<ul><li>点击下方按钮联系客服，报上手机号码；</li><li>核对收货地址；</li><li>三个工作日内寄出。</li></ul>',
    lines('<span style="color:#ff6666">每位学员限领一份，领完为止。</span>'),
  ].join(''),
  9010: [
    lines('今年大纲整体平稳，三科的变化如下。已经学过的同学，只需补看新增的例题。'),
    table(
      ['科目', '变化较大的章节', '影响'],
      ['中级会计实务', '收入、政府补助', '例题更新，考点不变'],
      ['财务管理', '营运资金管理', '删去两个公式'],
      ['经济法', '公司法律制度', '按新法重写，需要重学'],
    ),
    image('outline'),
  ].join(''),
};

/** The labels under an article; one leads nowhere, and the office has planned another. */
export const articleLinks: Record<number, object[]> = {
  9001: [
    { id: 1, link_title: '咨询报名条件', link_type: 2, value: '', newValue: '30', account_id: 11 },
    { id: 2, link_title: '考试日历', link_type: 3, value: '/pages/exam-calendar', newValue: '', account_id: 11 },
    { id: 3, link_title: '考前冲刺班', link_type: 4, value: '602', newValue: '602', account_id: 11 },
    { id: 4, link_title: '三个月通关计划', link_type: 5, value: '9002', newValue: '', account_id: 11 },
    {
      id: 5,
      link_title: '报名小程序',
      link_type: 6,
      value: 'gh_000000000000,0,pages/index',
      newValue: '',
      account_id: 11,
    },
    { id: 6, link_title: '关注班主任', link_type: 8, value: 'tarvel', newValue: '', account_id: 11 },
    { id: 7, link_title: '备考指南', link_type: 1, value: '', newValue: '', account_id: 11 },
  ],
  9005: [{ id: 8, link_title: '固定资产怎么学', link_type: 5, value: '9011', newValue: '', account_id: 12 }],
};
