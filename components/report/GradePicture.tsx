import { Image, StyleSheet } from 'react-native';
import type { AdvertSlots } from '../../services/advertSlots';
import { useAdvertSlot } from '../adverts/useAdvertSlot';
import { PressArea } from '../PressArea';
import { size } from '../theme';
import { ReportBlock } from './ReportBlock';

/** The picture for a result: who got more than 0.8 sees the first one, whatever the grades. */
export function pictureFor(share: number, { scoreGradeList, analysisImg }: AdvertSlots[156]) {
  if (scoreGradeList.length === 0) return;
  const isBest = share > 0.8;
  return analysisImg[isBest ? 0 : scoreGradeList.filter((grade) => Number(grade) >= share).length];
}

/** What the school advises after such a result; a tap asks it. */
export function GradePicture({ share, onConsult }: { share: number; onConsult: () => void }) {
  const grades = useAdvertSlot(156);
  const picture = grades && pictureFor(share, grades);
  return (
    picture && (
      <ReportBlock title="考试分析">
        <PressArea accessibilityLabel="咨询老师" element="考试分析" onPress={onConsult}>
          <Image resizeMode="stretch" source={{ uri: picture }} style={styles.picture} />
        </PressArea>
      </ReportBlock>
    )
  );
}

const styles = StyleSheet.create({ picture: { width: size(345), height: size(140) } });
