import { Image, StyleSheet, View } from 'react-native';
import { CardButton } from '../../../components/dialogs/CardButton';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { Block } from './Block';

/** The way to a test of fifteen questions. */
export const QuickTest = () => (
  <Block title="考点随心考">
    <View style={styles.row}>
      <Image source={{ uri: picture('/rn/app/studyReport/quickTest.png') }} style={styles.picture} />
      <View style={styles.texts}>
        <Label style={styles.name}>智能抽题，一组15道</Label>
        <Label style={styles.text}>根据自己的刷题进度，针对性的检验学习成果</Label>
      </View>
      <CardButton
        fontSize={13}
        height={30}
        onPress={() => routerNavigate('SyncTest', { pageName: 'StudyReportView' }, '同步测试')}
        style={styles.button}
        text="做题"
      />
    </View>
  </Block>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  picture: { width: size(48), height: size(48) },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(12), lineHeight: font(17), color: colors.textFaint },
  button: { width: size(70) },
});
