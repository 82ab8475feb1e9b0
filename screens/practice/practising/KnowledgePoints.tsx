import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { knowledgePoints, type Question } from '../../../components/question/rules';
import { colors, font, size } from '../../../components/theme';
import { showToast } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { getState } from '../../../core/store';
import { myErrorGetKnowledgeDetail } from '../../../services/tikuReading';
import { KnowledgeSheet, type PointDetail } from './KnowledgeSheet';

async function detailOf(knowledgeId: string | undefined): Promise<PointDetail | undefined> {
  if (!knowledgeId) {
    showToast({ msg: '暂无知识点详情！' });
    return;
  }
  const { user, currentMajor } = getState().app;
  try {
    const asked = { subId: currentMajor.subjectId ?? '', userId: user.id ?? '', knowledgeId };
    const reply = await myErrorGetKnowledgeDetail(asked);
    if (succeeded(reply) && reply.data) return reply.data as PointDetail;
    showToast({ msg: `数据请求失败---msg--${reply?.msg ?? ''}` });
  } catch (error) {
    showToast({ msg: `数据请求失败--err--${error instanceof Error ? error.message : error}` });
  }
}

/** The question's knowledge points, the one under which it stands in colour; a tap tells more about one. */
export function KnowledgePoints({ question }: { question: Question }) {
  const [detail, setDetail] = useState<PointDetail>();
  return (
    <View style={styles.chips}>
      {knowledgePoints(question).map(({ name, id, current }) => (
        <PressArea
          hitSlop={reach(size(26))}
          key={id ?? name}
          onPress={() => detailOf(id).then(setDetail)}
          style={[styles.chip, current && styles.currentChip]}
        >
          <Label numberOfLines={1} style={[styles.name, current && styles.currentName]}>
            {name}
          </Label>
        </PressArea>
      ))}
      <KnowledgeSheet detail={detail} onClose={() => setDetail(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { width: size(345), alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: size(8) },
  chip: {
    maxWidth: '100%',
    height: size(26),
    marginBottom: size(8),
    paddingHorizontal: size(10),
    borderRadius: size(13),
    backgroundColor: '#EEEEEE',
    justifyContent: 'center',
  },
  currentChip: { backgroundColor: '#E4FBF5' },
  name: { fontSize: font(12), color: colors.textFaint },
  currentName: { color: colors.brand },
});
