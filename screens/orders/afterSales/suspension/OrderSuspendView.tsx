/*
 * Shows three fixed rules and, beneath them, the block that fits the status of a suspension: a
 * form for the reason, a waiting text with or without a button, or a result with its picture. The
 * status starts from what the store holds in `orderSuspendData` and then lives in local state, so
 * a successful submission moves the screen on without loading anything. Suspending and resuming
 * run through one helper, which sets the next status only for a reply that counts as taken.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { DashedView } from '../../../../components/defaultPages';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import { isTaken, useSubmission } from '../../../../components/useSubmission';
import { filterDicisEmpty } from '../../../../core/checks';
import { showToast, tellFailure } from '../../../../core/messages';
import { useParams } from '../../../../core/navigation';
import type { Reply } from '../../../../core/requests/types';
import { picture } from '../../../../core/settings';
import { dispatch, useSelector } from '../../../../core/store';
import { resumeSchooling, suspendSchooling } from '../../../../services/afterSales';
import { ConfirmMask } from './ConfirmMask';

/**
 * Each text is also the React key of its row, so no two rules may be equal.
 */
const rules = [
  '学员购买某些Tarvel课程后，若因为个人原因无法继续学习，可在当前考季报名结束前申请休学，报名结束后不允许休学。',
  '可以根据自己的情况休学1-2个考季，申请休学后，则注销当前课程，学员无法继续学习；休学结束后，需学员手动申请复学，管理员根据学员的情况开通最新的课程。',
  '针对该课程，仅能申请一次休学，请谨慎使用。',
];

const tellLost = tellFailure('数据提交失败！err---');
/**
 * A refusal comes without an error and gets the plain toast, which leaves out the reply's own
 * message. Where an error was caught, `tellLost` gets both the reply and the error.
 */
const tellFailed = (reply: Reply, error?: unknown) =>
  error === undefined ? showToast({ msg: '数据提交失败！' }) : tellLost(reply, error);

/** 申请休学: suspends the studies that an order has opened, and asks to go on with them. */
export function OrderSuspendView() {
  const { orderNo } = useParams<'OrderSuspendView'>();
  const user_id = useSelector((state) => state.app.user.id);
  const given = useSelector((state) => state.app.orderSuspendData);
  // The order list has left it for this visit alone.
  const [suspension, setSuspension] = useState(() => (given && filterDicisEmpty(given) ? given : { status: '0' }));
  // Only the cleanup dispatches, so the entry stays in the store until the screen unmounts.
  // Emptying it then makes the next visit start with status '0' unless a caller has put something
  // there again. The block on screen doesn't depend on the entry, since `useState` read it just
  // once.
  useEffect(() => () => void dispatch({ type: 'app/updateState', payload: { orderSuspendData: null } }), []);
  const { status, soft_name, content } = suspension;
  const [reason, setReason] = useState('');
  const [isAsking, setAsking] = useState(false);
  const { isSending, submit } = useSubmission();

  // `ask` is a function, so the request is made by `submit` and not while the arguments are built.
  // `next` can only be '1' or '2'; the two results, '3' and '4', can enter solely through the
  // store.
  const send = (ask: () => Promise<Reply>, next: '1' | '2') =>
    void submit(ask, {
      isDone: isTaken,
      // The mask has to close together with the change of status. Blocks '0' and '1' share
      // `isAsking`, so if it stayed true, going from '0' to '1' would at once open the question
      // about resuming.
      onDone() {
        setAsking(false);
        setReason('');
        // This replaces the whole object and so drops `soft_name` and `content`, which only blocks
        // '3' and '4' read.
        setSuspension({ status: next });
      },
      onFailure: tellFailed,
    });

  // The values are functions, so only the block that is called gets built. In block '0' a reason
  // of four characters brings the toast and one of five opens the mask; the request itself waits
  // for the mask's confirmation.
  const blocks: Record<string, () => ReactNode> = {
    '0': () => (
      <>
        <Label style={styles.title}>休学原因</Label>
        <TextInput
          accessibilityLabel="休学原因"
          allowFontScaling={false}
          maxLength={500}
          multiline
          onChangeText={setReason}
          placeholder="不少于五个字！"
          placeholderTextColor="#C9C9C9"
          style={styles.reason}
          value={reason}
        />
        <GradientButton
          btnText="下一步"
          customBtnStyle={styles.button}
          onClickBtn={() => (reason.length < 5 ? showToast({ msg: '输入至少需要5个字符' }) : setAsking(true))}
        />
        <ConfirmMask
          cancel="放弃休学"
          isSending={isSending}
          onClose={() => setAsking(false)}
          onConfirm={() => send(() => suspendSchooling({ order_no: orderNo, user_id, reason }), '1')}
          title="确定提交休学，注销当前课程吗？"
          visible={isAsking}
        />
      </>
    ),
    '1': () => (
      <>
        <Between text="休学中" />
        <GradientButton btnText="我要复学" customBtnStyle={styles.button} onClickBtn={() => setAsking(true)} />
        <ConfirmMask
          cancel="取消"
          isSending={isSending}
          onClose={() => setAsking(false)}
          onConfirm={() => send(() => resumeSchooling({ order_no: orderNo }), '2')}
          title="确定结束休学，开始学习吗？"
          visible={isAsking}
        />
      </>
    ),
    '2': () => <Between text="复学审核中" />,
    '3': () => <Result color={colors.brand} picture="os_result" text={soft_name} />,
    '4': () => <Result color="#FF5C5C" picture="os_result_bg" text={content} />,
  };

  // Without a status the whole page stays blank, rules included. A status that `blocks` doesn't
  // know still shows the rules, with nothing beneath them.
  if (!status) return null;
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      {rules.map((rule) => (
        <View key={rule} style={styles.rule}>
          <View style={styles.dot} />
          <Label style={styles.ruleText}>{rule}</Label>
        </View>
      ))}
      {blocks[status]?.()}
    </ScrollView>
  );
}

