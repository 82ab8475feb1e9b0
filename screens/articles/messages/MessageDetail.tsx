import { ScrollView, StyleSheet } from 'react-native';
import { openCustomerService } from '../../../components/adverts/expiryReminder';
import { GradientButton } from '../../../components/buttons';
import { Detailheader } from '../../../components/headers';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { appConfig } from '../../../core/settings';
import type { Message } from '../../../services/messages';
import { isPersonal } from './reading';

const accountFor = ({ title, service_id }: Message) =>
  title === '课程即将到期提醒' ? appConfig.customerServiceRenewal : service_id;

/** One message in full; who is told something personal can ask back. */
export function MessageDetail() {
  const { data, title } = useParams<'MessageDetail'>();
  return (
    <>
      <Detailheader backColor="#707070" title={title} />
      <ScrollView contentContainerStyle={styles.page}>
        <Label style={styles.title}>{data.title}</Label>
        <Label style={styles.content}>{data.content}</Label>
        <Label style={styles.time}>{data.start_time}</Label>
      </ScrollView>
      {isPersonal(data) && (
        <GradientButton
          btnText="联系客服"
          customBtnStyle={styles.button}
          onClickBtn={() => void openCustomerService(accountFor(data), data.major_id ?? '', '消息详细')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(12) },
  title: { fontSize: font(17), lineHeight: font(24), fontWeight: 'bold', color: colors.text },
  content: { fontSize: font(14), lineHeight: font(24), color: colors.text },
  time: { fontSize: font(12), color: colors.textFaint, textAlign: 'right' },
  button: { alignSelf: 'center', marginTop: size(12), marginBottom: size(32) },
});
