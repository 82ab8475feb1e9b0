/**
 * An advert and where it leads. Types: 1 nowhere, 2 the web consultation, 3 a web page, 4 goods, 5 an article with its
 * account, 6 a mini program, 7 a picture to save, 8 the WeChat service, 9 a page of the client, 14 an advert article.
 */
export const advert = (id: number, type: number, value: string, title: string, picture: string, more = {}) => ({
  id,
  type,
  value,
  title,
  img: `/files/${picture}.png`,
  ...more,
});

const shortcut = (id: number, type: number, value: string, title: string, icon: string, more = {}) =>
  advert(id, type, value, title, `shortcuts/${icon}`, more);

const corporation = { corporate_id: 'ww0000000000000000' };

const service = advert(131, 8, 'kfc0000000000000003', '在线客服', 'adverts/service', corporation);

/** The home tab by major. */
export const homeAdverts: Record<number, object> = {
  /** Everything, and shortcuts on three pages that lead to each kind of place. */
  3: {
    swiper: [
      advert(11, 9, '2', '名师公开课', 'banners/2'),
      advert(12, 9, '5', '每日一练', 'banners/4'),
      advert(13, 4, '351', '历年真题全解析', 'banners/5'),
    ],
    top_swiper: [
      shortcut(101, 9, '2', '公开课', 'lessons'),
      shortcut(102, 9, '5', '真题', 'papers'),
      shortcut(103, 9, '3', '问老师', 'answers'),
      shortcut(104, 9, '7', '名师', 'teachers'),
      shortcut(105, 2, '', '咨询', 'consult', { newValue: '30' }),
      shortcut(106, 4, '602', '冲刺班', 'sprint'),
      shortcut(107, 5, '9001_11', '报名指南', 'guide'),
      shortcut(108, 3, '/pages/exam-calendar', '考试日历', 'calendar'),
      shortcut(109, 6, 'gh_000000000000,0,pages/index/index', '小程序', 'program'),
      shortcut(110, 7, '/files/adverts/formulas.png,/files/adverts/formulas.png', '公式卡', 'picture'),
      shortcut(111, 14, '9003', '学员福利', 'gift'),
    ],
    banner: advert(121, 5, '9002_11', '三个月通关计划', 'adverts/plan'),
    fix_swiper: [advert(122, 4, '604', '公式速记营', 'adverts/formula-camp')],
    right_service: service,
    zxbutton: advert(132, 2, '', '在线咨询', 'adverts/consult', { newValue: '' }),
  },
  /** One picture, one page of shortcuts, and adverts in place of both built-in tiles. */
  2: {
    swiper: [advert(211, 4, '612', '初级会计冲刺季', 'banners/1')],
    top_swiper: [
      shortcut(201, 9, '2', '公开课', 'lessons'),
      shortcut(202, 9, '5', '真题', 'papers'),
      shortcut(203, 2, '', '咨询', 'consult'),
      shortcut(204, 3, 'https://work.tarvel.invalid/ca/ca00000000000000', '班主任', 'teachers'),
    ],
    banner: false,
    fix_swiper: [
      advert(222, 4, '611', '全程班', 'adverts/full-course'),
      advert(223, 3, '/pages/study-group', '学习群', 'adverts/study-group'),
    ],
    right_service: '',
    zxbutton: '',
  },
  /** Nothing of its own. */
  9: { swiper: [], pop: false, fix_swiper: [], right_service: '' },
  /** Its pop-up is shown to everyone, visitors too. */
  20: {
    swiper: [advert(411, 1, '', '税务师备考季', 'banners/3')],
    pop: advert(412, 5, '9004_11', '税务师报名提醒', 'adverts/home-registration'),
    fix_swiper: [],
  },
};

/** The other majors. */
export const plainHome = { swiper: [advert(14, 9, '2', '名师公开课', 'banners/2')], right_service: service };

/** What waits for the student who has just joined: the pop-up of the first visits, and then that of the home tab. */
export const firstRun = {
  source_type: 'login_1',
  pop_image: '/files/adverts/first-run.png',
  link_url: 'gh_000000000000,0,pages/welcome/welcome',
};
export const newcomersPop = advert(141, 4, '602', '新人专享', 'adverts/home-welcome');
