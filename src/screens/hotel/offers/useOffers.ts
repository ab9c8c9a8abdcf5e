import { useEffect, useEffectEvent } from "react";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { ListHotelRatePlansOutput } from "@/api/schemas/hotelPage";
import type { RatePlanDTO } from "@/api/schemas/offers";
import { useCurrency, useLanguage } from "@/hooks";
import { failsSoon, useHotelRatePlans } from "@/queries";
import { appsFlyerContentView } from "@/services/attribution/events";
import { useAuthStore } from "@/stores/useAuthStore";

import type { HotelOffers, OfferPaymentChoice } from "../store/hotelStore";
import { useHotelStoreHandle } from "../store/HotelStoreProvider";

/** What a hotel sells on a date. While another date loads, the last one's offers stay, as `areOutdated`. */
export function useOffers(hotel: HotelDTO, checkinDate: string) {
  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const { data, dataUpdatedAt, error, isFetching, isPlaceholderData, refetch } = useHotelRatePlans({
    id: hotel.id,
    params: { checkinDate },
    userCurrency: currency,
    userLanguage: lang,
    options: { ...failsSoon, meta: { errorMessage: "Error while fetching hotel offers" } },
  });

  useTakeOver(hotel, checkinDate, isPlaceholderData ? undefined : data, dataUpdatedAt);

  return {
    offers: data,
    areOutdated: isPlaceholderData,
    error,
    isFetching,
    loadedAt: dataUpdatedAt,
    refetch,
  };
}

/**
 * Open details follow their offer into each completed load, and so do chosen policies, as far as it still has them. Another
 * day begins with its defaults: nobody agrees to one day's terms by what they chose for the other.
 */
function useTakeOver(
  hotel: HotelDTO,
  checkinDate: string,
  answer: ListHotelRatePlansOutput | undefined,
  loadedAt: number,
): void {
  const store = useHotelStoreHandle();
  const takeOver = useEffectEvent(() => {
    if (!answer) return;
    const { pendingOffer, offersPaymentProvider, offers: before, ...page } = store.getState();
    const offers: HotelOffers = {
      checkinDate,
      offerAvailabilities: answer.offerAvailabilities,
      offerLumivaleAvailabilities: answer.offersLumivale,
      nextLumivaleAvailabilities: answer.nextLumivaleAvailabilities,
    };
    page.setOffers(offers);
    const choices = before?.checkinDate === checkinDate ? offersPaymentProvider : [];
    page.setPaymentProviderForOffers(getOpenChoices(choices, getAllOffers(answer)));
    if (pendingOffer?.ratePlan) {
      const { id } = pendingOffer.ratePlan;
      page.updatePendingOffer({ ratePlan: getAllOffers(answer).find((offer) => offer.id === id) });
    }
    reportOffers(hotel, offers);
  });
  // An answer that says the same as the one before is new all the same.
  useEffect(() => takeOver(), [answer, loadedAt]);
}

const getOpenChoices = (choices: readonly OfferPaymentChoice[], offers: readonly RatePlanDTO[]) =>
  choices.filter(({ offerId, policyUuid }) =>
    offers.some(({ id, policies }) => id === offerId && policies?.some(({ uuid }) => uuid === policyUuid)),
  );

const getAllOffers = ({ offerAvailabilities, offersLumivale }: ListHotelRatePlansOutput): RatePlanDTO[] => [
  ...(offerAvailabilities?.offers ?? []),
  ...(offersLumivale?.offers ?? []),
];

function reportOffers(hotel: HotelDTO, offers: HotelOffers): void {
  const rooms = offers.offerAvailabilities?.offers ?? [];
  const hasOverride = rooms.some(({ isDurationOverride }) => isDurationOverride);
  void createTaggingPlan(hotel, offers).sendContentViewTag(rooms.length, hasOverride);

  const amountOf = (offer: RatePlanDTO) => offer.pricingInformation?.offerPrice?.amount ?? Infinity;
  const [first, ...others] = rooms;
  if (!first) return;
  const cheapest = others.reduce((best, offer) => (amountOf(offer) < amountOf(best) ? offer : best), first);
  appsFlyerContentView({
    af_content_id: hotel.id,
    af_price: cheapest.dataLayer?.price ?? 0,
    af_currency: cheapest.pricingInformation?.offerPrice?.currency,
    hotel_name: cheapest.dataLayer?.name ?? "",
    login_status: useAuthStore.getState().isLoggedIn ? "logged" : "not logged",
    offer_type: "zelmor",
  });
}
