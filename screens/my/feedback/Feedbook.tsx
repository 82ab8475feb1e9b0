import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { useSubmission } from '../../../components/useSubmission';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { showToast } from '../../../core/messages';
import { back, useVisit } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { FeedbackItem } from '../../../services/feedback';
import { GetOneMsgRead } from '../../../services/messages';
import { FeedbackForm } from './FeedbackForm';
import { FeedbackRecords } from './FeedbackRecords';

const tabPan = ['我要反馈', '反馈记录'];

const open = (record: FeedbackItem) => routerNavigate('RecordDetail', record, '反馈记录');

function goback() {
  // What was read here counts in the message centre too.
  dispatch({ type: 'app/getAdvmsgTypeList' }).catch(console.log);
  dispatch(back());
}

/** 投诉反馈: what a student tells the school, and what it answers. */
export function Feedbook() {
  const userId = useSelector((state) => state.app.user.id);
  const feedback = useLoaded(() => dispatch({ type: 'app/getFeedbackByPhone' }), [userId]);
  const [touchIndex, setTouchIndex] = useState(0);
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const visit = useVisit();

  function touchText(place: number) {
    setTouchIndex(place);
    if (place === 1) feedback.reload();
  }

  function jumpToRecordDetail(record: FeedbackItem) {
    if (sameId(record.status, 0)) return showToast({ msg: '您的反馈正在处理中' });
    const isStillHere = visit();
    void submit(() => GetOneMsgRead({ user_id: userId, msg_id: record.msg_id, type: 'personal_msg' }), {
      isDone: (reply) => reply?.data?.code === 0,
      onDone: feedback.reload,
      leadOn: () => open({ ...record, is_read: '1' }),
      // Unread, it can be read all the same.
      onFailure: () => isStillHere() && open(record),
    });
  }

  return (
    <>
      <StackHeader backColor="#777777" centred onBack={goback} title="投诉反馈" />
      <UniversalBar isFull={false}>
        <WhenLoaded
          empty={<FailedPage onRetry={feedback.reload} />}
          isEmpty={({ feed_type }) => feed_type.length === 0}
          loaded={feedback}
        >
          {({ feed_type, feed_back_list }) => (
            <>
              <View accessibilityRole="tablist" style={styles.tabs}>
                {tabPan.map((text, place) => (
                  <PressArea
                    accessibilityRole="tab"
                    aria-selected={place === touchIndex}
                    key={text}
                    onPress={() => touchText(place)}
                    style={styles.tab}
                  >
                    <Label style={[styles.name, place === touchIndex && styles.chosen]}>{text}</Label>
                  </PressArea>
                ))}
              </View>
              {touchIndex === 0 ? (
                <FeedbackForm feedBackTypes={feed_type} />
              ) : (
                <FeedbackRecords feedBookRecords={feed_back_list} jumpToRecordDetail={jumpToRecordDetail} />
              )}
            </>
          )}
        </WhenLoaded>
      </UniversalBar>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { height: size(50), flexDirection: 'row', justifyContent: 'space-around' },
  tab: { minWidth: size(120), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(16), color: colors.text },
  chosen: { fontSize: font(20), fontWeight: 'bold', color: colors.brand },
});
