import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';

interface OwnRowProps {
  name: string;
  value?: string;
  color?: string;
  /** In place of the value. */
  children?: ReactNode;
  /** While a change is on its way, it can't be changed again. */
  isSaving?: boolean;
  onPress: () => void;
}

/** Something that the user can see or change about himself. */
export const OwnRow = ({ name, value, color = colors.textFaintest, children, isSaving, onPress }: OwnRowProps) => (
  <PressArea
    accessibilityLabel={value ? `${name} ${value}` : name}
    disabled={isSaving}
    onPress={onPress}
    style={styles.row}
  >
    <Label style={styles.name}>{name}</Label>
    {children ?? (
      <Label numberOfLines={1} style={[styles.value, { color }]}>
        {value}
      </Label>
    )}
    {isSaving ? <Spinner says="正在提交" /> : <IconFont color={colors.textFaintest} name="san-jinru" size={12} />}
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    height: size(55),
    paddingHorizontal: size(16),
    gap: size(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { marginRight: 'auto', fontSize: font(14), color: colors.text },
  value: { flexShrink: 1, fontSize: font(14) },
});
