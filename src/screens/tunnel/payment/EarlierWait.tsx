import { useEffect, useEffectEvent, useState } from "react";

import { SpokenText } from "@/design-system/speech/SpokenText";
import { useIntl } from "@/i18n/intl";

import { mayBeAtWork, openOrders } from "./record/openOrders";
import type { Order } from "./record/outcome";
import { payments, usePayment } from "./record/payments";

const PERIOD = 1000;
/** Most earlier orders are accounted for by then. */
const PERIODS_IN_SILENCE = 3;

interface EarlierWaitProps {
  order: Order;
  /** Nothing is paid by the press. */
  isFree?: boolean;
}

/** Why a press leads nowhere yet: an earlier order may still go through, and is waited for. */
export function EarlierWait(props: EarlierWaitProps) {
  const { isPaying } = usePayment(props.order.bookingUuid);
  return isPaying ? <Wait {...props} /> : null;
}

/** A request of its own may take as long, and says nothing of an earlier one, unless its bank has been heard of before. */
function isHeldUp({ order, isFree }: EarlierWaitProps): boolean {
  const { bookingUuid } = order;
  const isOwnRequest =
    payments.isSentOff(bookingUuid) && openOrders.find(bookingUuid)?.awaitedSince === undefined;
  return !isOwnRequest && openOrders.listBefore(order, { isFree }).some(mayBeAtWork);
}

function Wait(props: EarlierWaitProps) {
  const [isLong, setLong] = useState(false);
  const look = useEffectEvent((periods: number) => setLong(periods >= PERIODS_IN_SILENCE && isHeldUp(props)));
  useEffect(() => {
    let periods = 0;
    const timer = setInterval(() => look(++periods), PERIOD);
    return () => clearInterval(timer);
  }, []);
  return isLong ? <Reason /> : null;
}

function Reason() {
  const text = useIntl().formatMessage({ id: "tunnel.payment.earlier" });
  return (
    <SpokenText typo="body3_neutral" urgency="polite">
      {text}
    </SpokenText>
  );
}
