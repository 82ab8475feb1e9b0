/*
 * Draws shared components with sample data, one gallery page per group of components. Pages
 * without state are constant components; `Lists` and `Picker` are functions because they hold a
 * state or a ref. Most of them put their samples inside the `Page` scroller, and presses are
 * mostly answered by a toast from `say`, so a working handler can be seen on screen. The exported
 * `pages` record gathers them under the names the gallery shows.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppleLoginView } from '../../components/AppleLoginView';
import { Button, GradientButton, JumpCard, Notice } from '../../components/buttons';
import { DefContents, DefPlayerError, Loading, NotLogIn } from '../../components/defaultPages';
import { Chapterheader, Detailheader, Header } from '../../components/headers';
import { Label } from '../../components/Label';
import { FlatlistA, List, MyTabs, OnlyTextList, WithIconList } from '../../components/lists';
import { PickerDate, type PickerHandle } from '../../components/picker/PickerDate';
import { Swipeimg } from '../../components/Swipeimg';
import { SwitchBtn, ToggleButton } from '../../components/switches';
import { UniversalBar } from '../../components/UniversalBar';
import { showToast } from '../../core/messages';
import type { GalleryPages } from './Root';

/**
 * Works in two steps: `say('x')` runs while rendering and returns the handler, and the toast
 * appears only when that handler is called. The handler ignores whatever arguments the component
 * passes to it.
 */
const say = (msg: unknown) => () => showToast({ msg: String(msg) });
/**
 * Five characters repeated 12 times give 60, enough to show how a title wraps or is cut.
 */
const long = '很长的标题'.repeat(12);

/**
 * `styles` is declared at the end of the module. Reading it here works because the body runs on
 * render, after the module has loaded.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
);

/**
 * Pairs each component's plain form with one that sets more of its props. The second
 * `GradientButton` takes its content as children instead of `btnText`.
 */
const Buttons = () => (
  <Page>
    <Button onPress={say('按钮')} text="按钮" />
    <Button onPress={say('提交')} style={styles.submit} text="提交" textStyle={styles.submitText} />
    <GradientButton btnText="联系客服" onClickBtn={say('联系客服')} />
    <GradientButton btnColors={['#FF9966', '#FF6666']}>
      <Label>子元素</Label>
    </GradientButton>
    <JumpCard onClickBtn={say('跳转')} />
    <JumpCard btnText="去看看" desc={long} title={long} />
    <Notice isHref onPress={say('链接')} text="正文" texthref="链接" textval="提示：" />
  </Page>
);

/**
 * `Chapterheader` is drawn with `setUp` as an object, as an empty string and left out, so that all
 * three shapes are covered.
 */
const Headers = () => (
  <Page>
    <Chapterheader goBack={say('返回')} name="章节练习" setSetup={say('设置')} />
    <Chapterheader errTag="错3次" name="错题回滚" setUp={{ nightPattern: true }} />
    <Chapterheader name="错题回滚" setUp="" />
    <Chapterheader name={long} />
    <Detailheader backColor="#707070" backFunc={{ back: say('自己的返回') }} />
    <Detailheader title={long} titleColor="#00CC99" titleFontSize={16} />
    <Header title="标题" />
  </Page>
);

/**
 * Each type string is also the React key, so it must not occur twice in the list, and also the
 * message, so the drawn page tells which type it belongs to. The `DefContents` after the list
 * passes no type at all.
 */
const Defaults = () => (
  <Page>
    {[
      'flkc',
      'live',
      'ct',
      'sc',
      'order',
      'ptjc',
      'noflow',
      'zlzq',
      'publicPlayBack',
      'publicPlayLive',
      'myAnswer',
    ].map((type) => (
      <DefContents key={type} msg={type} type={type} />
    ))}
    <DefContents btnName="去选课" goShoppingMall={say('去选课')} msg="加载失败了，请稍候重试!" />
    <NotLogIn goLogin={say('去登录')} info="登录后,才能看到属于您的学习题库~" />
    <DefPlayerError onBack={say('返回')} />
  </Page>
);

/**
 * The colours begin with `#`, which would start a fragment in a data address and cut the drawing
 * short, so the SVG has to be encoded.
 */
const banners = ['#FF9966', '#5DD284', '#6699FF'].map((colour, index) => ({
  id: index + 1,
  img: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="345" height="90"><rect width="345" height="90" fill="${colour}"/></svg>`,
  )}`,
}));

