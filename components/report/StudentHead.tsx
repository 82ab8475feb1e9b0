import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { picture } from '../../core/settings';
import { Avatar } from '../Avatar';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

interface StudentHeadProps {
  avatar?: string | null;
  name?: string | null;
  date?: string;
  /** The hosted picture behind it. */
  background: string;
  style: StyleProp<ViewStyle>;
  /** Below the student. */
  children?: ReactNode;
}

/** The top of a report: whose it is, and of which day. */
export const StudentHead = ({ avatar, name, date, background, style, children }: StudentHeadProps) => (
  <View style={[styles.head, style]}>
    <Image resizeMode="stretch" source={{ uri: picture(background) }} style={StyleSheet.absoluteFill} />
    <View style={styles.student}>
      <Avatar address={avatar} />
      <View style={styles.who}>
        <Label numberOfLines={1} style={styles.name}>
          {name || 'Tarvel'}
        </Label>
        {!!date && <Label style={styles.date}>{date}</Label>}
      </View>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Until the picture is there, and without one, the white texts stand out.
  head: { paddingHorizontal: size(20), backgroundColor: colors.brand },
  student: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  who: { flex: 1, gap: size(6) },
  name: { fontSize: font(16), fontWeight: 'bold', color: '#FFFFFF' },
  date: { fontSize: font(12), color: '#FFFFFF' },
});
