import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { knowledgePoints, type Question } from '../../../components/question/rules';
import { colors, font, night, size } from '../../../components/theme';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { showToast, tellFailure } from '../../../core/messages';
import { useVisit } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import { getState } from '../../../core/store';
import { myErrorGetKnowledgeDetail } from '../../../services/mistakes';
import type { KnowledgePoint } from '../../../services/notes';
import { KnowledgeSheet } from './KnowledgeSheet';

const tellNoDetail = tellFailure('数据请求失败---msg--', '数据请求失败--err--');

async function detailOf(knowledgeId: string, isWanted: () => boolean): Promise<KnowledgePoint | undefined> {
  const { user, currentMajor } = getState().app;
  try {
    const asked = { subId: currentMajor.subjectId ?? '', userId: user.id ?? '', knowledgeId };
    const reply = await myErrorGetKnowledgeDetail(asked);
    if (succeeded(reply) && reply.data) return reply.data;
    if (isWanted()) tellNoDetail(reply);
  } catch (error) {
    if (isWanted()) tellNoDetail(undefined, error);
  }
}

/** The question's knowledge points, the one under which it stands in colour; a tap tells more about one. */
export function KnowledgePoints({ question, isNight }: { question: Question; isNight: boolean }) {
  const palette = isNight ? night : colors;
  const [detail, setDetail] = useState<KnowledgePoint>();
  const [isWaiting, setWaiting] = useState(false);
  useWaitingSign(isWaiting);
  const visit = useVisit();
  /** On a slow line, only the text of the point that was tapped last is still wanted. */
  const newestTap = useRef<object>(undefined);

  async function open(id: string | undefined) {
    const tap = {};
    newestTap.current = tap;
    setWaiting(!!id);
    if (!id) return showToast({ msg: '暂无知识点详情！' });
    const isStillHere = visit();
    const isWanted = () => newestTap.current === tap && isStillHere();
    const found = await detailOf(id, isWanted);
    if (newestTap.current === tap) setWaiting(false);
    if (isWanted()) setDetail(found);
  }

  return (
    <View style={styles.chips}>
      {knowledgePoints(question).map(({ name, id, current }) => (
        <PressArea
          aria-selected={current}
          hitSlop={reach(size(26))}
          key={id ?? name}
          onPress={() => open(id)}
          style={[styles.chip, { backgroundColor: current ? currentChip[isNight ? 1 : 0] : palette.chip }]}
        >
          <Label numberOfLines={1} style={[styles.name, { color: current ? palette.brand : palette.chipText }]}>
            {name}
          </Label>
        </PressArea>
      ))}
      <KnowledgeSheet detail={detail} onClose={() => setDetail(undefined)} />
    </View>
  );
}

const currentChip = ['#E4FBF5', night.brandSoft];
const styles = StyleSheet.create({
  chips: { width: size(345), alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: size(8) },
  chip: {
    maxWidth: '100%',
    height: size(26),
    marginBottom: size(8),
    paddingHorizontal: size(10),
    borderRadius: size(13),
    justifyContent: 'center',
  },
  name: { fontSize: font(12) },
});
