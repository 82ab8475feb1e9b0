import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '../../../components/loading/useLoaded';
import { MarkedTab } from '../../../components/MarkedTab';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { tellReason } from '../../../core/messages';
import { returnTo, useBackButton } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { type ChapterKnowledge, getWeakPoint } from '../../../services/atlas';
import { type AtlasParams, useAtlasParams } from './cards/atlasParams';
import { PracticeComCapabilityModel } from './cards/PracticeComCapabilityModel';
import { PracticeComWeakConsolidate } from './cards/PracticeComWeakConsolidate';
import { PracticeComWrongQuestionAnalysis } from './cards/PracticeComWrongQuestionAnalysis';
import { ScorePredictionHomeView } from './cards/ScorePredictionHomeView';

interface Tab {
  name: string;
  /** Stands there only for a student who has weak points. */
  needsWeakPoints?: boolean;
  report: (chapters?: ChapterKnowledge[]) => ReactNode;
}

const tabs: Tab[] = [
  { name: '能力模型', report: () => <PracticeComCapabilityModel /> },
  {
    name: '薄弱点巩固',
    needsWeakPoints: true,
    report: (chapters) => <PracticeComWeakConsolidate chapterknowledge={chapters} />,
  },
  { name: '错题分析', report: () => <PracticeComWrongQuestionAnalysis /> },
  { name: '考分预测', report: () => <ScorePredictionHomeView /> },
];

function leave({ pageName }: AtlasParams) {
  if (pageName === 'StudyReportView') dispatch(returnTo('StudyReportView'));
  else dispatch(returnTo(pageName === 'index' ? 'XueIndex' : 'TiKuIndex'));
}

/** How the student does in the subject, a report a tab. */
export function IntelligentAtlasView() {
  const params = useAtlasParams();
  const userId = useSelector((state) => state.app.user.id);
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const { state, data } = useLoaded(() => getWeakPoint({ subId: subjectId, userId }), [subjectId], {
    onFailure: tellReason,
    onReturn: 'behindAnswers',
  });
  const [chosen, choose] = useState<string>();

  const shown = tabs.filter(({ needsWeakPoints }) => !needsWeakPoints || Number(data?.has_knowledge) === 1);
  const tab = shown.find(({ name }) => name === chosen) ?? shown[0];
  // The opener's tab can be told only once it is known which tabs there are; by then the student may have chosen another.
  if (state === 'loaded' && !chosen) choose((shown[params.tabInxData ?? 0] ?? tab)?.name);

  useBackButton(() => leave(params));
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <StackHeader centred onBack={() => leave(params)} title="智能图谱" />
      <View accessibilityRole="tablist" style={styles.tabs}>
        {shown.map(({ name }) => (
          <MarkedTab
            chosenStyle={styles.chosenName}
            isChosen={name === tab?.name}
            key={name}
            name={name}
            onPress={() => choose(name)}
            style={styles.tab}
          />
        ))}
      </View>
      <ScrollView
        contentContainerStyle={[styles.report, { paddingBottom: bottom }]}
        key={tab?.name}
        showsVerticalScrollIndicator={false}
      >
        {tab?.report(data?.chapter_knowledge)}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { flexDirection: 'row', backgroundColor: colors.card },
  tab: { flex: 1, paddingHorizontal: 0 },
  chosenName: { fontWeight: 'bold', color: colors.text },
  report: { flexGrow: 1 },
});