/**
 * The row of switches is drawn twice, by day and by night. `night` also sets the first switch's
 * `defaultStatus`, so the two passes show both of its positions. By day `night && styles.night`
 * gives false, which a style array skips.
 */
const Controls = () => (
  <Page>
    <Swipeimg imgList={banners} isloop istype="tk" onDetail={({ id }) => showToast({ msg: `图片${id}` })} />
    {[false, true].map((night) => (
      <View key={String(night)} style={[styles.row, night && styles.night]}>
        <SwitchBtn
          changeCheckedStatus={(on) => showToast({ msg: String(on) })}
          defaultStatus={night}
          isNightPattern={night}
          leftCheckedText="题型"
          rightCheckedText="知识点"
        />
        <ToggleButton changeCheckedStatus={(on) => showToast({ msg: String(on) })} isNightPattern={night} />
        <ToggleButton defaultStatus isNightPattern={night} />
      </View>
    ))}
    <View style={styles.apple}>
      <AppleLoginView appleLoginPush={({ nativeEvent }) => showToast({ msg: nativeEvent.userID })} />
    </View>
  </Page>
);

/**
 * The active tab is kept as a position in string form, '0' or '1', and not as the `id` of the tab,
 * which is 1 or 2 here.
 */
function Lists() {
  const [active, setActive] = useState('0');
  return (
    <Page>
      <MyTabs
        activeItem={active}
        onactive1={() => setActive('0')}
        onactive2={() => setActive('1')}
        tabs={[
          { id: 1, text: '视频' },
          { id: 2, text: '讲义' },
        ]}
      />
      <List hasBottomBorder hasRightText onPress={say('手机号')} RightText="138****0000" text="手机号" />
      <List hasBottomBorder marginTop={10} text={long} />
      <List hasRightText RightText={long} text="右边很长" />
      <WithIconList hasRightText leftIcon="help" RightText="右边" text="帮助" />
      <OnlyTextList onPress={say('问题')} text="如何下载课程？" />
      <OnlyTextList text={long} />
      <FlatlistA dataA={[1, 2]} />
    </Page>
  );
}

/**
 * Nested choices for the picker: each year is an object with one key, holding twelve one-key month
 * objects, each holding a list of days. The years run from 1970年 to 2020年 (1970 + 50). Month
 * lengths are simplified: index 1, which is 2月, has 28 days and the others 30.
 */
const years = Array.from({ length: 51 }, (_, year) => ({
  [`${1970 + year}年`]: Array.from({ length: 12 }, (_, month) => ({
    [`${month + 1}月`]: Array.from({ length: month === 1 ? 28 : 30 }, (_, day) => `${day + 1}日`),
  })),
}));

/**
 * One `PickerDate` serves both buttons, which open it through its handle with their own data. The
 * second argument names one entry per level: a single one for the flat list, and year, month and
 * day for the nested one. These must exist in the data, as 30日 does under 3月. Until the handle has
 * arrived, `?.` makes a press do nothing.
 */
function Picker() {
  const picker = useRef<PickerHandle>(null);
  return (
    <Page>
      <Button onPress={() => picker.current?._showDatePicker(['男', '女'], ['女'])} text="性别" />
      <Button onPress={() => picker.current?._showDatePicker(years, ['2000年', '3月', '30日'])} text="生日" />
      <PickerDate
        confirmDate={(value, kind) => showToast({ msg: `${value} ${kind}` })}
        onRef={(handle) => {
          // The picker gives out its handle through a callback prop, so the ref has to be filled
          // by hand.
          picker.current = handle;
        }}
      />
    </Page>
  );
}

export const pages: GalleryPages = {
  Buttons,
  Headers,
  Defaults,
  Controls,
  Lists,
  Picker,
  // The key `Loading` creates no variable, so the `<Loading />` inside is still the imported
  // component and not this page.
  Loading: () => (
    <UniversalBar barHeight={20} bgColor="#5DD284">
      <Label>内容</Label>
      <Loading />
    </UniversalBar>
  ),
};

/**
 * The radius of `submit` is 22, half its height of 44, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 40 },
  submit: { width: 252, height: 44, borderRadius: 22, backgroundColor: '#00CC99' },
  submitText: { color: '#FFFFFF' },
  row: { flexDirection: 'row', gap: 16, padding: 16, backgroundColor: '#FFFFFF' },
  night: { backgroundColor: '#121212' },
  apple: { width: 48, height: 48, backgroundColor: '#000000' },
});
