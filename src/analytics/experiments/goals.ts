/** Conversion goals of the A/B-testing service. */
import { abClient } from "@/platform/ab-client";

export const GOALS_IDS = {
  SIGN_UP: 315640,
  LOGIN: 315639,
  HOTEL_PAGE_VIEW: 315644,
  CHECKOUT: 315643,
  PURCHASE: 315642,
  SEARCH: 315645,
  NOTIFICATION_PERMISSION_ACCEPTED: 353861,
  NOTIFICATION_PERMISSION_DENIED: 353860,
  CONFIRMATION_CANCEL_BOOKING_CLICK: 366233,
} as const;
export type GoalId = (typeof GOALS_IDS)[keyof typeof GOALS_IDS];

/** Never throws; a goal reached before the client is ready is lost. */
export function trackKameleoon(goalId: GoalId, revenue?: number): void {
  try {
    abClient.trackConversion({ visitorCode: abClient.getVisitorCode(), goalId, revenue });
  } catch (error) {
    console.error("[KAMELEOON] error tracking conversion: ", error);
  }
}

export const useKameleoonTrackConversion = () => ({ trackKameleoon });
