import { push } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import type { DetailParams } from './forms/params';

/** Stands where a user without a phone number would show an account. */
export const noAccount = '1*********8';

export const openForm = (header: string, fromRouter?: DetailParams['fromRouter']) =>
  dispatch(push('Detail', { header, account: getState().app.user.user_phone || noAccount, fromRouter }));
