import { Image, ScrollView, StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Sheet } from '../../../components/dialogs/Sheet';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { shareMiniProgramPage } from '../../../components/share/shareMiniProgramPage';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import type { Sku, TeamShare } from '../../../services/goodsDetail';

const number = (value: Sku['share_user_count']) => Number(value) || 0;

/** The portraits of a team: one for each friend that it needs, empty until he has joined. */
export function portraitsOf({ share_active_info, share_target_count }: Sku) {
  const members = share_active_info.map(({ image_icon }) => image_icon);
  return [...members, ...Array<string>(Math.max(0, number(share_target_count) - members.length)).fill('')];
}

/** The page of the mini program on which friends join. */
export function teamPage({ goods_id, share_user_id, is_zero_goods }: TeamShare) {
  const { majorId } = getState().app.currentMajor;
  const kind = isGranted(is_zero_goods) ? '&type=free' : '';
  return `/shop/shop-detail/shop-detail?goodId=${goods_id}&shareUserId=${share_user_id}${kind}&majorId=${majorId}&isSyncMajor=true`;
}

const words = { withoutWeChat: '未安装微信,暂无法分享!', done: null, failed: () => '分享失败' };

interface TeamSheetProps {
  sku: Sku;
  goodsName: string;
  /** Missing until the school has sent it; only sharing needs it. */
  team: TeamShare | undefined;
  onClose: () => void;
  onClaim: () => void;
  onShared: () => void;
}

/** Gathers friends, with whom the goods are free, and hands out what a complete team has earned. */
export function TeamSheet({ sku, goodsName, team, onClose, onClaim, onShared }: TeamSheetProps) {
  const [joined, needed] = [number(sku.share_user_count), number(sku.share_target_count)];
  const isKnown = filterDataisNull(sku.share_target_count);
  const isComplete = isKnown && joined >= needed;

  async function share() {
    if (!team) return;
    const card = { page: teamPage(team), title: team.share_title, thumbnail: team.mini_share_image };
    if (!(await shareMiniProgramPage(card, words))) return;
    onShared();
    onClose();
  }

  return (
    <Sheet onBack={onClose} onOutside={onClose} style={styles.sheet}>
      <CloseIcon name="tongyong-guanbi" onPress={onClose} size={size(14)} />
      <ScrollView contentContainerStyle={styles.members} style={styles.team}>
        {portraitsOf(sku).map((portrait, place) => (
          <Image
            // biome-ignore lint/suspicious/noArrayIndexKey: a member is his place.
            key={place}
            source={{ uri: portrait || picture('/rn/app/mall/member.png') }}
            style={styles.portrait}
          />
        ))}
      </ScrollView>
      {isComplete ? (
        <Label style={styles.text}>恭喜你组队成功！立即领取奖励，一起开始学习吧</Label>
      ) : (
        <>
          <Label style={styles.text}>
            {isKnown && `已有${joined}人加入，再有${needed - joined}人组队，`}你可以免费领{goodsName}
          </Label>
          <Label style={styles.guide}>加入组队的好友，均可免费领：{sku.guide}</Label>
        </>
      )}
      <GradientButton
        btnColors={['#FFF1D6', '#FFE0AC']}
        btnText={isComplete ? '点击领取' : '点击分享'}
        customBtnStyle={styles.button}
        customTextStyle={styles.buttonText}
        onClickBtn={isComplete ? onClaim : () => void share()}
      >
        {isComplete || team ? undefined : <Spinner color="#7A5A26" />}
      </GradientButton>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: size(20), paddingTop: size(44), gap: size(16), alignItems: 'center' },
  /** A large team scrolls; half a row says so. */
  team: { flexGrow: 0, maxHeight: size(184) },
  members: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: size(10) },
  portrait: { width: size(44), height: size(44), borderRadius: size(22), backgroundColor: colors.page },
  text: { fontSize: font(15), lineHeight: font(22), color: colors.text, textAlign: 'center' },
  guide: { fontSize: font(13), lineHeight: font(19), color: colors.textFaint, textAlign: 'center' },
  button: { width: size(240), height: size(44), borderRadius: size(22), marginBottom: size(16) },
  buttonText: { fontSize: font(16), color: '#7A5A26' },
});
