/** How the home page stands, and what follows from what happens to it. `useHomeFrame` says what has happened. */
import { isHoldingSight, placeArrival } from "./placeArrival";

interface Entry {
  name: string;
  Skeleton?: unknown;
}

export interface HomeFrame<Section extends Entry> {
  /** In the order in which they stand. */
  sections: readonly Section[];
  /** The page's one skeleton lies over everything. */
  isCovered: boolean;
  /** Those whose own skeleton keeps their place: they hadn't answered when the page's went. */
  outlined: readonly string[];
  /** Outlined, with nothing to show in the end: their place closes before the guest's eyes. */
  closing: readonly string[];
  /** They have yet to answer for the first time. */
  awaited: readonly string[];
  filled: readonly string[];
  isBeingRead: boolean;
}

/** Where everything lies, as the functions of `placeArrival.ts` take it. */
export type Places = readonly [
  heights: Readonly<Record<string, number>>,
  firstTop: number,
  sight: { top: number; bottom: number },
];

export type HomeEvent =
  | { type: "report"; name: string; isReady: boolean; hasContent: boolean }
  | { type: "waitedLongEnough" }
  | { type: "isBeingRead" }
  | { type: "left" }
  | { type: "closed"; name: string };

export function openHome<Section extends Entry>(sections: readonly Section[]): HomeFrame<Section> {
  const awaited = sections.map(({ name }) => name);
  return { sections, isCovered: true, outlined: [], closing: [], awaited, filled: [], isBeingRead: false };
}

const without = (names: readonly string[], name: string) =>
  names.includes(name) ? names.filter((other) => other !== name) : names;
const withName = (names: readonly string[], name: string) =>
  names.includes(name) ? names : [...names, name];

/** @param all the sections in the order in which they belong */
export function followHome<Section extends Entry>(
  frame: HomeFrame<Section>,
  event: HomeEvent,
  all: readonly Section[],
  places: Places,
): HomeFrame<Section> {
  switch (event.type) {
    case "report":
      return hear(frame, event, places);
    case "waitedLongEnough": {
      if (!frame.isCovered) return frame;
      const late = all.filter(({ name, Skeleton }) => Skeleton && frame.awaited.includes(name));
      return { ...frame, isCovered: false, outlined: late.map(({ name }) => name) };
    }
    case "isBeingRead":
      return { ...frame, isBeingRead: true };
    case "left": {
      // Next time everything stands where it belongs, unless the guest has scrolled and looks for what they saw.
      const [, , { top }] = places;
      const closed = frame.closing.reduce(dropOutline, frame);
      return { ...closed, isBeingRead: false, sections: top > 0 ? frame.sections : all };
    }
    case "closed":
      return frame.closing.includes(event.name) ? dropOutline(frame, event.name) : frame;
  }
}

function dropOutline<Section extends Entry>(frame: HomeFrame<Section>, name: string): HomeFrame<Section> {
  return { ...frame, outlined: without(frame.outlined, name), closing: without(frame.closing, name) };
}

function hear<Section extends Entry>(
  before: HomeFrame<Section>,
  { name, isReady, hasContent }: Extract<HomeEvent, { type: "report" }>,
  places: Places,
): HomeFrame<Section> {
  const awaited = isReady ? without(before.awaited, name) : before.awaited;
  const frame: HomeFrame<Section> = {
    ...before,
    awaited,
    isCovered: before.isCovered && awaited.length > 0,
    filled: hasContent ? withName(before.filled, name) : without(before.filled, name),
  };
  if (frame.outlined.includes(name)) {
    if (hasContent) return dropOutline(frame, name);
    if (!isReady) return { ...frame, closing: without(frame.closing, name) };
    return isHoldingSight(frame.sections, name, ...places)
      ? { ...frame, closing: withName(frame.closing, name) }
      : dropOutline(frame, name);
  }
  const isArriving = hasContent && !before.filled.includes(name);
  if (!isArriving || !frame.isBeingRead) return frame;
  return { ...frame, sections: placeArrival(frame.sections, name, ...places) };
}
