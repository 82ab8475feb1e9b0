import { picture } from '../../core/settings';
import { dispatch } from '../../core/store';
import type { Article } from '../../services/articles';
import { shareMiniProgramPage } from '../share/shareMiniProgramPage';

/** A longer text has a title; the others are known by what they say. */
const filterShareArtileTitle = ({ info_type, info_title, content }: Article) =>
  [1, 4, 5].includes(Number(info_type)) ? content : info_title;

/** Shares an article to a WeChat chat; a share that was sent is counted. */
export async function newShareArtile(article: Article) {
  const { account_id, info_id, major_id } = article;
  const details = `accountId=${account_id}&infoId=${info_id}&majorId=${major_id ?? ''}&isSyncMajor=true`;
  const isShared = await shareMiniProgramPage({
    page: `/home/home-information-detail/home-information-detail?${details}`,
    title: filterShareArtileTitle(article),
    thumbnail: picture('/rn/app/xueIndex/shareArticle.png'),
  });
  if (isShared) void dispatch({ type: 'app/addInfoData', payload: { type: 1, information_id: info_id } });
}
