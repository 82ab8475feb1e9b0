import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAgreement } from '../../../components/agreements/records';
import { SignProtocolsCountDown } from '../../../components/agreements/SignProtocolsCountDown';
import { SignProtocolsModal } from '../../../components/agreements/SignProtocolsModal';
import { SignProtocolsModalNew } from '../../../components/agreements/SignProtocolsModalNew';
import { DefContents, Loading } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { sameId } from '../../../models/ids';
import { getUserProtocolsAndNotes, type ToSign } from '../../../services/agreements';
import { listed } from './listed';

/** 服务协议: all agreements and notices of the student, to be read or signed. */
export function MySignProtocols() {
  /** How many dialogs have ended: after each the list begins anew. */
  const [ended, setEnded] = useState(0);
  const [chosen, setChosen] = useState<ToSign>();
  const userProtocolsData = useLoaded(() => getUserProtocolsAndNotes(), [ended]);
  const SigningModal =
    chosen && isAgreement(chosen) && sameId(chosen.is_new, 1) ? SignProtocolsModalNew : SignProtocolsModal;
  /** The school's answer may come when the dialog has long been closed, and another is open. */
  function hideSignModal() {
    setChosen((shown) => (shown === chosen ? undefined : shown));
    setEnded((before) => before + 1);
  }
  return (
    <>
      <WhenLoaded
        empty={<DefContents msg="当前暂无数据！" />}
        failedIsEmpty
        loaded={userProtocolsData}
        loading={<Loading msg="正在加载，请耐心等待..." />}
      >
        {(records) => (
          <SpacedList
            contentContainerStyle={styles.page}
            data={records}
            // An agreement and a notice may have the same id.
            keyExtractor={({ id, type }) => `${type} ${id}`}
            renderItem={({ item }) => <RecordCard onPress={() => setChosen(item)} record={item} />}
            space={size(12)}
          />
        )}
      </WhenLoaded>
      {chosen && <SigningModal canClose hideSignModal={hideSignModal} isSignModal signProtocolsData={[chosen]} />}
    </>
  );
}

function RecordCard({ record, onPress }: { record: ToSign; onPress: () => void }) {
  const { title, line, since, toSign } = listed(record);
  const color = toSign ? colors.brand : colors.textFaint;
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Label style={styles.title}>{title}</Label>
        {line && <Label style={[styles.line, { color: line.color }]}>{line.text}</Label>}
        {since ? (
          <Label style={styles.line}>
            签订倒计时：
            <SignProtocolsCountDown time={since} />
          </Label>
        ) : null}
      </View>
      <PressArea hitSlop={10} onPress={onPress} style={styles.link}>
        <Label style={[styles.linkText, { color }]}>{toSign ? '去签订' : '查看详情'}</Label>
        <IconFont color={color} name="san-jinru" size={12} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16) },
  card: {
    minHeight: size(72),
    padding: size(16),
    gap: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  texts: { flex: 1, gap: size(8) },
  title: { fontSize: font(15), fontWeight: 'bold', lineHeight: font(21), color: colors.text },
  line: { fontSize: font(12), color: colors.orange },
  link: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  linkText: { fontSize: font(13) },
});
