import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { Chart } from '../../../../components/question/charts/Chart';
import { capabilityRadar } from '../../../../components/question/charts/capability';
import { colors, size } from '../../../../components/theme';
import { tellReason } from '../../../../core/messages';
import { useSelector } from '../../../../core/store';
import { type Capability, getCapability } from '../../../../services/atlas';
import { trackAtlas } from './atlasParams';
import { styles } from './atlasStyles';
import { PracticeComNewCard } from './PracticeComNewCard';
import { PracticeComPromoteRecommend } from './PracticeComPromoteRecommend';

/** 能力模型: the student beside the school's average, and what follows from it. */
export function PracticeComCapabilityModel() {
  const userId = useSelector((state) => state.app.user.id);
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const capability = useLoaded(() => getCapability({ subId: subjectId, userId }), [], {
    onFailure: tellReason,
    onReturn: 'behindAnswers',
  });
  useEffect(() => trackAtlas('ViewCapabilityModel'), []);
  return (
    <WhenLoaded loaded={capability}>
      {({ personal, average, suggestion }) =>
        personal && (
          <View style={styles.page}>
            <Radar average={average} personal={personal} />
            <PracticeComPromoteRecommend>
              {suggestion.map(({ title, content }) => (
                <View key={title} style={[styles.next, marks.suggestion]}>
                  <Label style={styles.text}>{title}</Label>
                  <Label style={[styles.text, styles.soft]}>{content}</Label>
                </View>
              ))}
            </PracticeComPromoteRecommend>
          </View>
        )
      }
    </WhenLoaded>
  );
}

function Radar({ personal, average }: { personal: Capability; average?: Capability }) {
  return (
    <PracticeComNewCard title="能力雷达图">
      <Chart height={size(300)} option={capabilityRadar(personal, average)} width={size(343)} />
      <View style={[styles.legend, marks.legend]}>
        <View style={[marks.mark, marks.personal]} />
        <Label style={styles.legendText}>个人能力</Label>
        <View style={[marks.mark, marks.average]} />
        <Label style={styles.legendText}>网校平均值</Label>
      </View>
    </PracticeComNewCard>
  );
}

const marks = StyleSheet.create({
  suggestion: { gap: size(15) },
  legend: { justifyContent: 'center', marginHorizontal: size(16) },
  mark: { width: size(10), height: size(10), borderRadius: size(5) },
  personal: { borderWidth: 2, borderColor: colors.brand, backgroundColor: 'rgba(0, 204, 153, 0.2)' },
  average: { backgroundColor: 'rgba(0, 204, 153, 0.38)' },
});
