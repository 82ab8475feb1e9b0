import { local, readValue } from '../../core/storage';
import { secureStorage } from '../../platform/secureStorage';

/**
 * The phone number and password that a sign-in screen fills in. The password lies in secure storage only; older
 * records hold it in a field of their own and are moved.
 */
export function rememberedAccount(key: string, oldField: string) {
  const secret = `${key}.password`;

  async function save(phone: string, password: string) {
    await local.set(key, { phone });
    await secureStorage.save(secret, password);
  }

  return {
    save: (phone: string, password: string) => save(phone, password).catch((error) => console.log(error)),
    async read(): Promise<{ phone: string; password: string }> {
      const record = await readValue<Record<string, string>>(key);
      const phone = record?.phone ?? '';
      // An iPhone's secure storage outlives the client: a password without its number is an earlier installation's.
      if (!phone) return { phone, password: '' };
      const old = record?.[oldField];
      if (!old) return { phone, password: (await secureStorage.load(secret).catch(() => null)) ?? '' };
      // The plain password goes once the secure one is there.
      await secureStorage.save(secret, old).then(
        () => local.set(key, { phone }),
        (error) => console.log(error),
      );
      return { phone, password: old };
    },
    /** Forgets the account of that number. */
    async forget(gone: string) {
      const record = await readValue<{ phone?: string }>(key);
      if (!gone || record?.phone !== gone) return;
      await local.remove(key);
      await secureStorage.remove(secret);
    },
  };
}

/** By the page that fills it in. */
export const remembered = {
  PhoneLogin: rememberedAccount('userPhone', 'psw'),
  UserLogin: rememberedAccount('loginInfo', 'pass'),
};

/** For an account that signs in no more, or not with the password that is remembered. */
export const forgetAccount = (phone = '') =>
  Promise.all(Object.values(remembered).map((account) => account.forget(phone))).catch(console.log);
