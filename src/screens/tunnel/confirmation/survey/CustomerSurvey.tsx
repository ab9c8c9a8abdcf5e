import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeInRight } from "react-native-reanimated";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { linking } from "@/platform/linking";
import { settings } from "@/settings";

import { useTunnelScroll } from "../../useTunnelScroll";
import { SurveyReason } from "./SurveyReason";
import { useSurvey } from "./useSurvey";

/** Why the guest booked, and whether there may be more questions. One panel at a time. */
export function CustomerSurvey({ booking }: { booking: TunnelBookingDTO }) {
  const card = useRef<View>(null);
  const scrollTo = useTunnelScroll();
  const { step, isSending, hasInterviewSteps, sendReason, sendContact } = useSurvey(booking, () =>
    scrollTo(card.current),
  );
  if (step === "done") return null;
  return (
    <View ref={card} collapsable={false} style={styles.card}>
      {step === "reason" && (
        <SurveyReason
          hasInterviewSteps={hasInterviewSteps}
          isSending={isSending}
          onSubmit={(reason) => void sendReason(reason)}
        />
      )}
      {step === "contact" && (
        <Animated.View entering={FadeInRight.duration(300)}>
          <SurveyContact isSending={isSending} onAnswer={(isReachable) => void sendContact(isReachable)} />
        </Animated.View>
      )}
      {step === "interview" && (
        <Animated.View entering={FadeInRight.duration(300)}>
          <SurveyInterview />
        </Animated.View>
      )}
    </View>
  );
}

interface SurveyContactProps {
  isSending: boolean;
  onAnswer: (isReachable: boolean) => void;
}

function SurveyContact({ isSending, onAnswer }: SurveyContactProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.panel}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "survey.end.tunnel.question.contactable" })}
      </DSText>
      <DSText typo="body3_neutral">
        {formatMessage({ id: "survey.end.tunnel.explanation.contactable" })}
      </DSText>
      <DSButton
        label={formatMessage({ id: "survey.end.tunnel.answer.contactable.yes" })}
        isDisabled={isSending}
        onPress={() => onAnswer(true)}
      />
      <DSButton
        variant="lightOutlined"
        label={formatMessage({ id: "survey.end.tunnel.answer.contactable.no" })}
        isDisabled={isSending}
        onPress={() => onAnswer(false)}
      />
      <View style={styles.smallPrint}>
        <DSIcon name="circle-info" size={14} color="shadowBlack60" />
        <DSText typo="body4_neutral" color="shadowBlack60">
          {formatMessage({ id: "survey.end.tunnel.explanation.contactable2" })}
        </DSText>
      </View>
      <DSText typo="body4_focus" color="shadowBlack60">
        2/2
      </DSText>
    </View>
  );
}

function openInterview(): void {
  const address = settings.customerInterviewAddress;
  linking.open(address).catch(() => console.warn(`Impossible d'ouvrir l'URL : ${address}`));
}

function SurveyInterview() {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.panel}>
      <DSText typo="body2_neutral">
        {formatMessage({ id: "tunnel.confirmation.book.customer.interview.text" })}
      </DSText>
      <DSButton
        label={formatMessage({ id: "tunnel.confirmation.book.customer.interview.button" })}
        onPress={openInterview}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: radius.md, backgroundColor: colors.pureCloud, ...shadows[100] },
  panel: { gap: 16 },
  smallPrint: { flexDirection: "row", gap: 8 },
});
