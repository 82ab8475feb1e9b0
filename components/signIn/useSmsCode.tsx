import { useEffect, useRef, useState } from 'react';
import { regularUserPhone } from '../../core/checks';
import { reasonOf, showToast } from '../../core/messages';
import { type Reply, succeeded } from '../../core/requests';
import { ensureToken } from '../../core/startUp';
import { UserIsExist } from '../../services/signIn';
import { GraphicValidationView } from './GraphicValidationView';

/** How one screen has its code sent. */
export interface CodeSender {
  send(phone: string): Promise<Reply<{ status?: string; msg?: string }>>;
  /** What the servers must answer when asked whether the number is registered, and what to say if not. */
  registered?: { wanted: 0 | 1; otherwise: string };
  /** The code goes to the account's own number, whatever its form. */
  isOwnNumber?: true;
  phoneMessage?: string;
  sentMessage?: string;
  /** In place of the server's own words. */
  failMessage?: string;
  /** Stands before the reason where the request was lost; without it nothing is said then. */
  lostMessage?: string;
  /** Stands behind the seconds. */
  unit?: string;
}

/** The seconds shown after a code was sent; the last of them is 0. */
const seconds = 60;

const toast = (msg: string) => showToast({ msg });

/**
 * The button that has an SMS code sent: its text, its press, and the slider check to lay over the screen. `tell` says
 * what keeps the code from being sent.
 */
export function useSmsCode(phone: string, sender: CodeSender, tell = toast) {
  const [checking, setChecking] = useState(false);
  const [left, setLeft] = useState<number | null>(null);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  useEffect(() => () => clearInterval(timer.current), []);

  function countDown() {
    const end = performance.now() + (seconds + 1) * 1000;
    setLeft(seconds);
    clearInterval(timer.current);
    timer.current = setInterval(() => {
      // Timers stand still while the client is in the background.
      const next = Math.ceil((end - performance.now()) / 1000) - 1;
      setLeft(next >= 0 ? next : null);
      if (next < 0) clearInterval(timer.current);
    }, 1000);
  }

  function tellRefusal(reply: Reply) {
    const reason = reasonOf(reply);
    if (reason) tell(reason);
  }

  async function mayHaveCode() {
    if (!sender.registered) return true;
    const { wanted, otherwise } = sender.registered;
    const reply = await UserIsExist({ user_phone: phone });
    const answer = succeeded(reply) ? Number(reply.data?.userisexist) : undefined;
    if (answer === undefined) tellRefusal(reply);
    else if (answer === 1 - wanted) tell(otherwise);
    return answer === wanted;
  }

  async function press() {
    if (left !== null) return;
    if (!sender.isOwnNumber && !regularUserPhone(phone)) return tell(sender.phoneMessage ?? '请输入正确的手机号');
    if (await mayHaveCode().catch((error) => console.log(error))) setChecking(true);
  }

  async function send(checkedPhone: string) {
    await ensureToken();
    const reply = await sender.send(checkedPhone);
    if (!succeeded(reply)) return tellRefusal(reply);
    const { status, msg } = reply.data ?? {};
    if (status === 'fail') tell(sender.failMessage || msg || '发送失败');
    if (status !== 'success') return;
    showToast({ msg: sender.sentMessage ?? '手机验证码已发送！' });
    countDown();
  }

  function tellLoss(error: unknown) {
    console.log(error);
    if (sender.lostMessage) tell(sender.lostMessage + reasonOf(undefined, error));
  }

  return {
    text: left === null ? '获取验证码' : `${left}${sender.unit ?? 's'}`,
    press,
    check: (
      <GraphicValidationView
        closeVisibleModal={() => setChecking(false)}
        sendVerificationClick={(checkedPhone) => void send(checkedPhone).catch(tellLoss)}
        userPhone={phone}
        visible={checking}
      />
    ),
  };
}
