import { canBookOffer } from "@/api/bookings/canBookOffer";
import { CommercialType } from "@/api/schemas/enums";
import { captureSentryError } from "@/errors/captureSentryError";
import { getFailureKind } from "@/errors/getFailureKind";
import { parseISODate } from "@/i18n/dates";
import { failsSoon, queryClient } from "@/queries";
import { getGuestKey } from "@/queries/hookOptions";
import { hotelQuery } from "@/queries/useHotel";
import { ratePlansQuery } from "@/queries/useHotelRatePlans";
import { getOfferKey, type AbandonedCartActivity } from "@/services/abandoned-cart/storedActivity";
import { isSoldOut } from "@/services/offers/isSoldOut";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { showBookingRefusal, showOfferGone } from "@/services/tunnel/showBookingRefusal";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

export interface RestoredCart {
  /** Absent when the offer can't be booked any more, or when nothing could be learned of it. */
  context?: TunnelContext;
  /** Why there is no checkout. */
  tellReason?: () => void;
  /** The server has clearly said no. */
  isRefused?: boolean;
}

/** Meanwhile the guest sees nothing but dots. */
const MOST_WAITING_MS = 5000;

/**
 * The offer of a cart that was left. Where nobody answers in time whether it can still be booked, the checkout opens all the
 * same: it asks again by itself. Never rejects.
 */
export async function restoreTunnelContext(cart: AbandonedCartActivity): Promise<RestoredCart> {
  const { context: held } = useTunnelStore.getState();
  let context = held && getOfferKey(held) === cart.offerKey ? held : null;

  async function restore(): Promise<RestoredCart> {
    context ??= await rebuild(cart);
    if (!context) return { isRefused: true, tellReason: showOfferGone };
    const { checkinDate, quantity, addons } = cart;
    await canBookOffer({ offerId: context.ratePlan.id, params: { checkinDate, quantity, addons } });
    return { context };
  }

  try {
    return await inTime(restore());
  } catch (error) {
    if (!isSoldOut(error)) captureSentryError(error, "Abandoned cart live activity: tunnel restore failed");
    if (getFailureKind(error) === "refused") {
      return { isRefused: true, tellReason: () => showBookingRefusal(error) };
    }
    return context ? { context } : { tellReason: () => tellGeneralFailure(error) };
  }
}

function inTime<Result>(work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("No answer in time")), MOST_WAITING_MS);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

/** What is loaded here stays for the hotel's page, which opens beneath the checkout. */
const load = <Data>(query: {
  queryKey: unknown[];
  queryFn: () => Promise<Data>;
  staleTime: number;
}): Promise<Data> => queryClient.fetchQuery({ ...query, ...failsSoon, gcTime: query.staleTime });

async function rebuild(cart: AbandonedCartActivity): Promise<TunnelContext | null> {
  const { hotelSlug, checkinDate, quantity, addons } = cart;
  const [, ratePlanId, ratePlanPolicyUuid] = cart.offerKey.split(":");
  if (!ratePlanId || !ratePlanPolicyUuid) return null;

  const guestKey = getGuestKey();
  const hotel = await load(hotelQuery(hotelSlug, guestKey));
  const { offersDaypass, offerAvailabilities, offersLumivale } = await load(
    ratePlansQuery(hotel.id, { checkinDate }, guestKey),
  );
  const isIt = ({ id }: { id: string }) => id === ratePlanId;
  const daypass = offersDaypass?.offers?.find(isIt);
  const ratePlan = daypass ?? offerAvailabilities?.offers?.find(isIt) ?? offersLumivale?.offers?.find(isIt);
  const policy = ratePlan?.policies?.find(({ uuid }) => uuid === ratePlanPolicyUuid);
  if (!ratePlan || !policy?.paymentType) return null;

  return {
    hotel,
    ratePlan,
    ratePlanPolicyUuid,
    checkinDate: parseISODate(checkinDate),
    paymentProvider: policy.paymentType,
    commercialType: daypass ? CommercialType.DAYPASS : CommercialType.ZELMOR,
    quantity,
    addons,
  };
}
