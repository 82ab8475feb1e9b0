import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MyModal } from '../../../../components/dialogs/MyModal';
import { signOut } from '../../../../components/signIn/signOut';
import { colors } from '../../../../components/theme';
import { back, useRoute } from '../../../../core/navigation';
import { routerNavigateLogin } from '../../../../core/pages';
import { dispatch, useSelector } from '../../../../core/store';
import { isVisitor } from '../../../../models/app/rights';
import { PillButton } from '../PillButton';

/** Signs the user out, or a visitor in. */
export function SignOutButton() {
  const { key } = useRoute();
  const user = useSelector((state) => state.app.user);
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  function leave() {
    close();
    void signOut();
    dispatch(back(key));
  }
  if (isVisitor(user)) {
    return <PillButton color={colors.wrong} onPress={() => void routerNavigateLogin()} text="登录" width={252} />;
  }
  return (
    <>
      <PillButton onPress={() => setAsking(true)} text="退出登录" width={252} />
      <MyModal
        button={[
          { id: 'stay', name: '取消', onPress: close },
          { id: 'leave', name: '确定', onPress: leave },
        ]}
        hasModalTitle
        modalMsg={[{ id: 'question', content: '确定退出账号？', additional_sty: styles.question }]}
        modalTitle={{ title: '提示' }}
        modalVisible={isAsking}
        onDelModal={close}
        onRequestClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({ question: { textAlign: 'center' } });
