import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { picture } from '../../../core/settings';
import { Label } from '../../Label';
import { colors, font, night, size } from '../../theme';
import type { QuestionViewProps } from '../viewProps';

interface HeadedCardProps extends Pick<QuestionViewProps, 'setup'> {
  title: string;
  /** It holds a written answer, which has colours of its own at night. */
  isWritten?: boolean;
  /** At the right of the title. */
  aside?: ReactNode;
  children: ReactNode;
}

/** A card under a question: what it is about, then that. */
export function HeadedCard({ title, isWritten, aside, setup, children }: HeadedCardProps) {
  const palette = setup.nightPattern ? night : colors;
  return (
    <View style={[styles.card, { backgroundColor: isWritten ? palette.writtenPanel : palette.panel }]}>
      <View style={styles.heading}>
        <Image source={{ uri: picture('/rn/app/tiku/heading.png') }} style={styles.icon} />
        <Label style={[styles.title, { color: isWritten ? palette.written : palette.text }]}>{title}</Label>
        {aside}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: size(343), alignSelf: 'center', borderRadius: size(8), padding: size(15), gap: size(10) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  icon: { width: size(12), height: size(12) },
  title: { flex: 1, fontSize: font(14), fontWeight: 'bold' },
});
