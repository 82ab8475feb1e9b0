import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PressArea, reach } from '../../../../components/PressArea';
import { Chart } from '../../../../components/question/charts/Chart';
import { errorBars, levelBars, tagRing } from '../../../../components/question/charts/options';
import { colors, font, size } from '../../../../components/theme';
import { tellReason } from '../../../../core/messages';
import { routerNavigate } from '../../../../core/pages';
import { useSelector } from '../../../../core/store';
import { type AtlasSuggestion, type ErrorAnalysis, getErrorAnalysis } from '../../../../services/atlas';
import { AtlasLink } from './AtlasLink';
import { type AtlasParams, trackAtlas, useAtlasParams } from './atlasParams';
import { styles } from './atlasStyles';
import { PracticeComNewCard } from './PracticeComNewCard';
import { PracticeComPromoteRecommend } from './PracticeComPromoteRecommend';

/** 错题分析: the student's mistakes by type, tag and difficulty, and what to do about them. */
export function PracticeComWrongQuestionAnalysis() {
  const userId = useSelector((state) => state.app.user.id);
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const [isRefused, setRefused] = useState(false);
  const analysis = useLoaded(() => getErrorAnalysis({ subId: subjectId, userId }), [], {
    onFailure(reply, error) {
      setRefused(!!reply);
      tellReason(reply, error);
    },
    onReturn: 'behindAnswers',
  });
  useEffect(() => trackAtlas('ViewErrorAnalysis'), []);
  if (isRefused && !analysis.data) return <Advice />;
  return (
    <WhenLoaded loaded={analysis}>
      {(data) => (
        <Advice suggestions={data.suggestion}>
          {data.tag_distribution && <Charts analysis={data} tagged={data.tag_distribution} />}
        </Advice>
      )}
    </WhenLoaded>
  );
}

/** What to do, below what it follows from. */
const Advice = ({ suggestions = [], children }: { suggestions?: AtlasSuggestion[]; children?: ReactNode }) => (
  <View style={styles.page}>
    {children}
    <PracticeComPromoteRecommend>
      {suggestions.map((suggestion) => (
        <Suggestion key={suggestion.title} suggestion={suggestion} />
      ))}
    </PracticeComPromoteRecommend>
  </View>
);

interface ChartsProps {
  analysis: ErrorAnalysis;
  tagged: NonNullable<ErrorAnalysis['tag_distribution']>;
}

function Charts({ analysis, tagged: { user_tag, sys_tag } }: ChartsProps) {
  const { type_distribution, level_distribution } = analysis;
  const [isManual, setManual] = useState(true);
  const tags = isManual
    ? user_tag.map(({ rate, tag_name }) => ({ value: rate, name: tag_name }))
    : sys_tag.map(({ rate, label_name }) => ({ value: rate, name: label_name }));
  return (
    <>
      <PracticeComNewCard title="错误题型分布" titleRight={<Label style={own.unit}>单位：道</Label>}>
        <Chart height={size(200)} option={errorBars(type_distribution)} width={size(343)} />
      </PracticeComNewCard>
      <PracticeComNewCard
        customStyle={styles.next}
        title="错题标签分布"
        titleRight={<TagSwitch isManual={isManual} onChoose={setManual} />}
      >
        <Chart height={size(308)} option={tagRing(tags)} width={size(343)} />
      </PracticeComNewCard>
      <PracticeComNewCard customStyle={styles.next} title="错题难易度分布">
        <View style={own.levels}>
          <Chart height={size(140)} option={levelBars(level_distribution)} width={size(343)} />
        </View>
      </PracticeComNewCard>
    </>
  );
}

const TagSwitch = ({ isManual, onChoose }: { isManual: boolean; onChoose: (isManual: boolean) => void }) => (
  <View style={own.track}>
    {[true, false].map((manual) => (
      <PressArea
        aria-selected={manual === isManual}
        accessibilityRole="tab"
        hitSlop={reach(size(24))}
        key={String(manual)}
        onPress={() => onChoose(manual)}
        style={[own.tab, manual === isManual && own.chosen]}
      >
        <Label style={[own.unit, manual === isManual && own.chosenText]}>{manual ? '手动标签' : '系统标签'}</Label>
      </PressArea>
    ))}
  </View>
);

/** The pages that a suggestion leads to; their way back finds the atlas as it was left. */
const links: Record<number, { text: string; open: (atlas: AtlasParams) => void } | undefined> = {
  1: {
    text: '学习提升',
    open: ({ specialPracticeStatus: isStatus = false, specialPractice_pop_type: pop_type = '0' }) =>
      routerNavigate('SpecialPractice', { isType: 'zx', isStatus, pop_type }, '专项练习'),
  },
  3: {
    text: '新建任务',
    open: () => routerNavigate('TaskListView', null, '任务'),
  },
};

function Suggestion({ suggestion: { title, content, type } }: { suggestion: AtlasSuggestion }) {
  const atlas = useAtlasParams();
  const link = links[Number(type)];
  return (
    <View style={[styles.next, own.suggestion]}>
      <View style={styles.row}>
        <Label style={[styles.text, own.title]}>{title}</Label>
        {link && <AtlasLink onPress={() => link.open(atlas)} text={link.text} />}
      </View>
      <Label style={[styles.text, styles.soft]}>{content}</Label>
    </View>
  );
}

const own = StyleSheet.create({
  unit: { fontSize: font(12), fontWeight: '500', color: colors.textFaint },
  levels: { marginTop: size(20) },
  track: { flexDirection: 'row', padding: size(2), borderRadius: size(32), backgroundColor: colors.line },
  tab: { paddingVertical: size(4), paddingHorizontal: size(14), borderRadius: size(16) },
  chosen: { backgroundColor: colors.card },
  chosenText: { color: colors.text },
  suggestion: { gap: size(8) },
  title: { flexShrink: 1 },
});
