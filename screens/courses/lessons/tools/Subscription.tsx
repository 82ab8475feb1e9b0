import { useState } from 'react';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { PublicCourseIndexShare } from '../../../../components/live/PublicCourseIndexShare';
import { colors } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { useWaitingSign } from '../../../../components/useWaitingSign';
import { showToast } from '../../../../core/messages';
import { useParams } from '../../../../core/navigation';
import { getState } from '../../../../core/store';
import { stageSubscribeSubscribe, stageSubscribeUnsubscribe } from '../../../../services/courses';
import { HeaderButton } from './HeaderButton';

const done = '您已订阅精讲导学的全部直播课程，在每个章节开播前30分钟进行公众号信息提醒！';

interface Props {
  isSubscribed: boolean;
  onChange: () => void;
}

/** The bell that reminds of the live lessons of a stage. Where it needs the school's WeChat account, it shows its code. */
export function Subscription({ isSubscribed, onChange }: Props) {
  const { stageid } = useParams<'Livelist'>();
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const [code, setCode] = useState<string | null>(null);
  const [opened, setOpened] = useState<'code' | 'done'>();
  const close = () => setOpened(undefined);

  const subscribe = () => {
    const { user, currentMajor } = getState().app;
    const asked = { id: user.id, stage_id: stageid, major_id: currentMajor.majorId };
    void submit(() => stageSubscribeSubscribe(asked), {
      onFailure: null,
      onDone(data) {
        if (!data?.qr_url) onChange();
      },
      leadOn(data) {
        if (data?.qr_url) setCode(data.qr_url);
        setOpened(data?.qr_url ? 'code' : 'done');
      },
    });
  };
  const unsubscribe = () =>
    void submit(() => stageSubscribeUnsubscribe({ id: getState().app.user.id, stage_id: stageid }), {
      onFailure: null,
      onDone: onChange,
      leadOn: () => showToast({ msg: '您已取消订阅!' }),
    });

  return (
    <>
      {isSubscribed ? (
        <HeaderButton color={colors.brand} icon="yidingyue" name="取消订阅" onPress={unsubscribe} />
      ) : (
        <HeaderButton icon="dingyue" name="订阅" onPress={subscribe} />
      )}
      <TipsModel
        confirmText="确定"
        content={done}
        imgIcon="test"
        isOpened={opened === 'done'}
        onClose={close}
        title="订阅信息"
      />
      <PublicCourseIndexShare
        closeReservationPop={close}
        isReservationStatus={opened === 'code'}
        pageType="courseList"
        reservationInfo={code}
      />
    </>
  );
}
