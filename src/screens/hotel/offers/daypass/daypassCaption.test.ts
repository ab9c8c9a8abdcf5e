import { intlShape } from "@/i18n/intl";

import { getDaypassCaption } from "./daypassCaption";

const passes = (...kinds: string[]) => kinds.map((mainAssetType) => ({ mainAssetType }));

test.each([
  ["one kind", passes("spapass"), "1 offer · spa"],
  ["two kinds, the pool first", passes("spapass", "daypool", "spapass"), "3 offers · pool & spa"],
  ["more than two", passes("cabana", "spapass", "daypool"), "3 offers · pool, spa & more"],
  ["one that nobody knows", passes("helipad"), "1 offer"],
])("passes of %s", (_, offers, caption) => {
  expect(getDaypassCaption(offers, intlShape)).toBe(caption);
});
