import { showToast } from '../../../core/messages';
import { answerQueue } from '../../../models/answerQueue';
import { studentOf } from '../studentOf';
import type { Answering } from './createAnswering';

/** Tells a student who leaves his practice that the answers are saved, once the school has taken them all. */
export async function tellSaved({ list }: Answering, msg: string | undefined | false) {
  const isSaved = await answerQueue.saveAll(studentOf(list.current()));
  if (isSaved && msg) showToast({ msg });
}
