import { StyleSheet } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font } from '../../../../components/theme';
import { back, useParams } from '../../../../core/navigation';
import { dispatch } from '../../../../core/store';
import { SetNickName } from './SetNickName';
import { SetPassword } from './SetPassword';
import { SetQQ } from './SetQQ';

/** The forms by the title under which they are opened. */
const forms: Record<string, () => React.ReactNode> = {
  设置昵称: SetNickName,
  设置QQ: SetQQ,
  修改密码: SetPassword,
};

/** Changes one thing about the account. */
export function Detail() {
  const { header = '' } = useParams<'Detail'>();
  const Form = forms[header];
  if (Form) return <Form />;
  return (
    <PressArea onPress={() => dispatch(back())} style={styles.unknown}>
      <Label style={styles.text}>获取数据失败，点击返回重试！</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  unknown: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font(14), color: colors.wrong },
});
