import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { ListFoot } from '../../../components/loading/ListFoot';
import { usePages } from '../../../components/loading/usePages';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { DeleteNoteDialog } from '../../../components/question/notes/DeleteNoteDialog';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { tellFailure } from '../../../core/messages';
import type { Note } from '../../../services/notes';
import { NoteCard } from './NoteCard';
import { askForNotes, deleteNote, type NoteKind, notePages } from './noteList';

/** The notes of one kind. */
export function NotePages({ kind, onOpen }: { kind: NoteKind; onOpen(note: Note): void }) {
  const notes = usePages((page) => askForNotes(kind, page), [kind], notePages);
  const [chosen, setChosen] = useState<Note>();
  const { isSending, submit } = useSubmission();
  const remove = (note: Note) =>
    submit(() => deleteNote(kind, note), {
      onFailure: tellFailure('提交失败--'),
      onDone() {
        notes.remove(note.id);
        setChosen((now) => (now === note ? undefined : now));
      },
    });

  return (
    <>
      <WhenLoaded empty={<DefContents msg="暂无笔记" />} loaded={notes.loaded}>
        {(entries) => (
          <SpacedList
            contentContainerStyle={styles.content}
            data={entries}
            keyExtractor={({ id }) => String(id)}
            ListFooterComponent={<ListFoot list={notes} />}
            ListHeaderComponent={<Label style={styles.text}>共{notes.data?.total_count}条笔记</Label>}
            renderItem={({ item }) => (
              <NoteCard note={item} onDelete={() => setChosen(item)} onOpen={() => onOpen(item)} />
            )}
            space={size(12)}
          />
        )}
      </WhenLoaded>
      <DeleteNoteDialog
        isDeleting={isSending}
        onCancel={() => setChosen(undefined)}
        onConfirm={() => chosen && void remove(chosen)}
        visible={!!chosen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: size(15), paddingBottom: size(40) },
  text: { fontSize: font(14), color: colors.textFaint },
});
