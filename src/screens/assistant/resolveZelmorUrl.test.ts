import { resolveZelmorUrl } from "./resolveZelmorUrl";

test.each([
  ["https://www.zelmor.example/hotels/maison-bleue/", { path: "hotels/maison-bleue", params: {} }],
  ["HTTP://WWW.Zelmor.co.uk/s/Paris#map", { path: "s/Paris", params: {} }],
  ["https://www.zelmor.example/fr-FR/hotels/maison-bleue", { path: "hotels/maison-bleue", params: {} }],
  [
    "https://zelmor.example/search/france/paris?page=2&open=true&ref=abc&id=1&id=2#top",
    { path: "search/france/paris", params: { page: 2, open: true, ref: "abc", id: [1, 2] } },
  ],
  ["https://en-gb.m.zelmor.example//gift-card//", { path: "gift-card", params: {} }],
  // The home page, the assistant's own site, other people's sites, and what is no web address.
  ["https://www.zelmor.example/?page=2", null],
  ["https://www.zelmor.example/fr-FR", null],
  ["https://ai.zelmor.example/talk", null],
  ["https://notzelmor.example/hotels/maison-bleue", null],
  ["https://news.example/zelmor.example/hotels", null],
  ["zelmor://hotels/maison-bleue", null],
  ["//www.zelmor.example/hotels", null],
  ["", null],
  [undefined, null],
])("%s", (url, link) => {
  expect(resolveZelmorUrl(url)).toEqual(link);
});
