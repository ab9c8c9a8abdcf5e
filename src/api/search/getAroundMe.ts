import { settings } from "@/settings";

interface Input {
  lat: number;
  lng: number;
  userLanguage: string;
}

/** The map service's description of a position. The service is another company's: it gets none of our headers. */
export async function getAroundMe({ lat, lng, userLanguage }: Input): Promise<unknown> {
  const answer = await fetch(
    `${settings.mapServiceHost}/geocoding/v5/mapbox.places/${lng},${lat}.json?access_token=${settings.mapToken}` +
      "&types=postcode,district,place,locality,neighborhood,address,country,poi&autocomplete=true&limit=1" +
      `&language=${userLanguage}`,
  );
  if (!answer.ok) throw new Error(`The map service answered with status ${answer.status}`);
  return answer.json();
}
