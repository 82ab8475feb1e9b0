import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedTab } from '../../../components/MarkedTab';
import { BackButton, HeaderBar } from '../../../components/shell/StackHeader';
import { colors, font } from '../../../components/theme';
import { replace, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { Note } from '../../../services/notes';
import { NotePages } from './NotePages';

const tabs = [
  [0, '题目笔记'],
  [1, '知识点笔记'],
] as const;

const showQuestion = ({ id, qid = '', source_id }: Note) =>
  dispatch(replace('NoteAnalysisDetails', { testQid: qid, noteId: id, sourceId: source_id }));
const showPoint = ({ id, knowledge_id = '' }: Note) =>
  dispatch(replace('KnowledgePointView', { testQid: id, knowledgeId: knowledge_id, sourcePage: 'knowledgeNote' }));

/** The user's notes on questions and on knowledge points. */
export function MyNotesDetails() {
  const { typeInx } = useParams<'MyNotesDetails'>();
  const [tab, setTab] = useState<0 | 1>(Number(typeInx) === 1 ? 1 : 0);

  return (
    <View style={styles.page}>
      <HeaderBar>
        <BackButton backSize={14} />
        {tabs.map(([index, name]) => (
          <MarkedTab
            isChosen={index === tab}
            key={name}
            name={name}
            nameStyle={styles.name}
            onPress={() => setTab(index)}
          />
        ))}
      </HeaderBar>
      <NotePages kind={tab === 1 ? 2 : 1} onOpen={tab === 1 ? showPoint : showQuestion} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  name: { fontSize: font(16) },
});
