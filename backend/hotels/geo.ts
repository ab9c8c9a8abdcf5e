export interface Point {
  lat: number;
  lon: number;
}
export interface Box {
  north: number;
  east: number;
  south: number;
  west: number;
}

const EARTH = 6_371_008.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two points. */
export function distance(a: Point, b: Point): number {
  const half =
    Math.sin(radians(b.lat - a.lat) / 2) ** 2 +
    Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * Math.sin(radians(b.lon - a.lon) / 2) ** 2;
  return 2 * EARTH * Math.asin(Math.sqrt(half));
}

export function moved(point: Point, north: number, east: number): Point {
  const metresOfDegree = (Math.PI / 180) * EARTH;
  return {
    lat: point.lat + north / metresOfDegree,
    lon: point.lon + east / (metresOfDegree * Math.cos(radians(point.lat))),
  };
}

/** A box that crosses the date line has its west edge east of its east edge. */
export const isInside = ({ lat, lon }: Point, { north, east, south, west }: Box): boolean =>
  lat <= north && lat >= south && (west <= east ? lon >= west && lon <= east : lon >= west || lon <= east);

export function boxAround(points: Point[]): Box {
  const lats = points.map(({ lat }) => lat);
  const lons = points.map(({ lon }) => lon);
  return {
    north: Math.max(...lats),
    east: Math.max(...lons),
    south: Math.min(...lats),
    west: Math.min(...lons),
  };
}

export const centreOf = ({ north, east, south, west }: Box): Point => ({
  lat: (north + south) / 2,
  lon: (east + west) / 2,
});

/** The map zoom at which a box about fills a phone. */
export function zoomFor({ north, east, south, west }: Box): number {
  const span = Math.max(north - south, (east - west) * 0.8, 0.004);
  return Math.round(Math.min(16, Math.max(3, Math.log2(360 / span) - 0.8)) * 10) / 10;
}

const GEOHASH = "0123456789bcdefghjkmnpqrstuvwxyz";

/** Nine letters tell places a few metres apart. */
export function geohash({ lat, lon }: Point, length = 9): string {
  const range = { lat: [-90, 90], lon: [-180, 180] };
  let text = "";
  for (let bit = 0, letter = 0; text.length < length; bit++) {
    const axis = bit % 2 === 0 ? "lon" : "lat";
    const [low, high] = range[axis] as [number, number];
    const middle = (low + high) / 2;
    const isHigh = (axis === "lon" ? lon : lat) >= middle;
    range[axis] = isHigh ? [middle, high] : [low, middle];
    letter = letter * 2 + (isHigh ? 1 : 0);
    if (bit % 5 === 4) {
      text += GEOHASH[letter];
      letter = 0;
    }
  }
  return text;
}

/** The middle of a geohash's cell; nothing for any other text. */
export function pointOfGeohash(text: string): Point | undefined {
  if (!/^[0-9b-hjkmnp-z]{4,12}$/.test(text)) return undefined;
  const range = { lat: [-90, 90], lon: [-180, 180] };
  let bit = 0;
  for (const char of text) {
    const letter = GEOHASH.indexOf(char);
    for (let shift = 4; shift >= 0; shift--, bit++) {
      const axis = bit % 2 === 0 ? "lon" : "lat";
      const [low, high] = range[axis] as [number, number];
      const middle = (low + high) / 2;
      range[axis] = (letter >> shift) & 1 ? [middle, high] : [low, middle];
    }
  }
  return { lat: (range.lat[0]! + range.lat[1]!) / 2, lon: (range.lon[0]! + range.lon[1]!) / 2 };
}
