/*
 * Draws students' questions with their answers as cards that open the thread, each with a button
 * to keep and one to like it. The list works on its own copy of the answers. A tap on a mark goes
 * to the server through `toggleMark`; the fields it gives back climb through `onChange` into that
 * copy, and the card is drawn again from there. The array from the screen is never altered, and a
 * new one replaces the copy.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { currencyDate } from '../../../core/dates';
import { navigate, type RouteParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { SharedAnswer } from '../../../services/threads';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { QuestionText } from '../QuestionText';
import { filled } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { countText, isMarked, type Mark, toggleMark } from './toggleMark';

interface TestAnswerListViewProps {
  /**
   * Compared by identity, so the screen should pass the same array on each redraw: an equal but
   * newly built one drops the marks changed here.
   */
  answers: readonly SharedAnswer[];
  /** Leaves out some of them, until the page shows them again. */
  isShown?: (answer: SharedAnswer) => boolean;
  /**
   * Without it the cards take the day colours, and the answer text has size 12.
   */
  setup?: QuestionViewProps['setup'];
  /** Where the page of answers stands, for who asks further. */
  localIndexData?: RouteParams['AnswerDetail']['localIndexData'];
}

/** Students' questions with the teachers' answers, to like and to keep. */
export function TestAnswerListView({ answers, isShown = () => true, ...card }: TestAnswerListViewProps) {
  // What the student changed, until the screen brings another list.
  const [shown, setShown] = useState({ answers, list: answers });
  // Setting state while rendering makes React start this component over before it draws the
  // children, so cards of the old list don't flash up. The second pass finds the arrays equal and
  // goes on.
  if (shown.answers !== answers) setShown({ answers, list: answers });
  // Works from the latest state, not from the list of this render, so replies for two cards that
  // arrive close together are both kept.
  const change = (id: SharedAnswer['id'], fields: Partial<SharedAnswer>) =>
    setShown((now) => ({
      ...now,
      list: now.list.map((answer) => (answer.id === id ? { ...answer, ...fields } : answer)),
    }));
  // The filter is applied when drawing and not to the copy, so an answer that is hidden and shown
  // again keeps its changed marks. The key ties a button's sending state to its answer, even when
  // cards before it vanish.
  return (
    <View style={styles.list}>
      {shown.list.filter(isShown).map((answer) => (
        <AnswerCard {...card} answer={answer} key={answer.id} onChange={(fields) => change(answer.id, fields)} />
      ))}
    </View>
  );
}

interface AnswerCardProps extends Pick<TestAnswerListViewProps, 'setup' | 'localIndexData'> {
  answer: SharedAnswer;
  /**
   * Takes only the fields that changed; the list merges them over the answer with the same id.
   */
  onChange(fields: Partial<SharedAnswer>): void;
}

function AnswerCard({ answer, setup, localIndexData, onChange }: AnswerCardProps) {
  const isOwn = useSelector((state) => sameId(answer.user_id, state.app.user.id));
  // The answer is white at night, so its card is dark.
  const palette = setup?.nightPattern ? night : colors;
  const { id, question_desc, answer_desc, answer_images, answer_time, user_id } = answer;
  const open = () =>
    dispatch(navigate('AnswerDetail', { id, type: 'testAnswer', localIndexData, testQid: null, userIdType: user_id }));
  // The footer stands outside the press area, so a tap on a mark doesn't open the thread.
  // `answer_images` is one string of addresses parted by commas; it is checked first because
  // splitting an empty string would still give one picture without an address.
  return (
    <View style={[styles.card, { backgroundColor: palette.panel }]}>
      <PressArea accessibilityLabel={question_desc} onPress={open} style={styles.thread}>
        <Label numberOfLines={2} style={[styles.question, { color: palette.text }]}>
          {question_desc}
        </Label>
        <QuestionText color={palette.text} fontSize={setup?.fontSize ?? 12} html={answer_desc} />
        {filled(answer_images) && (
          <View style={styles.pictures}>
            {answer_images.split(',').map((address) => (
              <Image key={address} source={{ uri: address }} style={styles.picture} />
            ))}
          </View>
        )}
      </PressArea>
      <View style={styles.footer}>
        <Label style={styles.small}>{currencyDate(answer_time, 8)}</Label>
        {isOwn && <Label style={[styles.small, styles.own]}>我的答疑</Label>}
        <View style={styles.marks}>
          <MarkButton answer={answer} mark="collect" onChange={onChange} />
          <MarkButton answer={answer} mark="likes" onChange={onChange} />
        </View>
      </View>
    </View>
  );
}

const looks = {
  collect: {
    name: '收藏',
    size: 18,
    on: 'a-appgaibantubiaoyihuifu_shoucang-xuanzhong',
    off: 'a-appgaibantubiaoyihuifu_shoucang-weixuanzhong',
  },
  likes: { name: '点赞', size: 16, on: 'dianzan1', off: 'dianzan' },
} as const;

function MarkButton({ answer, mark, onChange }: Pick<AnswerCardProps, 'answer' | 'onChange'> & { mark: Mark }) {
  // A second tap while the first is on its way would count twice here and once on the server.
  const [isSending, setSending] = useState(false);
  const look = looks[mark];
  // Read from the answer and not from the tap, so the icon turns only after the server has agreed.
  const isOn = isMarked(answer, mark);
  // `toggleMark` catches a failed request, tells the student and gives undefined, so the button is
  // freed then too and nothing is counted. On success, an unkept answer with the count 98 yields
  // `collect` '1' and `collect_count` 99.
  async function toggle() {
    setSending(true);
    const fields = await toggleMark(answer, mark);
    setSending(false);
    if (fields) onChange(fields);
  }
  return (
    <PressArea
      accessibilityLabel={look.name}
      accessibilityRole="checkbox"
      aria-checked={isOn}
      disabled={isSending}
      onPress={() => void toggle()}
      style={styles.mark}
    >
      <IconFont color={isOn ? '#FFC233' : colors.muted} name={isOn ? look.on : look.off} size={look.size} />
      <Label style={styles.small}>{countText(answer, mark)}</Label>
    </PressArea>
  );
}

/**
 * Three pictures fit in one row: 343 less 15 on both sides leaves 313, they take 300, and
 * `space-between` shares out the other 13. A fourth wraps to the next row.
 */
const styles = StyleSheet.create({
  list: { gap: size(16), alignItems: 'center' },
  card: {
    width: size(343),
    borderRadius: size(12),
    paddingHorizontal: size(15),
    paddingTop: size(15),
  },
  thread: { gap: size(8) },
  question: { fontSize: font(16), fontWeight: 'bold' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: size(8) },
  picture: { width: size(100), height: size(100), borderRadius: size(8) },
  footer: { minHeight: size(44), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  marks: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  mark: {
    minWidth: 48,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: size(4),
  },
  small: { fontSize: font(12), color: '#BFBFBF' },
  own: { color: colors.brand },
});
