import { useRouter } from "expo-router";
import { useRef } from "react";

import { logHotelPageAddToFavorites, logHotelPageShare } from "@/analytics/events/catalogue";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { PhotoDTO } from "@/api/schemas/values";
import { useFavorites } from "@/hooks";
import { shareSheet } from "@/platform/share-sheet";
import type { ShareContent } from "@/platform/share-sheet/types";
import { appsFlyerShare } from "@/services/attribution/events";

import { useGalleryStore } from "../gallery/useGalleryStore";
import { useHotelStoreHandle } from "../store/HotelStoreProvider";

/** The hotel's page on the web site, in English where it has one; a hotel without any is shared by its name. */
function toShared({ name, canonicalUrls }: HotelDTO): ShareContent {
  const urls = canonicalUrls ?? {};
  const url = urls["en-us"] || Object.values(urls).find(Boolean);
  return url ? { title: name, url } : { title: name, message: name };
}

/** What the buttons of either header do. */
export function usePageActions(hotel: HotelDTO, photos: PhotoDTO[], onBack: () => void) {
  const router = useRouter();
  const store = useHotelStoreHandle();
  const { favoriteHotelIds, toggleFavorite } = useFavorites();
  const isSharing = useRef(false);

  const marketing = () => createTaggingPlan(hotel, store.getState().offers);

  function onFavorite() {
    logHotelPageAddToFavorites();
    toggleFavorite(hotel.id, () => void marketing().sendAddToWishlistTag());
  }

  async function onShare() {
    if (isSharing.current) return;
    isSharing.current = true;
    logHotelPageShare();
    try {
      const outcome = await shareSheet.share(toShared(hotel));
      if (outcome !== "shared") return;
      appsFlyerShare({ af_content_id: hotel.id, hotel_name: hotel.name, sharing_medium: "hotel page" });
      void marketing().sendShareTag();
      // Counted when the sheet opens and again when the hotel is shared.
      logHotelPageShare();
    } catch {
      // The sheet couldn't open: the guest sees that nothing came.
    } finally {
      isSharing.current = false;
    }
  }

  function onPressPhoto() {
    useGalleryStore.getState().setGalleryData(photos);
    router.navigate("/hotel/gallery");
  }

  return {
    buttons: {
      hotelName: hotel.name,
      isFavorite: favoriteHotelIds.includes(hotel.id),
      onBack,
      onFavorite,
      onShare: () => void onShare(),
    },
    onPressPhoto,
  };
}
