/*
 * Draws one parcel as a card: its carrier and number, the receiving address, and the steps of its
 * trace. stagesOf sorts the steps into stages, newest first, and drops the empty ones. The first
 * group left is therefore the newest stage reached, and its index 0 is what turns its steps green.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { copyLink as copy } from '../../../../components/share/share';
import { colors, font, size } from '../../../../components/theme';
import type { LogisticsStep, LogisticsTrace } from '../../../../services/afterSales';
import { stagesOf } from './stages';

/**
 * Used when the caller has no trace, as when OrderLogistics finds no parcel at the chosen place.
 * The card then says 正在出库 and lists no steps. As a parameter default it replaces undefined but not
 * null.
 */
const noTrace: LogisticsTrace = { logisticsTraceDetailList: [] };

/** Who carries a parcel, where it goes, and what has happened to it; the newest stage is green. */
export function ParcelCard({ trace = noTrace }: { trace?: LogisticsTrace }) {
  // Without a mailNo the whole first row gives way to 正在出库, so a carrier's name alone is not
  // shown.
  const { mailNo, logisticsCompanyName, address, logisticsTraceDetailList } = trace;
  // Steps with TRANSPORT, ACCEPT, TRANSPORT become two groups, both TRANSPORT steps and then
  // ACCEPT, so both TRANSPORT steps are green. Within a stage the steps keep the order they came
  // in, and a step whose status is not in the list of stages is not drawn.
  const stages = stagesOf(logisticsTraceDetailList);
  return (
    <View style={styles.card}>
      {mailNo ? (
        <View style={styles.row}>
          <Label style={styles.carrier}>{logisticsCompanyName}</Label>
          <Label numberOfLines={1} style={styles.number}>
            {mailNo}
          </Label>
          <PressArea hitSlop={14} onPress={() => void copy(mailNo)}>
            <Label style={styles.copy}>复制</Label>
          </PressArea>
        </View>
      ) : (
        <Label style={styles.waiting}>正在出库</Label>
      )}
      <View style={styles.address}>
        <View style={styles.badge}>
          <Label style={styles.badgeText}>收</Label>
        </View>
        <Label style={styles.addressText}>
          {'[收货地址]  '}
          {address}
        </Label>
      </View>
      {stages.flatMap((steps, stage) =>
        steps.map((step) => (
          <Step isNewest={stage === 0} key={`${step.logisticsStatus} ${step.time} ${step.desc}`} step={step} />
        )),
      )}
    </View>
  );
}

/**
 * The row stretches the track to the height of the texts. Their bottom padding counts towards it,
 * so the line also runs through the gap before the next step.
 */
const Step = ({ step: { logisticsStatusCN, time, desc }, isNewest }: { step: LogisticsStep; isNewest: boolean }) => (
  <View style={styles.step}>
    <View style={styles.track}>
      <View style={[styles.dot, isNewest && styles.newest]} />
      <View style={styles.line} />
    </View>
    <View style={styles.texts}>
      <Label style={[styles.time, isNewest && styles.green]}>
        <Label style={styles.stage}>{logisticsStatusCN}</Label>
        {'   '}
        {time}
      </Label>
      <Label style={[styles.text, isNewest && styles.newestText]}>{desc}</Label>
    </View>
  </View>
);

/**
 * The paddingTop of track sets the dot beside the first line of text: before scaling, 5 and half
 * of the dot's 10 make 10, the middle of the line height of 20 in time.
 */
const styles = StyleSheet.create({
  card: { padding: size(16), borderRadius: size(8), backgroundColor: colors.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  carrier: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  number: { flex: 1, fontSize: font(14), color: colors.text },
  copy: { fontSize: font(14), color: colors.textFaint },
  waiting: { fontSize: font(16), fontWeight: 'bold', color: colors.brand },
  address: { marginTop: size(16), marginBottom: size(20), flexDirection: 'row', gap: size(10) },
  badge: {
    width: size(18),
    height: size(18),
    borderRadius: size(9),
    backgroundColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeText: { fontSize: font(11), color: '#FFFFFF' },
  addressText: { flex: 1, fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
  step: { flexDirection: 'row', gap: size(10) },
  track: { width: size(18), alignItems: 'center', paddingTop: font(5) },
  dot: { width: size(10), height: size(10), borderRadius: size(5), borderWidth: 1, borderColor: '#CCCCCC' },
  newest: { borderColor: colors.brand, backgroundColor: colors.brand },
  line: { flex: 1, width: 1, marginTop: size(4), backgroundColor: '#E5E5E5' },
  texts: { flex: 1, paddingBottom: size(18), gap: size(6) },
  time: { fontSize: font(13), lineHeight: font(20), color: colors.textFaint },
  stage: { fontSize: font(15), fontWeight: 'bold' },
  green: { color: colors.brand },
  text: { fontSize: font(13), lineHeight: font(19), color: colors.textFaint },
  newestText: { color: colors.text },
});
