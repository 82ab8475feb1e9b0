import type { ComponentType } from 'react';
import type { RouteName, RouteParams } from '../../core/navigation';

/** How the shell shows a route. */
export interface RouteRecord {
  /** Gives the screen when the route is first opened. */
  load?: () => Promise<ComponentType>;
  /** The screen itself, where it comes with the client because it is drawn first. */
  screen?: ComponentType;
  /** The header's title, or where the opener's parameters hold it. */
  title?: string | ((params: Record<string, unknown>) => string);
  /** "centred": the quieter title of some pages; "own": the screen draws its top area itself. */
  header?: 'centred' | 'own';
  /** The screen draws down to the phone's lower edge and keeps its content off the bar there by itself. */
  foot?: 'own';
  /** The screen's colour, where it is not `colors.page`: the space that the shell keeps free below it has the same. */
  background?: string;
  /** Where an iPhone's swipe from the screen's edge does not leave it: false, or what its parameters say. */
  swipeBack?: false | ((params: Record<string, unknown>) => boolean);
}

/** Whether an iPhone's swipe leaves the route. */
export function canSwipeBack({ swipeBack }: RouteRecord = {}, params: object = {}) {
  return typeof swipeBack === 'function' ? swipeBack({ ...params }) : swipeBack !== false;
}

export type RouteTable = { [N in RouteName]?: RouteRecord };

export interface TabRecord {
  label: string;
  /** The tab's pictures: selected and not. */
  icons: [number, number];
}

/** A title taken from a parameter of the route. */
export const titleOf =
  <N extends RouteName>(name: keyof NonNullable<RouteParams[N]>) =>
  (params: Record<string, unknown>) =>
    String(params[name as string] ?? '');
