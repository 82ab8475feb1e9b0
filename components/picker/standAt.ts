import type { HostInstance } from 'react-native';

/** A phone draws a wheel at its place from the start. */
export function standAt(_wheel: HostInstance | null, _offset: number) {}
