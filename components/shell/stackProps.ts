import type { ReactNode } from 'react';
import type { Route } from '../../core/navigation';

export interface StackProps {
  routes: Route[];
  canSwipeBack(route: Route): boolean;
  draw(route: Route): ReactNode;
}
