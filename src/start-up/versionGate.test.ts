import { versionCompare, VersionIs } from "./versionGate";

test.each([
  ["8.5.9", "8.6.1", VersionIs.LessThan],
  ["8.6", "8.6.1", VersionIs.EqualTo],
  ["10.0.0", "9.9.9", VersionIs.GreaterThan],
  ["8.7.0", "", VersionIs.GreaterThan],
  ["8.7.0", "8.x.9", VersionIs.GreaterThan],
  ["beta", "8", VersionIs.LessThan],
])("%s against %s", (a, b, expected) => {
  expect(versionCompare(a, b)).toBe(expected);
  expect(versionCompare(b, a)).toBe(-expected + 0);
});
