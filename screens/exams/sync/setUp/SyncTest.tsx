import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { PressArea } from '../../../../components/PressArea';
import { RadioRow } from '../../../../components/RadioRow';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { tellReason } from '../../../../core/messages';
import { navigate, returnTo, useParams } from '../../../../core/navigation';
import { picture } from '../../../../core/settings';
import { dispatch, useSelector } from '../../../../core/store';
import { getChapters, getTestAlias } from '../../../../services/chapterTests';
import { ChapterSheet } from './ChapterSheet';
import { CountSlider } from './CountSlider';
import { type Choices, firstChoices, ranges, shortName, toggled } from './choices';
import { Filters } from './Filters';
import { Group } from './Group';
import { StartButton } from './StartButton';

const rules = { onFailure: tellReason };

/** Where a student puts a synchronised test together. */
export function SyncTest() {
  const { pageName } = useParams<'SyncTest'>();
  const subject_id = useSelector((state) => state.app.currentMajor.subjectId);
  const chapters = useLoaded(() => getChapters({ subject_id }), [subject_id], rules);
  const types = useLoaded(() => getTestAlias({ subject_id }), [subject_id], rules);
  const [choices, setChoices] = useState(firstChoices);
  const choose = (fields: Partial<Choices>) => setChoices((before) => ({ ...before, ...fields }));
  const [isPicking, setPicking] = useState(false);

  const { range, chapters: picked, isFiltered } = choices;
  const names = picked.map((id) => chapters.data?.find((chapter) => chapter.id === id)?.chapter_name ?? '');
  const goBack = () => dispatch(pageName === 'StudyReportView' ? returnTo(pageName) : navigate('TiKuIndex'));

  return (
    <>
      <StackHeader
        centred
        onBack={goBack}
        right={
          <PressArea onPress={() => dispatch(navigate('SyncTranscriptView'))} style={styles.link}>
            <Label style={styles.linkText}>成绩单</Label>
          </PressArea>
        }
        title="同步测试"
      />
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Image source={{ uri: picture('/rn/app/tiku/syncTest/header.png') }} style={styles.picture} />
          <View style={[styles.card, styles.first]}>
            <Group title="选中范围">
              <RadioRow chosen={range} onChoose={(chosen) => choose({ range: chosen })} options={ranges} />
              {range === 'chapters' && (
                <PressArea onPress={() => setPicking(true)} style={styles.picked}>
                  <Label numberOfLines={1} style={styles.names}>
                    {names.map(shortName).join(' ')}
                  </Label>
                  <Label style={styles.more}>更多</Label>
                  <IconFont color={colors.textFaint} name="san-jinru" size={16} />
                </PressArea>
              )}
            </Group>
            {range === 'mock' ? (
              <Label style={styles.note}>系统从题库中自动抽题，模拟真实考试场景组成满分试卷，供学员反复练习</Label>
            ) : (
              <Group title="题目数量">
                <CountSlider count={choices.count} onChange={(count) => choose({ count })} />
              </Group>
            )}
          </View>
          {range !== 'mock' &&
            (isFiltered ? (
              <View style={styles.card}>
                <Filters
                  filters={choices.filters}
                  onChange={(filters) => choose({ filters })}
                  onClose={() => choose({ isFiltered: false })}
                  types={types}
                />
              </View>
            ) : (
              <PressArea onPress={() => choose({ isFiltered: true })} style={styles.advanced}>
                <Label style={styles.advancedText}>高级设置</Label>
              </PressArea>
            ))}
        </ScrollView>
        {/* What was asked for counts only while the student wants just that: a changed choice has a button of its own. */}
        <StartButton chapters={chapters.data} choices={choices} key={JSON.stringify([choices, isPicking])} />
      </View>
      <ChapterSheet
        chapters={chapters}
        onClose={() => setPicking(false)}
        onToggle={(id) => choose({ chapters: toggled(picked, id) })}
        picked={picked}
        visible={isPicking}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: size(90), gap: size(16) },
  picture: { position: 'absolute', top: 0, width: '100%', height: size(180) },
  card: {
    marginHorizontal: size(15),
    padding: size(20),
    gap: size(20),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  first: { marginTop: size(140) },
  picked: { height: 40, flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1, fontSize: font(14), color: colors.text },
  more: { marginLeft: size(12), fontSize: font(14), color: colors.textFaint },
  note: { fontSize: font(14), lineHeight: size(22), color: colors.textFaint },
  advanced: {
    alignSelf: 'center',
    width: size(120),
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  advancedText: { fontSize: font(14), color: colors.brand },
  /** Takes as much room as the back button, so that the title stays in the middle. */
  link: { width: 70, marginLeft: -30, height: 40, alignItems: 'center', justifyContent: 'center' },
  linkText: { fontSize: font(14), color: colors.brand },
});
