import type { EffectsOf } from '../../core/store/types';
import { GetAllTestType, GetCollegesWithMajors } from '../../services/majors';
import { loadInto } from '../load';
import { strictlySucceeded } from '../replies';

const load = loadInto('app');

const loadColleges = load(
  () => GetCollegesWithMajors(),
  (data) => (data ? { AllMajorInfo: data } : console.log('获取专业失败')),
  strictlySucceeded,
);

/** The lists behind every choice of a major and every question. */
export const catalogueEffects = {
  async getCollegesWithMajors(_, tools) {
    const reply = await loadColleges(undefined, tools);
    if (strictlySucceeded(reply)) tools.put({ type: 'app/getAllTestTypeData' });
    return reply;
  },

  getAllTestTypeData: load(
    () => GetAllTestType(),
    (data) =>
      data ? { AllTestTypeData: data.alias, AllTestErrorTag: data.error_tag } : console.log('获取全局试题类型失败'),
    strictlySucceeded,
  ),
} satisfies Partial<EffectsOf<'app'>>;
