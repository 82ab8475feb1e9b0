import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { GlobalModal } from '../../../components/adverts/GlobalModal';
import { openAnnouncement } from '../../../components/adverts/openAnnouncement';
import { Gradient } from '../../../components/Gradient';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { RemotePicture } from '../../../components/RemotePicture';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { useTabBasics } from '../../../components/useTabBasics';
import { useTabPress } from '../../../components/useTabPress';
import { picture } from '../../../core/settings';
import { useSelector } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { os } from '../../../platform/os';
import { cards, type Entry, isOffered, lists, openOwnPage } from './entries';

const isIos = os === 'ios';
const headColor = '#EEFFF9';

/** 我的: who uses the client, and the way to all that is his. */
export function MyCenterIndex() {
  const barHeight = useSelector((state) => state.app.barHeight);
  const user = useSelector((state) => state.app.user);
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const isKnown = useSelector((state) => isSignedIn(state.app));
  const [presses, setPresses] = useState(0);
  useTabBasics([majorId, user.id, presses], true);
  useTabPress(() => setPresses(presses + 1));
  const { show_feedback } = user;
  const hasFeedback = show_feedback != null && show_feedback !== 0;
  const viewer = { hasFeedback, isSignedIn: isKnown, isIos };
  return (
    <UniversalBar barHeight={barHeight} bgColor={isIos ? headColor : colors.card}>
      <ScrollView contentContainerStyle={styles.page}>
        <Gradient
          colors={[headColor, colors.page]}
          end={{ x: 0, y: 1 }}
          // On an iPhone the head begins under the status bar.
          style={[styles.head, { paddingTop: size(60) - (isIos ? barHeight : 0) }]}
        >
          <Owner isKnown={isKnown} />
          <View style={styles.cards}>
            {cards.map((entry) => (
              <Card entry={entry} key={entry.title} />
            ))}
          </View>
        </Gradient>
        {lists.map((entries) => (
          <View key={entries[0]?.title} style={styles.list}>
            {entries
              .filter((entry) => isOffered(entry, viewer))
              .map((entry) => (
                <Row entry={entry} key={entry.title} />
              ))}
          </View>
        ))}
      </ScrollView>
      <GlobalModal goPop={openAnnouncement} pageName="MyIndex" />
    </UniversalBar>
  );
}

function Owner({ isKnown }: { isKnown: boolean }) {
  const { image_icon, user_nicename } = useSelector((state) => state.app.user);
  return (
    <View style={styles.owner}>
      <PressArea disabled={isKnown} onPress={openOwnPage} style={styles.who}>
        <Avatar address={isKnown ? image_icon : undefined} width={56} />
        <View style={styles.names}>
          <Label numberOfLines={1} style={styles.name}>
            {isKnown ? user_nicename || '昵称' : '未登录'}
          </Label>
          <Label style={styles.faint}>{isKnown ? '个人资料' : '点击登录/注册'}</Label>
        </View>
      </PressArea>
      <PressArea onPress={openOwnPage} style={styles.own}>
        <Label style={styles.ownText}>个人主页</Label>
        <IconFont color={colors.textFaint} name="san-jinru" size={14} />
      </PressArea>
    </View>
  );
}

const useUnread = (badge: Entry['badge']) =>
  useSelector(({ app }) => {
    const counts = app.unReadNum || {};
    return badge ? Number(counts[badge] ?? 0) : 0;
  });

const address = (icon: string) => ({ uri: picture(`/rn/app/my/index/${icon}.png`) });

interface BadgeProps {
  count: number;
  /** Above it, a plus says that there are more. */
  most?: number;
  style: StyleProp<TextStyle>;
}

const Badge = ({ count, most = count, style }: BadgeProps) =>
  count > 0 && (
    <Label accessibilityLabel={`${count}条未读`} style={[styles.badge, style]}>
      {count > most ? `${most}+` : count}
    </Label>
  );

function Card({ entry }: { entry: Entry }) {
  const unread = useUnread(entry.badge);
  return (
    <PressArea onPress={entry.open} style={styles.card}>
      <RemotePicture source={address(entry.icon)} style={styles.cardPicture} />
      <Label style={styles.cardName}>{entry.title}</Label>
      <Badge count={unread} most={99} style={styles.cardBadge} />
    </PressArea>
  );
}

function Row({ entry }: { entry: Entry }) {
  const unread = useUnread(entry.badge);
  return (
    <PressArea onPress={entry.open} style={styles.row}>
      <RemotePicture source={address(entry.icon)} style={styles.icon} />
      <Label style={styles.title}>{entry.title}</Label>
      <Badge count={unread} style={styles.rowBadge} />
      <IconFont color={colors.textFaint} name="san-jinru" size={12} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: size(110) },
  head: { paddingBottom: size(16), gap: size(24), alignItems: 'center' },
  owner: { width: size(343), flexDirection: 'row', alignItems: 'center' },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(12) },
  names: { flex: 1, gap: size(6) },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  faint: { fontSize: font(12), color: colors.textFaint },
  own: { height: 44, flexDirection: 'row', alignItems: 'center', gap: size(2) },
  ownText: { fontSize: font(14), color: colors.textFaint },
  cards: { width: size(343), height: size(84), flexDirection: 'row', borderRadius: 8, backgroundColor: colors.card },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size(7) },
  cardPicture: { width: size(30), height: size(30) },
  cardName: { fontSize: font(12), color: colors.text },
  cardBadge: { position: 'absolute', top: size(8), left: '55%' },
  rowBadge: { fontSize: font(12), backgroundColor: colors.alert },
  badge: {
    minWidth: size(16),
    paddingHorizontal: size(5),
    borderRadius: size(8),
    fontSize: font(10),
    lineHeight: size(16),
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: '#FF4D43',
    overflow: 'hidden',
  },
  list: {
    width: size(343),
    marginBottom: size(16),
    alignSelf: 'center',
    borderRadius: size(14),
    backgroundColor: colors.card,
  },
  row: { height: size(50), paddingHorizontal: size(16), gap: size(10), flexDirection: 'row', alignItems: 'center' },
  icon: { width: size(20), height: size(20) },
  title: { flex: 1, fontSize: font(14), color: colors.text },
});