/**
 * Used for both waiting states. Status '1' adds a button below it, while '2' has nothing to tap.
 */
const Between = ({ text }: { text: string }) => (
  <View style={styles.between}>
    <DashedView width={100} />
    <Label style={styles.betweenText}>{text}</Label>
    <DashedView width={100} />
  </View>
);

/**
 * The prop is renamed to `name` because `picture` is also the imported function that builds the
 * image's address, and the prop would hide it here. A missing `text` leaves the verdict line
 * empty.
 */
const Result = ({ picture: name, text, color }: { picture: string; text?: string; color: string }) => (
  <View style={styles.result}>
    <Image source={{ uri: picture(`/rn/app/my/orderSuspend/${name}.png`) }} style={styles.picture} />
    <Label style={styles.title}>审核结果</Label>
    <Label style={[styles.verdict, { color }]}>{text}</Label>
  </View>
);

/**
 * `verdict` has no colour of its own, as `Result` passes one in, and it is as wide as `picture` so
 * that long texts wrap beneath the image.
 */
const styles = StyleSheet.create({
  page: { padding: size(20), gap: size(14) },
  rule: { flexDirection: 'row', gap: size(8) },
  dot: { width: size(5), height: size(5), marginTop: font(8), borderRadius: size(3), backgroundColor: '#CCCCCC' },
  ruleText: { flex: 1, fontSize: font(13), lineHeight: font(21), color: colors.textSoft },
  title: { marginTop: size(10), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  reason: {
    height: size(125),
    padding: size(12),
    borderRadius: size(8),
    fontSize: font(14),
    lineHeight: font(20),
    color: colors.text,
    backgroundColor: '#F5F5F5',
    textAlignVertical: 'top',
  },
  button: { width: size(280), height: size(44), marginTop: size(20), alignSelf: 'center' },
  between: {
    marginTop: size(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(10),
  },
  betweenText: { fontSize: font(16), color: colors.text },
  result: { marginTop: size(16), alignItems: 'center', gap: size(8) },
  picture: { width: size(228), height: size(148) },
  verdict: { width: size(228), textAlign: 'center', fontSize: font(14), lineHeight: font(21) },
});
