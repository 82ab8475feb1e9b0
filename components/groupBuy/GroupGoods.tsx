import { useMemo, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { filterDataisNull } from '../../core/checks';
import { filterTimeStampToString } from '../../core/dates';
import { delay } from '../../core/delay';
import { sameId } from '../../models/ids';
import type { Groupon } from '../../services/goodsDetail';
import { Avatar } from '../Avatar';
import { Label } from '../Label';
import { OnPicture } from '../OnPicture';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { GroupCountDown } from './GroupCountDown';

interface GroupGoodsProps {
  groupon: Groupon;
  onOpenShareModal: () => void;
  /** It is as wide as the screen, not a card of a page. */
  isFullScreen?: boolean;
  /** The group's time is up: told once, as the school may still show the group. */
  onEnd?: () => void;
}

const backgrounds = {
  screen: require('../../app/assets/images/groupBuy/groupBuyBackGround.png'),
  card: require('../../app/assets/images/groupBuy/groupBuyBack.png'),
};
const day = 86_400;
/** How long the school may take to close a group whose time is up, in ms. */
const moment = 1000;

/** Which places of a group are drawn: with more than two, the first three, one over the other. */
export function placesOf({ target, infos }: Groupon) {
  const needed = Number(target) || 0;
  const isStacked = needed !== 1 && needed !== 2;
  const members = Array.from({ length: needed }, (_, place) => infos[place]);
  return { isStacked, members: isStacked ? members.slice(0, 3) : members };
}

/** A group buy: who has joined, and the way to invite others while some are missing. */
export function GroupGoods({ groupon, onOpenShareModal, isFullScreen = false, onEnd }: GroupGoodsProps) {
  const { state, target, difference, use_time, infos } = groupon;
  const isComplete = sameId(state, 1);
  const { isStacked, members } = placesOf(groupon);
  const needed = Number(target) || 0;
  return (
    <OnPicture
      source={isFullScreen ? backgrounds.screen : backgrounds.card}
      style={[styles.strip, { width: size(isFullScreen ? 375 : 345) }]}
    >
      <Label style={styles.label}>
        {isComplete
          ? `${needed}人拼团`
          : `差${filterDataisNull(difference) ? difference : Math.max(0, needed - infos.length)}人拼成`}
      </Label>
      <View style={styles.members}>
        {members.map((member, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a member is his place.
            key={place}
            style={isStacked && place > 0 && { marginLeft: -size(15) }}
          >
            <Image source={require('../../app/assets/images/groupBuy/groupBuyUser.png')} style={styles.place} />
            {member && (
              <View style={StyleSheet.absoluteFill}>
                <Avatar address={member.user_avater} width={30} />
              </View>
            )}
          </View>
        ))}
      </View>
      {isComplete ? (
        <View style={styles.right}>
          <Label style={styles.done}>拼团成功</Label>
          <Label style={styles.time}>{filterTimeStampToString(Number(use_time) || 0)}</Label>
        </View>
      ) : (
        <PressArea activeOpacity={1} onPress={onOpenShareModal} style={styles.right}>
          <Label style={styles.invite}>分享邀请拼团</Label>
          <View style={styles.rest}>
            <Label style={styles.time}>{needed}人成团,剩余</Label>
            <TimeLeft groupon={groupon} key={groupon.group_id} onEnd={onEnd} />
          </View>
        </PressArea>
      )}
    </OnPicture>
  );
}

function TimeLeft({ groupon, onEnd }: Pick<GroupGoodsProps, 'groupon' | 'onEnd'>) {
  // The seconds were left when the record came.
  const until = useMemo(() => Date.now() + 1000 * Math.min(day, Number(groupon.difference_time) || 0), [groupon]);
  const wasEnded = useRef(false);
  function end() {
    if (wasEnded.current) return;
    wasEnded.current = true;
    void delay(moment).then(onEnd);
  }
  return <GroupCountDown onEnd={end} until={until} />;
}

const styles = StyleSheet.create({
  strip: {
    height: size(60),
    paddingHorizontal: size(15),
    gap: size(10),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
  },
  label: {
    paddingHorizontal: size(6),
    borderRadius: size(4),
    fontSize: font(11),
    lineHeight: size(20),
    color: '#24B568',
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  members: { flexDirection: 'row' },
  place: { width: size(30), height: size(30), borderRadius: size(15) },
  right: { flex: 1, gap: size(4), alignItems: 'flex-end' },
  done: { fontSize: font(15), fontWeight: 'bold', color: '#24B568' },
  time: { fontSize: font(11), color: '#24B568' },
  invite: {
    paddingHorizontal: size(12),
    borderRadius: size(12),
    fontSize: font(12),
    lineHeight: size(24),
    color: '#FFFFFF',
    backgroundColor: colors.brand,
    overflow: 'hidden',
  },
  rest: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
});
