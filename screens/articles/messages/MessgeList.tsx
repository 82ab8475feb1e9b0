import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { ListFoot } from '../../../components/loading/ListFoot';
import { Spinner } from '../../../components/loading/Spinner';
import { usePages } from '../../../components/loading/usePages';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { showToast } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { getState, useSelector } from '../../../core/store';
import { messageReader, readerOf } from '../../../models/app/messageReader';
import { strictlySucceeded } from '../../../models/replies';
import { GetMessageList, type Message } from '../../../services/messages';
import { MessageCard } from './MessageCard';
import { openMessage } from './openMessage';
import { countUnread, isUnread, markAllRead, markRead, messageTxt } from './reading';

const pageSize = 5;
/** How wide the button in the header is. */
const readAllWidth = size(76);
const more = '更多精彩点击继续...';

/** The messages of one kind. */
export function MessgeList() {
  const { id, title } = useParams<'MessgeList'>();
  const reader = useSelector((state) => readerOf(state.app));
  const { isSending, submit } = useSubmission();
  const list = usePages(
    async (page) => {
      const reply = await GetMessageList({ ...(await messageReader(getState().app)), type_id: id, page, pageSize });
      return strictlySucceeded(reply) ? reply : { ...reply, ret: 0 };
    },
    [id, reader],
    {
      entries: (data) => data?.list ?? [],
      id: (message) => message.id,
      isLast: (data) => !(Number(data?.total) > pageSize && Number(data?.list.length) >= pageSize),
    },
  );

  async function read(message: Message) {
    if (await markRead(message)) list.change(message.id, { is_read: 1 });
  }
  function open(message: Message) {
    if (isUnread(message)) void read(message);
    openMessage(message, title);
  }
  const readAll = () =>
    void submit(() => markAllRead(id), {
      isDone: strictlySucceeded,
      onDone(data) {
        showToast({ msg: messageTxt(data?.code) });
        list.changeAll((message) => ({ ...message, is_read: 1 }));
        countUnread();
      },
      onFailure: null,
    });

  return (
    <>
      <StackHeader
        backColor="#777777"
        right={
          <PressArea accessibilityLabel="一键已读" aria-busy={isSending} onPress={readAll} style={styles.readAll}>
            {isSending ? (
              <Spinner color={colors.textFaint} says="正在提交" />
            ) : (
              <Label style={styles.readAllText}>一键已读</Label>
            )}
          </PressArea>
        }
        rightWidth={readAllWidth}
        title={title}
      />
      <View style={styles.body}>
        <WhenLoaded empty={<NoMessages />} loaded={list.loaded}>
          {(messages) => (
            <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
              {messages.map((message) => (
                <MessageCard key={message.id} message={message} onOpen={() => open(message)} />
              ))}
              <ListFoot list={list} words={{ more, loading: more, end: '已经到底了哦' }} />
            </ScrollView>
          )}
        </WhenLoaded>
      </View>
    </>
  );
}

const NoMessages = () => (
  <View style={styles.empty}>
    <Label style={styles.emptyText}>当前页面暂无消息提醒</Label>
    <Image
      resizeMode="contain"
      source={require('../../../app/assets/images/defaultPage/message.png')}
      style={styles.picture}
    />
  </View>
);

const styles = StyleSheet.create({
  readAll: { width: readAllWidth, height: 40, alignItems: 'center', justifyContent: 'center' },
  readAllText: { fontSize: font(13), color: colors.text },
  body: { flex: 1 },
  list: { paddingHorizontal: size(16), paddingTop: size(16), gap: size(16) },
  empty: { alignItems: 'center', paddingTop: size(80), gap: size(24) },
  emptyText: { fontSize: font(14), color: colors.textFaint },
  picture: { width: size(210), height: size(134) },
});
