import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

const lineHeight = font(22);
const most = 3;

/** What the teacher has done. A long text is cut until the student opens it. */
export function Introduction({ text }: { text: string }) {
  /** How many lines the whole text has, once it has been laid out. */
  const [lines, setLines] = useState<number>();
  const [isOpen, setOpen] = useState(false);
  const isCut = lines !== undefined && lines > most && !isOpen;
  return (
    <View style={styles.block}>
      <Label accessibilityRole="header" style={styles.title}>
        名师简介
      </Label>
      <Label
        numberOfLines={isCut ? most : undefined}
        onLayout={({ nativeEvent }) => setLines((known) => known ?? Math.round(nativeEvent.layout.height / lineHeight))}
        style={styles.text}
      >
        {text}
      </Label>
      {isCut && (
        <PressArea accessibilityLabel="展开简介" onPress={() => setOpen(true)} style={styles.open}>
          <IconFont color={colors.textFaint} name="xia" size={16} />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: size(16), backgroundColor: colors.card },
  title: { marginBottom: size(8), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(14), lineHeight, color: colors.textSoft },
  open: { height: 40, marginBottom: size(-16), alignItems: 'center', justifyContent: 'center' },
});
