import { getOffersShift } from "./offersShift";

/** Cards of 400 with 100 below each, as "abc". */
const place = (ids: string) => ({
  cards: Array.from(ids, (id, index) => ({ id, top: 500 * index, bottom: 500 * index + 400 })),
  end: 500 * ids.length,
});

test.each([
  ["the same ones: it stays", "abcde", "abcde", 1100, 0],
  ["an earlier one is gone: those in sight stay where they are", "abcde", "acde", 1100, -500],
  ["earlier ones are new", "cde", "abcde", 100, 1000],
  ["the first in sight and one before it are gone: the second in sight stays", "abcde", "ade", 1100, -1000],
  ["all in sight are gone: the next one takes their place", "abcdef", "aef", 1100, -600],
  ["nothing follows the one that is gone: the last one takes its place", "abc", "ab", 1100, -600],
  ["none is left: the first of the new ones takes the place", "abc", "xyz", 1100, -1100],
  ["there are none any more: their note takes the place", "abc", "", 1100, -1100],
  ["they begin in sight", "abc", "c", -200, 0],
  ["the guest reads what follows them: it stays", "abc", "c", 1450, -1000],
  ["the guest reads on, with their end still behind the header", "abc", "c", 1590, -1000],
  ["they have left the window: phones hold the page", "abc", "c", 1610, 0],
  ["there were none, and the guest reads what follows", "", "abc", 50, 1500],
  ["there were none, and the guest sees it", "", "abc", -200, 0],
])("When offers change, the page follows them: %s", (_, before, after, top, shift) => {
  const sight = { edge: top - 100, top, bottom: top + 600 };
  expect(getOffersShift(place(before), place(after), sight)).toBe(shift);
});
