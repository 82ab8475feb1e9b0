import { StyleSheet, View } from 'react-native';
import { showToast, tellFailure } from '../../core/messages';
import { routerNavigateLogin } from '../../core/pages';
import { dispatch, getState } from '../../core/store';
import { isVisitor } from '../../models/app/rights';
import { sameId } from '../../models/ids';
import type { Poll, PollOption } from '../../services/articles';
import { Card } from '../Card';
import { Label } from '../Label';
import type { OnFailure } from '../loading/useLoaded';
import { PressArea, reach } from '../PressArea';
import { colors, font, size } from '../theme';
import { useSubmission } from '../useSubmission';
import { type BodyProps, mostLines, Opening } from './bodies';

/** In a list, more options than these are cut to the first three. */
const most = 4;

/** How wide an option's bar is, in units of the design. */
export const calculateProgress = ({ total_choose_count }: Poll, { choose_count }: PollOption) =>
  Number(total_choose_count) > 0 ? (327 * Number(choose_count ?? 0)) / Number(total_choose_count) : 0;

const tellNotCounted: OnFailure = (reply, error) =>
  error === undefined ? showToast({ msg: '数据异常，投票失败' }) : tellFailure('投票失败，')(reply, error);

/** A question to the readers: a tap on an option votes, once; then each shows its votes. */
export function ArticlePoll({ item, onOpen }: BodyProps) {
  const poll = item.options;
  const isCut = !!onOpen && !!poll && poll.items.length > most;
  const look = isCut ? cutLook : wholeLook;
  const { isSending, submit } = useSubmission();
  function vote({ id, info_id }: PollOption) {
    if (isVisitor(getState().app.user)) return void routerNavigateLogin();
    const payload = { info_id: info_id ?? item.info_id, option_id: id };
    void submit(() => dispatch({ type: 'app/setStatistics', payload }), { onFailure: tellNotCounted });
  }
  return (
    <Card color={colors.card} radius={size(8)} style={styles.poll}>
      <Opening onOpen={onOpen}>
        <Label numberOfLines={onOpen && mostLines} style={styles.text}>
          {item.content}
        </Label>
      </Opening>
      {poll?.items.slice(0, isCut ? 3 : undefined).map((option) => {
        const isChosen = sameId(option.id, poll.choose_option_id);
        const press = isCut || poll.choose_status ? onOpen : () => vote(option);
        const width = size(calculateProgress(poll, option));
        // White can be read on the bar alone.
        const isCovered = size(12) + font(12) * option.option_content.length <= width;
        return (
          <PressArea
            aria-selected={!!poll.choose_status && isChosen}
            disabled={!press}
            hitSlop={reach(size(30))}
            key={option.id}
            onPress={press}
            style={[styles.option, !poll.choose_status && styles.open, isSending && styles.busy]}
          >
            {poll.choose_status ? (
              <>
                <View style={[styles.bar, { width }, isChosen ? look.chosenBar : look.bar]} />
                <Label
                  numberOfLines={1}
                  style={[styles.name, isChosen ? (isCovered ? look : wholeLook).chosen : look.other]}
                >
                  {option.option_content}
                </Label>
                <Label style={styles.count}>
                  {option.choose_count ?? 0}
                  {!isCut && '票'}
                </Label>
              </>
            ) : (
              <Label numberOfLines={1} style={styles.openName}>
                {option.option_content}
              </Label>
            )}
          </PressArea>
        );
      })}
      {isCut && (
        <PressArea
          accessibilityLabel="查看更多选项"
          hitSlop={reach(size(30))}
          onPress={onOpen}
          style={[styles.option, styles.open]}
        >
          <Label style={styles.more}>{'> 查看更多选项'}</Label>
        </PressArea>
      )}
      <Label style={styles.total}>已有{poll?.total_choose_count ?? 0}人参与</Label>
    </Card>
  );
}

const styles = StyleSheet.create({
  poll: { paddingHorizontal: size(16), gap: size(10) },
  text: { fontSize: font(14), lineHeight: size(22), color: colors.text },
  option: {
    width: size(311),
    height: size(30),
    paddingHorizontal: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(15),
    overflow: 'hidden',
  },
  open: { justifyContent: 'center', backgroundColor: colors.strip },
  busy: { opacity: 0.5 },
  openName: { fontSize: font(12), color: colors.text },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  name: { flex: 1, fontSize: font(12) },
  count: { fontSize: font(12), color: colors.textSoft },
  more: { fontSize: font(12), color: colors.textFaint },
  total: { fontSize: font(12), color: colors.textFaint },
});

const cutLook = StyleSheet.create({
  bar: { backgroundColor: '#E5FAF5' },
  chosenBar: { backgroundColor: colors.brand },
  other: { color: colors.brand },
  chosen: { color: '#FFFFFF' },
});

const wholeLook = StyleSheet.create({
  bar: { backgroundColor: '#DDDDDD' },
  chosenBar: { backgroundColor: '#E4FBF5' },
  other: { color: colors.text },
  chosen: { color: colors.text },
});
