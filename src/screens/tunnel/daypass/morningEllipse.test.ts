import { getMorningEllipse } from "./morningEllipse";

/** How far a point lies from the middle, where the edge of the ellipse is 1. */
function distance(point: { x: number; y: number }, width: number, height: number): number {
  const { x, y, rotationDeg, rx, ry } = getMorningEllipse(width, height);
  const turn = (-rotationDeg * Math.PI) / 180;
  const [dx, dy] = [point.x * width - x, point.y * height - y];
  return Math.hypot(
    (dx * Math.cos(turn) - dy * Math.sin(turn)) / rx,
    (dx * Math.sin(turn) + dy * Math.cos(turn)) / ry,
  );
}

test.each([
  { x: 0, y: 0 },
  { x: 1, y: 0 },
  { x: 0.2, y: 1 },
])("every box has the same colour at %j, however long it is", (point) => {
  expect(distance(point, 350, 52)).toBeCloseTo(distance(point, 1, 1), 6);
});
