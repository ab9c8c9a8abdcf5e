import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import type { IconName } from "@/design-system/icons/registry";
import type { Formatter } from "@/i18n/formatter";
import type { MessageId } from "@/i18n/messages/en";
import { getDepositText } from "@/services/hotel-conditions/depositText";
import type { EquipmentTimes } from "@/services/hotel-conditions/equipmentTimes";

interface Facts {
  conditions: HotelSpecificConditionsDTO;
  closures: Pick<EquipmentTimes, "specialClosures" | "seasonalClosures">;
  isSingaporeHotel: boolean;
}

export interface ConditionBlock {
  icon: IconName;
  title: MessageId;
  lines: string[];
}

/** Any one of them is reason enough to show the section. */
export function getConditionBlocks(
  { conditions, closures, isSingaporeHotel }: Facts,
  intl: Formatter,
): ConditionBlock[] {
  const say = (id: MessageId) => intl.formatMessage({ id });
  const deposit = getDepositText(conditions, intl);
  const blocks: ConditionBlock[] = [
    {
      icon: "circle-info",
      title: "hotel.frequentlyAskedQuestions.checkinInformation",
      lines: isSingaporeHotel ? [say("hotel.specificCondition.idcard-singapore")] : [],
    },
    {
      icon: "payment",
      title: "hotel.specificCondition.sectionPaymentMethod",
      lines: getCashLines(conditions.isCashRefused, say),
    },
    {
      icon: "calendar",
      title: "hotel.specificCondition.sectionAmenitiesSpecialClosing",
      lines: [...closures.specialClosures, ...closures.seasonalClosures].map(({ message }) => message),
    },
    {
      icon: "tax",
      title: "hotel.specificCondition.sectionDepositInformation",
      lines: deposit ? [deposit] : [],
    },
  ];
  return blocks.filter(({ lines }) => lines.length > 0);
}

function getCashLines(isCashRefused: boolean | null | undefined, say: (id: MessageId) => string): string[] {
  if (isCashRefused == null) return [];
  return [say(isCashRefused ? "hotel.specificCondition.noCash" : "hotel.specificCondition.cashaccepted")];
}
