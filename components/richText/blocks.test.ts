import { type Block, type ReadingRules, readHtml } from './blocks';

const rules: ReadingRules = { fontSize: 14, keepsLines: true, keepsLook: false };

/** The drawn lines of text; a picture is its address in brackets, a list's entry begins with its marker. */
const draw = (blocks: readonly Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'text') {
      return block.runs
        .map((run) => ('text' in run ? run.text : `[${run.picture.address}]`))
        .join('')
        .split('\n');
    }
    if (block.kind === 'item')
      return draw(block.blocks).map((line, index) => (index ? line : `${block.marker} ${line}`));
    if (block.kind === 'table') return block.rows.map((cells) => cells.map((cell) => draw(cell.blocks)).join('|'));
    return ['---'];
  });

test.each([
  ['plain words', '甲乙', ['甲乙']],
  ['a line feed in a paragraph', '<p>甲\n乙</p>', ['甲', '乙']],
  ['line feeds between paragraphs', '\n<p>甲</p>\r\n<p>\n乙\n</p>\n', ['甲', '乙']],
  ['a break with its line feed', '甲<br />\r\n乙<br/>丙', ['甲', '乙', '丙']],
  ['an empty paragraph', '<p>甲</p><p><br></p><p>乙</p>', ['甲', ' ', '乙']],
  ['paragraphs left open', '<p>甲<p>乙<b>丙', ['甲', '乙丙']],
  ['less-than signs', '若a<b,则x<y 且y>1 &lt;p&gt;', ['若a<b,则x<y 且y>1 <p>']],
  [
    'characters by name',
    '&nbsp;&ldquo;&alpha;&#8804;&#x221e;&rdquo;&unknown;&#9999999;',
    ['\u00a0“α≤∞”&unknown;&#9999999;'],
  ],
  ['formulas', 'H<sub>2</sub>O x<sup>-1</sup>', ['H₂O x⁻¹']],
  ['what nobody sees', '甲<script>alert(1)</script><style>p{}</style><!-- 乙 -->丙', ['甲丙']],
  ['a picture in its line', '求<img src="/a.png" width="20">的值', ['求[/a.png]的值']],
  ['lists', '<ol start="3"><li>甲<li><p>乙</p></ol><ul><li>丙</li></ul>', ['3. 甲', '4. 乙', '• 丙']],
  ['a table', '<table>\n<tr><th>甲<td>乙\n<tr>\n<td><p>丙</p></td><td></td></tr></table>', ['甲|乙', '丙|']],
])('reads %s', (_, html, lines) => expect(draw(readHtml(html, rules))).toEqual(lines));

test.each(['<ul><li>', '<b>', '<!', ' ', '\n'])('thousands of %j neither end the client nor hold it up', (part) => {
  const began = performance.now();
  const lines = draw(readHtml(`<p>甲</p>乙${part.repeat(200_000 / part.length)}丙`, rules));
  expect([lines.at(0), lines.at(-1)]).toEqual(['甲', expect.stringMatching(/丙$/)]);
  expect(performance.now() - began).toBeLessThan(5000);
});

test('joins the lines of the source where they mean nothing', () => {
  expect(draw(readHtml('<p>one\n  two<b> three</b></p>', { ...rules, keepsLines: false }))).toEqual(['one two three']);
});

test('keeps the look that an article gives its text, and only there', () => {
  const html = '<p style="text-align:center;color:#F00"><span style="font-size:12pt;color:inherit">甲</span></p>';
  expect(readHtml(html, { ...rules, keepsLook: true })).toMatchObject([
    { align: 'center', runs: [{ text: '甲', style: { color: '#f00', fontSize: 16 } }] },
  ]);
  expect(readHtml(html, rules)).toMatchObject([{ align: undefined, runs: [{ text: '甲', style: undefined }] }]);
});
