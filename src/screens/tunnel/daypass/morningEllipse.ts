export interface Ellipse {
  x: number;
  y: number;
  rotationDeg: number;
  rx: number;
  ry: number;
}

/** Of a box of 1 by 1: its centre lies beyond the right edge, near the top. */
const CENTRE = { x: 1.148, y: 0.277 };
const ROTATION = (35.5 * Math.PI) / 180;
const SCALE = { x: 2.912, y: 1.937 };

/** The ellipse of the morning's glow, stretched to a box: what stretching makes of an ellipse is one of other axes. */
export function getMorningEllipse(width: number, height: number): Ellipse {
  const a = width * Math.cos(ROTATION) * SCALE.x;
  const b = -width * Math.sin(ROTATION) * SCALE.y;
  const c = height * Math.sin(ROTATION) * SCALE.x;
  const d = height * Math.cos(ROTATION) * SCALE.y;
  const [e, f, g, h] = [(a + d) / 2, (a - d) / 2, (c + b) / 2, (c - b) / 2];
  const [q, r] = [Math.hypot(e, h), Math.hypot(f, g)];
  const rotation = (Math.atan2(h, e) + Math.atan2(g, f)) / 2;
  return {
    x: CENTRE.x * width,
    y: CENTRE.y * height,
    rotationDeg: (rotation * 180) / Math.PI,
    rx: q + r,
    ry: Math.abs(q - r),
  };
}
