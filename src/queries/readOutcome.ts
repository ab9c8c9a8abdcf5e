import { getStanding } from "@/constants/bookingMarkings";

const READINGS = 5;
const PERIOD = 2000;

const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Answers aren't checked against their schemas, and one that says nothing must not be taken for the end of an order. */
export function assertMarked<Booking extends { marking: string }>(booking: Booking): Booking {
  if (typeof Object(booking).marking !== "string")
    throw new Error("The answer doesn't say how the booking stands");
  return booking;
}

/**
 * Reads an order that was sent off. The server may still be at work on it, and a booking may follow its money: one that
 * doesn't stand yet is read again for some seconds, as long as somebody waits.
 */
export async function readOutcome<Booking extends { marking: string }>(
  read: () => Promise<Booking>,
  isWanted: () => boolean = () => true,
): Promise<Booking> {
  let booking = assertMarked(await read());
  for (let reading = 1; reading < READINGS && isWanted(); reading++) {
    const standing = getStanding(booking.marking);
    if (standing === "booked" || standing === "over") break;
    await wait(PERIOD);
    const known = booking;
    booking = await read().then(assertMarked, () => known);
  }
  return booking;
}
