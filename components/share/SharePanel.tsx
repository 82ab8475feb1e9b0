import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

const targets = [
  { type: 'wx', imgUrl: require('../../app/assets/images/weixin.png'), name: '微信' },
  { type: 'pyq', imgUrl: require('../../app/assets/images/frendQuan.png'), name: '朋友圈' },
  { type: 'link', imgUrl: require('../../app/assets/images/copyLink.png'), name: '复制链接' },
] as const;

export type ShareTarget = (typeof targets)[number];

interface SharePanelProps {
  /** False leaves out copying the link. */
  isLink?: boolean;
  onChoose: (target: ShareTarget) => void;
  onCancel: () => void;
}

/** The sheet of share targets; it slides in when it is drawn. */
export function SharePanel({ isLink = true, onChoose, onCancel }: SharePanelProps) {
  const { bottom } = useSafeAreaInsets();
  const height = size(176) + bottom;
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: 1,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [offset]);
  const translateY = offset.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View style={[styles.sheet, { height, paddingBottom: bottom, transform: [{ translateY }] }]}>
      <View style={styles.row}>
        {targets
          .filter(({ type }) => isLink || type !== 'link')
          .map((target) => (
            <Pressable
              accessibilityLabel={target.name}
              accessibilityRole="button"
              key={target.type}
              onPress={() => onChoose(target)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Image source={target.imgUrl} style={styles.picture} />
              <Label style={styles.name}>{target.name}</Label>
            </Pressable>
          ))}
      </View>
      <Pressable accessibilityRole="button" onPress={onCancel} style={styles.cancel}>
        <Label style={styles.name}>取消</Label>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: size(15),
    backgroundColor: colors.page,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  row: { width: size(321), flexDirection: 'row', justifyContent: 'space-between' },
  pressed: { opacity: 0.8 },
  picture: { width: size(72), height: size(72), borderRadius: size(36) },
  name: { minWidth: size(72), fontSize: font(14), color: colors.textFaintest, textAlign: 'center' },
  cancel: {
    alignSelf: 'stretch',
    height: Math.max(40, size(45)),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
});
