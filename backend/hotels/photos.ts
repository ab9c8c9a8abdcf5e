/** Paths of the back end's photos: the scene and the hotel stand in the path. */
import type { PhotoDTO } from "@/api/schemas/values";

import { shuffled } from "./random";
import type { DaypassKind, Hotel } from "./seed/hotels";
import type { Room } from "./seed/rooms";

const SCENES_BY_AMENITY: [scene: string, amenities: number[]][] = [
  ["pool", [33, 34]],
  ["rooftop-pool", [2982]],
  ["spa", [35, 2951, 2952, 41]],
  ["rooftop", [2981, 18]],
  ["breakfast", [2992]],
  ["restaurant", [14]],
  ["bar", [15]],
  ["gym", [38]],
  ["garden", [19]],
];

const SCENE_EQUIPMENT: Record<string, string> = {
  pool: "pool",
  "rooftop-pool": "pool",
  spa: "spa",
  gym: "fitness",
};

/** Name and address can be read across these, as they can't across a breakfast. */
const BEST_SCENES = ["pool", "rooftop-pool", "spa", "rooftop"];

/** What the hotel has to show, the façade, a room or its best side first. */
function scenesOf(hotel: Hotel): string[] {
  const has = (ids: number[]) => ids.some((id) => hotel.amenities.includes(id));
  const special = SCENES_BY_AMENITY.filter(([, ids]) => has(ids)).map(([scene]) => scene);
  const rooms = hotel.rooms.map(({ kind }) => `room-${kind}`);
  const best = special.find((scene) => BEST_SCENES.includes(scene)) ?? rooms[0]!;
  const first = shuffled(["facade", rooms[0]!, best], "first photo", hotel.id)[0]!;
  const others = [
    rooms[0]!,
    ...special.slice(0, 2),
    "facade",
    "bathroom",
    ...rooms.slice(1),
    ...special.slice(2),
    "lobby",
  ];
  return [first, ...others.filter((scene) => scene !== first)];
}

export const picture = (hotel: Pick<Hotel, "id">, scene: string): string =>
  `/hotels/${hotel.id}/${scene}.jpg`;

export function photosOf(hotel: Hotel): PhotoDTO[] {
  return scenesOf(hotel)
    .slice(0, hotel.photoCount)
    .map((scene, position) => ({
      normal: picture(hotel, scene),
      isMain: position === 0,
      assets: scene.startsWith("room-") ? [{ name: scene.slice(5) }] : [],
      offers: [],
      position,
      tags: [{ name: scene }],
      equipments: SCENE_EQUIPMENT[scene] ? [{ name: SCENE_EQUIPMENT[scene] }] : [],
      types: [scene.startsWith("room-") ? "room" : "hotel"],
      isDayPassMain: scene.endsWith("pool"),
    }));
}

/** The same photos, rooms first. */
export function sortedPhotosOf(hotel: Hotel): PhotoDTO[] {
  const isRoom = ({ types }: PhotoDTO) => (types.includes("room") ? 0 : 1);
  return photosOf(hotel).sort((a, b) => isRoom(a) - isRoom(b) || a.position - b.position);
}

export const roomPhotos = (hotel: Hotel, room: Room): string[] =>
  [`room-${room.kind}`, "bathroom", `room-${room.kind}-2`].map((scene) => picture(hotel, scene));

const DAYPASS_SCENES: Record<DaypassKind, string[]> = {
  daypool: ["pool", "pool-2"],
  spapass: ["spa", "spa-2"],
  cabana: ["cabana"],
  sunbed: ["sunbed", "pool"],
};
export const daypassPhotos = (hotel: Hotel, kind: DaypassKind): string[] =>
  DAYPASS_SCENES[kind].map((scene) => picture(hotel, scene));
