import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { knowledgePoints, type Question } from '../../../components/question/rules';
import { colors, font, night, size } from '../../../components/theme';
import { showToast, tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { getState } from '../../../core/store';
import { myErrorGetKnowledgeDetail } from '../../../services/mistakes';
import type { KnowledgePoint } from '../../../services/notes';
import { KnowledgeSheet } from './KnowledgeSheet';

const tellNoDetail = tellFailure('数据请求失败---msg--', '数据请求失败--err--');

async function detailOf(knowledgeId: string | undefined): Promise<KnowledgePoint | undefined> {
  if (!knowledgeId) {
    showToast({ msg: '暂无知识点详情！' });
    return;
  }
  const { user, currentMajor } = getState().app;
  try {
    const asked = { subId: currentMajor.subjectId ?? '', userId: user.id ?? '', knowledgeId };
    const reply = await myErrorGetKnowledgeDetail(asked);
    if (succeeded(reply) && reply.data) return reply.data;
    tellNoDetail(reply);
  } catch (error) {
    tellNoDetail(undefined, error);
  }
}

/** The question's knowledge points, the one under which it stands in colour; a tap tells more about one. */
export function KnowledgePoints({ question, isNight }: { question: Question; isNight: boolean }) {
  const palette = isNight ? night : colors;
  const [detail, setDetail] = useState<KnowledgePoint>();
  return (
    <View style={styles.chips}>
      {knowledgePoints(question).map(({ name, id, current }) => (
        <PressArea
          hitSlop={reach(size(26))}
          key={id ?? name}
          onPress={() => detailOf(id).then(setDetail)}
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
