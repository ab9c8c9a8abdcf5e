import { intlShape } from "@/i18n/intl";

import {
  chooseCategory,
  chooseSubcategory,
  getRequestValue,
  NO_REQUEST,
  type RequestDraft,
} from "./requestDraft";

const service = { category: "additional_service" } as const;

test.each<[Partial<RequestDraft>, boolean, string | undefined]>([
  [{}, true, undefined],
  [{ category: "bedding" }, false, undefined],
  [{ category: "bedding", subCategory: "double_bed" }, true, "Bedding : I want a double bed"],
  [
    { ...service, subCategory: "parking" },
    true,
    "Additional service : I would like to reserve a parking space",
  ],
  [
    { ...service, subCategory: "spa", hour: 10 },
    true,
    "Additional service : I would like to book a spa (at 10:00 AM)",
  ],
  [
    { ...service, subCategory: "restaurant", hour: 19, guests: 2 },
    true,
    "Additional service : I wish to reserve a table at the restaurant (2 people at 7:00 PM)",
  ],
  [
    { category: "family_room", family: { adults: 3, children: 1, infants: 0 } },
    true,
    "Family room : I would like a family room (3 Adult, 1 children, 0 infant)",
  ],
  [{ category: "other" }, false, undefined],
  [{ category: "other", text: " Late arrival " }, true, " Late arrival "],
])("%j", (draft, isComplete, comment) => {
  const value = getRequestValue({ ...NO_REQUEST, ...draft }, intlShape);
  expect([value.isComplete, value.comment]).toEqual([isComplete, comment]);
});

test.each([
  ["restaurant", { hour: 19 }],
  ["restaurant", { guests: 2 }],
  ["spa", {}],
])("a %s needs more than %j", (subCategory, known) => {
  const draft = { ...NO_REQUEST, ...service, subCategory, ...known };
  expect(getRequestValue(draft, intlShape).isComplete).toBe(false);
});

test("a tap on what is chosen already wipes nothing, one on something else does", () => {
  const draft = { ...NO_REQUEST, ...service, subCategory: "restaurant", hour: 19, guests: 2 };
  expect(chooseCategory(draft, service.category)).toEqual(draft);
  expect(chooseSubcategory(draft, "restaurant")).toEqual(draft);
  expect(chooseSubcategory(draft, "spa")).toEqual({ ...NO_REQUEST, ...service, subCategory: "spa" });
  expect(chooseCategory(draft, "other")).toEqual({ ...NO_REQUEST, category: "other" });
});
