import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { getFSInfoTest } from '../../../../core/downloads';
import { useFront } from '../../../../core/navigation';

interface CentreFootProps {
  /** Of the picked files. */
  count: number;
  onConfirm: () => void;
}

/** The button that begins the download, over the room that is left on the phone. */
export function CentreFoot({ count, onConfirm }: CentreFootProps) {
  const isInFront = useFront();
  const [space, setSpace] = useState('');
  useEffect(() => {
    if (!isInFront) return;
    getFSInfoTest().then(({ freeSpace }) => setSpace((freeSpace / 1024 ** 3).toFixed(2)), console.log);
  }, [isInFront]);
  return (
    <View style={styles.foot}>
      <PressArea onPress={onConfirm} style={styles.button}>
        <IconFont color={colors.brand} name="lujing678" size={18} />
        <Label style={styles.text}> 确认下载</Label>
        {count > 0 && (
          <View style={styles.badge}>
            <Label style={styles.count}>{count}</Label>
          </View>
        )}
      </PressArea>
      <Label style={styles.space}>{`剩余${space}G可用`}</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingBottom: size(8), alignItems: 'center', backgroundColor: colors.card },
  button: { minHeight: 44, paddingHorizontal: size(24), flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: font(16), fontWeight: 'bold', color: colors.brand },
  badge: {
    minWidth: size(16),
    height: size(16),
    marginLeft: size(4),
    marginBottom: size(12),
    borderRadius: size(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.underWay,
  },
  count: { fontSize: font(10), color: colors.card },
  space: { fontSize: font(12), color: colors.textFaint },
});
