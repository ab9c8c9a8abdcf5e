/** Small line icons, served as vector files to the app, which colours them itself. */
import { readFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** File names that the app asks for, and the drawing of the icon set that stands for each. */
// prettier-ignore
const ICONS: Record<string, string> = {
  // Add-ons and what comes with a booking
  food: "utensils", drinks: "martini", romance: "heart", activities: "star", services: "concierge-bell",
  breakfast: "croissant", lunch: "utensils", dinner: "utensils-crossed", "sweet-snack": "cookie", "afternoon-tea": "coffee",
  champagne: "wine", wine: "wine", "soft-drink": "cup-soda", "love-box": "gift", flowers: "flower-2", decoration: "sparkles",
  bath: "bath", spa: "leaf", massage: "hand-heart", yoga: "person-standing", bike: "bike", parking: "square-parking",
  "late-check-out": "clock", "early-check-in": "clock-3", shuttle: "bus", bed: "bed-single", pet: "paw-print",
  pool: "waves", sauna: "thermometer-sun", hammam: "droplets", jacuzzi: "bath", fitness: "dumbbell",
  // Highlights
  rooftop: "building-2", location: "map-pin",
  // Equipment of hotels
  "indoor-pool": "waves", "outdoor-pool": "waves", "rooftop-pool": "waves", "hot-tub": "bath", "free-wifi": "wifi",
  "wifi-fees-apply": "wifi", "free-parking": "square-parking", "parking-close-by": "square-parking", "valet-parking": "car",
  "hammam-steam-room": "droplets", restaurant: "utensils", "bar-cafe": "martini", "fitness-room": "dumbbell", terrace: "sun",
  "pet-friendly": "paw-print", elevator: "arrow-up-down", "free-airport-shuttle": "bus", "airport-shuttle-fees-apply": "bus",
  "family-room": "baby", "breakfast-area": "croissant", "beach-access": "umbrella", "rooftop-bar": "martini",
  "beauty-center": "sparkles", garden: "trees", "designated-smoking-area": "cigarette", "meeting-room": "presentation",
  "wheelchair-accessible-rooms-on-request": "accessibility", laundry: "washing-machine", "business-center": "laptop",
  "vending-machines": "candy", "charging-station-for-electric-vehicles": "plug-zap", "concierge-service": "concierge-bell",
  "sports-ground": "trophy", "express-dry-cleaning": "shirt", atm: "banknote", minimarket: "store", "pool-bar": "martini",
  // Equipment of rooms
  "air-conditioned": "snowflake", bathtub: "bath", "bathtub-jacuzzi": "bath", "flat-screen-tv": "tv-minimal", desk: "lamp-desk",
  "fridge-mini-fridge": "refrigerator", "room-service": "concierge-bell", "in-room-safe": "vault", sofa: "sofa",
  shower: "shower-head", "hair-dryer": "wind", slippers: "footprints", "kettle-or-coffee-maker": "coffee",
  microwave: "microwave", "free-bottle-of-water": "glass-water", "kitchen-kitchenette": "cooking-pot",
};

const FOLDER = join(dirname(require.resolve("lucide-static/package.json")), "icons");

/** An icon as a vector file; a name without a drawing gets a plain star. */
export function icon(name: string): string {
  const file = Object.hasOwn(ICONS, name) ? ICONS[name]! : "star";
  return readFileSync(join(FOLDER, `${file}.svg`), "utf8").replace(/^<!--.*?-->\s*/s, "");
}

/** The lines of an icon alone, to be drawn into a picture. */
export const iconLines = (name: string): string => icon(name).replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, "");
