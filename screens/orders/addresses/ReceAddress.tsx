import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { FootedForm } from '../../../components/FootedForm';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { passes } from '../../../components/passes';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { regularUserPhone } from '../../../core/checks';
import { reasonOf, showToast } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, useSelector } from '../../../core/store';
import { hideKeyboard } from '../../../platform/keyboard';
import { saveAddress } from '../../../services/account';
import { RegionList } from './RegionList';
import { useRegions } from './regions/useRegions';

type Tables = NonNullable<ReturnType<typeof useRegions>['data']>;

const levels = [
  { label: '省 份：', prompt: '请选择省份' },
  { label: '城 市：', prompt: '请选择城市', tooEarly: '请先选择省份' },
  { label: '县 区：', prompt: '请选择县区', tooEarly: '请先选择城市' },
];

/** 收货地址: the one address that a student has beside his address book. No page leads here. */
export function ReceAddress() {
  const regions = useRegions();
  return <WhenLoaded loaded={regions}>{(tables) => <ReceivingForm {...tables} />}</WhenLoaded>;
}

function ReceivingForm({ provinces, cities, areas, within, findRegions }: Tables) {
  const params = useParams<'ReceAddress'>();
  const { user, receAddress: stored } = useSelector(({ app }) => app);
  const [name, setName] = useState(stored?.username ?? '');
  const [phone, setPhone] = useState(stored?.telnumber ?? '');
  const [address, setAddress] = useState(stored?.detailinfo ?? '');
  const [chosen, setChosen] = useState(() => (stored ? findRegions(stored) : []));
  const [province, city] = chosen;
  const offered = [provinces, province ? within(province, cities) : [], city ? within(city, areas) : []];
  /** The level whose list is open. */
  const [open, setOpen] = useState<number>();
  const { submit } = useSubmission();

  function save() {
    const [provincename, cityname, region] = chosen.map((one) => one?.name);
    if (!name || !phone || !address || !provincename || !cityname || !region)
      return showToast({ msg: '请完善您的收货地址！' });
    if (!passes([[regularUserPhone(phone), '请输入正确的手机号！']])) return;
    const fields = { username: name, telnumber: phone, provincename, cityname, region, detailinfo: address };
    void submit(() => saveAddress({ sysuserid: user.id, ...fields }), {
      onDone() {
        showToast({ msg: '保存成功' });
        void dispatch({ type: 'app/getReceAddress' });
      },
      leadOn: () => routerNavigate('OrderConfirm', params, '订单确认'),
      onFailure: (reply, error) => showToast({ msg: `保存失败${reply?.data?.msg ?? reasonOf(reply, error)}` }),
    });
  }
  return (
    <View style={styles.page}>
      <FootedForm
        foot={
          <PressArea onPress={save} style={styles.save}>
            <Label style={styles.saveText}>保存</Label>
          </PressArea>
        }
        style={styles.card}
      >
        <Label style={styles.heading}>收货地址</Label>
        <Field label="收货人：" onChangeText={setName} placeholder="请输入您的姓名" value={name} />
        <Field
          keyboardType="numeric"
          label="联系方式："
          maxLength={11}
          onChangeText={setPhone}
          placeholder="请输入手机号"
          value={phone}
        />
        {levels.map(({ label, prompt, tooEarly }, level) => (
          <PressArea
            key={label}
            onPress={() => {
              hideKeyboard();
              if (tooEarly && !chosen[level - 1]) showToast({ msg: tooEarly });
              else setOpen(level);
            }}
            style={styles.row}
          >
            <Label style={styles.label}>{label}</Label>
            <Label style={[styles.value, !chosen[level] && styles.prompt]}>{chosen[level]?.name ?? prompt}</Label>
            <IconFont color={colors.textFaint} name="san-xiala" size={10} />
          </PressArea>
        ))}
        <Field
          label="收货地址："
          maxLength={500}
          multiline
          onChangeText={setAddress}
          placeholder="请填写您的详细地址！"
          style={styles.address}
          value={address}
        />
      </FootedForm>
      {open !== undefined && (
        <RegionList
          chosen={chosen[open]}
          onChoose={(region) => {
            setChosen(levels.map((_, level) => (level < open ? chosen[level] : level === open ? region : undefined)));
            setOpen(undefined);
          }}
          onClose={() => setOpen(undefined)}
          regions={offered[open] ?? []}
        />
      )}
    </View>
  );
}

const Field = ({ label, style, ...input }: TextInputProps & { label: string }) => (
  <View style={[styles.row, input.multiline && styles.tall]}>
    <Label style={styles.label}>{label}</Label>
    <TextInput
      accessibilityLabel={label}
      allowFontScaling={false}
      placeholderTextColor={colors.textFaintest}
      {...input}
      style={[styles.value, style]}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    width: '95%',
    marginVertical: size(12),
    padding: size(15),
    borderRadius: size(8),
    alignSelf: 'center',
    backgroundColor: colors.card,
  },
  heading: { marginBottom: size(8), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  row: { minHeight: size(48), flexDirection: 'row', alignItems: 'center' },
  tall: { paddingTop: size(14), alignItems: 'flex-start' },
  label: { width: size(84), fontSize: font(14), color: colors.text },
  value: { flex: 1, minWidth: 0, padding: 0, fontSize: font(14), color: colors.text },
  prompt: { color: colors.textFaintest },
  address: { height: size(90), textAlignVertical: 'top' },
  save: { height: size(48), alignItems: 'center', justifyContent: 'center', backgroundColor: colors.brand },
  saveText: { fontSize: font(16), color: '#FFFFFF' },
});
