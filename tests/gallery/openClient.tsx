import { useEffect, useState } from 'react';
import { RootNavigator } from '../../components/shell/RootNavigator';
import { reset } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { routes } from '../../screens/routes';
import { tabs } from '../../screens/tabs';

/** The client itself on its tabs, with a new visitor signed in at the local school; `open` goes on from there. */
export function OpenClient({ open }: { open(): unknown }) {
  const [isReady, setReady] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it starts once
  useEffect(() => {
    void dispatch({ type: 'app/visitorLogin' }).then(async () => {
      const { currentMajor } = getState().app;
      const subject = { majorId: 11, subjectId: 31, subjectName: '中级会计实务' };
      dispatch({ type: 'app/updateState', payload: { currentMajor: { ...currentMajor, ...subject } } });
      dispatch(reset('HomeNavigator'));
      await open();
      setReady(true);
    });
  }, []);
  return isReady && <RootNavigator routes={routes} tabs={tabs} />;
}
