import { getNavigationApps } from "./navigationApps";

const HOTEL = { address: "4 rue d'Eau & Feu #2, Paris", hotelName: "Hôtel Élan" };
const links = (position: { lat: number; lon: number } | null) =>
  getNavigationApps({ ...HOTEL, position }).map(({ link }) => link);

test("each app is led to the hotel, whole names and addresses included", () => {
  const address = "4%20rue%20d'Eau%20%26%20Feu%20%232%2C%20Paris";
  expect(links({ lat: 48.85, lon: -2.5 })).toEqual([
    `https://www.google.com/maps/search/?api=1&query=${address}`,
    "http://maps.apple.com/?q=48.85,-2.5",
    "https://waze.com/ul?ll=48.85%2C-2.5&navigate=yes&zoom=17",
    `https://citymapper.com/directions?endcoord=48.85%2C-2.5&endname=H%C3%B4tel%20%C3%89lan&endaddress=${address}`,
  ]);
});

test("a hotel without a position is found by its address", () => {
  expect(links(null).every((link) => link.includes("rue") && !/null|undefined/.test(link))).toBe(true);
});
