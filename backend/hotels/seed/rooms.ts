import { happens, pick, shuffled, wholeBetween } from "../random";

export type RoomKind = "classic" | "superior" | "deluxe" | "family" | "suite";

export interface Room {
  kind: RoomKind;
  /** Message ids. */
  bedding: string;
  view: string | null;
  /** Square metres. */
  surface: number;
  adults: number;
  children: number;
  /** Against the simplest room. */
  price: number;
  balcony: boolean;
  /** Ids of room equipment. */
  amenities: number[];
}

const ROOMS: Record<
  RoomKind,
  Pick<Room, "surface" | "adults" | "children" | "price"> & { beddings: string[] }
> = {
  classic: {
    surface: 15,
    adults: 2,
    children: 0,
    price: 1,
    beddings: ["double", "double", "twin_singles", "twin_double"],
  },
  superior: {
    surface: 20,
    adults: 2,
    children: 0,
    price: 1.2,
    beddings: ["double_queen", "double", "twin_double"],
  },
  deluxe: {
    surface: 27,
    adults: 2,
    children: 1,
    price: 1.45,
    beddings: ["double_king", "double_king", "double_queen"],
  },
  family: { surface: 32, adults: 4, children: 2, price: 1.6, beddings: ["twin_doubles", "twin_two_queens"] },
  suite: { surface: 44, adults: 3, children: 2, price: 2.1, beddings: ["double_king"] },
};

const KINDS_BY_STARS: RoomKind[][] = [
  ["classic"],
  ["classic"],
  ["classic", "superior"],
  ["classic", "superior", "family"],
  ["classic", "superior", "deluxe", "family"],
  ["superior", "deluxe", "suite"],
];

const VIEWS = ["city", "courtyard", "garden", "skyline", "alley", "park"];
/** Wi-Fi, television, shower, hair dryer, towels: every room has them. */
const ALWAYS = [36, 8, 12, 13, 19];
const BETTER = [3, 32, 7, 41, 17, 45, 26, 5, 73];
const BEST = [4, 67, 20, 63, 75, 42, 79, 47];

export function roomsOf(hotelId: number, stars: number): Room[] {
  return KINDS_BY_STARS[stars]!.map((kind, index): Room => {
    const { beddings, surface, ...rest } = ROOMS[kind];
    const seed = [hotelId, kind];
    const isBig = kind === "deluxe" || kind === "suite";
    const amenities = [
      ...ALWAYS,
      ...shuffled(BETTER, "better", ...seed).slice(0, 1 + stars + index),
      ...shuffled(BEST, "best", ...seed).slice(0, Math.max(0, stars - 2 + index)),
      ...((isBig && happens(0.6, "big bath", ...seed)) || happens(0.15, "bath", ...seed) ? [11] : []),
      ...(isBig && happens(0.35, "jacuzzi", ...seed) ? [39] : []),
      ...(kind === "family" ? [76] : []),
      ...(happens(0.12, "kitchen", ...seed) ? [16, 40, 78] : []),
      ...(happens(0.15, "accessible", ...seed) ? [38] : []),
    ];
    return {
      kind,
      ...rest,
      surface: surface + wholeBetween(-2, 6, "surface", ...seed),
      bedding: `room.bedding.${pick(beddings, "bedding", ...seed)}`,
      view: happens(0.25, "no view", ...seed) ? null : `room.view.${pick(VIEWS, "view", ...seed)}`,
      balcony: isBig && happens(0.4, "balcony", ...seed),
      amenities,
    };
  });
}
