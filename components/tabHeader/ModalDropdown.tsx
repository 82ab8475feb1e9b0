import { StyleSheet, View } from 'react-native';
import { navigate } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { dispatch, useSelector } from '../../core/store';
import type { AdvJumpItem } from '../../services/adverts';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { colors, font, size } from '../theme';

interface CountDown {
  content?: string | null;
  days_left?: number | string | null;
}

interface ModalDropdownProps {
  /** The tab that the header sits on. */
  originalPage: '首页' | '题库' | '课程' | '商城';
  /** The days left to the exam; shown on the question-bank tab only. */
  countDown?: CountDown | null;
  /** The customer-service entry, with an address of its own small picture or without. */
  rightServiceInfo?: AdvJumpItem & { img?: string };
  /** A tap on that entry; 2 says that it came from the header. */
  consultation?: (item: AdvJumpItem, source: 2) => void;
  IconColor?: string;
}

/** The row at the top of the tabs: the major and the way to change it, customer service and messages. */
export function ModalDropdown({
  originalPage,
  countDown,
  rightServiceInfo,
  consultation,
  IconColor = '#848C97',
}: ModalDropdownProps) {
  const majorName = useSelector((state) => state.app.currentMajor.majorName);
  return (
    <View style={styles.row}>
      <PressArea
        accessibilityHint="切换专业"
        onPress={() => routerNavigate('Selectitem', { sourcePage: originalPage }, '专业切换')}
        style={styles.major}
      >
        <Label numberOfLines={1} style={styles.majorName}>
          {majorName}
        </Label>
        <IconFont color={colors.text} name="xia" size={14} />
      </PressArea>
      {originalPage === '题库' && countDown && <DaysLeft {...countDown} />}
      <View style={styles.end}>
        {rightServiceInfo && (
          <PressArea
            accessibilityLabel="咨询"
            onPress={() => consultation?.(rightServiceInfo, 2)}
            style={styles.button}
          >
            {rightServiceInfo.img ? (
              <RemotePicture resizeMode="stretch" source={{ uri: rightServiceInfo.img }} style={styles.service} />
            ) : (
              <IconFont color={colors.brand} name="consult" size={16} />
            )}
          </PressArea>
        )}
        <MessageButton color={IconColor} />
      </View>
    </View>
  );
}

/** Where the text is too long, it is cut, not the number. */
const DaysLeft = ({ content, days_left }: CountDown) => (
  <View accessible style={styles.countDown}>
    <Label numberOfLines={1} style={styles.countDownText}>
      {content}
    </Label>
    {!!String(days_left ?? '') && (
      <Label style={styles.days}>
        <Label style={styles.number}>{days_left}</Label>天
      </Label>
    )}
  </View>
);

function MessageButton({ color }: { color: string }) {
  const unread = useSelector(({ app }) => (app.unReadNum ? Number(app.unReadNum.allUnreadMsgCt ?? 0) : 0));
  const count = unread > 99 ? '99+' : String(unread);
  return (
    <PressArea
      accessibilityLabel={unread > 0 ? `消息，${count}条未读` : '消息'}
      onPress={() => dispatch(navigate('MessageCenter'))}
      style={styles.button}
    >
      <IconFont color={color} name="a-appgaibantubiaoyihuifu-03" size={16} />
      {unread > 0 && (
        <View style={styles.corner}>
          <View style={styles.badge}>
            <Label style={styles.badgeText}>{count}</Label>
          </View>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    height: size(45),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: size(16),
    paddingRight: size(4),
    backgroundColor: colors.page,
  },
  major: { flexDirection: 'row', alignItems: 'center', minHeight: 40, flexShrink: 1, gap: 4 },
  majorName: { flexShrink: 1, fontSize: font(18), fontWeight: 'bold', color: colors.text },
  countDown: { flexDirection: 'row', flexShrink: 0, maxWidth: '50%', marginHorizontal: size(8) },
  countDownText: { flexShrink: 1, fontSize: font(14), color: colors.text },
  days: { flexShrink: 0, fontSize: font(14), color: colors.text },
  number: { color: '#FD8347' },
  end: { flexDirection: 'row' },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  service: { width: size(17), height: size(17) },
  // Beside the icon; a long number grows over it, not off the screen.
  corner: { position: 'absolute', top: 3, right: -2, minWidth: 22, alignItems: 'flex-start' },
  badge: {
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    backgroundColor: '#FF4D43',
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeText: { fontSize: font(10), color: '#FFFFFF' },
});
