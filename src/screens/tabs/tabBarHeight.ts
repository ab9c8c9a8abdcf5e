/** Of the tab bar's content; the safe area comes on top. */
export const TAB_BAR_HEIGHT = 50;

/** What the bar covers of a tab's screen, which reaches down to the device's edge. */
export function totalTabBarHeight(bottomInset: number): number {
  return TAB_BAR_HEIGHT + bottomInset + 4;
}
