import { demonstrated } from './demonstrated';

test.each([
  ['基本要求：\n朗读课文', '朗读课文'],
  ['要求:\n朗读：有感情\n板书：\n工整', '朗读：有感情\n板书'],
  ['朗读课文', '朗读课文'],
  [null, ''],
])('the task of %j', (test_demand, task) => {
  expect(demonstrated({ test_title: '找春天', test_demand, example_title: '别的' }, 1)).toEqual({
    title: '找春天',
    task,
    material: '',
  });
});
