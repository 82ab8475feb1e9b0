import { useState } from 'react';
import { useExpiryReminder } from '../../../components/adverts/useExpiryReminder';
import { type Loaded, nothing, useLoaded } from '../../../components/loading/useLoaded';
import { useTabBasics } from '../../../components/useTabBasics';
import { useTabPress } from '../../../components/useTabPress';
import { useToday } from '../../../components/useToday';
import { dispatch, useSelector } from '../../../core/store';
import { getCourseStructure, getCourseYear } from '../../../services/courses';
import { getPublicCourseList } from '../../../services/publicLessons';
import type { Count } from '../../../services/records';

/** What was loaded last for the same key; it stands in while something else is loaded. */
function useFormer<T>({ state, data }: Loaded<T>, key: string) {
  const [former, setFormer] = useState<{ key: string; data: T }>();
  if (data !== undefined && (former?.data !== data || former.key !== key)) setFormer({ key, data });
  return data ?? (state === 'loading' && former?.key === key ? former.data : undefined);
}

/** The courses of the current subject, of the year that the student has chosen. */
function useCourses(presses: number) {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const place = { user_id: userId, major_id: majorId, subject_id: subjectId };
  const keys = Object.values(place);
  const key = JSON.stringify(keys);
  const visit = `${presses} ${key}`;
  const [choice, setChoice] = useState<{ visit: string; year: Count }>();

  const years = useLoaded(async () => (subjectId ? getCourseYear(place) : nothing()), keys, { onReturn: true });
  const yearList = years.data?.year_list ?? [];
  const isChosen = choice?.visit === visit && yearList.includes(choice.year);
  const [firstYear] = yearList;
  const year = isChosen ? choice.year : firstYear && (years.data?.current_year || firstYear);
  const structure = useLoaded(
    async () => (year ? getCourseStructure({ ...place, year_name: year }) : nothing()),
    [...keys, year],
    { onReturn: 'behindAnswers' },
  );
  const shown = useFormer(structure, key);
  return {
    /** Another subject or a press on the tab begins anew, with the first shifts. */
    visit,
    years,
    yearList,
    year,
    structure: { ...structure, data: shown },
    isLoading: [years, { ...structure, data: shown }].some(({ state, data }) => state === 'loading' && !data),
    chooseYear(chosen: Count) {
      if (chosen === year) structure.reload();
      setChoice({ visit, year: chosen });
    },
    reload() {
      years.reload();
      structure.reload();
    },
  };
}

/** Loads what the learning centre shows: for a user, major and subject, on a press on the tab, and on every return. */
export function useCentreData() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const [presses, setPresses] = useState(0);
  const courses = useCourses(presses);
  const [closedRecord, closeRecord] = useState<unknown>();

  const visit = [majorId, userId, presses];
  useTabBasics(visit);
  useExpiryReminder('课程首页', visit);
  const figures = [subjectId, userId, useToday()];
  useLoaded(() => dispatch({ type: 'courseList/getCourseIndexGetIndexStat' }), figures, { onReturn: 'behindAnswers' });
  useLoaded(() => dispatch({ type: 'tiku/getUserTaskPreGetTaskModelData' }), figures, { onReturn: 'behindAnswers' });
  const publicLessons = useLoaded(
    () =>
      getPublicCourseList({
        majorId,
        id: userId,
        limit: 5,
      }),
    [majorId, userId],
    { onReturn: true },
  );
  useTabPress((wasInFront) => {
    setPresses(presses + 1);
    void dispatch({ type: 'app/getUserUnreadStatus' });
    // Whoever comes from another page finds everything loaded anew in any case.
    if (wasInFront) courses.reload();
  });

  const { data } = courses.structure;
  return {
    presses,
    courses,
    publicLessons: {
      loaded: publicLessons,
      list: (publicLessons.data?.publicCourses ?? []).flatMap(({ course_list }) => course_list),
    },
    /** Comes back with whatever is loaded next. */
    record: data && data !== closedRecord && data.course_info.length > 0 ? data.view_record : undefined,
    closeRecord: () => closeRecord(data),
  };
}
