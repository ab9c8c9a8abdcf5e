import type { ReactNode } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { Boundary } from "@/components/Boundary";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** For each part of a page that shows a booking: what can't be drawn says so in its place; the booking's other parts stay. */
export function BookingPart({ booking, children }: { booking: TunnelBookingDTO; children: ReactNode }) {
  const { formatMessage } = useIntl();
  const message = (
    <DSText typo="body3_neutral" color="shadowBlack60">
      {formatMessage({ id: "common.message.error.occurred" })}
    </DSText>
  );
  return (
    <Boundary name="a part of a booking" subject={booking} fallback={() => message}>
      {children}
    </Boundary>
  );
}
