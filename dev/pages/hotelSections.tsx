import { useState } from "react";

import { HotelAddonsSection } from "@/screens/hotel/sections/addons/HotelAddonsSection";
import { HotelDescription } from "@/screens/hotel/sections/description/HotelDescription";
import { HotelEquipments } from "@/screens/hotel/sections/equipments/HotelEquipments";
import { HotelWeLike } from "@/screens/hotel/sections/highlights/HotelWeLike";
import { HotelLocationModal } from "@/screens/hotel/sections/location/HotelLocationModal";
import { HotelLocationSection } from "@/screens/hotel/sections/location/HotelLocationSection";

import { Example } from "../kit/Example";
import { equipments, money, summerDay } from "../kit/sampleHotelPage";

export const title = "Hotel page: other sections";

const SENTENCE = "<p>Rooms with <b>warm wood</b> &amp; a view over the roofs of the old town.</p>";
const ADDRESS = "12 rue des Petites-Écuries-Saint-Martin, 75010 Paris";
const DIRECTION =
  'From the station <a href="/map">Gare de l\'Est</a>, take exit 4 and walk <b>5 minutes</b>.<br/>Then ring.';

const ADDONS = [
  {
    id: 11,
    name: "common.addon.sparkling-alcohols",
    slug: "sparkling",
    image: "addons/sparkling-alcohols.jpg",
  },
  { id: 6, name: "common.addon.breakfast", slug: "breakfast", image: "addons/breakfast.jpg" },
  { id: 99, name: "common.addon.of-tomorrow", slug: "of-tomorrow", image: "addons/none.jpg" },
].map((category) => ({ ...category, minPrice: money(24.9) }));

const HIGHLIGHTS = [
  { id: 1, icon: "highlights/pool.png", translations: "The pool on the roof, open all year" },
  {
    id: 2,
    icon: "/highlights/spa.png",
    translations: "Hammam, sauna and a massage on request in the vaults below the old house",
  },
].map((highlight, position) => ({
  ...highlight,
  position,
  category: "default",
  segment: "default" as const,
}));

const ignore = () => {};

export default function HotelSectionsPage() {
  const [sheet, setSheet] = useState<"long" | "short">();
  return (
    <>
      <Example isFullWidth title="Description: long, of a chain">
        <HotelDescription description={SENTENCE.repeat(8)} chain="HOLIDAY INN EXPRESS" group="IHG" />
      </Example>
      <Example isFullWidth title="Short; empty">
        <HotelDescription description={SENTENCE} chain="IBIS" />
        <HotelDescription description="" />
      </Example>
      <Example isFullWidth title="Highlights">
        <HotelWeLike highLights={HIGHLIGHTS} />
      </Example>
      <Example isFullWidth title="Amenities: nine, one; as in an offer; with the server's icons">
        <HotelEquipments equipments={equipments} checkinDate={summerDay} hasIconsList fromHotelDetail />
        <HotelEquipments
          equipments={equipments.slice(0, 1)}
          checkinDate={summerDay}
          hasIconsList
          fromHotelDetail
        />
        <HotelEquipments
          equipments={equipments}
          displayedElements={equipments.length}
          displayTitle={false}
          withHorizontalPadding={false}
          hasIconsList
          hasAssetRoomIconsList
        />
        <HotelEquipments equipments={equipments.slice(0, 2)} displayTitle={false} />
      </Example>
      <Example isFullWidth title="Extras">
        <HotelAddonsSection addons={ADDONS} hotelId={1} hotelName="Hôtel Opaline" />
      </Example>
      <Example isFullWidth title="Location: everything; nothing">
        <HotelLocationSection
          hotelName="Hôtel Opaline"
          address={ADDRESS}
          direction={DIRECTION}
          phoneNumber="+33 1 99 00 01 00"
          openMap={() => setSheet("long")}
          onPressPhoneNumber={ignore}
        />
        <HotelLocationSection
          hotelName="Hôtel Opaline"
          address={ADDRESS}
          direction=""
          openMap={() => setSheet("short")}
          onPressPhoneNumber={ignore}
        />
      </Example>
      <HotelLocationModal
        isVisible={sheet !== undefined}
        onClose={() => setSheet(undefined)}
        hotelCoordinates={{ lon: 2.35, lat: 48.87 }}
        hotelAddress={ADDRESS}
        {...(sheet === "long" && {
          hotelDirection: DIRECTION.repeat(4),
          hotelPhoneNumber: "+33 1 99 00 01 00",
          hotelDistance: 1240,
        })}
      />
    </>
  );
}
