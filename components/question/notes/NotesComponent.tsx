import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast, tellFailure } from '../../../core/messages';
import { NoteSheet } from '../../dialogs/NoteSheet';
import { IconFont } from '../../IconFont';
import type { IconName } from '../../iconNames';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { useHeldForm } from '../../writing/useHeldForm';
import { useWriting } from '../../writing/useWriting';
import { HeadedCard } from '../analysis/HeadedCard';
import type { QuestionViewProps } from '../viewProps';
import { DeleteNoteDialog } from './DeleteNoteDialog';
import { deleteNote, type NoteSubject, saveNote } from './savedNotes';

interface NotesComponentProps extends NoteSubject, Pick<QuestionViewProps, 'setup'> {
  note: string | null | undefined;
  /** Called once the server has saved the note, or with null once it has deleted it. */
  onNote(note: string | null): void;
  framed?: boolean;
}

/** A record of its own for each time a window is opened. */
interface Opened {
  window: 'sheet' | 'deletion';
}

const onFailure = tellFailure('提交失败--');

const action = (icon: IconName, text: string, color: string, onPress: () => void) => (
  <PressArea onPress={onPress} style={styles.action}>
    <IconFont color={color} name={icon} size={14} />
    <Label style={[styles.actionText, { color }]}>{text}</Label>
  </PressArea>
);

/** The student's note on a question or a knowledge point. */
export function NotesComponent({ note, onNote, framed, setup, ...subject }: NotesComponentProps) {
  const [open, setOpen] = useState<Opened>();
  const writing = useWriting('note');
  const about = `${subject.source ? 'question' : 'point'} ${subject.relationId}`;
  const { form, isSending, send, clear } = useHeldForm(writing, { about, text: '' });
  const palette = setup.nightPattern ? night : colors;
  const close = () => setOpen(undefined);

  /** What the school has taken holds; the window that asked for it closes, and no other one. */
  const done = (note: string | null) => {
    onNote(note);
    setOpen((now) => (now === open ? undefined : now));
  };

  function save(text: string) {
    if (!text) {
      close();
      return showToast({ msg: '请填写内容！' });
    }
    void send(() => saveNote(subject, text), {
      fields: { text },
      onFailure,
      onDone() {
        done(text);
        showToast({ msg: '笔记添加成功！' });
      },
    });
  }

  const remove = () => writing.send(() => deleteNote(subject), { onFailure, onDone: () => done(null) });

  return (
    <>
      {note ? (
        <View style={[styles.note, framed && styles.frame]}>
          <View style={styles.heading}>
            {framed && <View style={styles.bar} />}
            <Label style={[styles.title, { color: palette.text }]}>{subject.source ? '笔记' : '知识点笔记'}</Label>
            {action('yijianfankui', '修改', colors.brand, () => setOpen({ window: 'sheet' }))}
            {action('san-shanchu', '删除', colors.alert, () => setOpen({ window: 'deletion' }))}
          </View>
          <Label style={[styles.text, { color: framed ? colors.brand : palette.text }]}>{note}</Label>
        </View>
      ) : (
        <HeadedCard
          aside={
            <PressArea onPress={() => setOpen({ window: 'sheet' })} style={styles.action}>
              <Label style={[styles.actionText, styles.add]}>+ 添加笔记</Label>
            </PressArea>
          }
          setup={setup}
          title="笔记:"
        >
          <View style={[styles.strip, { backgroundColor: palette.strip }]}>
            <Label style={styles.none}>暂无笔记</Label>
          </View>
        </HeadedCard>
      )}
      {open?.window === 'sheet' && (
        <NoteSheet
          maxLength={300}
          placeholder="请输入内容（不超过300字）"
          isSaving={writing.isSending || isSending}
          note={form.text || (note ?? '')}
          onCancel={() => {
            close();
            // What is on its way may still come back.
            if (!isSending) clear();
          }}
          onSave={save}
          title={subject.source ? '题目笔记' : '知识点笔记'}
        />
      )}
      <DeleteNoteDialog
        isDeleting={writing.isSending}
        onCancel={close}
        onConfirm={remove}
        visible={open?.window === 'deletion'}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: { width: size(343), alignSelf: 'center' },
  frame: { padding: size(15), borderWidth: 1, borderColor: colors.brand, borderRadius: 8 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 2, height: 10, marginRight: size(6), backgroundColor: colors.brand },
  title: { flex: 1, fontSize: font(16), fontWeight: 'bold' },
  action: { minWidth: 40, minHeight: 40, marginLeft: size(12), flexDirection: 'row', alignItems: 'center', gap: 4 },
  actionText: { fontSize: font(14) },
  add: { color: colors.brand },
  text: { fontSize: font(14), lineHeight: 25 },
  strip: { height: size(40), borderRadius: size(4), alignItems: 'center', justifyContent: 'center' },
  none: { fontSize: font(14), color: colors.textFaint },
});
