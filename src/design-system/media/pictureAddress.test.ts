import { settings } from "@/settings";

import { pictureAddress } from "./pictureAddress";

test.each([
  ["/hotels/1.jpg", "/hotels/1.jpg"],
  ["hotels/1.jpg", "/hotels/1.jpg"],
  ["//hotels/1.jpg", "/hotels/1.jpg"],
  ["hotels/spa & bar#1.jpg", "/hotels/spa%20%26%20bar%231.jpg"],
])("%s is asked for as %s", (path, asked) => {
  expect(pictureAddress(path, 640)).toBe(
    `${settings.webHost}/_vercel/image?url=${settings.staticContentHost}${asked}&w=640&q=75`,
  );
});
