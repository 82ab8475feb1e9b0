import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../../../components/Card';
import { FormFields } from '../../../../components/FormFields';
import { Label } from '../../../../components/Label';
import { passes } from '../../../../components/passes';
import { Input } from '../../../../components/signIn/Entry';
import { forgetAccount } from '../../../../components/signIn/rememberedAccount';
import { signInAnew } from '../../../../components/signIn/signInAnew';
import { TextLink } from '../../../../components/signIn/TextLink';
import { colors, font, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { regularUserPassWord } from '../../../../core/checks';
import { showToast, tellReason } from '../../../../core/messages';
import { routerNavigate } from '../../../../core/pages';
import { getState, useSelector } from '../../../../core/store';
import { EditUserPass } from '../../../../services/account';
import { noAccount } from '../openForm';
import { isChanged } from '../useFieldSaving';
import { FormButton } from './FormButton';

const fields = [
  { name: 'former', title: '输入旧的密码：', placeholder: '请输入您的旧密码' },
  { name: 'wanted', title: '设置新的密码：', placeholder: '密码6-12位字母加数字，不能包含\\*/、|( )符号' },
  { name: 'repeated', title: '确认新的密码：', placeholder: '确认您的新密码' },
] as const;

const empty = { former: '', wanted: '', repeated: '' };

/** Changes the password, which ends the sign-in wherever the user is by then. */
export function SetPassword() {
  const account = useSelector((state) => state.app.user.user_phone) || noAccount;
  const [passwords, setPasswords] = useState(empty);
  const { submit, isSending } = useSubmission();
  const { former, wanted, repeated } = passwords;

  function change() {
    const isFit = passes([
      [former !== '', '请输入旧的密码'],
      [wanted !== '', '请输入新密码'],
      [repeated !== '', '请再次输入新密码'],
      [wanted !== former, '新密码不能与原密码相同'],
      [regularUserPassWord(wanted), '新密码由6-12位字母和数字组成'],
      [repeated === wanted, '两次密码输入不一致'],
    ]);
    if (!isFit) return;
    const { id, user_phone } = getState().app.user;
    void submit(() => EditUserPass({ id, user_pass: former, new_pass: wanted, repeat_pass: repeated }), {
      isDone: isChanged,
      onDone() {
        showToast({ msg: '密码修改成功,页面即将跳转...' });
        setPasswords(empty);
        void forgetAccount(user_phone).then(signInAnew);
      },
      onFailure: (reply) => tellReason(reply),
    });
  }

  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.head}>
        <Label style={styles.account}>您的账号：{account}</Label>
        <TextLink
          onPress={() => routerNavigate('userRetrieve', { pageType: 'setPassword' }, '找回密码')}
          text="忘记密码"
        />
      </View>
      <FormFields isSending={isSending}>
        <Card color={colors.card} radius={8} style={styles.card}>
          {fields.map(({ name, title, placeholder }) => (
            <View key={name} style={styles.field}>
              <Label style={styles.title}>{title}</Label>
              <View style={styles.input}>
                <Input
                  autoFocus={name === 'former'}
                  kind="password"
                  onChange={(text) => setPasswords({ ...passwords, [name]: text })}
                  placeholder={placeholder}
                  value={passwords[name]}
                />
              </View>
            </View>
          ))}
        </Card>
      </FormFields>
      <FormButton isLocked={isSending} onPress={change} text="确认修改" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: size(10), alignItems: 'center' },
  head: { width: size(345), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  account: { fontSize: font(14), color: colors.text },
  card: { width: size(345), marginBottom: size(120), padding: size(20), gap: size(20) },
  field: { borderBottomWidth: 1, borderBottomColor: colors.line },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  input: { height: size(44), flexDirection: 'row' },
});
