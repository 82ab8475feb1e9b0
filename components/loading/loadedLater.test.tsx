import { act, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Label } from '../Label';
import { loadedLater } from './loadedLater';

class Guard extends Component<{ children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override render = () => (this.state.failed ? <Label>failed</Label> : this.props.children);
}

test('what was loaded takes the place of the spare at once, and what failed is loaded by who draws it anew', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({ name }: { name: string }) => <Label>{name} loaded</Label>);
  load.mockRejectedValueOnce(new Error('no network'));
  const Page = loadedLater(load, ({ name }) => <Label>{name} waits</Label>);
  const draw = (name: string) => render(<Page name={name} />, { wrapper: Guard });

  await draw('first');
  await act(async () => {});
  screen.getByText('failed');
  await draw('second');
  await act(async () => {});
  screen.getByText('second loaded');
  await draw('third');
  screen.getByText('third loaded');
  expect(load).toHaveBeenCalledTimes(2);
});
