import type { EquipmentDTO } from "@/api/schemas/equipment";
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import type { Formatter } from "@/i18n/formatter";
import { stripHtmlTags } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { getEquipmentTimes, type EquipmentOpenHours } from "@/services/hotel-conditions/equipmentTimes";
import {
  getSpecificConditions,
  type SpecificConditionLabel,
} from "@/services/hotel-conditions/specificConditions";

import type { HotelTaxesAndFees } from "../../store/hotelStore";

type FaqTopicId =
  | "howDoesItWorkTopic"
  | "checkInTopics"
  | "taxesAndFeesTopic"
  | "paymentTopics"
  | "specialClosureTopic"
  | "childPoliciesTopics"
  | "openingHoursTopic"
  | "otherSpecificConditions";

/** A question, with one of three kinds of answer. */
export interface FaqTopic {
  id: FaqTopicId;
  question: string;
  answers?: string[];
  taxesAndFees?: HotelTaxesAndFees;
  openingHours?: EquipmentOpenHours[];
}

export interface FaqFacts {
  specificConditions: HotelSpecificConditionsDTO | null | undefined;
  equipments: readonly EquipmentDTO[];
  countryCode: string;
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  taxesAndFees: HotelTaxesAndFees | undefined;
}

/** The questions to which the hotel has an answer, in the order in which guests ask them. */
export function getFaqTopics(
  { specificConditions, equipments, countryCode, checkinDate, taxesAndFees }: FaqFacts,
  intl: Formatter,
): FaqTopic[] {
  const say = (id: MessageId) => intl.formatMessage({ id });
  const conditions = specificConditions ? getSpecificConditions(specificConditions, countryCode, intl) : [];
  const about = (...labels: SpecificConditionLabel[]) =>
    conditions.filter(({ label }) => labels.includes(label)).map(({ message }) => message);
  const { specialClosures, seasonalClosures, equipmentsOpenHours } = getEquipmentTimes(
    equipments,
    checkinDate,
    intl,
  );

  const topics: FaqTopic[] = [
    {
      id: "howDoesItWorkTopic",
      question: say("hotel.frequentlyAskedQuestions.howDoesItWork.title"),
      answers: stripHtmlTags(say("hotel.frequentlyAskedQuestions.howDoesItWork.details")).split("\n"),
    },
    {
      id: "checkInTopics",
      question: say("hotel.frequentlyAskedQuestions.checkinInformation"),
      answers: about(
        "adultOnlyHotel",
        "ageRestriction",
        "idCardRequested",
        "petsNotAllowed",
        "smokingInformation",
        "hasDeposit",
      ),
    },
    {
      id: "taxesAndFeesTopic",
      question: say("hotel.frequentlyAskedQuestions.taxesAndFees"),
      taxesAndFees,
    },
    {
      id: "paymentTopics",
      question: say("hotel.frequentlyAskedQuestions.paymentInformation"),
      answers: about("isCashRefused", "isCheckRefused", "isCreditCardRequested", "isMobilePaymentRefused"),
    },
    {
      id: "specialClosureTopic",
      question: say("hotel.frequentlyAskedQuestions.amenitiesClosing"),
      answers: [...specialClosures, ...seasonalClosures].map(({ message }) => message),
    },
    {
      id: "childPoliciesTopics",
      question: say("hotel.frequentlyAskedQuestions.childPolicies"),
      answers: about("babyCot", "extraBed", "isChildPolicy"),
    },
    {
      id: "openingHoursTopic",
      question: say("hotel.frequentlyAskedQuestions.openingHours"),
      openingHours: equipmentsOpenHours,
    },
    {
      id: "otherSpecificConditions",
      question: say("hotel.frequentlyAskedQuestions.otherSpecificConditions"),
      answers: about("translation"),
    },
  ];
  return topics.filter(hasAnswer);
}

const hasAnswer = ({ answers, taxesAndFees, openingHours }: FaqTopic): boolean =>
  [answers, openingHours, taxesAndFees?.exclusiveTaxesAndFees, taxesAndFees?.inclusiveTaxesAndFees].some(
    (list) => !!list?.length,
  );

export function useFAQ(facts: FaqFacts): { sortedItems: FaqTopic[] } {
  const intl = useIntl();
  return { sortedItems: getFaqTopics(facts, intl) };
}
