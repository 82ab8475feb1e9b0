import { ScrollView, StyleSheet } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { PdfDownloadView } from '../../../components/documents/PdfDownloadView';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { askToSignIn } from '../../../components/prompts';
import { colors, size } from '../../../components/theme';
import { useSelector } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { addDownloadCount, getDownloadList } from '../../../services/documents';

/** 资料下载: all documents of the major. No page leads here. */
export function PdfDownLoad() {
  const { majorId, majorName, subjectName } = useSelector(({ app }) => app.currentMajor);
  const isLogin = useSelector(({ app }) => isSignedIn(app));
  const loaded = useLoaded(() => getDownloadList({ majorId }), [majorId]);
  return (
    <WhenLoaded failedIsEmpty loaded={loaded} loading={<Loading bgColor={colors.page} msg="正在加载，请稍后！" />}>
      {(categories) => (
        <ScrollView contentContainerStyle={styles.content}>
          <PdfDownloadView
            addDownloadCountData={({ id }) => void addDownloadCount({ id }).then(console.log, console.log)}
            downloadData={categories}
            goLandingPage={askToSignIn}
            isLogin={isLogin}
            majorId={majorId}
            majorName={majorName}
            subjectName={subjectName}
          />
        </ScrollView>
      )}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: size(15), paddingBottom: size(15) } });
