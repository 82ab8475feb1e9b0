import { useEffect, useState } from 'react';
import type { Password } from '../../components/signIn/Entry';
import type { rememberedAccount } from '../../components/signIn/rememberedAccount';
import { useFront } from '../../core/navigation';

/** The fields of a sign-in page, which begins with the account that it remembers. */
export function useFilledIn({ read }: ReturnType<typeof rememberedAccount>) {
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState<Password>({ text: '' });
  const isInFront = useFront();
  useEffect(() => {
    void read().then((account) => {
      setPhone((typed) => typed || account.phone);
      setPassword((typed) => (typed.text ? typed : { text: account.password, remembered: account.password }));
    });
  }, [read]);
  // On another page the user may have got a new password: then what was filled in is worth nothing.
  useEffect(() => {
    if (!isInFront) return;
    void read().then((account) =>
      setPassword((held) => (held.remembered && held.remembered !== account.password ? { text: '' } : held)),
    );
  }, [isInFront, read]);
  return { phone, setPhone, password, setPassword };
}
