import { back } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { EndOfTestModal } from '../../dialogs/TestModals';
import { TipsModel } from '../../dialogs/TipsModel';
import type { TimedTest } from './useTimedTest';

/** Asks whether to hand in and, after that has failed, whether to leave without it. */
export const HandInDialogs = ({
  isAsking,
  isSending,
  canGoBack,
  isLeaving,
  prospect,
  ask,
  checkAgain,
  handIn,
  stay,
  endlessQuestion,
}: TimedTest) => (
  <>
    {endlessQuestion ? (
      <TipsModel
        cancelText={isSending ? '正在交卷' : '立即交卷'}
        confirmText="继续答题"
        content={endlessQuestion}
        imgIcon="test"
        isOpened={isAsking}
        isShowBorderCancelBtn
        isShowConfirmBtn={canGoBack}
        onCancel={() => !isSending && void handIn()}
        onClose={canGoBack ? checkAgain : undefined}
        title="交卷提醒"
      />
    ) : (
      <EndOfTestModal
        isSubmit={isSending}
        modalVisible={isAsking}
        testModalClose={canGoBack ? checkAgain : undefined}
        testModalConfirm={() => void handIn()}
      />
    )}
    <TipsModel
      cancelText="再次交卷"
      confirmText="直接离开"
      content={prospect}
      isOpened={isLeaving}
      isShowCancelBtn={canGoBack}
      onCancel={async () => (await stay()) && ask()}
      onClose={canGoBack ? () => void stay() : undefined}
      onConfirm={() => dispatch(back())}
    />
  </>
);
