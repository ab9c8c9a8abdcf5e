import { DSText } from "@/design-system/text/DSText";

import { getFailureText } from "./failureText";

/** Why the last press didn't lead to a booking; gone at the next. */
export function PaymentFailure({ failure }: { failure: unknown }) {
  if (failure === undefined) return null;
  return (
    <DSText role="alert" typo="body3_neutral" color="watermelon120">
      {getFailureText(failure)}
    </DSText>
  );
}
