import { hidePhone } from './hidePhone';

test('a student without a number is no error', () => {
  expect([hidePhone('13800000005'), hidePhone(null), hidePhone()]).toEqual(['138*****005', '*****', '*****']);
});
