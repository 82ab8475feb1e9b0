import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { type JumpPlace, jump, jumpInApp } from '../../../components/adverts/jump';
import { usePageAdverts } from '../../../components/adverts/usePageAdverts';
import { routePushConsultWeChat } from '../../../components/customerService';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { openAnswers } from '../../../components/prompts';
import { articleMargin, filterArticle } from '../../../components/richText/filters';
import { colors, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { getNewInfoDetailApi } from '../../../services/articles';

/** The page that the adverts are written for. */
const advertPage = 70;

const place: JumpPlace = {
  consult: { page: '首页' },
  goods: { originalPage: '首页' },
  chat: (link, corpId) => routePushConsultWeChat(link, '首页轮播', corpId),
  inApp: (item) => jumpInApp(item, (isAllowed) => openAnswers(isAllowed, '详情页')),
};

/** 详情页: the article behind an advert, with what it leads on to at its foot. */
export function AdvertisementModalView() {
  const { infoId } = useParams<'AdvertisementModalView'>();
  const userId = useSelector(({ app }) => app.user.id);
  const article = useLoaded(
    () => getNewInfoDetailApi({ page: 0, info_id: infoId, customer_id: userId ?? '' }),
    [infoId, userId],
  );
  const shown = article.data?.detail?.info_id;
  const { data } = usePageAdverts(advertPage, { infoId: shown }, !!shown);
  const links = [data?.left_link, data?.right_link].filter((link) => !!link);

  return (
    <View style={styles.page}>
      <WhenLoaded isEmpty={({ detail }) => !detail} loaded={article}>
        {({ detail }) => (
          <ScrollView contentContainerStyle={styles.text} showsVerticalScrollIndicator={false}>
            {filterArticle(detail?.content, undefined, undefined, true)}
          </ScrollView>
        )}
      </WhenLoaded>
      {links.length > 0 && (
        <View style={[styles.foot, links.length === 1 && styles.single]}>
          {links.map((link) => (
            <PressArea accessibilityLabel={link.title || '查看详情'} key={link.img} onPress={() => jump(link, place)}>
              <Image resizeMode="stretch" source={{ uri: link.img }} style={styles.link} />
            </PressArea>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  text: { paddingHorizontal: articleMargin, paddingBottom: articleMargin },
  foot: {
    height: size(70),
    paddingHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  single: { justifyContent: 'center' },
  link: { width: size(165), height: size(40), borderRadius: size(20) },
});
