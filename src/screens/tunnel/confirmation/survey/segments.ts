import type { MessageId } from "@/i18n/messages/en";
import type { ScoringAction } from "@/services/scoring/scoringActions";

interface SurveySegment {
  value: string;
  title: MessageId;
  explanation: MessageId;
  scoringAction?: ScoringAction;
}

/** Why guests book. */
export const SURVEY_SEGMENT_OPTIONS: readonly SurveySegment[] = [
  {
    value: "leisure",
    title: "survey.end.tunnel.answer.title.leisure",
    explanation: "survey.end.tunnel.answer.explanation.leisure",
    scoringAction: "hasFilledBookingReasonLeisure",
  },
  {
    value: "transit",
    title: "survey.end.tunnel.answer.title.transit",
    explanation: "survey.end.tunnel.answer.explanation.transit",
    scoringAction: "hasFilledBookingReasonTravel",
  },
  {
    value: "work",
    title: "survey.end.tunnel.answer.title.work",
    explanation: "survey.end.tunnel.answer.explanation.work",
    scoringAction: "hasFilledBookingReasonWork",
  },
  {
    value: "privacy",
    title: "survey.end.tunnel.answer.title.privacy_discret",
    explanation: "survey.end.tunnel.answer.explanation.privacy_discret",
    scoringAction: "hasFilledBookingReasonDiscrete",
  },
  {
    value: "other",
    title: "survey.end.tunnel.answer.title.other",
    explanation: "survey.end.tunnel.answer.explanation.other",
  },
];
