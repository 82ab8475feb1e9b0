import { StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { PressArea } from '../../../components/PressArea';
import { ClearAnswersDialog } from '../../../components/question/ClearAnswersDialog';
import { useFeature } from '../../../components/question/home/useFeature';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { tellFailure } from '../../../core/messages';
import { useParams } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import type { SpecialSection } from '../../../services/practice';
import { ClearingBar } from './ClearingBar';
import { SectionRow } from './SectionRow';
import { loadSections, openSection } from './sections';
import { isChosen, toggleAll, toggleSection } from './selection';
import { useClearing } from './useClearing';

const tellNotCleared = tellFailure('清除失败！');

/** 专项练习: the sections of the subject with what is done of each. */
export function SpecialPractice() {
  const { isLocked, enter, dialog } = useFeature('SpecialPractice', useParams<'SpecialPractice'>());
  const user = useSelector((state) => state.app.user.id);
  const subject = useSelector((state) => state.app.currentMajor.subjectId);
  const sections = useLoaded(loadSections, [user, subject], { onReturn: 'behindAnswers' });
  const clearing = useClearing(sections.reload);
  const { isOn, selection, select } = clearing;

  const draw = (list: SpecialSection[]) => (
    <>
      <SpacedList
        contentContainerStyle={styles.list}
        data={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <SectionRow
            chosen={isOn ? isChosen(selection, item) : undefined}
            isLocked={isLocked}
            onChoose={() => select(toggleSection(selection, item))}
            onStart={() => enter(() => openSection(item))}
            section={item}
          />
        )}
        space={size(12)}
      />
      {isOn && (
        <ClearingBar isAll={selection.isAll} onAll={() => select(toggleAll(selection, list))} onClear={clearing.ask} />
      )}
    </>
  );

  return (
    <>
      <StackHeader
        right={
          !!sections.data?.length && (
            <PressArea accessibilityLabel="清除记录" onPress={clearing.toggle} style={styles.action}>
              <IconFont color={colors.textSoft} name="shanchu" size={18} />
            </PressArea>
          )
        }
        title="专项练习"
      />
      <View style={styles.page}>
        <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={sections}>
          {draw}
        </WhenLoaded>
      </View>
      <ClearAnswersDialog
        clear={clearing.clear}
        onClose={clearing.cancel}
        outcome={{
          onDone: clearing.finish,
          onFailure(reply, error) {
            tellNotCleared(reply, error);
            // They may have been cleared all the same.
            if (error !== undefined) sections.reload();
          },
        }}
        visible={clearing.isAsking}
      />
      {dialog}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingVertical: size(12) },
  action: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
