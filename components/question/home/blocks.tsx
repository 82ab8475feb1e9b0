import { StyleSheet, View } from 'react-native';
import { picture } from '../../../core/settings';
import type { PictureAdvert } from '../../../services/adverts';
import type { HelperVideo } from '../../../services/records';
import { Label } from '../../Label';
import { PressArea, reach } from '../../PressArea';
import { RemotePicture } from '../../RemotePicture';
import { colors, font, size } from '../../theme';
import { type BlockProps, type FunctionTile, HomeBlock } from './HomeBlock';

const Picture = ({ img, width, height = width }: { img: string; width: number; height?: number }) => (
  <RemotePicture resizeMode="stretch" source={{ uri: img }} style={{ width: size(width), height: size(height) }} />
);

const Title = ({ title }: FunctionTile) => (
  <Label numberOfLines={1} style={styles.title}>
    {title}
  </Label>
);

const pictureAndTitle = (tile: FunctionTile) => (
  <>
    <Picture img={tile.img} width={44} />
    <Title {...tile} />
  </>
);

/** 基础题库, for the major whose students practise trial lectures. It shows every tile. */
export const BasicsFunctionView = <T extends FunctionTile>({ tiles, onTile }: Omit<BlockProps<T>, 'rights'>) => (
  <HomeBlock
    bodyStyle={styles.wrapped}
    draw={pictureAndTitle}
    onTile={onTile}
    subtitle="全面助力 轻松通关"
    tileStyle={[styles.card, styles.basic]}
    tiles={tiles}
    title="基础题库"
  />
);

interface SyncExercisesProps<T extends FunctionTile> extends BlockProps<T> {
  /** Takes the place of the learning assistant at the end of the header. */
  rightLinkInfo?: PictureAdvert;
  learningHelperData: HelperVideo[] | null;
  /** Without an advert, the learning assistant was tapped. */
  goLearningAssistance: (advert?: PictureAdvert) => void;
}

/** 同步学练 */
export const SyncExercisesView = <T extends FunctionTile>({
  rightLinkInfo,
  learningHelperData,
  goLearningAssistance,
  ...block
}: SyncExercisesProps<T>) => (
  <HomeBlock
    {...block}
    bodyStyle={styles.apart}
    draw={(tile) => (
      <>
        <Title {...tile} />
        <RemotePicture resizeMode="stretch" source={{ uri: tile.img }} style={StyleSheet.absoluteFill} />
      </>
    )}
    link={
      rightLinkInfo ? (
        <PressArea
          accessibilityLabel={rightLinkInfo.title ?? undefined}
          hitSlop={reach(size(18))}
          onPress={() => goLearningAssistance(rightLinkInfo)}
        >
          <Picture height={18} img={rightLinkInfo.img} width={78} />
        </PressArea>
      ) : (
        learningHelperData && (
          <PressArea hitSlop={reach(size(16))} onPress={() => goLearningAssistance()} style={styles.assistant}>
            <Picture img={picture('/rn/app/tiku/zhushou.png')} width={16} />
            <Label style={styles.assistantText}>刷题技巧</Label>
          </PressArea>
        )
      )
    }
    tileStyle={styles.sync}
    title="同步学练"
  />
);

/** 集中提分 */
export const FocusPromoteView = <T extends FunctionTile>(block: BlockProps<T>) => (
  <HomeBlock {...block} draw={pictureAndTitle} tileStyle={styles.column} title="集中提分" />
);

/** 考前冲刺 */
export const TestSprintView = <T extends FunctionTile>(block: BlockProps<T>) => (
  <HomeBlock
    {...block}
    bodyStyle={styles.apart}
    draw={(tile) => (
      <>
        <Picture img={tile.img} width={44} />
        <View style={styles.texts}>
          <Title {...tile} />
          <Label numberOfLines={1} style={styles.details}>
            {tile.details}
          </Label>
        </View>
      </>
    )}
    tileStyle={[styles.card, styles.sprint]}
    title="考前冲刺"
  />
);

const intelligentAtlas = 16;

/** 个人记录 */
export const NewPersonalRecordsView = <T extends FunctionTile>(block: BlockProps<T>) => (
  <HomeBlock
    {...block}
    draw={(tile) => (
      <>
        <Picture img={tile.img} width={30} />
        <Title {...tile} />
        {tile.id === intelligentAtlas && (
          <View style={styles.badge}>
            <Label style={styles.badgeText}>New</Label>
          </View>
        )}
      </>
    )}
    tileStyle={styles.column}
    title="个人记录"
  />
);

const styles = StyleSheet.create({
  title: { fontSize: font(14), color: colors.text },
  details: { fontSize: font(12), color: colors.textFaint },
  texts: { flexShrink: 1, gap: size(4) },
  apart: { justifyContent: 'space-between' },
  wrapped: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: size(12) },
  column: { flex: 1, alignItems: 'center', gap: size(8) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    paddingHorizontal: size(12),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  // The title and the colour stand in for a picture that does not load.
  sync: {
    width: size(165),
    height: size(80),
    borderRadius: size(8),
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
    alignItems: 'center',
    justifyContent: 'center',
  },
  basic: { width: size(156), height: size(54) },
  sprint: { width: size(165), height: size(62) },
  assistant: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  assistantText: { fontSize: font(12), color: colors.brand },
  badge: {
    position: 'absolute',
    top: -size(7),
    left: '60%',
    paddingHorizontal: size(4),
    borderRadius: size(7),
    borderBottomLeftRadius: 0,
    backgroundColor: '#FF5252',
  },
  badgeText: { fontSize: font(9), lineHeight: size(14), color: '#FFFFFF' },
});
