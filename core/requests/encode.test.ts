import { encodeForm, percentEncode } from './encode';

test('percent-encoding keeps letters, digits and four marks, and never throws', () => {
  expect(percentEncode('aZ0-_.~')).toBe('aZ0-_.~');
  expect(percentEncode("a b&c=题(1)!*'")).toBe('a%20b%26c%3D%E9%A2%98%281%29%21%2A%27');
  expect(percentEncode('😀')).toBe('%F0%9F%98%80');
  expect(percentEncode('\ud800x')).toBe('%EF%BF%BDx');
});

test('a form has a pair a field, bracketed keys for what is nested, and none for what is absent', () => {
  const body = { id: 7, name: null, left: undefined, yes: true, save: [{ id: 1, ans: 'A' }, { id: 2 }], empty: [] };
  expect(decodeURIComponent(encodeForm(body))).toBe('id=7&name=&yes=true&save[0][id]=1&save[0][ans]=A&save[1][id]=2');
  expect(encodeForm(null)).toBe('');
});
