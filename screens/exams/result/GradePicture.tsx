import { Image, StyleSheet } from 'react-native';
import { useAdvertSlot } from '../../../components/adverts/useAdvertSlot';
import { handleCustomerService } from '../../../components/customerService';
import { PressArea } from '../../../components/PressArea';
import { size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { useSelector } from '../../../core/store';
import type { Count } from '../../../services/records';
import { ReportBlock } from './ReportBlock';

export interface Grades {
  /** Parts of the full result, falling. */
  scoreGradeList?: Count[];
  /** One more than there are grades, the best first. */
  analysisImg?: string[];
}

/** The picture for a result: who got more than 0.8 sees the first one, whatever the grades. */
export function pictureFor(share: number, { scoreGradeList = [], analysisImg = [] }: Grades) {
  const isBest = share > 0.8;
  return analysisImg[isBest ? 0 : scoreGradeList.filter((grade) => Number(grade) >= share).length];
}

function consult() {
  rnSensorsAnalytics('UserConsult', { original_page: '测试报告' });
  void handleCustomerService();
}

/** What the school advises after such a result; a tap asks it. */
export function GradePicture({ share }: { share: number }) {
  const grades = useAdvertSlot<Grades>(156);
  const hasConsultation = useSelector(({ app }) => !!app.consultationId[String(app.currentMajor.majorId)]);
  const picture = grades && pictureFor(share, grades);
  return (
    hasConsultation &&
    picture && (
      <ReportBlock title="考试分析">
        <PressArea accessibilityLabel="咨询老师" element="考试分析" onPress={consult}>
          <Image resizeMode="stretch" source={{ uri: picture }} style={styles.picture} />
        </PressArea>
      </ReportBlock>
    )
  );
}

const styles = StyleSheet.create({ picture: { width: size(345), height: size(140) } });
