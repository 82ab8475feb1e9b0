import { registerRoutes } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { returnToCourse } from './returnToCourse';

registerRoutes(['StudyReportView']);
jest.mock('../../../services/tikuReading');

test.each(['SVipIndex', 'StudyReportView'] as const)('who came from %s goes back there once', (opener) => {
  startAnew();
  dispatch({ type: 'app/updateState', payload: { courseIndexPageName: opener } });
  expect(returnToCourse()).toBe(true);
  expect([route().name, route().tab]).toContain(opener);
  expect(getState().app.courseIndexPageName).toBeNull();
  expect(returnToCourse()).toBe(false);
});
