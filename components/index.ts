/**
 * The shared components by name, for screens, which are loaded when first opened: nothing that runs at start may
 * import this list.
 */
export { AppleLoginView } from './AppleLoginView';
export { SavingPictures } from './adverts/SavingPictures';
export { SignProtocolsCountDown } from './agreements/SignProtocolsCountDown';
export { SignProtocolsModal } from './agreements/SignProtocolsModal';
export { SignProtocolsModalNew } from './agreements/SignProtocolsModalNew';
export { AnswerCard } from './answers/AnswerCard';
export { AnswerInput } from './answers/AnswerInput';
export { AnswerNavigation } from './answers/AnswerNavigation';
export { PictureUpload } from './answers/PictureUpload';
export { QuestionCard } from './answers/QuestionCard';
export { Button, GradientButton, JumpCard, Notice } from './buttons';
export { CourAdvertisement } from './courseHome/CourAdvertisement';
export { CourseLearningCenter } from './courseHome/CourseLearningCenter';
export { CourseRecord } from './courseHome/CourseRecord';
export { NewCourseListView } from './courseHome/courses/NewCourseListView';
export { NewLivePublicList } from './courseHome/NewLivePublicList';
export { CourseListPredict } from './courseHome/unplaced/CourseListPredict';
export { CoursePage } from './courseHome/unplaced/CoursePage';
export { CourseSwitch } from './courseHome/unplaced/CourseSwitch';
export { DataSwitch } from './courseHome/unplaced/DataSwitch';
export { LearnExperience } from './courseHome/unplaced/LearnExperience';
export { LiveAnnounce } from './courseHome/unplaced/LiveAnnounce';
export { DashedView, DefContents, DefPlayerError, Loading, NotLogIn } from './defaultPages';
export { AnswerMajorModal } from './dialogs/AnswerMajorModal';
export { AuthModal } from './dialogs/AuthModal';
export { OperationModal, SmipleModal } from './dialogs/ChoiceModals';
export { LoadingModal } from './dialogs/LoadingModal';
export { ModalFloatButton } from './dialogs/ModalFloatButton';
export { ModalWithAnimate } from './dialogs/ModalWithAnimate';
export { MyModal } from './dialogs/MyModal';
export { EndOfTestModal, LessTestModal } from './dialogs/TestModals';
export { PdfDownloadTypeView } from './documents/PdfDownloadTypeView';
export { PdfView } from './documents/PdfView';
export { MallGoodsType } from './goods/MallGoodsType';
export { NewGoodsList } from './goods/NewGoodsList';
export { NewMallGoodsList } from './goods/NewMallGoodsList';
export { GuidePage } from './guides/GuidePage';
export { Chapterheader, Detailheader, Header } from './headers';
export { SopModalView } from './home/SopModalView';
export { XueHeaderSwiper } from './home/XueHeaderSwiper';
export { XueShortcutsInlet } from './home/XueShortcutsInlet';
export { XueSpecialSubjectCourse } from './home/XueSpecialSubjectCourse';
export { FlatlistA, List, MyTabs, OnlyTextList, WithIconList } from './lists';
export { PublicCourseIndexList } from './live/PublicCourseIndexList';
export { PublicCourseIndexShare } from './live/PublicCourseIndexShare';
export { PushFeedback } from './PushFeedback';
export { PickerDate } from './picker/PickerDate';
export { CourseOpenClass } from './promotion/CourseOpenClass';
export { CourseWelfare } from './promotion/CourseWelfare';
export { NewFreeCourseExit } from './promotion/NewFreeCourseExit';
export { FreeCourseExit, Preferential } from './promotion/Preferential';
export { TestAnaly } from './question/analysis/TestAnaly';
export { PracticeComCapabilityModel } from './question/atlas/PracticeComCapabilityModel';
export { PracticeComNewCard } from './question/atlas/PracticeComNewCard';
export { PracticeComWeakConsolidate } from './question/atlas/PracticeComWeakConsolidate';
export { PracticeComWrongQuestionAnalysis } from './question/atlas/PracticeComWrongQuestionAnalysis';
export { ScorePredictionHomeView } from './question/atlas/ScorePredictionHomeView';
export { TestCalculator } from './question/calculator/TestCalculator';
export { AnsCard } from './question/card/AnsCard';
export { ChaptFoldlist } from './question/chapters/ChaptFoldlist';
export { Countdown } from './question/footer/Countdown';
export {
  BasicsFunctionView,
  FocusPromoteView,
  NewPersonalRecordsView,
  SyncExercisesView,
  TestSprintView,
} from './question/home/blocks';
export { QuestionBankTaskIconView } from './question/home/QuestionBankTaskIconView';
export { TikuSopModalView } from './question/home/TikuSopModalView';
export { UpgradeGalleryModal } from './question/home/UpgradeGalleryModal';
export { KnowledgePointExpansion } from './question/notes/KnowledgePointExpansion';
export { NotesComponent } from './question/notes/NotesComponent';
export { WrongQuestionLabel } from './question/notes/WrongQuestionLabel';
export { RadioModal } from './question/options/RadioModal';
export { QuestionTestDesc } from './question/QuestionTestDesc';
export { QuestionTestOption } from './question/QuestionTestOption';
export { QuestionTestType } from './question/QuestionTestType';
export { DailyPracticeModal } from './question/ranking/DailyPracticeModal';
export { RankingList } from './question/ranking/RankingList';
export { CircleProgress } from './question/results/CircleProgress';
export { Record } from './question/results/Record';
export { TestStatsChart } from './question/results/TestStatsChart';
export { ErrTestlist } from './question/review/ErrTestlist';
export { ErrTestlistView } from './question/review/ErrTestlistView';
export { SelectTab } from './question/review/SelectTab';
export { FeedBackModal } from './question/settings/FeedBackModal';
export { TestSetup } from './question/settings/TestSetup';
export { Subjective } from './question/written/Subjective';
export { SubjectiveJudge } from './question/written/SubjectiveJudge';
export { SubjectiveScore } from './question/written/SubjectiveScore';
export { Slider } from './Slider';
export { Swipeimg } from './Swipeimg';
export { PrivacyAgreementModal } from './signIn/PrivacyAgreementModal';
export { SwitchBtn, ToggleButton } from './switches';
export { AccountSelection } from './tabHeader/AccountSelection';
export { ModalDropdown } from './tabHeader/ModalDropdown';
export { UniversalBar } from './UniversalBar';
export { Webview } from './Webview';
