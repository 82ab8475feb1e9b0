import { isAnswered, isRight } from './answering';
import { isAnyOne } from './kinds';
import type { GroupSettings, Question } from './types';
import { filled } from './values';

/** What a cell of the answer card tells of its question. */
export type CellState = 'current' | 'right' | 'wrong' | 'answered' | 'open';

/** `marked`: the card shows right and wrong instead of whether there is an answer. */
export function cellState(question: Question, currentKey: number, marked: boolean): CellState {
  if (question.key === currentKey) return 'current';
  if (!isAnswered(question)) return 'open';
  if (!marked) return 'answered';
  return isRight(question) ? 'right' : 'wrong';
}

/** How the questions of a group score, as the answer card explains it. */
export function ruleText(group: GroupSettings): string {
  switch (Number(group.testtype)) {
    case 1:
    case 3:
      return filled(group.deduct)
        ? `选对得分，选错倒扣${group.buckle ?? ''}分，本类题目最低得分不低于0分`
        : '选择正确得分，错选、不选不得分';
    case 2:
    case 4:
      if (filled(group.multy_option))
        return '若干个正确答案，全选对得满分，少选且至少选对两个选项得相应比例分值，多选、错选、不选的选项不得分';
      if (filled(group.single_option))
        return '1-4个正确答案，全部选对得满分，少选得相应比例分值，多选、错选、不选的题目不得分';
      if (filled(group.sw_single_option))
        return '若干个正确答案，全部选对得满分，少选得相应比例分值，多选、错选、不选的选项不得分';
      return '全部选对得分，多选、少选、错选、不选均不得分';
    default:
      return isAnyOne(group)
        ? '任选一小题作答，多答只按第一题计分'
        : '填写答案后，再进行主观评分，最终会将主观评分计入总分内';
  }
}
