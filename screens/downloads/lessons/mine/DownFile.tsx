import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../../components/defaultPages';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { MyTabs } from '../../../../components/lists';
import { SpacedList } from '../../../../components/longLists/SpacedList';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { checkFolder } from '../../../../core/downloads';
import { tellFailure } from '../../../../core/messages';
import { back, useBackButton } from '../../../../core/navigation';
import { routerNavigate } from '../../../../core/pages';
import { dispatch, useSelector } from '../../../../core/store';
import { isGranted } from '../../../../models/app/rights';
import { lessonDownloads } from '../../../../models/downloads/lessonDownloads';
import { library } from '../../../../models/downloads/library';
import type { LessonRecord } from '../../../../models/downloads/records';
import { useLibrary } from '../useLibrary';
import { GroupCard } from './GroupCard';
import { groupsOf } from './groups';
import { askPermission } from './permission';
import { QueueCard } from './QueueCard';

const [mine, arriving] = [0, 1];
const tabs = [
  { id: mine, text: '我的下载' },
  { id: arriving, text: '正在下载' },
];

/** 我的下载: the lessons on the phone, by stage, and those on their way. */
export function DownFile() {
  const queue = useSelector((state) => state.courseList.selectForDownLoad);
  const { records, isRead } = useLibrary();
  const [tab, setTab] = useState(mine);
  const [isLeaving, setLeaving] = useState(false);
  const { isSending, submit } = useSubmission();

  // Each file that begins is shown.
  const [shown, setShown] = useState(0);
  if (shown !== queue.length) {
    setShown(queue.length);
    if (queue.length > 0) setTab(arriving);
  }
  useEffect(() => {
    checkFolder().catch(console.log);
    lessonDownloads.run();
  }, []);

  const leave = () => (queue.length > 0 ? setLeaving(true) : void dispatch(back()));
  useBackButton(leave);

  function openMine() {
    setTab(mine);
    void library.load();
  }
  const open = (group: readonly [LessonRecord, ...LessonRecord[]]) =>
    void submit(() => askPermission(group), {
      isDone: (reply) => reply?.ret !== undefined,
      leadOn(answer) {
        const { major_id, subject_id, shift_name } = group[0];
        const permission = isGranted(answer?.permission) ? 1 : 0;
        routerNavigate('oaDownFileList', { group: { major_id, subject_id, shift_name }, permission }, '下载详情');
      },
      onFailure: tellFailure('请求下载权限失败---'),
    });

  return (
    <View style={styles.page}>
      <StackHeader onBack={leave} title="我的下载" />
      <View style={styles.page}>
        <MyTabs activeItem={tab} onactive1={openMine} onactive2={() => setTab(arriving)} tabs={tabs} />
        {tab === mine ? (
          <SpacedList
            contentContainerStyle={styles.list}
            data={groupsOf(records)}
            keyExtractor={([{ major_id, subject_id, shift_name }]) => `${major_id} ${subject_id} ${shift_name}`}
            ListEmptyComponent={isRead ? <DefContents msg="当前没有已下载的文件！" /> : undefined}
            renderItem={({ item }) => <GroupCard group={item} onPress={() => open(item)} />}
            space={size(12)}
          />
        ) : (
          <SpacedList
            contentContainerStyle={styles.list}
            data={queue}
            keyExtractor={({ course_id, type }) => `${course_id} ${type}`}
            ListEmptyComponent={<DefContents msg="当前没有正在下载的文件！" />}
            renderItem={({ item }) => <QueueCard entry={item} onRestart={lessonDownloads.restart} />}
            space={size(12)}
          />
        )}
        {isSending && <Loading bgColor="rgba(249, 249, 251, 0.85)" />}
      </View>
      <TipsModel
        content="当前还有正在下载文件，离开当前页面可能导致下载失败！"
        isOpened={isLeaving}
        isShowCancelBtn
        onClose={() => setLeaving(false)}
        onConfirm={() => {
          setLeaving(false);
          dispatch(back());
        }}
        title="温馨提示"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: size(16), paddingBottom: size(16) },
});
