import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { customerServiceAccount, routePushConsultWeChat } from '../../../../components/customerService';
import { FormFields } from '../../../../components/FormFields';
import { CodeButton } from '../../../../components/signIn/CodeButton';
import { codeSenders } from '../../../../components/signIn/codeSenders';
import { Input } from '../../../../components/signIn/Entry';
import { forgetAccount } from '../../../../components/signIn/rememberedAccount';
import { TextLink } from '../../../../components/signIn/TextLink';
import { useSmsCode } from '../../../../components/signIn/useSmsCode';
import { colors, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast } from '../../../../core/messages';
import { getState, useSelector } from '../../../../core/store';
import { changeUser } from '../../../../models/app/changeUser';
import { isVisitor } from '../../../../models/app/rights';
import { editUserPhone } from '../../../../services/account';
import { PillButton } from '../PillButton';
import { isChanged, tellRefusal } from '../useFieldSaving';
import { EditDialog, useTip } from './EditDialog';
import { OwnRow } from './OwnRow';

/** The number that the account is bound to. The seconds until the next code go on while the dialog is closed. */
export function PhoneRow() {
  const user = useSelector((state) => state.app.user);
  const [isOpen, setOpen] = useState(false);
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [tip, tell] = useTip();
  const sms = useSmsCode(phone, codeSenders.newPhone, tell);
  const { submit, isSending } = useSubmission();
  const close = () => setOpen(false);

  function open() {
    setPhone('');
    setOpen(true);
  }

  function end() {
    close();
    setCode('');
  }

  function bind() {
    if (!phone) return tell('请输入手机号');
    if (!code) return tell('请输入验证码');
    const { id, user_phone: former = '' } = getState().app.user;
    void submit(() => editUserPhone({ current_id: id, user_phone: phone, phone_code: code }), {
      isDone: isChanged,
      onDone() {
        end();
        changeUser(id, { user_phone: phone });
        void forgetAccount(former);
        showToast({ msg: '保存成功' });
      },
      onFailure(reply, error) {
        end();
        tellRefusal(reply, error);
      },
    });
  }

  function askForHelp() {
    close();
    void routePushConsultWeChat(customerServiceAccount(), '下载咨询按钮');
  }

  return (
    <>
      <OwnRow
        color={colors.text}
        isSaving={isSending}
        name="绑定手机"
        onPress={open}
        value={isVisitor(user) ? '' : user.user_phone}
      />
      <EditDialog onClose={close} tip={tip} title="绑定新手机号" visible={isOpen}>
        <FormFields isSending={isSending}>
          <View style={styles.field}>
            <Input kind="phone" onChange={setPhone} placeholder="请输入要绑定的手机号" value={phone} />
          </View>
          <View style={styles.field}>
            <Input kind="code" onChange={setCode} value={code} />
            <CodeButton sms={sms} />
          </View>
        </FormFields>
        <View style={styles.help}>
          <TextLink onPress={askForHelp} text="无法收到验证码？" />
        </View>
        <PillButton isSending={isSending} onPress={bind} text="确认绑定" />
        {sms.check}
      </EditDialog>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    height: size(50),
    marginHorizontal: size(30),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  help: { marginHorizontal: size(30), marginBottom: size(40), alignItems: 'flex-end' },
});
