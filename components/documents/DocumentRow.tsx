import { StyleSheet, View } from 'react-native';
import type { DocumentFile } from '../../services/documents';
import type { Id } from '../../services/records';
import { Gradient } from '../Gradient';
import { Label } from '../Label';
import { Spinner } from '../loading/Spinner';
import { PressArea, reach } from '../PressArea';
import { colors, font, size } from '../theme';
import { useArrival, useCopy } from './documentCopies';

interface ControlProps {
  text: '下载' | '查看';
  /** Was pressed, and the school has not answered yet. */
  isWaiting?: boolean;
  onPress: () => void;
}

const pillColors = { 下载: ['#829FF6', '#638AFF'], 查看: colors.gradient } as const;

const Pill = ({ text, isWaiting, onPress }: ControlProps) => (
  <PressArea aria-busy={isWaiting} hitSlop={reach(size(26))} onPress={onPress} style={isWaiting && styles.waiting}>
    <Gradient colors={pillColors[text]} style={styles.pill}>
      <Label style={styles.pillText}>{text}</Label>
    </Gradient>
  </PressArea>
);

const ArrivingPill = () => (
  <View style={[styles.pill, styles.greyPill]}>
    <Label style={styles.pillText}>下载中</Label>
  </View>
);

const TextButton = ({ text, isWaiting, onPress }: ControlProps) => (
  <PressArea aria-busy={isWaiting} onPress={onPress} style={[styles.textButton, isWaiting && styles.waiting]}>
    <Label style={styles.buttonText}>{text}</Label>
  </PressArea>
);

const ArrivingSign = () => <Spinner says="下载中" />;

/** What the school says of a document. */
const told = ({ file_type, file_size }: DocumentFile, colon: string) => [
  ...(file_type ? [`格式${colon}${file_type}`] : []),
  ...(file_size ? [`大小${colon}${file_size}M`] : []),
];

const looks = {
  pills: {
    details: (file: DocumentFile) => told(file, '：'),
    Control: Pill,
    Arriving: ArrivingPill,
  },
  texts: {
    details: (file: DocumentFile) => [told(file, ': ').join('    ')],
    Control: TextButton,
    Arriving: ArrivingSign,
  },
};

interface DocumentRowProps {
  file: DocumentFile;
  majorId: Id | null;
  categoryId: Id;
  look: keyof typeof looks;
  /** The school is being asked whether it may be downloaded. */
  isAsked?: boolean;
  onDownload: () => void;
  /** Gets the absolute path of the copy on the phone. */
  onOpen: (path: string) => void;
}

/** A document that can be downloaded, and read once it is on the phone. */
export function DocumentRow({ file, majorId, categoryId, look, isAsked, onDownload, onOpen }: DocumentRowProps) {
  const place = { majorId, categoryId, id: file.id };
  const copy = useCopy(place);
  const arrival = useArrival(place);
  const { details, Control, Arriving } = looks[look];
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {file.file_name}
        </Label>
        <View style={styles.details}>
          {details(file).map((detail) => (
            <Label key={detail} style={styles.detail}>
              {detail}
            </Label>
          ))}
        </View>
      </View>
      {arrival?.percent !== undefined ? (
        <View style={styles.arriving}>
          <Arriving />
          <View accessibilityRole="progressbar" accessible aria-valuenow={arrival.percent} style={styles.track}>
            <View style={[styles.bar, { width: `${arrival.percent}%` }]} />
          </View>
        </View>
      ) : copy ? (
        <Control onPress={() => onOpen(copy)} text="查看" />
      ) : (
        <Control isWaiting={isAsked || !!arrival} onPress={onDownload} text="下载" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: size(62), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(14), color: colors.text },
  details: { flexDirection: 'row', gap: size(16) },
  detail: { fontSize: font(12), color: colors.textFaint },
  arriving: { minWidth: size(48), alignItems: 'center', gap: size(6) },
  track: { width: size(35), height: 3, borderRadius: 2, backgroundColor: colors.line, overflow: 'hidden' },
  bar: { height: '100%', backgroundColor: '#00E295' },
  waiting: { opacity: 0.4 },
  pill: {
    width: size(60),
    height: size(26),
    borderRadius: size(13),
    alignItems: 'center',
    justifyContent: 'center',
  },
  greyPill: { backgroundColor: colors.textFaintest },
  pillText: { fontSize: font(12), color: '#FFFFFF' },
  textButton: { minWidth: size(48), minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: font(14), color: colors.brand },
});
