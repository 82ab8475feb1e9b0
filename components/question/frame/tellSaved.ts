import { showToast } from '../../../core/messages';
import { answerQueue } from '../../../models/answerQueue';

/** Tells a student who leaves his practice that the answers are saved, once the school has taken them all. */
export async function tellSaved(msg: string | undefined | false) {
  const isSaved = await answerQueue.isSaved();
  if (isSaved && msg) showToast({ msg });
}
