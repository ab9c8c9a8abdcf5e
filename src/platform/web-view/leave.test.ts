import { getLeave } from "./leave";
import type { PageRequest } from "./requests";

const FROM: Record<string, Partial<PageRequest>> = {
  "an iPhone's page": { isTopFrame: true, hasTargetFrame: true },
  "an iPhone's frame": { isTopFrame: false, hasTargetFrame: true },
  "Android, which doesn't tell": {},
};

test.each([
  // By itself, after a tap, and once more after it has opened an app.
  ["an iPhone's page", ["app, page", "app, page", "page"]],
  ["an iPhone's frame", ["", "app", ""]],
  ["Android, which doesn't tell", ["app", "app, page", ""]],
])("what %s may open and replace", (from, expected) => {
  const pasts = [
    { hasTapped: false, hasOpenedApp: false },
    { hasTapped: true, hasOpenedApp: false },
    { hasTapped: false, hasOpenedApp: true },
  ];
  const leaves = pasts.map((past) => {
    const { toOpenApp, toReplacePage } = getLeave({ url: "bankapp://1", ...FROM[from] }, past);
    return [toOpenApp && "app", toReplacePage && "page"].filter(Boolean).join(", ");
  });
  expect(leaves).toEqual(expected);
});
