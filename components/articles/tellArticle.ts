import { rnSensorsAnalytics } from '../../core/analytics';
import type { Article } from '../../services/articles';

/** Tells analytics what a reader does with an article, which it knows by its account. */
export const tellArticle = (event: 'ViewArticle' | 'UpArticle' | 'ForwardArticle', article: Article) =>
  rnSensorsAnalytics(event, {
    article_id: article.account_id,
    account_name: article.account_name,
    publish_time: article.publish_time,
    major_id: article.major_id,
  });
