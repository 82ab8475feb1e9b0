import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import { size } from '../../../../components/theme';
import { picture } from '../../../../core/settings';
import { useAtlas } from './atlasParams';
import { styles as shared } from './atlasStyles';

/** What the atlas recommends, or its cover for who hasn't the right to it. */
export function PracticeComPromoteRecommend({ children }: { children?: ReactNode }) {
  const { isOpen, isLocked, enter, dialog } = useAtlas();
  return (
    <View style={styles.box}>
      {isOpen ? (
        <>
          <Image
            resizeMode="stretch"
            source={{ uri: picture('/rn/app/tiku/atlas/banner.png') }}
            style={styles.banner}
          />
          <View style={styles.content}>{children}</View>
        </>
      ) : (
        <View style={styles.cover}>
          <Image
            resizeMode="stretch"
            source={{ uri: picture('/rn/app/tiku/atlas/lockCover.png') }}
            style={StyleSheet.absoluteFill}
          />
          {isLocked ? (
            <View style={styles.pill}>
              <Label accessibilityRole="button" onPress={() => enter(() => {})} style={[shared.text, styles.unlock]}>
                升级题库
              </Label>
              <IconFont color="#FFFFFF" name="suoding" size={16} />
            </View>
          ) : (
            <Spinner />
          )}
        </View>
      )}
      {dialog}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: size(343), marginTop: size(16), borderRadius: size(8), overflow: 'hidden' },
  banner: { width: size(343), height: size(54) },
  content: { paddingHorizontal: size(16) },
  cover: { height: size(670), alignItems: 'center', justifyContent: 'center' },
  pill: {
    minWidth: size(108),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(16),
    borderRadius: size(29),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  unlock: { paddingVertical: size(8), marginRight: size(8), color: '#FFFFFF' },
});
