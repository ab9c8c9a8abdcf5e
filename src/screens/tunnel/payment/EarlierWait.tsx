import { LongWait } from "@/components/LongWait";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useIntl } from "@/i18n/intl";

import { mayBeAtWork, openOrders } from "./record/openOrders";
import type { Order } from "./record/outcome";
import { payments, usePayment } from "./record/payments";

interface EarlierWaitProps {
  order: Order;
  /** Nothing is paid by the press. */
  isFree?: boolean;
}

/** Why a press leads nowhere yet: an earlier order may still go through, and is waited for. */
export function EarlierWait(props: EarlierWaitProps) {
  const { isPaying } = usePayment(props.order.bookingUuid);
  return (
    isPaying && (
      <LongWait isMeant={() => isHeldUp(props)}>
        <Reason />
      </LongWait>
    )
  );
}

/** A request of its own may take as long, and says nothing of an earlier one, unless its bank has been heard of before. */
function isHeldUp({ order, isFree }: EarlierWaitProps): boolean {
  const { bookingUuid } = order;
  const isOwnRequest =
    payments.isSentOff(bookingUuid) && openOrders.find(bookingUuid)?.awaitedSince === undefined;
  return !isOwnRequest && openOrders.listBefore(order, { isFree }).some(mayBeAtWork);
}

function Reason() {
  const text = useIntl().formatMessage({ id: "tunnel.payment.earlier" });
  return (
    <SpokenText typo="body3_neutral" urgency="polite">
      {text}
    </SpokenText>
  );
}
