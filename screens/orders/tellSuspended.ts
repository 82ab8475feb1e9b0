import { showToast } from '../../core/messages';

/** What an order allows rests while the student has suspended his studies. */
export const tellSuspended = () => showToast({ msg: '休学中，无法使用该功能！' });
