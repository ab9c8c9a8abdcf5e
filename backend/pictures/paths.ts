/** Which scene a picture's path asks for. Every path of a picture gets one, so that no card ever stays empty. */
import { pick } from "../hotels/random";
import { Drawing } from "./drawing";
import { moodOf, type Hour, type Mood } from "./mood";
import { shuttle, town } from "./scenes/cities";
import { daybed, facade, garden, pool, terrace } from "./scenes/outdoors";
import { bathroom, bedroom, lobby } from "./scenes/rooms";
import { bar, breakfast, gym, restaurant, spa } from "./scenes/tables";

interface Scene {
  draw: (pen: Drawing, mood: Mood) => void;
  hours: Hour["name"][];
}

const DAY: Hour["name"][] = ["morning", "noon", "golden"];
const ANY: Hour["name"][] = ["morning", "noon", "golden", "dusk"];
const LATE: Hour["name"][] = ["golden", "dusk", "dusk"];

const room = (kind: string): Scene => ({ draw: (pen, mood) => bedroom(pen, mood, kind), hours: DAY });

const SCENES: Record<string, Scene> = {
  "room-classic": room("classic"),
  "room-superior": room("superior"),
  "room-deluxe": room("deluxe"),
  "room-family": room("family"),
  "room-suite": room("suite"),
  suite: room("suite"),
  bathroom: { draw: bathroom, hours: DAY },
  lobby: { draw: lobby, hours: ANY },
  facade: { draw: facade, hours: ANY },
  pool: { draw: (pen, mood) => pool(pen, mood, "garden"), hours: DAY },
  "rooftop-pool": { draw: (pen, mood) => pool(pen, mood, "rooftop"), hours: DAY },
  rooftop: { draw: terrace, hours: LATE },
  garden: { draw: garden, hours: DAY },
  breakfast: { draw: breakfast, hours: DAY },
  restaurant: { draw: restaurant, hours: DAY },
  bar: { draw: bar, hours: LATE },
  spa: { draw: spa, hours: DAY },
  gym: { draw: gym, hours: DAY },
  cabana: { draw: daybed, hours: ["noon", "golden"] },
  sunbed: { draw: daybed, hours: ["morning", "noon"] },
  shuttle: { draw: shuttle, hours: DAY },
};

const HOTEL_SCENES = Object.keys(SCENES).filter((name) => name !== "shuttle");

/** Pictures of the home page, of add-ons and of e-cards, by a word in their file name. */
const BY_WORD: [word: RegExp, scene: string][] = [
  [/romance|love|decoration|suite|vday/, "suite"],
  [/best-rated|premium|parking|bike/, "facade"],
  [/best-pool|swimming|beach/, "pool"],
  [/best-deal.*asia/, "rooftop-pool"],
  [/best-deal|happy-hour/, "rooftop"],
  [/4-5-star|relax/, "lobby"],
  [/family|bed/, "room-family"],
  [/most-booked|traveler|check-out|check-in/, "room-deluxe"],
  [/shuttle|airport/, "shuttle"],
  [/\bspa\b|massage|sauna|hammam|jacuzzi/, "spa"],
  [/yoga/, "gym"],
  [/bath/, "bathroom"],
  [/breakfast|snack|tea|coffee|soft/, "breakfast"],
  [/lunch|dinner|menu|food/, "restaurant"],
  [/champagne|sparkling|wine|drink|beverage/, "bar"],
  [/flower|pet/, "garden"],
  // E-cards, which have numbers for names.
  [/^7/, "pool"],
  [/^8/, "breakfast"],
  [/^9/, "rooftop"],
];

/** The drawing for "/hotels/12/room-classic.jpg", "/addons/spa.jpg", "/cities/paris.jpg" and their like. */
export function sceneOf(path: string): Drawing {
  const [folder, ...rest] = path
    .replace(/^\//, "")
    .replace(/\.\w+$/, "")
    .split("/");
  const file = rest.at(-1) ?? folder!;
  const pen = new Drawing();
  if (folder === "cities") {
    town(pen, moodOf(file, "town", ["golden", "dusk", "morning"]), file);
    return pen;
  }
  const hotel = folder === "hotels" ? rest[0]! : path;
  const name = file.replace(/-\d+$/, "");
  const scene =
    SCENES[name] ?? SCENES[BY_WORD.find(([word]) => word.test(file))?.[1] ?? pick(HOTEL_SCENES, path)]!;
  scene.draw(pen, moodOf(hotel, file, scene.hours));
  return pen;
}
