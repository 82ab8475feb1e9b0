import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { DeleteNoteDialog } from '../../../components/question/notes/DeleteNoteDialog';
import { colors, font, size } from '../../../components/theme';
import { useObservable } from '../../../core/observable';
import type { Note } from '../../../services/tikuReading';
import { NoteCard } from './NoteCard';
import { hasMore, type NoteList } from './noteList';

/** The notes of one tab. */
export function NotePages({ list, onOpen }: { list: NoteList; onOpen(note: Note): void }) {
  const held = useObservable(list.held);
  const [chosen, setChosen] = useState<Note>();
  const [isDeleting, setDeleting] = useState(false);
  if (!(held.total > 0)) return held.isLoading ? <Loading /> : <DefContents msg="暂无笔记" />;

  async function remove() {
    if (!chosen) return;
    setDeleting(true);
    if (await list.remove(chosen)) setChosen(undefined);
    setDeleting(false);
  }

  return (
    <>
      <FlatList
        contentContainerStyle={styles.content}
        data={held.notes}
        keyExtractor={({ id }) => String(id)}
        ListFooterComponent={
          held.isLoading ? (
            <View style={styles.more}>
              <ActivityIndicator color={colors.textFaint} size="small" />
              <Label style={styles.text}>正在加载...</Label>
            </View>
          ) : hasMore(held) ? (
            <PressArea onPress={list.more} style={styles.more}>
              <Label style={styles.text}>加载更多...</Label>
            </PressArea>
          ) : undefined
        }
        ListHeaderComponent={<Label style={styles.text}>共{held.total}条笔记</Label>}
        renderItem={({ item }) => <NoteCard note={item} onDelete={() => setChosen(item)} onOpen={() => onOpen(item)} />}
      />
      <DeleteNoteDialog
        isDeleting={isDeleting}
        onCancel={() => setChosen(undefined)}
        onConfirm={remove}
        visible={!!chosen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: size(15), gap: size(12) },
  more: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(8) },
  text: { fontSize: font(14), color: colors.textFaint },
});
