import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { openModal } from "@/design-system/modals/modalStack";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useClockIn } from "@/hooks";
import { readClockIn } from "@/i18n/clocks";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";
import { isDaypassBooking } from "@/services/offers/isDaypassBooking";

import { useCheckout, useCheckoutState } from "../checkout/CheckoutProvider";
import { EarlierWait } from "../payment/EarlierWait";
import { payments } from "../payment/record/payments";
import { toOrder } from "../payment/record/toOrder";
import { useTunnelScroll } from "../useTunnelScroll";
import { getArrivalHours } from "./arrivalHours";
import { ArrivalTime } from "./ArrivalTime";
import { PromoCode } from "./code/PromoCode";
import { usePromoCode } from "./code/usePromoCode";
import { Addons } from "./extras/Addons";
import { IdentityNotice, PoolClosures } from "./Notices";
import { tellOfferIsOver } from "./outcomes";
import { getRequestValue } from "./request/requestDraft";
import { SpecialRequest } from "./request/SpecialRequest";
import { findMissing, hasArrivalEnded, type Missing, type WishesDraft } from "./submitWishes";
import { TermsAndDataPrivacy } from "./TermsAndDataPrivacy";
import { useContinue } from "./useContinue";

const SPA = 35;
const RESTAURANT = 14;

/** What the guest adds to the order: arrival, a wish, extras, codes, consent. The last is asked for each time it opens. */
export function StepCustomizeBooking({ offerType }: { offerType: ParentOfferType }) {
  const order = useCheckoutState((state) => state.order);
  return order ? <Wishes booking={order} offerType={offerType} /> : null;
}

function Wishes({ booking, offerType }: { booking: TunnelBookingDTO; offerType: ParentOfferType }) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const scrollTo = useTunnelScroll();
  const { goOn, isGoingOn } = useContinue(offerType);
  const checkout = useCheckout();
  const { setWishes } = checkout;
  const { arrivalTime, request } = useCheckoutState(({ wishes }) => wishes);
  const { hours, readHours } = useArrivalHours(booking, arrivalTime);
  const [hasAcceptedTerms, setAcceptedTerms] = useState(false);
  const isSubscribed = booking.customer?.subscribedToNewsletter ?? false;
  const [wantsNewsletter, setWantsNewsletter] = useState(false);
  // What was missing at the last press, as long as it still is.
  const [missed, setMissed] = useState<Missing>();
  const arrivalView = useRef<View>(null);
  const requestView = useRef<View>(null);
  const codeView = useRef<View>(null);
  const promoCode = usePromoCode(booking, () => scrollTo(codeView.current));
  useNoShowReminder(booking);
  const showEndedArrival = useEffectEvent(() => {
    if (hasArrivalEnded(arrivalTime, hours)) scrollTo(arrivalView.current);
  });
  useEffect(() => showEndedArrival(), []);

  const draft: WishesDraft = {
    arrivalTime,
    request: getRequestValue(request, intl),
    hasAcceptedTerms,
    // The box goes with an answer that knows the guest as subscribed.
    wantsNewsletter: isSubscribed || wantsNewsletter,
  };
  const missing = findMissing(draft, booking, hours);
  const shownMissing = missed === missing ? missing : undefined;

  function submit() {
    const present = readHours();
    // An order that was sent off may stand all the same, and is looked at first.
    if (present.isOver && !payments.isOpen(booking.bookingUuid)) return tellOfferIsOver(checkout);
    const lacks = findMissing(draft, booking, present.choices);
    setMissed(lacks);
    if (lacks === "arrivalTime") scrollTo(arrivalView.current);
    if (lacks === "request") scrollTo(requestView.current);
    if (lacks) return;
    // The guest sees first what the code makes of the price; the next press goes on.
    if (promoCode.isWaiting) promoCode.submit();
    else void goOn(draft, submit);
  }

  const isBusy = isGoingOn || promoCode.isSending;
  const hasEquipment = (wanted: number) => (booking.hotel.equipments ?? []).some(({ id }) => id === wanted);

  return (
    <View style={styles.step}>
      <PoolClosures booking={booking} />
      <ArrivalTime
        ref={arrivalView}
        booking={booking}
        hours={hours}
        selectedTime={arrivalTime}
        setSelectedTime={(time) => setWishes({ arrivalTime: time })}
        showError={shownMissing === "arrivalTime" || hasArrivalEnded(arrivalTime, hours)}
      />
      <View style={styles.requests}>
        <DSText typo="title3" role="heading">
          {formatMessage({ id: "tunnel.specialrequest.title" })}
        </DSText>
        <SpecialRequest
          ref={requestView}
          draft={request}
          onChange={(changed) => setWishes({ request: changed })}
          isDaypass={isDaypassBooking(booking)}
          isSpaAvailable={hasEquipment(SPA)}
          isRestaurantAvailable={hasEquipment(RESTAURANT)}
          capacity={booking.offer.capacity}
          showError={shownMissing === "request"}
        />
      </View>
      <Addons booking={booking} />
      <PromoCode ref={codeView} booking={booking} field={promoCode} />
      <View style={styles.consents}>
        <TermsAndDataPrivacy
          isTermsAndConditionsChecked={hasAcceptedTerms}
          showTermsAndConditionsError={shownMissing === "terms"}
          setIsTermsAndConditionsChecked={setAcceptedTerms}
        />
        {!isSubscribed && (
          <DSCheckbox
            size="small"
            label={formatMessage({ id: "common.checkbox.subscribe.consent" })}
            value={wantsNewsletter}
            onClick={setWantsNewsletter}
          />
        )}
      </View>
      {booking.hotel.countryCode === "SG" && <IdentityNotice />}
      <EarlierWait order={toOrder(booking, offerType)} isFree />
      <DSButton
        testID={testIds.paymentTunnel.continueButton}
        label={formatMessage({ id: "tunnel.summary.cta" })}
        isInactive={isBusy}
        isLoading={isBusy}
        onPress={submit}
      />
    </View>
  );
}

