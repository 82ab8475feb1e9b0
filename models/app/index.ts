import type { Model } from '../../core/store/types';
import { articleEffects } from './articles';
import { updateImg } from './avatar';
import { catalogueEffects } from './catalogue';
import { initialState } from './initialState';
import { majorEffects } from './major';
import { readingEffects } from './reading';
import { signInEffects } from './signIn';

/** What the whole client shares: the sign-in, the major and subject, and what tab pages and articles show. */
export const appModel: Model<'app'> = {
  name: 'app',
  initialState,
  effects: {
    ...signInEffects,
    ...majorEffects,
    ...catalogueEffects,
    ...articleEffects,
    ...readingEffects,
    updateImg,
  },
};
