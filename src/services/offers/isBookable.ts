import type { AvailabilityStatus } from "@/api/schemas/hotelPage";

/** Whether a day of an availability calendar can be chosen. */
export const isBookable = (status: AvailabilityStatus | undefined): boolean =>
  status === "open" || status === "free_sale";
