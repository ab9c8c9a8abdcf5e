import type { Position } from "@/api/schemas/values";
import { settings } from "@/settings";

export interface Destination {
  /** Some records have none: their hotel is then found by its address. */
  position: Position | null;
  /** On one line. */
  address: string;
  hotelName: string;
}

interface NavigationApp {
  name: string;
  link: string;
}

/** The apps that lead to a place, each with the link that makes it do so. */
export function getNavigationApps({ position, ...hotel }: Destination): NavigationApp[] {
  const { googleMaps, appleMaps, waze, citymapper } = settings.navigationHosts;
  const address = encodeURIComponent(hotel.address);
  const name = encodeURIComponent(hotel.hotelName);
  const point = position && `${position.lat}%2C${position.lon}`;
  return [
    { name: "Google Maps", link: `${googleMaps}/maps/search/?api=1&query=${address}` },
    {
      name: "Apple Maps",
      link: `${appleMaps}/?q=${position ? `${position.lat},${position.lon}` : address}`,
    },
    { name: "Waze", link: `${waze}/ul?${point ? `ll=${point}` : `q=${address}`}&navigate=yes&zoom=17` },
    {
      name: "Citymapper",
      link: `${citymapper}/directions?${point ? `endcoord=${point}&` : ""}endname=${name}&endaddress=${address}`,
    },
  ];
}
