/*
 * Lays a settings panel over the question and sends the automatic switches of the current kind of
 * practice to the server. All values live in `testSetup` of the store: a control calls
 * `changeSetup`, which merges the given fields over the present ones, and the selectors here draw
 * the result. The panel is mounted only while open, whereas the saving hook and the closing on
 * leave run for as long as the screen stands. Reporting a question is handed over through the same
 * store, by `isModal`.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showToast } from '../../../core/messages';
import { getState, useSelector } from '../../../core/store';
import { updateTestConfig } from '../../../services/majors';
import { Mask } from '../../dialogs/Mask';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { SwitchBtn, ToggleButton } from '../../switches';
import { colors, font, night, size } from '../../theme';
import type { Question } from '../rules';
import { automatic, changeSetup, closeWindows, isOn, type SetupType } from './practiceSetup';
import { canBeReported } from './reports';

interface TestSetupProps {
  question: Question;
  setupType: SetupType;
  /** The screen can also show its questions by knowledge point. */
  isKnowledge?: boolean;
}

/**
 * The settings of the answering screens, over the question while `isSetup` of `testSetup` is on. Every answering screen
 * draws it all the time, since it also saves the automatic switches.
 */
export function TestSetup({ question, setupType, isKnowledge }: TestSetupProps) {
  const isOpen = useSelector((state) => state.tiku.testSetup.isSetup);
  // This has to stay above the return and apart from `isOpen`, because the switches are saved even
  // if the panel is never opened.
  useSavedSwitches(setupType);
  // The effect does nothing at first: it hands `closeWindows` to React as its clean-up. With no
  // dependencies that runs on unmount only, so a redraw can't shut an open panel.
  useEffect(() => closeWindows, []);
  return isOpen && <Panel isKnowledge={isKnowledge} question={question} setupType={setupType} />;
}

/** Saves the automatic switches when the screen opens and whenever one of them changes. */
function useSavedSwitches(type: SetupType) {
  // For type 0 both names are undefined, and `isOn` then gives false.
  const { next, analysis } = automatic[type];
  // Selecting plain booleans keeps the effect below from running when only the font size or the
  // theme changes.
  const hasNext = useSelector((state) => isOn(state.tiku.testSetup, next));
  const hasAnalysis = useSelector((state) => isOn(state.tiku.testSetup, analysis));
  useEffect(() => {
    // Type 0 has nothing to save. The check sits inside the effect since hooks must run on every
    // render.
    if (!type) return;
    const onOrOff = (value: boolean) => (value ? 1 : 2);
    // On is sent as 1 and off as 2, so chapters with only the next-question switch on send
    // `auto_next` 1 and `auto_analysis` 2. Tests have no analysis switch; `isOn` would give false
    // and send 2, hence the fixed 1.
    const switches = { auto_next: onOrOff(hasNext), auto_analysis: type === 2 ? 1 : onOrOff(hasAnalysis) };
    // The user is read when the effect runs and is no dependency, so a change of user alone saves
    // nothing. A failed request is only logged, and the switch keeps its new position in the
    // store.
    updateTestConfig({ user_id: getState().app.user.id, type, ...switches }).catch(console.log);
  }, [type, hasNext, hasAnalysis]);
}

const close = () => changeSetup({ isSetup: false });

/**
 * Closes the settings in either case and opens the report form in the same update, if a kind is
 * left to report. With '1,3' looked into, two of four kinds remain and the form opens; with
 * '1,3,4,5' only the toast appears.
 */
function report(question: Question) {
  const isReportable = canBeReported(question);
  if (!isReportable) showToast({ msg: '经过教研老师反复确认，此题无误！' });
  changeSetup({ isSetup: false, isModal: isReportable });
}

function Panel({ question, setupType, isKnowledge }: TestSetupProps) {
  const setup = useSelector((state) => state.tiku.testSetup);
  const { bottom } = useSafeAreaInsets();
  // Either name may be undefined, and its row is then left out: tests get no analysis row, type 0
  // gets neither.
  const { next, analysis } = automatic[setupType];
  const isNight = setup.nightPattern;
  const palette = isNight ? night : colors;
  // In chapters the choice between question types and knowledge points is written to `chapterView`
  // as well, in the same update. Other kinds of practice leave `chapterView` alone.
  const isView = (field: string) => field === 'isKnowledgeSwitch' && setupType === 1;
  const row = (name: string, control: ReactNode) => (
    <View style={styles.row}>
      {/* The control says its name itself. */}
      <Label aria-hidden style={[styles.name, { color: palette.text }]}>
        {name}
      </Label>
      {control}
    </View>
  );
  // `field` is both the key read for the present position and the key written on change, so one
  // name ties the row to its switch in the store.
  const toggle = (name: string, field: NonNullable<typeof next>) =>
    row(
      name,
      <ToggleButton
        accessibilityLabel={name}
        changeCheckedStatus={(on) => changeSetup({ [field]: on })}
        defaultStatus={setup[field]}
        isNightPattern={isNight}
      />,
    );
  const choice = (name: string, field: 'isKnowledgeSwitch' | 'nightPattern', left: string, right: string) =>
    row(
      name,
      <SwitchBtn
        accessibilityLabel={name}
        changeCheckedStatus={(on) => changeSetup({ [field]: on, ...(isView(field) && { chapterView: on }) })}
        defaultStatus={setup[field]}
        isNightPattern={isNight}
        leftCheckedText={left}
        rightCheckedText={right}
      />,
    );
  return (
    // The page ends above the phone's lower edge, which is to be as dark.
    <View style={[styles.cover, { bottom: -bottom }]}>
      <Mask name="关闭设置" onPress={close} style={styles.dim} />
      <View style={[styles.panel, isNight && styles.nightPanel]}>
        {row(
          '题目纠错',
          <PressArea accessibilityLabel="题目纠错" onPress={() => report(question)} style={styles.button}>
            <IconFont color={isNight ? colors.muted : '#CCCCCC'} name="dianjixiugai" size={16} />
          </PressArea>,
        )}
        {row(
          '文字大小',
          ([14, 16, 18] as const).map((fontSize) => (
            <PressArea
              accessibilityLabel={`${fontSize}号字`}
              accessibilityRole="radio"
              aria-checked={fontSize === setup.fontSize}
              key={fontSize}
              onPress={() => changeSetup({ fontSize })}
              style={styles.button}
            >
              <Label
                style={{
                  fontSize: font(fontSize),
                  fontWeight: 'bold',
                  color: fontSize === setup.fontSize ? colors.brand : palette.written,
                }}
              >
                Aa
              </Label>
            </PressArea>
          )),
        )}
        {next && toggle('自动下一题', next)}
        {analysis && toggle('自动显示解析', analysis)}
        {isKnowledge && choice('刷题模式', 'isKnowledgeSwitch', '题型', '知识点')}
        {choice('切换主题', 'nightPattern', '日间', '夜间')}
      </View>
    </View>
  );
}

/**
 * The store holds the plain font sizes 14, 16 and 18; `font` is applied only where they are drawn,
 * so comparisons with `setup.fontSize` use the plain numbers.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
  dim: { backgroundColor: colors.dim },
  panel: {
    paddingHorizontal: size(15),
    paddingVertical: size(10),
    borderBottomLeftRadius: size(12),
    borderBottomRightRadius: size(12),
    backgroundColor: colors.card,
  },
  nightPanel: { backgroundColor: '#39434D' },
  row: { minHeight: size(48), flexDirection: 'row', alignItems: 'center', columnGap: size(12) },
  name: { width: size(90), fontSize: font(14) },
  button: { minWidth: 40, height: 40, justifyContent: 'center' },
});
