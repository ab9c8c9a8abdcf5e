/** Which of a hotel's prices a guest sees: cards, experiences, map markers and clusters all ask here. */
import type { LumivaleOfferDTO } from "@/api/schemas/lumivale";
import type { HotelMarkerDTO } from "@/api/schemas/search";
import type { PriceDTO } from "@/api/schemas/values";
import { resolveAbTestPricing } from "@/services/prices/allTaxes";

import { getNightPrice } from "./nightPrice";

type MaybePrice = PriceDTO | null;

interface Pricing {
  minimumOfferPrice: MaybePrice;
  minimumOfferPriceWithoutBookingFees?: MaybePrice;
  /** The price of a night, before the discount. */
  comparativePrice?: MaybePrice;
  discountPercentage?: number;
}

/** A hotel's card, its page or its record among the favourites. */
interface PricedHotel {
  pricingInformation?: Pricing | null;
  /** With all taxes. */
  pricingInformationB?: Pricing | null;
  showPricesWithoutBookingFees?: boolean;
}

export interface ShownPrice {
  price: PriceDTO;
  /** The price holds all taxes and fees, which the guest is told. */
  includesAllTaxes: boolean;
  /** Of a night, where that costs more; only then is there a discount. */
  comparativePrice?: PriceDTO;
  discountPercentage?: number;
}

/** By record, without and with all taxes. */
const chosen = [new WeakMap<PricedHotel, ShownPrice>(), new WeakMap<PricedHotel, ShownPrice>()] as const;

/**
 * `areAllTaxesWanted`: the guest takes part in the test that shows prices with all taxes. One record always gives the
 * same object, so that a card which gets it is drawn anew only with its hotel.
 */
export function getShownPrice(hotel: PricedHotel, areAllTaxesWanted: boolean): ShownPrice | undefined {
  const known = chosen[areAllTaxesWanted ? 1 : 0];
  const shown = known.get(hotel) ?? choosePrice(hotel, areAllTaxesWanted);
  if (shown) known.set(hotel, shown);
  return shown;
}

function choosePrice(hotel: PricedHotel, areAllTaxesWanted: boolean): ShownPrice | undefined {
  const { pricing, showPricesWithAllTaxes } = resolveAbTestPricing(
    hotel.pricingInformation,
    hotel.pricingInformationB,
    areAllTaxesWanted,
  );
  const withoutFees =
    !showPricesWithAllTaxes && hotel.showPricesWithoutBookingFees
      ? pricing?.minimumOfferPriceWithoutBookingFees
      : undefined;
  const price = withoutFees ?? pricing?.minimumOfferPrice;
  if (!pricing || !price) return undefined;
  const comparativePrice = getNightPrice(pricing.comparativePrice, price);
  const discountPercentage = comparativePrice && pricing.discountPercentage;
  return { price, includesAllTaxes: showPricesWithAllTaxes, comparativePrice, discountPercentage };
}

type PricedExperience = Pick<LumivaleOfferDTO, "pricingInformation" | "pricingInformationB"> & {
  hotel: Pick<LumivaleOfferDTO["hotel"], "showPricesWithoutBookingFees">;
};

/** The same choice for an experience, whose record names its prices otherwise. */
export function getExperiencePrice(
  { pricingInformation, pricingInformationB, hotel }: PricedExperience,
  areAllTaxesWanted: boolean,
): ShownPrice | undefined {
  const toPricing = (prices: LumivaleOfferDTO["pricingInformation"] | null) =>
    prices && {
      ...prices,
      minimumOfferPrice: prices.offerPrice,
      minimumOfferPriceWithoutBookingFees: prices.offerPriceWithoutBookingFees,
    };
  const priced = {
    pricingInformation: toPricing(pricingInformation),
    pricingInformationB: toPricing(pricingInformationB),
    showPricesWithoutBookingFees: hotel.showPricesWithoutBookingFees,
  };
  return choosePrice(priced, areAllTaxesWanted);
}

type PricedMarker = Pick<
  HotelMarkerDTO,
  "minimumPrice" | "minimumPriceWithoutBookingFees" | "showPricesWithoutBookingFees"
> & { pricesB?: HotelMarkerDTO["pricesB"] | null };

/** And for a hotel of the marker search. */
export function getMarkerPrice(marker: PricedMarker, areAllTaxesWanted: boolean): PriceDTO | undefined {
  const toPricing = (prices: { minimumPrice: MaybePrice; minimumPriceWithoutBookingFees?: MaybePrice }) => ({
    minimumOfferPrice: prices.minimumPrice,
    minimumOfferPriceWithoutBookingFees: prices.minimumPriceWithoutBookingFees,
  });
  const hotel = {
    pricingInformation: toPricing(marker),
    pricingInformationB: marker.pricesB && toPricing(marker.pricesB),
    showPricesWithoutBookingFees: marker.showPricesWithoutBookingFees,
  };
  return choosePrice(hotel, areAllTaxesWanted)?.price;
}
