import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Sheet } from '../dialogs/Sheet';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

const targets = [
  { type: 'wx', imgUrl: require('../../app/assets/images/weixin.png'), name: '微信' },
  { type: 'pyq', imgUrl: require('../../app/assets/images/frendQuan.png'), name: '朋友圈' },
  { type: 'link', imgUrl: require('../../app/assets/images/copyLink.png'), name: '复制链接' },
] as const;

export type ShareTarget = (typeof targets)[number];

interface SharePanelProps {
  visible: boolean;
  title?: string;
  /** False leaves out copying the link. */
  isLink?: boolean;
  onChoose: (target: ShareTarget) => void;
  onCancel: () => void;
}

/** The sheet of share targets. */
export function SharePanel({ visible, title, isLink = true, onChoose, onCancel }: SharePanelProps) {
  return (
    <Sheet dim={0.6} onBack={onCancel} onOutside={onCancel} style={styles.sheet} visible={visible}>
      {title && (
        <Label accessibilityRole="header" style={styles.title}>
          {title}
        </Label>
      )}
      <View style={[styles.row, !isLink && styles.pair]}>
        {targets
          .filter(({ type }) => isLink || type !== 'link')
          .map((target) => (
            <PressArea accessibilityLabel={target.name} key={target.type} leadsOut onPress={() => onChoose(target)}>
              <Image source={target.imgUrl} style={styles.picture} />
              <Label style={styles.name}>{target.name}</Label>
            </PressArea>
          ))}
      </View>
      <Pressable accessibilityRole="button" onPress={onCancel} style={styles.cancel}>
        <Label style={styles.name}>取消</Label>
      </Pressable>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', backgroundColor: colors.page },
  title: { marginTop: size(15), fontSize: font(16), color: colors.text },
  row: {
    width: size(321),
    height: size(131),
    paddingTop: size(15),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  pair: { justifyContent: 'space-around' },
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
