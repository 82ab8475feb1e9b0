import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconFont } from '../IconFont';
import type { IconName } from '../iconNames';
import { PressArea } from '../PressArea';
import { colors } from '../theme';

interface CloseIconProps {
  onPress?: () => void;
  name?: IconName;
  size?: number;
  color?: string;
  /** On a small white disc, for the corner of a picture. */
  disc?: boolean;
  style?: StyleProp<ViewStyle>;
  /** A picture in place of the icon. */
  children?: ReactNode;
}

/** The close icon in the corner of a card; easy to hit, however small it is drawn. */
export function CloseIcon({
  onPress,
  name = 'zhengque1',
  size = 22,
  color = colors.text,
  disc,
  style,
  children,
}: CloseIconProps) {
  return (
    <PressArea accessibilityLabel="关闭" onPress={onPress} style={[styles.touch, style]}>
      {children ?? (
        <View style={disc && [styles.disc, { width: size + 4, height: size + 4 }]}>
          <IconFont color={color} name={name} size={size} />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  touch: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { borderRadius: 99, backgroundColor: '#FFFFFF', alignItems: 'center', justifyContent: 'center' },
});
