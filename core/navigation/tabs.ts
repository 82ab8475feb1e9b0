/** The tabs of `HomeNavigator`, in the order of the tab bar. */
export const tabNames = ['XueIndex', 'TiKuIndex', 'SVipIndex', 'ShoppingMall', 'MyCenterIndex'] as const;
export type TabName = (typeof tabNames)[number];

/** A tab's parameters: the screen may take over what a press on its tab does. */
export interface TabParams {
  navigatePress?: () => void;
  [name: string]: unknown;
}

declare module './types' {
  interface RouteParams extends Record<TabName, TabParams | undefined> {}
}
