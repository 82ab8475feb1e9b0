/** Agreements and guides by the last name of their address. */
export const pageTexts: Record<string, { title: string; text: string[] }> = {
  'september-privacy-agreement': {
    title: '隐私政策',
    text: [
      '我们重视您的个人信息。本政策说明我们收集哪些信息、用于什么目的，以及您如何查询、更正和删除它们。',
      '为了保存您的做题记录，我们会处理您的手机号码、昵称和学习数据。',
      '您可以在“我的”中随时注销账号，注销后上述信息将被删除。',
    ],
  },
  'september-user-register-agreement': {
    title: '用户注册协议',
    text: [
      '注册即表示您同意按本协议使用学校的题库、课程和答疑服务。',
      '账号仅限本人使用，请妥善保管密码。',
      '课程资料受著作权保护，请勿转售或公开传播。',
    ],
  },
  'september-user-logout-agreement': {
    title: '账号注销协议',
    text: [
      '注销后，学习记录、错题、笔记和未使用的优惠券将无法恢复。',
      '有未完成的订单或仍在服务期内的课程时，请先联系客服处理。',
    ],
  },
  'december-teacher-interview-process': {
    title: '教师资格面试流程',
    text: ['候考、抽题、备课二十分钟、回答规定问题、试讲十分钟、答辩、离场。'],
  },
  'december-etiquette-skills': {
    title: '面试礼仪技巧',
    text: ['着装得体，进出考场轻声关门，问好后再开始试讲，板书工整，结束时擦净黑板。'],
  },
  'december-student-train-agreement': {
    title: '学员试讲分享协议',
    text: ['同意分享后，您的试讲视频可能作为优秀示范供其他学员观看。'],
  },
  league: {
    title: '全真模考联赛',
    text: ['与全国考生同场竞技，限时作答，交卷即出排名。', '打开 Tarvel网校，在题库中开始练习。'],
  },
  'practice-daily-exercise-index': {
    title: '每日一练',
    text: ['您的好友邀请您一起做今天的练习。', '每天几道题，跟随课程进度，巩固学习成果。'],
  },
  'exam-calendar': {
    title: '考试日历',
    text: ['初级会计：五月。中级会计：九月。注册会计师：八月。税务师：十一月。', '具体时间以当年官方通知为准。'],
  },
  'study-group': {
    title: '加入学习群',
    text: ['添加班主任微信，备注您的科目，即可进群领取讲义。', '群内每晚八点答疑。'],
  },
  'study-plan': {
    title: '个性化学习方案',
    text: ['告诉我们考试时间和每天能学多久，为您排好每周的计划。', '打开 Tarvel网校，按计划开始学习。'],
  },
  'find-course': {
    title: '找不到已购买的课程？',
    text: ['请先确认登录的手机号与购买时一致。', '仍然找不到时，请把订单号发给在线客服，我们会为您核对。'],
  },
  'live-room': { title: '直播间', text: ['老师正在讲课，请保持网络畅通。', '有问题可以在讨论区留言。'] },
  course: {
    title: '中级会计实务VIP全程班',
    text: ['从零基础到上考场，一门课学完实务全部考点。', '打开 Tarvel网校，在学习中心开始听课。'],
  },
  'shop-detail': {
    title: '课程详情',
    text: ['您的好友向您推荐了这门课程。', '打开 Tarvel网校，在选课中查看详情。'],
  },
  'march-goods-detail': {
    title: '一起拼团',
    text: ['您的好友邀请您一起拼团，人满即享拼团价。', '打开 Tarvel网校，和好友一起学习。'],
  },
  kefu: { title: '在线客服', text: ['您好，请问有什么可以帮您？', '人工客服服务时间：每天 9:00—22:00。'] },
};
