/**
 * The shared components by name, for screens, which are loaded when first opened: nothing that runs at start may
 * import this list.
 */
export { AppleLoginView } from './AppleLoginView';
export { Button, GradientButton, JumpCard, Notice } from './buttons';
export { DashedView, DefContents, DefPlayerError, Loading, NotLogIn } from './defaultPages';
export { Chapterheader, Detailheader, Header } from './headers';
export { FlatlistA, List, MyTabs, OnlyTextList, WithIconList } from './lists';
export { PickerDate } from './picker/PickerDate';
export { ChaptFoldlist } from './question/chapters/ChaptFoldlist';
export { CircleProgress } from './question/results/CircleProgress';
export { Record } from './question/results/Record';
export { TestStatsChart } from './question/results/TestStatsChart';
export { Swipeimg } from './Swipeimg';
export { SwitchBtn, ToggleButton } from './switches';
export { UniversalBar } from './UniversalBar';
