import { StyleSheet, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea, reach } from '../../components/PressArea';

/** What opens beside a video in full screen: its speeds, or the episodes. */
export type SidePanel = 0 | 1;

interface SetPlayRateProps {
  currentRate: string;
  /** Whether it can be changed here. */
  isPlayRate?: boolean;
  showViewModal?: (panel: SidePanel) => void;
}

/** The speed, as "1.0x". */
export const SetPlayRate = ({ currentRate, isPlayRate, showViewModal }: SetPlayRateProps) =>
  isPlayRate ? (
    <FramedLabel label={`倍速 ${currentRate}`} onPress={() => showViewModal?.(0)} text={currentRate} />
  ) : (
    <View style={styles.box}>
      <Label style={styles.text}>{currentRate}</Label>
    </View>
  );

/** Opens the list of episodes. */
export const Anthology = ({ showViewModal }: Pick<SetPlayRateProps, 'showViewModal'>) => (
  <View style={styles.beside}>
    <FramedLabel label="选集" onPress={() => showViewModal?.(1)} text="选集" />
  </View>
);

const FramedLabel = ({ text, label, onPress }: { text: string; label: string; onPress: () => void }) => (
  <PressArea accessibilityLabel={label} hitSlop={reach(18)} onPress={onPress} style={[styles.box, styles.frame]}>
    <Label style={styles.text}>{text}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  box: { width: 35, height: 18, alignItems: 'center', justifyContent: 'center' },
  frame: { borderWidth: 1, borderColor: '#FFFFFF', borderRadius: 3 },
  text: { fontSize: 12, lineHeight: 16, color: '#FFFFFF' },
  beside: { marginHorizontal: 10 },
});
