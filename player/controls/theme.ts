import { colors } from '../../components/theme';

const white = '#FFFFFF';

/** The colours of a player's controls. */
export const playerTheme = {
  title: white,
  /** The time played so far. */
  seconds: white,
  /** The whole time. */
  duration: white,
  play: white,
  fullscreen: white,
  scrubberThumb: colors.brand,
  scrubberBar: colors.brand,
  /** The line that stays while the controls are hidden. */
  progress: colors.brand,
};

export type PlayerTheme = typeof playerTheme;
