import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import { LectureCard } from './LectureCard';

interface LectureRowProps {
  title: string;
  /** Below the title; empty ones are left out. */
  lines?: readonly (string | null | undefined | false)[];
  /** In place of the lines. */
  children?: ReactNode;
  button: string;
  /** The button plays something. */
  plays?: boolean;
  /** The button was pressed, and what it opens is still on its way. */
  isOpening?: boolean;
  onPress: () => void;
}

/** A lecture in a list. */
export const LectureRow = ({
  title,
  lines = [],
  children,
  button,
  plays = true,
  isOpening,
  onPress,
}: LectureRowProps) => (
  <LectureCard
    button={
      <PressArea
        accessibilityLabel={`${button}${title}`}
        hitSlop={reach(size(28))}
        onPress={onPress}
        style={styles.button}
      >
        {isOpening ? (
          <Spinner size={size(16)} says="正在加载..." />
        ) : (
          plays && <Image source={{ uri: picture('/rn/app/Demonstrate/btn.png') }} style={styles.play} />
        )}
        <Label style={styles.buttonText}>{button}</Label>
      </PressArea>
    }
    divider={{ uri: picture('/rn/app/Demonstrate/dividing_line.png') }}
    title={title}
    titleLines={1}
  >
    {children ??
      lines.map(
        (line) =>
          line && (
            <Label key={line} style={styles.line}>
              {line}
            </Label>
          ),
      )}
  </LectureCard>
);

const styles = StyleSheet.create({
  line: { fontSize: font(12), color: colors.textFaint },
  button: {
    height: size(28),
    paddingHorizontal: size(10),
    gap: size(4),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(14),
    backgroundColor: colors.brandSoft,
  },
  play: { width: size(16), height: size(16) },
  buttonText: { fontSize: font(12), color: colors.brand },
});
