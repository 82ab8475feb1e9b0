import { Image, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { Detailheader } from '../../../components/headers';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { tellReason } from '../../../core/messages';
import { navigate } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import { os } from '../../../platform/os';
import { type BoughtGoods, GetisSendLearn, Getmygoods } from '../../../services/goods';
import { followAnswer } from './answers';

/** Each system has its own goods. */
const isSoldHere = ({ platform }: BoughtGoods) => String(platform).includes('2') === (os === 'ios');

/** 学员评价: what the student has bought and may say something about. No menu leads here. */
export function LearnExprience() {
  const userId = useSelector((state) => state.app.user.id);
  const goods = useLoaded(() => Getmygoods({ user_id: userId }), [userId]);
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const appraise = ({ id }: BoughtGoods) =>
    void submit(() => GetisSendLearn({ user_id: userId, goods_id: id }), {
      leadOn: (answer) => followAnswer(id, answer),
      onFailure: tellReason,
    });
  return (
    <>
      <Detailheader backColor="#707070" iconName="zu863" title="学员评价" />
      <WhenLoaded
        empty={<NoGoods />}
        failedIsEmpty="refused"
        isEmpty={(bought) => !bought.some(isSoldHere)}
        loaded={goods}
      >
        {(bought) => (
          <SpacedList
            contentContainerStyle={styles.page}
            data={bought.filter(isSoldHere)}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <GoodsCard goods={item} onPress={() => appraise(item)} />}
            space={size(12)}
          />
        )}
      </WhenLoaded>
    </>
  );
}

const GoodsCard = ({ goods, onPress }: { goods: BoughtGoods; onPress: () => void }) => (
  <View style={styles.card}>
    <Row name="学习课程" text={goods.name} />
    <Row name="学习有效期至" text={goods.expire_time} />
    <PressArea onPress={onPress} style={styles.button}>
      <Label style={styles.buttonText}>学员评价</Label>
    </PressArea>
  </View>
);

const Row = ({ name, text }: { name: string; text: string }) => (
  <View style={styles.row}>
    <Label style={styles.name}>{name}</Label>
    <Label style={styles.text}>{text}</Label>
  </View>
);

const NoGoods = () => (
  <View style={styles.none}>
    <Label style={styles.name}>当前页面没有内容</Label>
    <Image source={{ uri: picture('/rn/app/my/noAppraisals.png') }} style={styles.nonePicture} />
    <GradientButton btnText="去商城逛逛" onClickBtn={() => void dispatch(navigate('ShoppingMall'))} />
  </View>
);

const styles = StyleSheet.create({
  page: { padding: size(16) },
  card: {
    paddingTop: size(16),
    paddingHorizontal: size(16),
    gap: size(12),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  row: { flexDirection: 'row', gap: size(16) },
  name: { fontSize: font(14), lineHeight: font(20), color: colors.textFaint },
  text: { flex: 1, fontSize: font(14), lineHeight: font(20), color: colors.text, textAlign: 'right' },
  button: {
    height: size(46),
    borderTopWidth: 1,
    borderTopColor: colors.line,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(15), color: colors.brand },
  none: { paddingTop: size(40), gap: size(20), alignItems: 'center' },
  nonePicture: { width: size(240), height: size(240) },
});
