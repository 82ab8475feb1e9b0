import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { back, navigate } from '../core/navigation';
import { dispatch } from '../core/store';
import { network } from '../platform/network';
import { RemotePicture } from './RemotePicture';
import { TestPage } from './testPage';

test('a lost picture is fetched again once for each return of the network or the student', async () => {
  const listeners = new Set<() => void>();
  jest.spyOn(network, 'onReturn').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const comeBack = () => act(async () => [...listeners].forEach((listener) => void listener()));
  await act(async () => dispatch(navigate('UserInfo')));
  await render(
    <TestPage>
      <RemotePicture source={{ uri: 'banner.png' }} testID="banner" />
    </TestPage>,
  );
  // Drawn anew, it is another one.
  let drawn = screen.getByTestId('banner');
  const isFetchedAgain = () => {
    const before = drawn;
    drawn = screen.getByTestId('banner');
    return drawn !== before;
  };

  await comeBack();
  expect(isFetchedAgain()).toBe(false);
  await fireEvent(drawn, 'error');
  expect(isFetchedAgain()).toBe(false);
  await comeBack();
  expect(isFetchedAgain()).toBe(true);

  // Lost while the student looks at another page.
  await act(async () => dispatch(navigate('Detail')));
  await fireEvent(drawn, 'error');
  expect(isFetchedAgain()).toBe(false);
  await act(async () => dispatch(back()));
  expect(isFetchedAgain()).toBe(true);
});
