import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { currencyDate } from '../../core/dates';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { colors, font, size } from '../theme';

interface TopicCardProps {
  /** How it stands with the lesson. */
  label: string;
  labelColor: string;
  startTime?: string | null;
  cover?: string | null;
  title: string;
  /** Below the title, beside the button. */
  note?: string;
  button: ReactNode;
  /** Left out, only the button can be tapped. */
  onPress?: () => void;
}

/** A lesson on a topic. */
export function TopicCard({ label, labelColor, startTime, cover, title, note, button, onPress }: TopicCardProps) {
  const Frame = onPress ? PressArea : View;
  return (
    <Frame onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        <Label style={[styles.label, { color: labelColor }]}>{label}</Label>
        <Label style={styles.time}>{currencyDate(startTime, 7)}</Label>
      </View>
      <View style={styles.body}>
        <View style={styles.cover}>
          {!!cover && <RemotePicture resizeMode="cover" source={{ uri: cover }} style={StyleSheet.absoluteFill} />}
        </View>
        <View style={styles.texts}>
          <Label numberOfLines={2} style={styles.title}>
            {title}
          </Label>
          <View style={styles.foot}>
            <Label numberOfLines={1} style={styles.note}>
              {note}
            </Label>
            {button}
          </View>
        </View>
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  card: { width: size(300), padding: size(12), borderRadius: size(14), backgroundColor: colors.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  label: { fontSize: font(12), fontWeight: 'bold' },
  time: { fontSize: font(12), color: colors.textFaint },
  body: { flexDirection: 'row', gap: size(10), marginTop: size(10) },
  cover: {
    width: size(120),
    height: size(75),
    borderRadius: size(12),
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: font(14), lineHeight: size(20), color: colors.text },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  note: { flex: 1, fontSize: font(10), color: colors.textFaint },
});
