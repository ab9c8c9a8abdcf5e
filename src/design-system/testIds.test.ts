import { testIds } from "./testIds";

function leaves(branch: object): string[] {
  return Object.values(branch).flatMap((value) => (typeof value === "string" ? value : leaves(value)));
}

test("no two elements share a test identifier", () => {
  const ids = leaves(testIds);
  expect(new Set(ids).size).toBe(ids.length);
});
