import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { Detailheader } from '../../../components/headers';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { push } from '../../../core/navigation';
import { appConfig } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import { ownMessageTypes, readerOf } from '../../../models/app/messageReader';
import { sameId } from '../../../models/ids';
import { GetServiceLink } from '../../../services/adverts';
import type { MessageType } from '../../../services/messages';

const customerService = 9;

/** The kinds of messages, each with its number of unread ones. */
export function MessageCenter() {
  const reader = useSelector((state) => readerOf(state.app));
  const majorId = useSelector((state) => state.app.currentMajor.majorId) ?? '';
  const types = useSelector((state) => ownMessageTypes(state.app));
  const loaded = useLoaded(() => dispatch({ type: 'app/getAdvmsgTypeList' }), [reader], { onReturn: true });
  const { isSending, submit } = useSubmission();
  // The tabs show the total: however this page is left, they have the newest.
  useEffect(() => () => void dispatch({ type: 'app/getUnreadNum' }), []);

  const chat = () =>
    void submit(() => GetServiceLink({ major_id: majorId }), {
      leadOn(link) {
        if (!link) return;
        const path = appConfig.consultUrl + link.xn_url2;
        dispatch(push('webview', { type: 'swiper', routeName: '咨询', path }));
      },
      onFailure: null,
    });
  const open = ({ id, title }: MessageType) =>
    sameId(id, customerService) ? chat() : dispatch(push('MessgeList', { id, title }));

  return (
    <>
      <Detailheader backColor="#707070" title="消息中心" />
      <View style={styles.body}>
        <WhenLoaded loaded={{ ...loaded, data: types }}>
          {(rows) => (
            <ScrollView contentContainerStyle={styles.rows}>
              {rows.map((type) => (
                <TypeRow key={type.id} onPress={() => void open(type)} type={type} />
              ))}
            </ScrollView>
          )}
        </WhenLoaded>
        {isSending && <Loading bgColor="rgba(249, 249, 251, 0.85)" />}
      </View>
    </>
  );
}

const TypeRow = ({ type, onPress }: { type: MessageType; onPress: () => void }) => {
  const unread = Number(type.unreadNum ?? 0);
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Image source={{ uri: type.img_url }} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Label numberOfLines={1} style={styles.name}>
            {type.name}
          </Label>
          {unread > 0 && (
            <View style={styles.badge}>
              <Label accessibilityLabel={`${unread}条未读`} style={styles.count}>
                {unread > 99 ? '99+' : unread}
              </Label>
            </View>
          )}
        </View>
        <Label numberOfLines={1} style={styles.desc}>
          {type.desc}
        </Label>
      </View>
      <IconFont color={colors.textFaint} name="san-jinru" size={14} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { paddingVertical: size(16), gap: size(16) },
  row: {
    height: size(72),
    paddingHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    backgroundColor: colors.card,
  },
  icon: { width: size(43), height: size(43) },
  texts: { flex: 1, gap: size(6) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  name: { flexShrink: 1, fontSize: font(15), fontWeight: 'bold', color: colors.text },
  badge: {
    minWidth: size(18),
    height: size(18),
    paddingHorizontal: size(5),
    borderRadius: size(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF4D43',
  },
  count: { fontSize: font(11), color: '#FFFFFF' },
  desc: { fontSize: font(12), color: colors.textFaint },
});
