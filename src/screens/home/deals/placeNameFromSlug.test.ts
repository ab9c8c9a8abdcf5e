import { placeNameFromSlug } from "./placeNameFromSlug";

test.each([
  ["france/ile-de-france/paris", "Paris"],
  ["united-states/new-york/", "New York"],
  ["", ""],
  [undefined, ""],
])("%s is called %j", (slug, name) => {
  expect(placeNameFromSlug(slug)).toBe(name);
});
