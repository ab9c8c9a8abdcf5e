/** The map's own projection: away from the equator, a degree of latitude takes more room. */
export const toY = (latitude: number): number => Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
export const toLatitude = (y: number): number => (Math.atan(Math.exp(y)) * 360) / Math.PI - 90;

/** Degrees from one longitude eastwards to another, also across the date line. */
export const eastOf = (from: number, to: number): number => (to - from + 360) % 360;
