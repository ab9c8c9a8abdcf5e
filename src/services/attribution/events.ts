/** The events that the attribution service counts, by the service's own names. A failure never reaches the caller. */
import type { CommercialType } from "@/api/schemas/enums";
import { attribution } from "@/platform/attribution";

type LoginStatus = "logged" | "not logged";

interface ContentView {
  af_content_id: number;
  /** Of the hotel's cheapest room offer for the chosen day. */
  af_price: number;
  af_currency: string;
  hotel_name: string;
  login_status: LoginStatus;
  offer_type: "zelmor";
}

interface CompletedPurchase {
  af_content_id: number;
  af_order_id: string;
  af_prepayment: 0;
  /** In units of the currency. */
  af_revenue: number;
  af_currency: string;
  availability_status: "on-request" | "immediate";
  hotel_name: string;
  login_status: LoginStatus;
  /** Only for a booking taken up again from the lock screen. */
  resumed_from?: "live_activity";
  commercial_type?: CommercialType;
}

function send(name: string, values: object): void {
  void attribution.logEvent(name, { ...values });
}

export const appsFlyerLogin = () => send("af_login", {});

export const appsFlyerCompleteRegistration = (method: string) =>
  send("af_complete registration", { af_registration_method: method });

/** `time_spent` in whole seconds. */
export const appsFlyerTutorialCompletion = (values: {
  gps_status: "enabled" | "disabled";
  time_spent: number;
}) => send("af_tutorial_completion", values);

export const appsFlyerContentView = (values: ContentView) => send("af_content_view", values);

export const appsFlyerCompletedPurchase = (values: CompletedPurchase) => send("completed_purchase", values);

export const appsFlyerShare = (values: {
  af_content_id: number;
  hotel_name: string;
  sharing_medium: "hotel page";
}) => send("af_share", values);

export const appsFlyerAddFavorite = (values: { af_content_id: number; hotel_name: string }) =>
  send("add_favorite", values);

/** Hands over a push notification that may carry attribution data. */
export const appsFlyerHandlePushNotification = (payload: Record<string, unknown>) =>
  attribution.sendPushPayload(payload);
