/** Of the window's height, for the picture at its top. */
export function getHeaderShare(windowHeight: number): number {
  if (windowHeight < 700) return 0.2;
  if (windowHeight < 750) return 0.23;
  if (windowHeight < 780) return 0.25;
  if (windowHeight < 800) return 0.27;
  return 0.35;
}
