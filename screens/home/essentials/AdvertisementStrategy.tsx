import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '../../../components/BlockHeader';
import { HeldRoom } from '../../../components/loading/HeldRoom';
import type { Loaded } from '../../../components/loading/useLoaded';
import { PictureButton } from '../../../components/PictureButton';
import { colors, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { AdvJumpItem, PageAdverts, PictureAdvert } from '../../../services/adverts';
import { openFeature, tilesOf } from './features';

interface EssentialsProps {
  fixSwiper: readonly PictureAdvert[];
  bannerInfo: PageAdverts['banner'];
  /** What brings both. */
  loaded: Loaded<unknown>;
  onAdvert: (advert: AdvJumpItem) => void;
}

/** 必备资料 */
export const AdvertisementStrategy = ({ fixSwiper, bannerInfo, loaded, onAdvert }: EssentialsProps) => (
  <View>
    <BlockHeader title="必备资料" />
    <View style={styles.row}>
      <PictureButton
        disabled={!bannerInfo}
        name={bannerInfo?.title || '通关必备'}
        onPress={() => bannerInfo && onAdvert(bannerInfo)}
        style={styles.banner}
        uri={bannerInfo?.img || picture('/rn/app/xueIndex/essentials.png')}
      />
      <View style={styles.side}>
        <HeldRoom loaded={loaded} name="homeTiles" usual={140}>
          <View style={styles.tiles}>
            {tilesOf(fixSwiper).map((tile) => (
              <PictureButton
                key={tile.img}
                name={tile.title ?? ''}
                onPress={() => ('open' in tile ? openFeature(tile) : onAdvert(tile))}
                style={styles.tile}
                uri={tile.img}
              />
            ))}
          </View>
        </HeldRoom>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size(12) },
  banner: {
    width: size(155),
    height: size(140),
    borderRadius: size(8),
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  side: { width: size(180) },
  tiles: { height: size(140), justifyContent: 'space-between' },
  tile: {
    height: size(66),
    borderRadius: size(8),
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
});
