import { showToast } from '../../core/messages/toast';
import { type Reply, succeeded } from '../../core/requests';

/** Tells the student what has become of a test, where no report shows it. */
export const tellHandIn = (reply: Reply) =>
  showToast({ msg: succeeded(reply) ? '试卷已提交！' : `试卷提交失败${reply?.msg ?? ''}` });
