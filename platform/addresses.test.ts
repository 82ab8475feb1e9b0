import { fileURLToPath } from 'node:url';
import { File, Paths } from 'expo-file-system';
import { encoded, fileIn } from './addresses';

test.each([
  ['a space', '/第1讲 存货.mp4', '/第1讲%20存货.mp4'],
  ['a wide space', '/第1讲\u3000存货.mp4', '/第1讲%E3%80%80存货.mp4'],
  ['brackets', '/a[1]{2}.pdf', '/a%5B1%5D%7B2%7D.pdf'],
  ['signs', '/a|b^c"<d>`\\.pdf', '/a%7Cb%5Ec%22%3Cd%3E%60%5C.pdf'],
  ['a bare %', '/100%技巧 50%.pdf', '/100%25技巧%2050%25.pdf'],
  ['what is encoded already', '/%E5%AD%98%e8%b4%a7%20%5B1%5D.pdf', '/%E5%AD%98%e8%b4%a7%20%5B1%5D.pdf'],
  ['a query', '/a.pdf?title=100% [1]&sign=a%2Bb+c==#page=2', '/a.pdf?title=100%25%20%5B1%5D&sign=a%2Bb+c==#page=2'],
])('Android takes an address with %s', (_, path, taken) => {
  expect(encoded(`https://files.example.com:8443${path}`)).toBe(`https://files.example.com:8443${taken}`);
});

test('a file has its name on the phone, whichever version of the client has stored it', () => {
  const folder = 'Tarvel/course/ppt';
  for (const name of [
    '1-第1讲 存货.pdf',
    'a[1]|b.pdf',
    '50%.pdf',
    '50%20.pdf',
    "#1? & '+,;=@:$!.pdf",
    'a"<>`{}^\\.pdf',
  ]) {
    const { uri } = fileIn(Paths.document, `${folder}/${name}`);
    expect(uri).not.toMatch(/[[\]|\s]/);
    expect(fileURLToPath(uri)).toBe(`${fileURLToPath(Paths.document.uri)}${folder}/${name}`);
    // Earlier versions named their files in this way.
    expect(fileURLToPath(new File(Paths.document, `${folder}/${name}`).uri)).toBe(fileURLToPath(uri));
  }
});
