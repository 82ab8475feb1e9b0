import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../../components/defaultPages';
import { MyModal } from '../../../../components/dialogs/MyModal';
import { MyTabs } from '../../../../components/lists';
import { colors, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import { routerNavigate } from '../../../../core/pages';
import { useSelector } from '../../../../core/store';
import { fileState } from '../../../../models/downloads/fileState';
import { type FileType, fileTypes } from '../../../../models/downloads/records';
import { network } from '../../../../platform/network';
import { fileTabs } from '../fileTabs';
import { useLibrary } from '../useLibrary';
import { CentreFoot } from './CentreFoot';
import { LessonRow } from './LessonRow';
import { useBatch } from './useBatch';

/** 下载中心: the lessons of a course's stage, to pick what is to be downloaded. */
export function DownCenter() {
  const params = useParams<'oaDownCenter'>();
  const lessons = useSelector((state) => state.courseList.newDownList);
  const queue = useSelector((state) => state.courseList.selectForDownLoad);
  const major = useSelector((state) => state.app.currentMajor);
  const { records } = useLibrary();
  const [type, setType] = useState<FileType>(params.canDownload ? fileTypes.video : fileTypes.handout);
  const [isWarning, setWarning] = useState(false);
  const { batch, toggle, queueAll, isAsking } = useBatch();

  const openQueue = (tab: number) =>
    routerNavigate('oaDownFile', { ...params, type: tab, fpage: 'downCenter' }, '我的下载');
  function start(tab: number) {
    queueAll();
    openQueue(tab);
  }
  async function confirm() {
    if (batch.length > 0 && (await network.kind().catch(() => 'cellular')) === 'cellular') setWarning(true);
    else start(type);
  }
  const closeWarning = () => setWarning(false);

  const known = { major, wanted: [...queue, ...batch], records };
  return (
    <View style={styles.page}>
      <MyTabs
        activeItem={type}
        onactive1={() => setType(fileTypes.video)}
        onactive2={() => setType(fileTypes.handout)}
        tabs={fileTabs}
      />
      {type === fileTypes.video && !params.canDownload ? (
        <View style={styles.body}>
          <DefContents msg="当前无权限下载！" />
        </View>
      ) : (
        <View style={styles.body}>
          <FlatList
            data={lessons}
            extraData={known}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: lesson, index }) => (
              <LessonRow
                isFirst={index === 0}
                lesson={lesson}
                onPress={() => toggle({ lesson, index, type })}
                state={fileState(lesson, type, known)}
                type={type}
              />
            )}
            style={styles.card}
          />
        </View>
      )}
      <CentreFoot count={batch.length} onConfirm={() => void confirm()} />
      {isAsking && <Loading bgColor="rgba(249, 249, 251, 0.85)" />}
      <MyModal
        button={[
          { id: 'cancel', name: '取消', onPress: closeWarning },
          {
            id: 'confirm',
            name: '确定',
            onPress() {
              closeWarning();
              start(fileTypes.video);
            },
          },
        ]}
        modalMsg={[{ id: 'data', content: '您当前处于移动网络，将使用流量下载，是否继续？' }]}
        modalVisible={isWarning}
        onDelModal={closeWarning}
        onRequestClose={closeWarning}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  body: { flex: 1, paddingHorizontal: size(16), paddingBottom: size(12) },
  card: { flexGrow: 0, borderRadius: 8, backgroundColor: colors.card },
});
