/*
 * Runs sample HTML through the rich text filters and places what they return directly in a page.
 * The samples are strings built once on load and joined as needed, so the same table can appear in
 * an article, after a question stem or beside a wider table.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  filterArticle,
  filterDom,
  filterDomWithColor,
  filterDomWithWidth,
  filterInformationArticle,
  filterInterviewWithWidth,
} from '../../components/richText/filters';
import { showToast } from '../../core/messages';
import type { GalleryPages } from './Root';

/**
 * Makes a picture of known size without a request. Encoding also removes the quotes, which would
 * otherwise end the `src` attribute it is put into.
 */
const drawing = (width: number, height: number, text: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#CCF2E8"/><text x="4" y="${height / 2 + 6}" font-size="16">${text}</text></svg>`,
  )}`;

/**
 * Covers three pictures: a small one within a line, one 800 wide, and a path with alternative
 * text.
 */
const stem = `<p style="font-size:30px">1. 已知函数 f(x)=ax<sup>2</sup>+bx，<strong>下列说法</strong>正确的是（&nbsp;&nbsp;）。</p>
<p>在 H<sub>2</sub>SO<sub>4</sub> 溶液中，当 <img src="${drawing(40, 34, 'x/y')}"> 趋于 &infin; 时，<em>a&lt;b</em>：</p>
<p><img src="${drawing(800, 300, '图')}"></p><p><img src="/statics/none.png" alt="图二"></p>`;

/**
 * The spans fill three columns, so the rows hold 2, 3 and 2 cells.
 */
const table = `<table border="1"><tr><th>项目</th><th colspan="2">说明</th></tr>
<tr><td rowspan="2">教学过程</td><td>导入</td><td>用生活中的例子引出本课的主题，激发学生的学习兴趣。</td></tr>
<tr><td>新授</td><td>讲解要点</td></tr></table>`;

const wide = `<table><tr>${'<td>一二三</td>'.repeat(9)}</tr></table>`;

const article = `<h2 style="text-align:center">考试安排</h2><p style="text-indent:2em"><span style="color:#00CC99">笔试</span>于三月进行，请考生提前准备好身份证与准考证，按时到达考场。</p>
<ol><li>打印准考证</li><li>核对<u>考点</u></li></ol><p><img src="${drawing(300, 120, '点我')}"></p>${table}`;

const Page = ({ night, children }: { night?: boolean; children: ReactNode }) => (
  <ScrollView style={night && styles.night}>
    <View style={styles.page}>{children}</View>
  </ScrollView>
);

export const pages: GalleryPages = {
  // Passes text with and without tags, and with and without the size argument.
  Questions: () => (
    <Page>
      {filterDom(stem)}
      {filterDom('<p>选项甲：正确</p>', 16)}
      {filterDom('选项乙：错误', 16)}
      {filterDom(table + wide)}
    </Page>
  ),
  QuestionsAtNight: () => <Page night>{filterDom(stem + table, 16, '#FFFFFF', true)}</Page>,
  // The toast splits at the picture marker and subtracts one, as two markers leave three pieces.
  // `filterDom(null)` covers missing content.
  Articles: () => (
    <Page>
      {filterInformationArticle(article, (html) => showToast({ msg: `${html.split('tvl-img://').length - 1}张图片` }))}
      {filterArticle(article, 16)}
      {filterDomWithColor('<p>一<br/>二</p>三')}
      {filterDomWithWidth('<p>段落</p>其余')}
      {filterInterviewWithWidth(`<img src="${drawing(800, 300, '图')}">`, 120)}
      {filterDom(null)}
    </Page>
  ),
};

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 }, night: { backgroundColor: '#121212' } });
