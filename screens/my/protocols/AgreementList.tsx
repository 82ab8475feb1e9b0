import { FlatList, StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { colors, font, size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getProtocol, type PaperAgreement } from '../../../services/agreements';

/** 查看协议: the agreements that the student signs on paper. No page leads here. */
export function AgreementList() {
  const userId = useSelector((state) => state.app.user.id);
  const agreements = useLoaded(() => getProtocol({ user_id: userId }), [userId], { onReturn: true });
  return (
    <WhenLoaded empty={<DefContents msg="当前暂无协议" />} failedIsEmpty loaded={agreements}>
      {(records) => (
        <FlatList
          data={records}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <Row agreement={item} />}
        />
      )}
    </WhenLoaded>
  );
}

function Row({ agreement }: { agreement: PaperAgreement }) {
  const { soft_name: title, series_number: number, protocol_url: protocolUrl } = agreement;
  const isMissing = sameId(protocolUrl, 1);
  const open = () =>
    void dispatch(
      push('AgreementUpload', isMissing ? { isType: 0, title, number } : { isType: 1, title, number, protocolUrl }),
    );
  return (
    <View style={styles.row}>
      <Label numberOfLines={1} style={styles.name}>
        {title}
      </Label>
      <Button
        onPress={open}
        style={styles.button}
        text={isMissing ? '上传协议' : '查看协议'}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: size(50),
    paddingHorizontal: size(16),
    gap: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.card,
  },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  button: {
    width: size(75),
    height: size(26),
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderRadius: size(13),
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: font(12), color: '#FFFFFF' },
});