/** The hours at which the guest can still arrive. A checkout can stay open until all are over. */
function useArrivalHours(booking: TunnelBookingDTO, chosen: string | undefined) {
  const checkout = useCheckout();
  const { timezone } = checkout.context.hotel;
  const { choices, isOver } = getArrivalHours(booking, useClockIn(timezone), chosen);
  const tellAtOnce = useEffectEvent(() => {
    if (isOver && checkout.isOpen() && !payments.isOpen(booking.bookingUuid)) tellOfferIsOver(checkout);
  });
  useEffect(() => tellAtOnce(), []);
  return {
    hours: choices,
    readHours: () => getArrivalHours(booking, readClockIn(timezone, new Date()), chosen),
  };
}

/** Guests who stayed away before are asked not to. */
function useNoShowReminder(booking: TunnelBookingDTO): void {
  const isShown = booking.customer?.displayNoShowReminder ?? false;
  const { formatMessage } = useIntl();
  const remind = useEffectEvent(() => {
    openModal("DSModal", {
      title: formatMessage({ id: "tunnel.friendly-reminder-title" }),
      subtitle: formatMessage({ id: "tunnel.friendly-reminder-subtitle" }),
      body: formatMessage({ id: "tunnel.friendly-reminder-text" }),
      buttons: [{ label: formatMessage({ id: "error.invalide_token.cta" }) }],
    });
    const commercial_type = booking.offer.commercialType;
    productAnalytics.track("tunnel_noshow_warning", { commercial_type });
    void createTaggingPlan().sendTunnelBlacklistWarningViewTag(() => ({
      booking_ref: booking.bookingUuid,
      customer_booking_count: booking.customerReservationStats?.bookingCount,
      customer_no_show_count: booking.customerReservationStats?.bookingNotShownCount,
      commercial_type,
    }));
  });
  useEffect(() => {
    if (isShown) remind();
  }, [isShown]);
}

const styles = StyleSheet.create({
  step: { gap: 32 },
  requests: { gap: 16 },
  consents: { gap: 24 },
});
