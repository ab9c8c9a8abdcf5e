/** What makes two pictures of one scene differ: the hour, the colours of the house, and chance. */
import { between, happens, hash, pick, wholeBetween } from "../hotels/random";

/** The light outside. */
export interface Hour {
  name: "morning" | "noon" | "golden" | "dusk";
  sky: [top: string, middle: string, horizon: string];
  sun: string;
  /** Distant buildings and hills. */
  far: string;
  near: string;
  /** A tint over everything in daylight. */
  light: string;
  isDark: boolean;
}

export const HOURS: Hour[] = [
  {
    name: "morning",
    sky: ["#8fc7e8", "#c9e4ef", "#fdeedb"],
    sun: "#fff6df",
    far: "#b3c8d6",
    near: "#8fa9ba",
    light: "#fff3dc",
    isDark: false,
  },
  {
    name: "noon",
    sky: ["#4fa3dc", "#92cdee", "#dff1f7"],
    sun: "#ffffff",
    far: "#a9c4d2",
    near: "#7f9fb1",
    light: "#ffffff",
    isDark: false,
  },
  {
    name: "golden",
    sky: ["#7fa6cf", "#f6c79a", "#ffe2ae"],
    sun: "#fff1c9",
    far: "#c99f8f",
    near: "#9c7568",
    light: "#ffdfa8",
    isDark: false,
  },
  {
    name: "dusk",
    sky: ["#37427f", "#a8689a", "#ff9e7a"],
    sun: "#ffd0a0",
    far: "#5d5285",
    near: "#3f3a69",
    light: "#f9b9a0",
    isDark: true,
  },
];

/** Colours of a house's rooms. */
export interface House {
  wall: string;
  panel: string;
  wood: string;
  floor: string;
  textile: string;
  accent: string;
  metal: string;
  green: string;
}

// prettier-ignore
export const HOUSES: House[] = [
  { wall: "#efe6da", panel: "#e0d2c0", wood: "#a8764c", floor: "#c79a6b", textile: "#4f6d7a", accent: "#dd8a54", metal: "#c9a25d", green: "#5f8b62" },
  { wall: "#dfe6dd", panel: "#c5d2c3", wood: "#8a6443", floor: "#b88e63", textile: "#54795f", accent: "#e3b04b", metal: "#b8965a", green: "#3f7a58" },
  { wall: "#2f3e55", panel: "#263349", wood: "#8f5f3e", floor: "#a77a52", textile: "#c98b4b", accent: "#e8c08a", metal: "#d8b169", green: "#4d8566" },
  { wall: "#f1dcd2", panel: "#e5c5b8", wood: "#9d6a4d", floor: "#c99b78", textile: "#b2595f", accent: "#35606e", metal: "#cda06a", green: "#6c9270" },
  { wall: "#ebe7e3", panel: "#d8d1ca", wood: "#5c4638", floor: "#8f7360", textile: "#3b3f4c", accent: "#c2563f", metal: "#9a9a9a", green: "#52785a" },
  { wall: "#d9e4ea", panel: "#bfd0da", wood: "#b58b62", floor: "#d3b38c", textile: "#2f5d86", accent: "#f0b6a0", metal: "#c8a96b", green: "#5d9373" },
  { wall: "#3f4a45", panel: "#343d39", wood: "#a5764e", floor: "#8d6647", textile: "#d9c8a9", accent: "#c97b4a", metal: "#d1a967", green: "#7ba37c" },
  { wall: "#e9ddec", panel: "#d3c1da", wood: "#936a55", floor: "#b8917a", textile: "#6b5591", accent: "#e59a6f", metal: "#c9a77a", green: "#6a9a80" },
];

/** Repeatable chance for one picture; `house` and `hour` hold for all pictures of a hotel's inside and outside. */
export interface Mood {
  hour: Hour;
  house: House;
  pick: <Item>(items: readonly Item[], what: string) => Item;
  between: (from: number, to: number, what: string) => number;
  whole: (from: number, to: number, what: string) => number;
  happens: (share: number, what: string) => boolean;
}

export function moodOf(hotel: string, scene: string, hours: Hour["name"][]): Mood {
  const seed = `${hotel}/${scene}`;
  const name = pick(hours, "hour", seed);
  return {
    hour: HOURS.find((hour) => hour.name === name)!,
    house: HOUSES[hash("house", hotel) % HOUSES.length]!,
    pick: (items, what) => pick(items, what, seed),
    between: (from, to, what) => between(from, to, what, seed),
    whole: (from, to, what) => wholeBetween(from, to, what, seed),
    happens: (share, what) => happens(share, what, seed),
  };
}
