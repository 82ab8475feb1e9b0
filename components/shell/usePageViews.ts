import { useEffect } from 'react';
import { trackPage } from '../../core/analytics';
import { getActiveRoute, type PageTitle } from '../../core/navigation';
import { getState, useSelector } from '../../core/store';

/** Tells analytics of each page that comes to the front, where its opener has given it a title. */
export function usePageViews() {
  const key = useSelector((state) => getActiveRoute(state.router)?.key);
  useEffect(() => {
    const route = getActiveRoute(getState().router);
    const title = route?.key === key && (route?.params?.sensorsdataparams as PageTitle | undefined);
    if (title) trackPage(title);
  }, [key]);
}
