/** @jest-environment node */
import { Linter } from "eslint";

import config from "../eslint.config";

const RULE = "zelmor/waiting-choice";
const { plugins } = config.find(({ rules }) => rules?.[RULE])!;

test.each([
  ["a ? { ...(await b()) } : undefined", 1],
  ["a ? undefined : [1, { c: [await b()] }]", 1],
  ["{ const { c = [await b()] } = a; return c; }", 1],
  ["a ? { c: async () => { await b(); } } : undefined", 0],
  ["a ? { c: async () => (a ? [await b()] : []), d: await b() } : undefined", 2],
  ["a ? await b() : { c: 1 }", 0],
  ["[a ? 1 : 2, await b()]", 0],
])("in %s, what the phones' engine would lose is told %i times", (code, times) => {
  const told = new Linter().verify(`export const it = async (a, b) => ${code};`, {
    plugins,
    rules: { [RULE]: "error" },
  });
  expect(told.map(({ ruleId }) => ruleId)).toEqual(Array(times).fill(RULE));
});
