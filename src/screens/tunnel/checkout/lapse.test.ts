import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { NO_REQUEST } from "../customization/request/requestDraft";
import { findLapse } from "./lapse";

const timeslot = { start: { hour: 10, minute: 0 }, end: { hour: 18, minute: 0 } };
const SLOT = { timeslot };
const SLIDING = { timeslot, isDurationOverride: true, duration: 180 };

test.each([
  ["in the last hour of a slot", SLOT, "10:00", "2026-06-16T17:59", undefined],
  ["after a slot", SLOT, undefined, "2026-06-16T18:00", "offer"],
  ["after a slot whose hotel's clock nobody knows", SLOT, undefined, undefined, undefined],
  ["in the hour that a sliding stay begins", SLIDING, "14:00", "2026-06-16T14:59", undefined],
  ["in an hour that has begun and wasn't chosen", SLIDING, undefined, "2026-06-16T14:30", "arrivalTime"],
  ["after that hour", SLIDING, "14:00", "2026-06-16T15:00", "arrivalTime"],
  ["after all hours of a sliding stay", SLIDING, "14:00", "2026-06-16T18:00", "offer"],
])("%s", (_, offer, arrivalTime, clock, lapse) => {
  const order = { checkinDate: "2026-06-16", offer } as TunnelBookingDTO;
  expect(findLapse({ order, wishes: { arrivalTime, request: NO_REQUEST } }, clock)).toBe(lapse);
});
