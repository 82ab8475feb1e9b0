import { linkPictures, questionPicture, withoutBreaks, withoutTableStyles } from './richText';
import { appConfig } from './settings';

test.each([
  ['/statics/a/1.png', `${appConfig.staticFilesUrl}/tiku/statics//a/1.png`],
  ['statics/a/1.png', `${appConfig.staticFilesUrl}/tiku/statics//a/1.png`],
  ['https://files.example/statics/1.png', 'https://files.example/statics/1.png'],
])('the picture %s of a question is at %s', (written, address) => expect(questionPicture(written)).toBe(address));

test('makes each picture of an article one link, however its tag is written', () => {
  expect(linkPictures(`<p><img src="a.png"><IMG alt='b' src='b.png' /><img></p><imgx src="c.png">`)).toBe(
    `<p><a href="tvl-img://a.png"><img src="a.png"></a>` +
      `<a href="tvl-img://b.png"><IMG alt='b' src='b.png' /></a><img></p><imgx src="c.png">`,
  );
});

test('takes styles off tables only', () => {
  expect(withoutTableStyles(`<table style="width:9px" border=1><tr style='a'><td style=b>1</td></tr></table>`)).toBe(
    '<table border=1><tr><td>1</td></tr></table>',
  );
  const rest = '<p style="color:red"><thead style="a">';
  expect(withoutTableStyles(rest)).toBe(rest);
});

test('joins lines at "<br/>" alone', () => expect(withoutBreaks('一<br/>二<BR/>三<br>四')).toBe('一二三<br>四'));
