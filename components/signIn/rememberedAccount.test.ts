import { local } from '../../core/storage';
import { secureStorage } from '../../platform/secureStorage';
import { forgetAccount, remembered, rememberedAccount } from './rememberedAccount';

test('an account is kept without its password in plain storage', async () => {
  const account = rememberedAccount('userPhone', 'psw');
  await expect(account.read()).resolves.toEqual({ phone: '', password: '' });
  await account.save('13800000001', 'abc123');
  await expect(local.get('userPhone')).resolves.toBe('{"phone":"13800000001"}');
  await expect(account.read()).resolves.toEqual({ phone: '13800000001', password: 'abc123' });
  await local.remove('userPhone');
  await expect(account.read()).resolves.toEqual({ phone: '', password: '' });
});

test('the password of an older record is moved, and stays where secure storage does not take it', async () => {
  const account = rememberedAccount('loginInfo', 'pass');
  const old = { phone: '13800000001', pass: 'abc123' };
  const filled = { phone: old.phone, password: old.pass };
  await local.set('loginInfo', old);
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(secureStorage, 'save').mockRejectedValueOnce(new Error('locked'));
  await expect(account.read()).resolves.toEqual(filled);
  await expect(local.get('loginInfo')).resolves.toBe(JSON.stringify(old));
  await expect(account.read()).resolves.toEqual(filled);
  await expect(local.get('loginInfo')).resolves.toBe('{"phone":"13800000001"}');
  await expect(account.read()).resolves.toEqual(filled);
});

test('an account that signs in no more is forgotten, another one is not', async () => {
  await remembered.PhoneLogin.save('13800000001', 'abc123');
  await remembered.UserLogin.save('13800000003', 'abc123');
  await forgetAccount('13800000001');
  await expect(remembered.PhoneLogin.read()).resolves.toEqual({ phone: '', password: '' });
  await expect(remembered.UserLogin.read()).resolves.toEqual({ phone: '13800000003', password: 'abc123' });
});
