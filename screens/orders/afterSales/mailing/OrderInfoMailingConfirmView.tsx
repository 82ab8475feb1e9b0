/*
 * Shows the chosen materials with the address they go to, and sends the application. useMailing
 * loads both from the route's parameters, so the page itself holds only the state of the
 * submission. The address card leads to the address book, whose choice comes back as the
 * addressDic parameter of this route. Sending checks the address first, then passes through submit
 * and sendOnce to the service.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/buttons';
import { Loading } from '../../../../components/defaultPages';
import { FormFields } from '../../../../components/FormFields';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { FailedPage } from '../../../../components/loading/FailedPage';
import { PressArea } from '../../../../components/PressArea';
import { SendButton } from '../../../../components/SendButton';
import { colors, font, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast } from '../../../../core/messages';
import { back, useParams } from '../../../../core/navigation';
import { routerNavigate } from '../../../../core/pages';
import { sendOnce } from '../../../../core/sendOnce';
import { dispatch, useSelector } from '../../../../core/store';
import { appliesMaterials } from '../../../../services/afterSales';
import type { Address } from '../../../../services/records';
import { addressText } from '../../addresses/addressText';
import { materialStyles, NamedMaterials } from './Materials';
import { useMailing } from './useMailing';

/** 资料邮寄确认: the chosen materials, and where they are sent. */
export function OrderInfoMailingConfirmView() {
  // selectType holds the group ids joined by ",", such as "3,5". useMailing splits it to pick the
  // groups to show, while the service gets it unchanged as subject_set.
  const { orderNo, source, selectType } = useParams<'OrderInfoMailingConfirmView'>();
  const user_id = useSelector((state) => state.app.user.id);
  // Before anything has loaded there are neither groups nor an address, hence the empty default.
  const { state, reload, address, groups = [] } = useMailing();
  const { isSending, submit } = useSubmission();

  function sendDeliverGoods() {
    // There is no address when the student has no default one and none that he chose is still in
    // his book. The button stays usable then, and this check stops the sending.
    if (!address) return showToast({ msg: '请先完善您的收货地址！' });
    // Only the id of the address is sent, not its text.
    const fields = { parent_order_no: orderNo, source, subject_set: selectType, address_id: address.id, user_id };
    // The key contains the order number, so applications for different orders do not share one.
    void submit(() => sendOnce(`materials ${orderNo}`, fields, () => appliesMaterials(fields)), {
      leadOn: () => void dispatch(back()),
      onFailure: null,
    });
  }

  // Loading takes the place of the whole page, so nothing can be sent with an address that is just
  // being looked up again.
  if (state === 'loading') return <Loading msg="正在加载，请稍后！" />;
  if (state === 'failed') return <FailedPage onRetry={reload} />;
  // The card of groups is left out when none of the chosen ids is among the pending materials, but
  // the buttons remain.
  return (
    <ScrollView contentContainerStyle={materialStyles.page}>
      <FormFields isSending={isSending}>
        <AddressCard address={address} />
      </FormFields>
      {groups.length > 0 && (
        <View style={[materialStyles.card, styles.groups]}>
          {groups.map((group) => (
            <NamedMaterials group={group} key={group.id} />
          ))}
        </View>
      )}
      <View style={styles.buttons}>
        <SendButton isSending={isSending} onPress={sendDeliverGoods} style={styles.send} text="申请发货" />
        <Button onPress={() => dispatch(back())} style={styles.change} text="返回修改" textStyle={styles.changeText} />
      </View>
    </ScrollView>
  );
}

/**
 * Hands the address book the address shown now, which is undefined if there is none, and the name
 * of this page.
 */
const goAddress = (addressDic?: Address) =>
  routerNavigate('AddressList', { addressDic, pageType: 'OrderInfoMailingConfirmView' }, '收货地址');

/**
 * Without an address the card invites the student to add one. Only the arrow at the right can be
 * pressed, not the text.
 */
const AddressCard = ({ address }: { address?: Address }) => (
  <View style={[materialStyles.card, styles.address]}>
    <View style={styles.texts}>
      {address && (
        <Label style={styles.phone}>
          <Label style={styles.name}>{address.username}</Label> {address.telnumber}
        </Label>
      )}
      <View style={styles.place}>
        <Image source={require('../../../../app/assets/images/order/order_adress.png')} style={styles.icon} />
        <Label style={styles.text}>{address ? addressText(address) : '添加收货地址'}</Label>
      </View>
    </View>
    <PressArea accessibilityLabel="选择收货地址" onPress={() => goAddress(address)} style={styles.open}>
      <IconFont color={colors.text} name="san-jinru" size={16} />
    </PressArea>
  </View>
);

/**
 * The padding of 0 in address overrides that of the shared card, which comes earlier in the style
 * array. The arrow's area thus reaches the card's edge, and texts brings its own padding.
 */
const styles = StyleSheet.create({
  address: { minHeight: size(64), padding: 0, flexDirection: 'row' },
  texts: { flex: 1, padding: size(15), paddingRight: 0, gap: size(8), justifyContent: 'center' },
  phone: { fontSize: font(14), color: colors.textSoft },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  place: { flexDirection: 'row', gap: size(8) },
  icon: { width: size(18), height: size(18) },
  text: { flex: 1, fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
  open: { width: size(52), alignItems: 'center', justifyContent: 'center' },
  groups: { gap: size(18) },
  buttons: { marginVertical: size(12), flexDirection: 'row', gap: size(12) },
  send: { flex: 1 },
  change: {
    flex: 1,
    height: size(44),
    paddingHorizontal: 0,
    borderWidth: 1,
    borderRadius: size(22),
    borderColor: colors.brand,
  },
  changeText: { fontSize: font(16), color: colors.brand },
});
