import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";

import type { ParentOfferType } from "@/api/schemas/enums";
import { ScrollPage } from "@/components/pages/ScrollPage";
import { testIds } from "@/design-system/testIds";
import { isDaypassBooking } from "@/services/offers/isDaypassBooking";

import { useCheckout, useCheckoutState } from "./checkout/CheckoutProvider";
import { getBooking } from "./checkout/checkoutState";
import { StepCustomizeBooking } from "./customization/StepCustomizeBooking";
import { DaypassNoRoomModal } from "./daypass/DaypassNoRoomModal";
import { StepAuthentification } from "./identification/StepAuthentification";
import { usePayment } from "./payment/record/payments";
import { StepPayment } from "./payment/StepPayment";
import { TunnelRecap } from "./recap/TunnelRecap";
import { StepSMSVerification } from "./sms/StepSMSVerification";
import { getStepCards, Step, type StepCard } from "./stepper/steps";
import { TunnelStepCard } from "./stepper/TunnelStepCard";
import { TunnelHeader } from "./TunnelHeader";

const CONTENTS: Record<StepCard["step"], ComponentType<{ offerType: ParentOfferType }>> = {
  [Step.AUTHENTICATION]: StepAuthentification,
  [Step.CUSTOMIZATION]: StepCustomizeBooking,
  [Step.PAYMENT]: StepPayment,
  [Step.SMS_VALIDATION]: StepSMSVerification,
};

/** The booking, and below it the steps that lead to its confirmation. */
export function TunnelSteps({ offerType }: { offerType: ParentOfferType }) {
  const { setStep } = useCheckout();
  const booking = useCheckoutState(getBooking);
  const current = useCheckoutState(({ step }) => step);
  const { isPaying, waitsFor } = usePayment(booking?.bookingUuid ?? "");
  if (!booking) return null;
  const cards = getStepCards(booking, current);

  return (
    <ScrollPage isBehindStatusBar>
      <TunnelHeader />
      <View testID={testIds.paymentTunnel.container} style={styles.content}>
        <TunnelRecap booking={booking} offerType={offerType} />
        {isDaypassBooking(booking) && <DaypassNoRoomModal />}
        <View>
          {cards.map(({ step, ...card }) => {
            const Content = CONTENTS[step];
            return (
              <TunnelStepCard
                key={step}
                {...card}
                // What is being paid can't change meanwhile.
                isEditable={card.isEditable && !isPaying && !waitsFor}
                numberOfStep={cards.length}
                onEdit={() => setStep(Step.CUSTOMIZATION)}
              >
                <Content offerType={offerType} />
              </TunnelStepCard>
            );
          })}
        </View>
      </View>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 20, paddingBottom: 24 },
});
