/** A hotel's conditions of stay, in words. */
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import type { Formatter } from "@/i18n/formatter";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

import { getDepositText } from "./depositText";

export type SpecificConditionLabel =
  | "idCardRequested"
  | "ageRestriction"
  | "isCreditCardRequested"
  | "hasDeposit"
  | "isCashRefused"
  | "isCheckRefused"
  | "smokingInformation"
  | "hasSafetyMeasures"
  | "isSgClean"
  | "translation"
  | "isMobilePaymentRefused"
  | "isChildPolicy"
  | "babyCot"
  | "extraBed"
  | "adultOnlyHotel"
  | "petsNotAllowed";

export interface SpecificConditionLine {
  label: SpecificConditionLabel;
  message: string;
}

type Conditions = HotelSpecificConditionsDTO;

/** Singapore's papers are another matter. */
export function getSpecificConditions(
  conditions: Conditions,
  countryCode: string,
  intl: Formatter,
): SpecificConditionLine[] {
  const say = (id: MessageId) => intl.formatMessage({ id });
  const { ageRestriction, smokingInformation, babyCot, extraBed } = conditions;

  const messages: Record<SpecificConditionLabel, string | false | undefined> = {
    idCardRequested:
      conditions.isIdCardRequested &&
      say(
        countryCode === "SG" ? "hotel.specificCondition.idcard-singapore" : "hotel.specificCondition.idcard",
      ),
    ageRestriction:
      !!ageRestriction &&
      intl.formatMessage({ id: "hotel.specificCondition.minimumage" }, { age: ageRestriction }),
    isCreditCardRequested: conditions.isCreditCardRequested && say("hotel.specificCondition.ccrequested"),
    hasDeposit: getDepositText(conditions, intl),
    isCashRefused: !!conditions.isCashRefused && say("hotel.specificCondition.noCash"),
    isCheckRefused: conditions.isCheckRefused && say("hotel.specificCondition.nocheck"),
    smokingInformation:
      // Only what the hotel says.
      !!smokingInformation &&
      smokingInformation !== "hidden" &&
      say(
        smokingInformation === "authorized"
          ? "hotel.specificCondition.smockingaccepted"
          : "hotel.specificCondition.nonsmocking",
      ),
    hasSafetyMeasures: conditions.hasSafetyMeasures && say("hotel.specificCondition.covidmeasure"),
    isSgClean: conditions.isSgClean && say("hotel.specificCondition.sgclean"),
    translation: readableText(conditions.translation),
    isMobilePaymentRefused: conditions.isMobilePaymentRefused && say("hotel.specificCondition.phone_payment"),
    isChildPolicy: getChildPolicy(conditions, intl),
    babyCot:
      !!babyCot &&
      say(
        babyCot === "offered"
          ? "hotel.specificCondition.babycotOffered"
          : "hotel.specificCondition.babycotNotOffered",
      ),
    extraBed:
      !!extraBed &&
      say(
        extraBed === "offered"
          ? "hotel.specificCondition.extrabedOffered"
          : "hotel.specificCondition.extrabedNotOffered",
      ),
    adultOnlyHotel: conditions.adultOnlyHotel && say("hotel.specificCondition.adultonlyhotel"),
    petsNotAllowed: conditions.petsNotAllowed && say("hotel.specificCondition.petsnotallowed"),
  };

  return Object.entries(messages).flatMap(([label, message]) =>
    message ? [{ label: label as SpecificConditionLabel, message }] : [],
  );
}

/** One text tells all four numbers, so it needs them all. */
function getChildPolicy(conditions: Conditions, intl: Formatter): string | undefined {
  const values = {
    numberChild: conditions.maxNumberOfFreeChild,
    minChildAge: conditions.minChildAge,
    maxChildAge: conditions.maxChildAge,
    minAdultAge: conditions.minimumAgeToBeAnAdult,
  };
  const isComplete = conditions.isChildPolicy && Object.values(values).every((value) => value != null);
  return isComplete ? intl.formatMessage({ id: "hotel.specificCondition.childpolicies" }, values) : undefined;
}

export function useSpecificConditions(
  conditions: Conditions | null | undefined,
  countryCode: string,
): SpecificConditionLine[] | undefined {
  const intl = useIntl();
  return conditions ? getSpecificConditions(conditions, countryCode, intl) : undefined;
}
