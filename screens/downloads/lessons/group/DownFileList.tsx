import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { routePushConsultWeChat } from '../../../../components/customerService';
import { DefContents } from '../../../../components/defaultPages';
import { MyModal } from '../../../../components/dialogs/MyModal';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { Label } from '../../../../components/Label';
import { MyTabs } from '../../../../components/lists';
import { SpacedList } from '../../../../components/longLists/SpacedList';
import { PressArea } from '../../../../components/PressArea';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { useFrontCheck, useParams } from '../../../../core/navigation';
import { appConfig } from '../../../../core/settings';
import { useSelector } from '../../../../core/store';
import { library } from '../../../../models/downloads/library';
import { type FileType, fileTypes, type LessonRecord } from '../../../../models/downloads/records';
import { fileTabs } from '../fileTabs';
import { filesOf, isInGroup } from '../mine/groups';
import { EditFoot } from './EditFoot';
import { FileRow } from './FileRow';
import { openFile } from './openFile';

async function remove(doomed: readonly LessonRecord[]) {
  const { isRemoved, isNoted } = await library.remove(doomed);
  if (!isRemoved) showToast({ msg: '没有找到要删除的文件' });
  if (!isNoted) showToast({ msg: '本次更新本地记录失败' });
}

/** 下载详情: the files of a course's stage that are on the phone. */
export function DownFileList() {
  const { group, permission } = useParams<'oaDownFileList'>();
  const records = useSelector((state) => state.courseList.downedFile).filter((record) => isInGroup(record, group));
  const [type, setType] = useState<FileType>(() =>
    filesOf(records, fileTypes.video).length > 0 ? fileTypes.video : fileTypes.handout,
  );
  const isInFront = useFrontCheck();
  const [isEditing, setEditing] = useState(false);
  const [markAll, setMarkAll] = useState('全选');
  const [isAsking, setAsking] = useState(false);
  const [isExpired, setExpired] = useState(false);
  const files = filesOf(records, type);
  const marked = files.filter((file) => file.selectForDel);

  function open(file: LessonRecord) {
    if (isEditing) showToast({ msg: '编辑状态下不能打开视频！' });
    else if (permission === 1) openFile(file, isInFront);
    else setExpired(true);
  }
  function toggleAll() {
    if (files.length === 0) return;
    const isEach = marked.length === files.length;
    library.mark(files, !isEach);
    setMarkAll(isEach ? '全选' : '取消全选');
  }
  function confirmRemoval() {
    setAsking(false);
    setEditing(false);
    void remove(marked);
  }
  function contact() {
    setExpired(false);
    void routePushConsultWeChat(appConfig.customerServiceDownloads, '下载咨询按钮');
  }

  return (
    <View style={styles.page}>
      <StackHeader
        right={
          <PressArea onPress={() => setEditing(!isEditing)} style={styles.edit}>
            <Label style={styles.editText}>{isEditing ? '取消' : '编辑'}</Label>
          </PressArea>
        }
        title="下载详情"
      />
      <MyTabs
        activeItem={type}
        onactive1={() => setType(fileTypes.video)}
        onactive2={() => setType(fileTypes.handout)}
        tabs={fileTabs}
      />
      <SpacedList
        contentContainerStyle={styles.list}
        data={files}
        extraData={isEditing}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={<DefContents msg="当前没有已下载的文件！" />}
        renderItem={({ item }) => (
          <FileRow
            file={item}
            isEditing={isEditing}
            onMark={() => library.mark([item], !item.selectForDel)}
            onOpen={() => open(item)}
          />
        )}
        space={size(12)}
        style={styles.page}
      />
      {isEditing && <EditFoot markAll={markAll} onDelete={() => setAsking(marked.length > 0)} onMarkAll={toggleAll} />}
      <MyModal
        button={[
          { id: 'cancel', name: '取消', onPress: () => setAsking(false) },
          { id: 'confirm', name: '确定', onPress: confirmRemoval },
        ]}
        modalMsg={[{ id: 'removal', content: '文件删除后不可恢复，是否继续操作？' }]}
        modalVisible={isAsking}
        onRequestClose={() => setAsking(false)}
      />
      <TipsModel
        confirmText="咨询客服"
        content="课程已到期，您下载的文件不支持访问。详情请咨询客服！"
        isOpened={isExpired}
        onClose={() => setExpired(false)}
        onConfirm={contact}
        title="温馨提示"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: size(16), paddingBottom: size(16) },
  edit: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
  editText: { fontSize: font(14), color: colors.text },
});
