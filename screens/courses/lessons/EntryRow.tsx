import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { JumpCard } from '../../../components/buttons';
import { LongPageRow } from '../../../components/longLists/LongPage';
import { size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import type { LessonEntry, MarketingCard } from '../../../services/lessons';
import { isCard, isLesson } from './chapters';
import { StageTest } from './exercises/StageTest';
import { useLessonActions } from './LessonActions';
import { LessonCard } from './LessonCard';
import { openCard } from './tools/openCard';

interface Props {
  entry: LessonEntry;
  /** The lesson that the student had last. */
  isLast: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A lesson, a marketing card or a stage test. */
export const EntryRow = ({ entry, isLast, onLayout }: Props) => (
  <LongPageRow onLayout={onLayout} style={styles.row}>
    {isLesson(entry) ? (
      <LessonCard isLast={isLast} lesson={entry} />
    ) : isCard(entry) ? (
      <Advert card={entry} />
    ) : (
      <StageTest test={entry} />
    )}
  </LongPageRow>
);

function Advert({ card }: { card: MarketingCard }) {
  const { ensureSignedIn } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  return (
    <JumpCard
      btnText={card.button_title}
      desc={card.subtitle}
      onClickBtn={() => ensureSignedIn() && openCard(card, listparams)}
      title={card.title}
    />
  );
}

const styles = StyleSheet.create({ row: { width: size(343) } });
