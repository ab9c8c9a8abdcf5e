import { useEffect, useState } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { arrive } from "./arrive";

/** Once for each time that a confirmation is opened. */
export function useArrival(booking: TunnelBookingDTO, isChangeOfDate: boolean): void {
  const [arrived] = useState({ booking, isChangeOfDate });
  useEffect(() => arrive(arrived.booking, { ...arrived, occasion: "page" }), [arrived]);
}
