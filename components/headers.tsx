/*
 * Offers three page headers built from the shared parts of `StackHeader`. `Chapterheader` puts the
 * bar together itself, as it needs a night look, a settings button and a changeable middle.
 * `Detailheader` only fills in defaults and passes its props on, and `Header` has no way back at
 * all. None of them keeps state: what the buttons do comes from the caller.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { TestSetup } from '../models/tiku/state';
import { IconFont } from './IconFont';
import type { IconName } from './iconNames';
import { Label } from './Label';
import { BackButton, HeaderBar, HeaderTitle, StackHeader } from './shell/StackHeader';
import { colors, font, night, size } from './theme';

interface ChapterheaderProps {
  /** The back glyph and the settings glyph. */
  iconName?: readonly [IconName, IconName];
  /**
   * The exact text "错题回滚" switches to a row with room for `errTag`; under any other name the tag
   * isn't drawn. `children` take precedence over both.
   */
  name?: string;
  /** When the question was missed, beside the title "错题回滚". */
  errTag?: string;
  /**
   * Without it the back button is still drawn but does nothing, because `BackButton` gets a
   * function in either case.
   */
  goBack?: () => void;
  /** Without it there is nothing to set. */
  setSetup?: () => void;
  /**
   * Null, an empty string or nothing at all means the day look, so the header can be drawn before
   * there is a setup.
   */
  setUp?: Pick<TestSetup, 'nightPattern'> | null | '';
  /**
   * Replaces the bar's colour by day and by night, while text and glyphs still follow
   * `nightPattern`. It has to suit whichever text colour applies.
   */
  background?: string;
  /** In place of the name. */
  children?: ReactNode;
}

/** The header of the answering screens. */
export function Chapterheader({
  iconName: [backIcon, setupIcon] = ['zu863', 'shezhi'],
  name,
  errTag,
  goBack,
  setSetup,
  setUp,
  background,
  children,
}: ChapterheaderProps) {
  const dark = !!setUp && setUp.nightPattern;
  // Shared by the name and both glyphs, so they change together between day and night.
  const color = (dark ? night : colors).text;
  return (
    <HeaderBar background={background ?? (dark ? night.page : colors.card)}>
      <BackButton backColor={color} backIcon={backIcon} backSize={12} onBack={() => goBack?.()} />
      {children ? (
        <View style={styles.middle}>{children}</View>
      ) : name === '错题回滚' ? (
        <View style={styles.rollback}>
          <Label accessibilityRole="header" style={[styles.name, { color }]}>
            {name}
          </Label>
          {errTag ? (
            <View style={styles.tag}>
              <Label style={styles.tagText}>{errTag}</Label>
            </View>
          ) : null}
        </View>
      ) : (
        <HeaderTitle style={[styles.name, { color }]}>{name}</HeaderTitle>
      )}
      {setSetup ? (
        <Pressable accessibilityLabel="设置" accessibilityRole="button" onPress={() => setSetup()} style={styles.setup}>
          <IconFont color={color} name={setupIcon} size={18} />
        </Pressable>
      ) : (
        <View style={styles.setup} />
      )}
    </HeaderBar>
  );
}

interface DetailheaderProps {
  iconName?: IconName;
  title?: string;
  backColor?: string;
  /** Points, whatever the screen's width. */
  backSize?: number;
  titleColor?: string;
  /**
   * Passed through `font` before use, unlike `backSize`, which goes on as it is.
   */
  titleFontSize?: number;
  /** With a `back`, it decides what going back does. */
  backFunc?: { back?: () => void };
}

/** The header of detail pages. */
export const Detailheader = ({
  iconName,
  title = '详情',
  backColor,
  backSize,
  titleColor = colors.text,
  titleFontSize = 18,
  backFunc,
}: DetailheaderProps) => (
  <StackHeader
    backColor={backColor}
    backIcon={iconName}
    backSize={backSize}
    onBack={backFunc?.back}
    title={title}
    titleStyle={{ color: titleColor, fontSize: font(titleFontSize) }}
  />
);

/** A header with nothing but its title. */
export const Header = ({ title }: { title?: string }) => (
  <HeaderBar>
    <HeaderTitle style={styles.onlyTitle}>{title}</HeaderTitle>
  </HeaderBar>
);

/**
 * `setup` also sizes the empty view drawn when there is nothing to set. Without that view the
 * middle, which fills the remaining width, would grow to the right and its centred content would
 * shift.
 */
const styles = StyleSheet.create({
  name: { fontSize: font(16) },
  middle: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  rollback: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: size(10), gap: size(12) },
  tag: {
    height: size(22),
    paddingHorizontal: size(8),
    borderRadius: size(11),
    borderWidth: 1,
    borderColor: colors.textFaint,
    justifyContent: 'center',
  },
  tagText: { fontSize: font(12), color: colors.textFaint },
  setup: { width: 40, height: 45, marginRight: 10, alignItems: 'center', justifyContent: 'center' },
  onlyTitle: { fontWeight: 'bold' },
});
