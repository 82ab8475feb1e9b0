import { ScrollView, StyleSheet, View } from 'react-native';
import { Sheet } from '../../../components/dialogs/Sheet';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { QuestionText } from '../../../components/question/QuestionText';
import { colors, font, size } from '../../../components/theme';
import type { KnowledgePoint } from '../../../services/notes';

/** What a knowledge point is about, and where it comes from. */
export function KnowledgeSheet({ detail, onClose }: { detail: KnowledgePoint | undefined; onClose(): void }) {
  const [number, chapter] = detail?.chapter_name.split(' ') ?? [];
  return (
    <Sheet onBack={onClose} onOutside={onClose} style={styles.sheet} visible={!!detail}>
      <View style={styles.head}>
        <Label accessibilityRole="header" numberOfLines={1} style={styles.name}>
          {detail?.knowledge_name}
        </Label>
        <PressArea accessibilityLabel="关闭" onPress={onClose} style={styles.close}>
          <IconFont color={colors.textFaint} name="chahao" size={16} />
        </PressArea>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Label style={styles.text}>知识点出处：</Label>
        <Label style={styles.text}>
          <Label style={styles.number}>{number}</Label>
          {`  ${chapter ?? ''}`}
        </Label>
        <Label style={styles.text}>内容描述：</Label>
        <QuestionText color={colors.text} fontSize={14} html={detail?.knowledge_desc} />
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '60%' },
  head: {
    height: size(50),
    paddingLeft: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  content: { padding: size(16), gap: size(10) },
  text: { fontSize: font(14), color: colors.text },
  number: { color: colors.textFaint },
});
