import { ScrollView, StyleSheet } from 'react-native';
import { Card } from '../../../../components/Card';
import { colors, size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { push } from '../../../../core/navigation';
import { dispatch, useSelector } from '../../../../core/store';
import { isVisitor } from '../../../../models/app/rights';
import { noAccount, openForm } from '../openForm';
import { AvatarRow } from './AvatarRow';
import { NicknameRow } from './NicknameRow';
import { OwnRow } from './OwnRow';
import { PhoneRow } from './PhoneRow';
import { SignOutButton } from './SignOutButton';
import { BirthdayRow, SexRow } from './WheelRow';

/** 个人资料: what the user can see and change about himself. A visitor's rows keep their first values. */
export function UserInfo() {
  const user = useSelector((state) => state.app.user);
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <Card color={colors.card} radius={8} style={styles.card}>
        <AvatarRow />
        <OwnRow
          name="账号"
          onPress={() => showToast({ msg: '账号不可修改！' })}
          value={(!isVisitor(user) && user.user_phone) || noAccount}
        />
        <NicknameRow />
        <SexRow />
        <BirthdayRow />
        <OwnRow color={colors.text} name="密码" onPress={() => openForm('修改密码')} value="修改密码" />
        <PhoneRow />
        <OwnRow name="注销账号" onPress={() => dispatch(push('PrivacyAgreement'))} value="注销后无法恢复，请谨慎操作" />
      </Card>
      <SignOutButton />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: size(16), gap: size(70) },
  card: { width: size(345), alignSelf: 'center' },
});
