import { StyleSheet, View } from 'react-native';
import { ArticleCard } from '../../../components/articles/ArticleCard';
import { useArticleChanges } from '../../../components/articles/useArticleChanges';
import { usePages } from '../../../components/loading/usePages';
import { size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { GetTeachContent } from '../../../services/teachers';
import { fullPage } from './fullPage';
import type { TeacherParams } from './params';
import { TabContent } from './TabContent';

/** What the teacher publishes; the page holds it while another tab is shown. */
export function useTeacherArticles({ teacherId, accountId }: TeacherParams) {
  const list = usePages(
    (page) =>
      GetTeachContent({
        teacher_id: teacherId ?? null,
        page,
        account_id: accountId ?? '',
        customer_id: getState().app.user.id ?? null,
      }),
    [teacherId, accountId],
    {
      entries: (data) => data?.info ?? [],
      id: ({ info_id }) => info_id,
      isLast: (data, page) => (page === 1 ? !data?.info.length : !fullPage(data?.info)),
    },
  );
  useArticleChanges(list.changeAll);
  return list;
}

const nothing = {
  picture: require('../../../app/assets/images/teacherDetail/noContent.png'),
  text: '教师当前没有相关内容',
};

export const TeachContent = ({ list }: { list: ReturnType<typeof useTeacherArticles> }) => (
  <TabContent list={list} nothing={nothing}>
    {(articles) => (
      <View style={styles.articles}>
        {articles.map((article) => (
          <ArticleCard
            item={article}
            jumpFunction={(name, params) => dispatch(push(name, params))}
            key={article.info_id}
          />
        ))}
      </View>
    )}
  </TabContent>
);

const styles = StyleSheet.create({ articles: { alignItems: 'center', paddingTop: size(16) } });
