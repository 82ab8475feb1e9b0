import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { Gradient } from './Gradient';
import { Label } from './Label';
import { PressArea, type PressAreaProps, reach } from './PressArea';
import { colors, font, size } from './theme';

interface ButtonProps extends PressAreaProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** In place of the text. */
  children?: ReactNode;
}

/** A text button in a plain look that screens restyle. */
export const Button = ({ text, textStyle, style, children, ...rest }: ButtonProps) => (
  <PressArea hitSlop={8} {...rest} style={[styles.button, style]}>
    {text ? <Label style={[styles.buttonText, textStyle]}>{text}</Label> : children}
  </PressArea>
);

interface GradientButtonProps extends Pick<PressAreaProps, 'leadsOut'> {
  btnText?: string;
  btnColors?: readonly [string, string, ...string[]];
  /** While it is pressed. */
  opacity?: number;
  /** In place of the text. */
  children?: ReactNode;
  customBtnStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  onClickBtn?: () => void;
}

/** The client's call to action. */
export const GradientButton = ({
  btnText = '确定',
  btnColors = colors.gradient,
  opacity = 0.8,
  children,
  customBtnStyle,
  customTextStyle,
  leadsOut,
  onClickBtn,
}: GradientButtonProps) => (
  <PressArea
    activeOpacity={opacity}
    hitSlop={reach(size(26))}
    leadsOut={leadsOut}
    onPress={() => onClickBtn?.()}
    style={[styles.gradientButton, customBtnStyle]}
  >
    <Gradient colors={btnColors} style={styles.gradient}>
      {children ?? <Label style={[styles.gradientText, customTextStyle]}>{btnText}</Label>}
    </Gradient>
  </PressArea>
);

interface JumpCardProps {
  title?: string;
  desc?: string;
  btnText?: string;
  onClickBtn?: () => void;
}

/** A card that leads on from a list of lessons. */
export const JumpCard = ({ title = '标题', desc = '描述', btnText = '按钮', onClickBtn }: JumpCardProps) => (
  <View style={styles.card}>
    <View style={styles.cardTexts}>
      <Label numberOfLines={1} style={styles.cardTitle}>
        {title}
      </Label>
      <Label numberOfLines={1} style={styles.cardText}>
        {desc}
      </Label>
    </View>
    <GradientButton
      btnText={btnText}
      customBtnStyle={styles.cardButton}
      customTextStyle={styles.cardButtonText}
      onClickBtn={onClickBtn}
    />
  </View>
);

interface NoticeProps extends Omit<TextProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  text?: string;
  /** Stands before the text. */
  textval?: string;
  styleVal?: StyleProp<TextStyle>;
  isHref?: boolean;
  texthref?: string;
  hrefStyle?: StyleProp<TextStyle>;
}

/** One line with an optional link at its right; what else it is given belongs to the link. */
export const Notice = ({
  style,
  textStyle,
  text,
  textval,
  styleVal,
  isHref,
  texthref,
  hrefStyle,
  ...link
}: NoticeProps) => (
  <View style={style}>
    <View style={styles.notice}>
      <Label style={textStyle}>
        <Label style={styleVal}>{textval}</Label>
        {text}
      </Label>
      {isHref ? (
        <Label accessibilityRole="link" {...link} style={hrefStyle}>
          {texthref}
        </Label>
      ) : (
        <Label style={hrefStyle} />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  button: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 3,
    borderColor: '#037AFF',
    backgroundColor: colors.card,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  buttonText: { fontSize: 16, color: '#037AFF' },
  gradientButton: { width: size(234), height: size(36) },
  // More than half of any height: round ends.
  gradient: { flex: 1, borderRadius: 99, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  gradientText: { fontSize: font(16), color: '#FFFFFF' },
  card: {
    height: size(81),
    paddingHorizontal: size(20),
    paddingVertical: size(16),
    borderRadius: 8,
    backgroundColor: colors.card,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  cardTexts: { flex: 1, gap: size(6) },
  cardTitle: { maxWidth: '95%', fontSize: font(14), fontWeight: 'bold', color: colors.text },
  cardText: { maxWidth: '95%', fontSize: font(12), color: colors.textFaintest },
  cardButton: { width: size(80), height: size(26) },
  cardButtonText: { fontSize: font(12) },
  notice: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
});
