import { settings } from "@/settings";

import { parseHomeTrending } from "./parseHomeTrending";

const campaign = {
  title: "Best hotel deals",
  badge: "Lowest local rate",
  imageUrl: "https://static.zelmor.example/home.jpg",
  trackingName: "best-deals",
  filters: { superFilterIds: [2] },
};

test("takes over the filters that searches know", () => {
  const filters = { superFilterIds: [2], lower: 50, isPoolIncluded: true, unknown: 1 };
  expect(parseHomeTrending({ ...campaign, filters })).toEqual({
    title: campaign.title,
    badge: campaign.badge,
    imageUrl: campaign.imageUrl,
    filter: { trackingName: "best-deals", superFilterIds: [2], lower: 50, isPoolIncluded: true },
  });
});

test.each([
  ["an empty badge", { badge: "" }],
  ["a badge that is no text", { badge: 5 }],
])("is shown without %s", (_case, change) => {
  expect(parseHomeTrending({ ...campaign, ...change })).toMatchObject({
    title: campaign.title,
    badge: undefined,
  });
});

test.each([
  ["nothing", undefined],
  ["no title", { ...campaign, title: "" }],
  ["a picture sent unencrypted", { ...campaign, imageUrl: "http://static.zelmor.example/home.jpg" }],
  [
    "a host that only begins like the app's own",
    { ...campaign, imageUrl: `${settings.staticContentHost}.example/a` },
  ],
  ["no filters", { ...campaign, filters: null }],
  ["no filter that is known", { ...campaign, filters: { unknown: 1 } }],
  ["an empty list", { ...campaign, filters: { superFilterIds: [] } }],
  ["a text among numbers", { ...campaign, filters: { superFilterIds: [2, "3"] } }],
  ["a filter turned off", { ...campaign, filters: { superFilterIds: [2], isPoolIncluded: false } }],
  ["an empty filter", { ...campaign, filters: { superFilterIds: [2], lower: null } }],
])("isn't shown with %s", (_case, value) => {
  expect(parseHomeTrending(value)).toBeNull();
});
