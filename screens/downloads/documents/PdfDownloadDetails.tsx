import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { DefContents, Loading } from '../../../components/defaultPages';
import { categoryPage } from '../../../components/documents/categoryPage';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { shareMiniProgramPage } from '../../../components/share/shareMiniProgramPage';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { clientId } from '../../../models/app/clientId';
import { type CategoryDetail, getDownloadDetail } from '../../../services/documents';
import type { Id } from '../../../services/records';
import { CategoryHead } from './CategoryHead';
import { CategoryTabs } from './CategoryTabs';
import { CompanionCards } from './CompanionCards';
import { DownloadSheet } from './DownloadSheet';
import { FloatingAdvert } from './FloatingAdvert';

const share = (categoryId: Id, { category_name, cover_img }: CategoryDetail) =>
  shareMiniProgramPage(
    {
      page: categoryPage(categoryId, getState().app.currentMajor.majorId),
      title: category_name,
      thumbnail: cover_img,
    },
    { withoutWeChat: '未安装微信,暂无法分享!', done: '分享成功', failed: () => '分享失败' },
  );

/** A category of course documents. */
export function PdfDownloadDetails() {
  const { categoryId } = useParams<'pdfDownloadDetails'>();
  const loaded = useLoaded(() => getDownloadDetail({ categoryId, clientId: clientId() }), [categoryId]);
  const [isListOpen, setListOpen] = useState(false);
  return (
    <View style={styles.page}>
      <WhenLoaded
        empty={<DefContents msg="暂无资料详情" />}
        failedIsEmpty
        loaded={loaded}
        loading={<Loading bgColor={colors.page} msg="正在加载，请稍后！" />}
      >
        {(category) => (
          <>
            <ScrollView keyboardShouldPersistTaps="handled">
              <CategoryHead category={category} />
              <CompanionCards category={category} />
              <CategoryTabs category={category} categoryId={categoryId} onComment={loaded.reload} />
            </ScrollView>
            <View style={styles.foot}>
              <PressArea leadsOut onPress={() => share(categoryId, category)} style={styles.share}>
                <IconFont color={colors.textSoft} name="fenxiang1" size={size(16)} />
                <Label style={styles.shareText}>分享好友</Label>
              </PressArea>
              <GradientButton
                btnText="免费下载"
                customBtnStyle={styles.download}
                onClickBtn={() => setListOpen(true)}
              />
            </View>
            <FloatingAdvert categoryId={categoryId} />
            <DownloadSheet
              categoryId={categoryId}
              documents={category.file_list}
              onClose={() => setListOpen(false)}
              visible={isListOpen}
            />
          </>
        )}
      </WhenLoaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  foot: {
    height: size(56),
    paddingHorizontal: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(15),
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  share: { height: '100%', paddingHorizontal: size(10), flexDirection: 'row', alignItems: 'center', gap: size(6) },
  shareText: { fontSize: font(14), color: colors.textSoft },
  download: { flex: 1 },
});
