/*
 * Lays out the bar at the bottom of a question: a star and an analysis switch for practice, a
 * running clock and a button to hand in for a timed test. Both variants share one frame, one kind
 * of button and the calculator button, which asks the store itself whether to appear. Apart from
 * the clock nothing here keeps state: what is open, collected or paused comes in as props, and a
 * press only calls back to the owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { IconFont } from '../../IconFont';
import type { IconName } from '../../iconNames';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { Countdown, type CountdownProps } from './Countdown';

interface FooterProps {
  isNight: boolean;
  onCalculator(): void;
  onCard(): void;
}

interface PracticeFooterProps extends FooterProps {
  isCollected: boolean;
  isCardOpen: boolean;
  isAnalysisOpen: boolean;
  /** Without it there is no star. */
  onCollect?(): void;
  onAnalysis(): void;
}

/** The bar under a question that is practised or looked through. */
export function PracticeFooter(props: PracticeFooterProps) {
  const { isNight, isCollected, isCardOpen, isAnalysisOpen, onCollect, onCard, onAnalysis } = props;
  return (
    <Bar isNight={isNight}>
      {onCollect ? (
        <FooterButton
          color={isCollected ? '#FFC233' : colors.muted}
          icon={
            isCollected
              ? 'a-appgaibantubiaoyihuifu_shoucang-xuanzhong'
              : 'a-appgaibantubiaoyihuifu_shoucang-weixuanzhong'
          }
          isNight={isNight}
          isOn={isCollected}
          name="收藏"
          onPress={onCollect}
        />
      ) : (
        <View />
      )}
      <View style={styles.group}>
        <CalculatorButton {...props} color={colors.muted} />
        <FooterButton
          color={isCardOpen ? colors.brand : colors.muted}
          icon="datika"
          isNight={isNight}
          name="答题卡"
          onPress={onCard}
        />
        <FooterButton
          color={isAnalysisOpen ? colors.brand : colors.muted}
          icon={
            isAnalysisOpen ? 'a-appgaibantubiaoyihuifu_jiexi-xuanzhong' : 'a-appgaibantubiaoyihuifu_jiexi-weixuanzhong'
          }
          isNight={isNight}
          isOn={isAnalysisOpen}
          name="解析"
          onPress={onAnalysis}
        />
      </View>
    </Bar>
  );
}

interface TestFooterProps extends FooterProps, CountdownProps {
  onHandIn(): void;
}

/** The bar under a question of a timed test. */
export function TestFooter({ minutes, isPaused, onHandIn, ...props }: TestFooterProps) {
  // What is left in props is isNight, onCalculator and onCard, which CalculatorButton gets by
  // spreading.
  const { isNight, onCard } = props;
  // No button of this bar changes colour with its state, so one colour serves them all; only night
  // changes it.
  const color = isNight ? night.text : colors.muted;
  return (
    <Bar isNight={isNight}>
      <Countdown isPaused={isPaused} minutes={minutes} />
      <View style={styles.group}>
        <CalculatorButton {...props} color={color} />
        <FooterButton color={color} icon="datika" isNight={isNight} name="答题卡" onPress={onCard} />
        <FooterButton color={color} icon="jiaojuan" isNight={isNight} name="交卷" onPress={onHandIn} />
      </View>
    </Bar>
  );
}

/**
 * The children are pushed to opposite ends, so a bar needs two of them: PracticeFooter puts an
 * empty View where the star is missing, or the buttons would slide to the left.
 */
const Bar = ({ isNight, children }: { isNight: boolean; children: ReactNode }) => (
  <View style={[styles.bar, isNight && styles.nightBar]}>{children}</View>
);

/** Only some majors reckon. */
function CalculatorButton({ color, isNight, onCalculator }: FooterProps & { color: string }) {
  // The selector yields a plain boolean, so other changes in the store do not by themselves draw
  // the button again. Where it is false, nothing is rendered and the buttons beside it close up.
  const isOffered = useSelector((state) => sameId(state.app.currentMajor.collectId, 1));
  return (
    isOffered && (
      <FooterButton
        color={color}
        icon="a-appgaibantubiaoyihuifu_jisuanqi"
        isNight={isNight}
        name="计算器"
        onPress={onCalculator}
      />
    )
  );
}

interface FooterButtonProps {
  name: string;
  icon: IconName;
  color: string;
  isNight: boolean;
  isOn?: boolean;
  onPress(): void;
}

/**
 * Leaving isOn out and passing false are different: without it a screen reader meets a plain
 * button, with false a switch that is off. So a star that is not set is an unchecked switch, while
 * the answer card stays a button even when its icon has the brand colour.
 */
const FooterButton = ({ name, icon, color, isNight, isOn, onPress }: FooterButtonProps) => (
  <PressArea
    accessibilityRole={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    onPress={onPress}
    style={styles.button}
  >
    <IconFont color={color} name={icon} size={16} />
    <Label style={[styles.name, isNight && styles.nightName]}>{name}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  bar: {
    height: 60,
    paddingHorizontal: size(10),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.panel,
  },
  nightBar: { borderTopWidth: 0, backgroundColor: night.panel },
  group: { flexDirection: 'row' },
  button: { minHeight: 44, paddingHorizontal: size(8), flexDirection: 'row', alignItems: 'center', gap: size(5) },
  name: { fontSize: font(14), color: colors.textSoft },
  nightName: { color: night.text },
});
