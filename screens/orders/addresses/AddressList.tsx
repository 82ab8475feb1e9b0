import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { tellToWait } from '../../../components/useWaitingSign';
import { showToast } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { useObservable } from '../../../core/observable';
import { routerNavigate } from '../../../core/pages';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getUserAddressList, setDefaultAddress } from '../../../services/account';
import type { Address, Id } from '../../../services/records';
import { AddressCard, isDefault } from './AddressCard';
import { DeleteDialog } from './DeleteDialog';
import { deleteAddress, deletedAddresses, isDeleted } from './deleteAddress';
import { giveBack, leave } from './giveBack';

const edit = (item?: Address) => routerNavigate('EditAddress', { pageType: 'AddressList', item }, '编辑地址');

/** The book with another default than it was loaded with. */
const withDefault = (book: readonly Address[] | undefined, id: Id) =>
  book?.map((address) => {
    if (sameId(address.id, id)) return { ...address, default_option: 1 };
    return isDefault(address) ? { ...address, default_option: '0' } : address;
  });

/** 收货地址: the student's address book, in which he chooses one for the page that asks. */
export function AddressList() {
  const { pageType, addressDic } = useParams<'AddressList'>();
  const user_id = useSelector((state) => state.app.user.id);
  const loaded = useLoaded(() => getUserAddressList({ user_id }), [user_id], { onReturn: true });
  const deleted = useObservable(deletedAddresses);
  /** The address that has become the default since the book was loaded: on a slow line it comes anew only after a while. */
  const [newDefault, setNewDefault] = useState<{ id: Id; loaded: typeof loaded.data }>();
  const isOlder = newDefault && newDefault.loaded === loaded.data;
  const newest = isOlder ? withDefault(loaded.data, newDefault.id) : loaded.data;
  const book = { ...loaded, data: newest?.filter((address) => !isDeleted(address, deleted)) };
  const marked = book.data?.find(({ id }) => sameId(id, addressDic?.id)) ?? book.data?.[0];
  const { isSending, submit } = useSubmission();
  const [changed, setChanged] = useState<Address>();
  const [leaving, setLeaving] = useState<Address>();

  function change(ask: typeof deleteAddress, address: Address, what: '设置' | '删除') {
    if (!isSending) setChanged(address);
    void submit(() => ask({ user_id, address_id: address.id }), {
      onDone() {
        showToast({ msg: `${what}成功` });
        if (ask === setDefaultAddress) setNewDefault({ id: address.id, loaded: loaded.data });
        book.reload();
      },
      onFailure: () => showToast({ msg: `${what}失败` }),
    });
  }

  function askToDelete(address: Address) {
    // What is confirmed while another change is on its way would be lost.
    if (isSending) tellToWait();
    else if (isDefault(address)) showToast({ msg: '默认地址不能删除' });
    else setLeaving(address);
  }

  return (
    <>
      <StackHeader
        onBack={() => leave(pageType, marked)}
        right={
          <PressArea onPress={() => edit()} style={styles.add}>
            <Label style={styles.addText}>新增地址</Label>
          </PressArea>
        }
        rightWidth={addWidth}
        title="收货地址"
      />
      <WhenLoaded empty={<EmptyBook />} failedIsEmpty loaded={book}>
        {(addresses) => (
          <ScrollView contentContainerStyle={styles.page}>
            {addresses.map((address) => (
              <AddressCard
                address={address}
                isChanging={isSending && address.id === changed?.id}
                isMarked={address === marked}
                key={address.id}
                onChoose={() => giveBack(pageType, address)}
                onDelete={() => askToDelete(address)}
                // An address is saved with what the form knows of the default.
                onEdit={() => (isSending ? tellToWait() : edit(address))}
                onMakeDefault={() => change(setDefaultAddress, address, '设置')}
              />
            ))}
          </ScrollView>
        )}
      </WhenLoaded>
      <DeleteDialog
        onClose={() => setLeaving(undefined)}
        onConfirm={() => {
          setLeaving(undefined);
          if (leaving) change(deleteAddress, leaving, '删除');
        }}
        visible={!!leaving}
      />
    </>
  );
}

const EmptyBook = () => (
  <View style={styles.empty}>
    <Image source={require('../../../app/assets/images/order/noAddress.png')} />
    <Label style={styles.emptyText}>暂无收获地址，快添加地址哦～</Label>
  </View>
);

const addWidth = size(80);

const styles = StyleSheet.create({
  add: { width: addWidth, height: 40, alignItems: 'center', justifyContent: 'center' },
  addText: { fontSize: font(14), color: colors.text },
  page: { padding: size(16), gap: size(12) },
  empty: { marginTop: size(100), alignItems: 'center', gap: size(20) },
  emptyText: { fontSize: font(14), color: colors.textFaint },
});
