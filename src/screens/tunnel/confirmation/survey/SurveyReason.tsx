import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSInput } from "@/design-system/inputs/DSInput";
import { DSRadio } from "@/design-system/inputs/DSRadio";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { SURVEY_SEGMENT_OPTIONS } from "./segments";
import type { Reason } from "./useSurvey";

interface SurveyReasonProps {
  /** More questions follow. */
  hasInterviewSteps: boolean;
  isSending: boolean;
  onSubmit: (reason: Reason) => void;
}

export function SurveyReason({ hasInterviewSteps, isSending, onSubmit }: SurveyReasonProps) {
  const { formatMessage } = useIntl();
  const [segment, setSegment] = useState<string>();
  const [comment, setComment] = useState("");
  return (
    <View style={styles.panel}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "survey.end.tunnel.question.why" })}
      </DSText>
      <View role="radiogroup" style={styles.options}>
        {SURVEY_SEGMENT_OPTIONS.map(({ value, title, explanation }) => (
          <View key={value}>
            <DSRadio
              label={formatMessage({ id: title })}
              value={segment === value}
              onClick={() => setSegment(value)}
            />
            <DSText
              role="none"
              typo="body4_neutral"
              color="shadowBlack60"
              onPress={() => setSegment(value)}
              style={styles.explanation}
            >
              {formatMessage({ id: explanation })}
            </DSText>
          </View>
        ))}
      </View>
      <DSInput
        multipleLines
        label="survey.end.tunnel.tell_more.label"
        placeholder="survey.end.tunnel.tell_more.placeholder"
        value={comment}
        onChangeText={setComment}
      />
      <DSText typo="body4_neutral" color="shadowBlack60">
        {formatMessage({ id: "segment-survey.reinsurance" })}
      </DSText>
      <View style={styles.footer}>
        <DSText typo="body4_focus" color="shadowBlack60">
          {hasInterviewSteps ? "1/2" : "1/1"}
        </DSText>
        <DSButton
          size="small"
          label={formatMessage({ id: hasInterviewSteps ? "common.next" : "common.send" })}
          isInactive={!segment || isSending}
          isLoading={isSending}
          onPress={() => segment && onSubmit({ segment, comment })}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  options: { gap: 4 },
  // Under the label, beside the circle.
  explanation: { marginTop: -8, paddingLeft: 32, paddingBottom: 4 },
  footer: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  button: { width: "auto" },
});
