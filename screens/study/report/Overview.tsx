import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CardButton } from '../../../components/dialogs/CardButton';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { askToActivate } from '../../../components/prompts';
import { findRight, isHeld } from '../../../components/question/home/featureRights';
import { waitsForRights } from '../../../components/question/home/waitsForRights';
import { colors, font, size } from '../../../components/theme';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import type { StudyFigures } from '../../../services/studyReport';
import { Block } from './Block';

const wrongQuestions = 9;

const tiles = [
  ['studyTime', '学习时长', 'today_study_time', '（分）'],
  ['lessonTime', '听课时长', 'today_time', '（分）'],
  ['mistakes', '错题量', 'today_error_count', '（道）'],
  ['questions', '做题量', 'today_count', '（道）'],
] as const;

function openWrongQuestions() {
  if (waitsForRights(openWrongQuestions)) return;
  const right = findRight(currentSubject(getState().app)?.testlib_permission ?? [], wrongQuestions);
  if (isHeld(right)) routerNavigate('ErrorQuestionType', {}, '错题巩固');
  else askToActivate('课程页面');
}

/** What was studied today, or in the exam season. */
export function Overview({ stat_data, all_data }: StudyFigures) {
  const [isToday, setToday] = useState(true);
  const figures = isToday ? stat_data : all_data;
  return (
    <Block right={<PeriodSwitch isToday={isToday} onChange={setToday} />} title="学习概况">
      <View style={styles.tiles}>
        {tiles.map(([icon, name, field, unit]) => (
          <View key={field} style={styles.tile}>
            <Image source={{ uri: picture(`/rn/app/studyReport/${icon}.png`) }} style={styles.icon} />
            <View style={styles.texts}>
              <Label style={styles.name}>{name}</Label>
              {figures && (
                <Label style={styles.value}>
                  {figures[field] ?? 0}
                  <Label style={styles.unit}>{unit}</Label>
                </Label>
              )}
            </View>
          </View>
        ))}
      </View>
      <CardButton onPress={openWrongQuestions} style={styles.button} text="进入错题本" />
    </Block>
  );
}

const PeriodSwitch = ({ isToday, onChange }: { isToday: boolean; onChange: (isToday: boolean) => void }) => (
  <PressArea
    accessibilityLabel="今日"
    accessibilityRole="switch"
    aria-checked={isToday}
    hitSlop={reach(size(28))}
    onPress={() => onChange(!isToday)}
    style={styles.switch}
  >
    {['今日', '本考季'].map((name, place) => {
      const isChosen = isToday === (place === 0);
      return (
        <View key={name} style={[styles.period, isChosen && styles.chosen]}>
          <Label style={[styles.periodName, isChosen && { color: colors.brand }]}>{name}</Label>
        </View>
      );
    })}
  </PressArea>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: size(12) },
  tile: {
    width: size(151),
    padding: size(12),
    gap: size(10),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.page,
  },
  icon: { width: size(36), height: size(36) },
  texts: { flex: 1, gap: size(4) },
  name: { fontSize: font(12), color: colors.textFaint },
  value: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  unit: { fontSize: font(10), fontWeight: 'normal', color: colors.textFaint },
  button: { width: size(200), alignSelf: 'center' },
  switch: {
    height: size(28),
    padding: 2,
    flexDirection: 'row',
    borderRadius: size(14),
    backgroundColor: colors.line,
  },
  period: { paddingHorizontal: size(12), justifyContent: 'center', borderRadius: size(12) },
  chosen: { backgroundColor: colors.card },
  periodName: { fontSize: font(12), color: colors.textSoft },
});
