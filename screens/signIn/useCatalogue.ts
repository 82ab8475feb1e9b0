import { useEffect } from 'react';
import { succeeded } from '../../core/requests';
import { dispatch, useSelector } from '../../core/store';
import { GetCollegesWithMajors } from '../../services/majors';
import { type Catalogue, type Level, type ShapedCollege, shapeColleges } from './colleges';

const pause = 3000;

/** The colleges with their majors, fetched once a run; nothing until they have come, which is asked for again and again. */
export function useCatalogue(): Catalogue | undefined {
  const { status, majorData, modalData } = useSelector((state) => state.app.formatMajorInfo);
  useEffect(() => {
    if (status) return;
    let timer: ReturnType<typeof setTimeout>;
    let gone = false;
    async function ask() {
      const reply = await GetCollegesWithMajors().catch(() => undefined);
      if (gone) return;
      const { colleges, levels } = shapeColleges((succeeded(reply) && reply.data) || []);
      if (colleges.length > 0) {
        const formatMajorInfo = { status: true, majorData: colleges, modalData: levels };
        dispatch({ type: 'app/updateState', payload: { formatMajorInfo } });
      } else {
        console.log('获取专业失败');
        timer = setTimeout(ask, pause);
      }
    }
    void ask();
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, [status]);
  return status ? { colleges: majorData as ShapedCollege[], levels: modalData as Level[] } : undefined;
}
