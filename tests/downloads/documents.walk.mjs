/*
 * Walks through the documents twice: once from a category, where the file is downloaded, opened,
 * shared without WeChat and the category commented on, and once from the list of the major. The
 * download has to come first, since 查看 is what opens the PDF.
 */
import { walk } from '../phones/walk.mjs';

walk(
  'a document is downloaded, read and shared, and its category commented on',
  { as: ['13800000003', 3, 'pdfDownloadDetails', { categoryId: 31, categoryName: '思维导图' }] },
  async ({ see, tap, write, back }) => {
    await see('高效备考组合');
    await tap('展开');
    await tap('免费下载');
    await tap('下载');
    await tap('查看');
    await see('PDF');
    await tap('分享');
    await see('请安装微信');
    await back();
    await tap('评论');
    await tap('说点什么...');
    await write('评论', '打印出来贴墙上了');
    await tap('添加');
    await see('打印出来贴墙上了');
  },
);

walk('all documents of the major', { as: ['13800000003', 3, 'PdfDownLoad'] }, async ({ see, tap }) => {
  await see('大小：0.12M');
  await tap('下载');
  await tap('查看');
  await see('PDF');
});
