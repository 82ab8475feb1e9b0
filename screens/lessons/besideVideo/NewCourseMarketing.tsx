import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GoodsSheet } from '../../../components/goods/GoodsSheet';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { enterAnswers } from '../../../components/prompts';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { AdvJumpItem } from '../../../services/adverts';
import type { GoodsItem } from '../../../services/goods';
import type { LearningGuide } from '../../../services/lessons';
import { consult, guideLink } from './consultation';

interface NewCourseMarketingProps {
  goods: readonly GoodsItem[];
  /** The advert for questions. */
  newAdvData?: AdvJumpItem | null;
  /** "publicReservation" on the page of a public lesson. */
  sourcePage?: string;
  /** Of the lesson's details. */
  learnGuideTeacher?: readonly LearningGuide[];
}

/**
 * The bar at the foot of a lesson's page, for questions and goods; nothing where there are neither. All that it opens
 * lies over the page, or takes the student to WeChat.
 */
export function NewCourseMarketing({ goods, newAdvData, sourcePage, learnGuideTeacher }: NewCourseMarketingProps) {
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const hasGuide = Boolean(guideLink(learnGuideTeacher));
  if (!hasGuide && goods.length === 0) return null;
  const ask = () =>
    consult({
      advert: newAdvData,
      guides: learnGuideTeacher,
      sourcePage,
      answers: (isAllowed) => enterAnswers(isAllowed, '我的课程'),
    });
  return (
    <View style={styles.bar}>
      <View style={[styles.edge, { height: bottom }]} />
      {(hasGuide || newAdvData) && (
        <BarButton name={newAdvData?.title || '保过咨询'} onPress={ask} path="/rn/app/course/consult.png" />
      )}
      {goods.length > 0 && (
        <>
          <BarButton name="优惠课程" onPress={() => setOpen(true)} path="/rn/app/course/discount.png" />
          <GoodsSheet goods={goods} onClose={() => setOpen(false)} originalPage="录播商品活动" visible={isOpen} />
        </>
      )}
    </View>
  );
}

const BarButton = ({ name, path, onPress }: { name: string; path: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.button}>
    <Image source={{ uri: picture(path) }} style={styles.picture} />
    <Label numberOfLines={1} style={styles.name}>
      {name}
    </Label>
  </PressArea>
);

const styles = StyleSheet.create({
  bar: {
    height: size(49),
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  /** What the page keeps free at the phone's lower edge looks like the bar. */
  edge: { position: 'absolute', top: '100%', left: 0, right: 0, backgroundColor: colors.card },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(6) },
  picture: { width: size(22), height: size(22) },
  name: { flexShrink: 1, fontSize: font(14), color: colors.text },
});
