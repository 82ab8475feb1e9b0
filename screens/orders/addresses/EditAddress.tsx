import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { ToggleButton } from '../../../components/switches';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { showToast } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { addSaveAddress } from '../../../services/account';
import { getOrderAddress, saveOrderAddress } from '../../../services/afterSales';
import type { Address, Id } from '../../../services/records';
import { AddressForm } from './AddressForm';
import type { BookAddressParams } from './params';

/** 编辑地址: an address of the student's book, or where an order goes. */
export function EditAddress() {
  const params = useParams<'EditAddress'>();
  return params.pageType === 'OrderList' ? <OrderAddress orderNo={params.orderNo} /> : <BookAddress {...params} />;
}

/** What follows a save; one that is refused says nothing. */
const saved = (msg: string) => ({
  onDone: () => showToast({ msg }),
  leadOn: () => void dispatch(back()),
  onFailure: null,
});

function BookAddress({ item, isDefaultAddress = false }: BookAddressParams) {
  const { isSending, submit } = useSubmission();
  const userId = useSelector((state) => state.app.user.id);
  const { id = '', default_option }: Partial<Address> = item ?? {};
  const wasDefault = Number(default_option) === 1;
  const [isDefault, setDefault] = useState(id ? wasDefault : isDefaultAddress);
  const hasSwitch = !id || (!!default_option && !wasDefault);
  return (
    <AddressForm
      address={item}
      isSaving={isSending}
      onSave={(fields) => {
        const address = { ...fields, id, sysuserid: userId, default_option: isDefault ? 1 : 0 };
        void submit(() => addSaveAddress(address), saved('保存成功'));
      }}
    >
      {hasSwitch && (
        <View style={styles.default}>
          <Label style={styles.text}>设为默认地址</Label>
          <ToggleButton
            accessibilityLabel="设为默认地址"
            changeCheckedStatus={setDefault}
            defaultStatus={isDefault}
            disabled={isDefaultAddress}
          />
        </View>
      )}
    </AddressForm>
  );
}

function OrderAddress({ orderNo }: { orderNo: Id }) {
  const { isSending, submit } = useSubmission();
  const { state, data } = useLoaded(() => getOrderAddress({ orderNo }), [orderNo]);
  /** Whatever came first: an address that comes later would replace what is typed by then. */
  const [first, setFirst] = useState<typeof data>();
  if (!first && state !== 'loading') setFirst(data ?? {});
  if (!first) return <Loading />;
  return (
    <AddressForm
      address={first.data}
      isSaving={isSending}
      onSave={(fields) =>
        void submit(() => saveOrderAddress({ order_no: orderNo, ...fields }), saved('订单地址修改成功！'))
      }
    />
  );
}

const styles = StyleSheet.create({
  default: { marginTop: size(15), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: font(14), color: colors.text },
});
