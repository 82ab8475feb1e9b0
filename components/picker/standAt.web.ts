import type { HostInstance } from 'react-native';

/** The browser draws every list at its top: moves the list of a wheel before anyone sees it. */
export function standAt(wheel: HostInstance | null, offset: number) {
  const parts = (wheel as unknown as HTMLElement | null)?.querySelectorAll('div') ?? [];
  const list = [...parts].find(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight);
  if (list) list.scrollTop = offset;
}
