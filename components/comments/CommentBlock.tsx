import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast, tellFailure } from '../../core/messages';
import { routerNavigateLogin } from '../../core/pages';
import { succeeded } from '../../core/requests/succeeded';
import { getState, useSelector } from '../../core/store';
import { isSignedIn } from '../../models/app/rights';
import { type ReaderComment, saveInfoComment } from '../../services/articles';
import type { Id } from '../../services/records';
import { DefContents } from '../defaultPages';
import { NoteSheet } from '../dialogs/NoteSheet';
import { Label } from '../Label';
import { Spinner } from '../loading/Spinner';
import { colors, font, size } from '../theme';
import { useArrived, useHeldForm } from '../writing/useHeldForm';
import { useWriting } from '../writing/useWriting';
import { CommentRow } from './CommentRow';
import { WriteBox } from './WriteBox';

export interface CommentHandle {
  /** Opens the sheet, or the sign-in. */
  write(): void;
}

interface CommentBlockProps {
  /** What is commented on. */
  infoId: Id;
  /** Of documents; articles have none. */
  source?: 'download';
  comments: readonly ReaderComment[];
  /** Stands below the last comment. */
  foot?: ReactNode;
  /** The school has a new comment. */
  onWritten(): void;
  ref?: Ref<CommentHandle>;
}

/** What identifies a comment: not all of them have an id. */
export const commentKey = ({ id, comment_id, create_time, nick_name, comment_content }: ReaderComment) =>
  id || comment_id || `${create_time}-${nick_name}-${comment_content}`;

/**
 * What readers have written, and the sheet in which the student adds to it. A list around it needs
 * `keyboardShouldPersistTaps`: a phone would take the first tap in the sheet to close the keyboard.
 */
export function CommentBlock({ infoId, source, comments, foot, onWritten, ref }: CommentBlockProps) {
  const [isOpen, setOpen] = useState(false);
  const about = `${source ?? 'article'} ${infoId}`;
  const { form, isSending, send } = useHeldForm(useWriting('comment'), { about, text: '' });
  const name = useSelector(({ app }) => app.user.user_nicename);
  const own = comments.filter(({ nick_name }) => nick_name === name);
  useArrived(
    'comment',
    own.map(({ comment_content }) => comment_content),
  );
  const write = () => (isSignedIn(getState().app) ? setOpen(true) : void routerNavigateLogin());
  useImperativeHandle(ref, () => ({ write }));

  function add(content: string) {
    setOpen(false);
    if (!content) return showToast({ msg: '评论内容不能为空！' });
    const { id = '', user_nicename = '', image_icon = '' } = getState().app.user;
    const writer = { customer_id: id, nick_name: user_nicename, image_icon };
    const ask = () => saveInfoComment({ info_id: infoId, content, ...writer, ...(source && { source }) });
    void send(ask, {
      fields: { text: content },
      isDone: (reply) => succeeded(reply) && !!reply.data,
      onUnanswered: onWritten,
      onFailure: tellFailure('添加评论失败-'),
      onDone() {
        showToast({ msg: '添加评论成功！' });
        onWritten();
      },
    });
  }

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Label accessibilityRole="header" style={styles.title}>
          全部评论
        </Label>
        {isSending && <Spinner says="正在提交" />}
        <WriteBox onPress={write} />
      </View>
      {comments.length > 0 ? (
        <>
          {comments.map((comment) => (
            <CommentRow comment={comment} key={commentKey(comment)} />
          ))}
          {foot}
        </>
      ) : (
        <View style={styles.empty}>
          <DefContents msg="去留下你的评论吧！" type="sc" />
        </View>
      )}
      <NoteSheet
        height={263}
        isSaving={isSending}
        onCancel={() => setOpen(false)}
        note={form.text}
        onSave={add}
        placeholder="请输入内容"
        title="评论"
        visible={isOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: size(16), paddingBottom: size(16), backgroundColor: colors.card },
  heading: { height: size(56), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  empty: { paddingBottom: size(40) },
});
