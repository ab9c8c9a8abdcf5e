import { accountMessages } from "./account";
import { commonMessages } from "./common";
import { errorMessages } from "./errors";
import { homeMessages } from "./home";
import { hotelMessages } from "./hotel";
import { hotelConditionMessages } from "./hotelConditions";
import { searchMessages } from "./search";
import { serverCodeMessages } from "./serverCodes";
import { tunnelMessages } from "./tunnel";

/**
 * Chinese for Hong Kong in traditional characters, written in one way:
 * - the guest is "您"; a stay is a "預訂", what a hotel sells an "優惠", the guest's reviews are "評論";
 * - a blank between Chinese and an argument, a number or a Latin word, none beside full-width punctuation;
 * - "10500", "75%", "上午 10 時", a filled-in date or time as it comes;
 * - full-width "，。？！：（）", 「」 in quotation marks and around documents, "…" in search fields and "..." elsewhere;
 * - Lumivale is "晴谷" wherever a text speaks of it; only its tab keeps the Latin name;
 * - "取消" is what one does to a booking, so the button that leaves a dialog says "返回".
 */
export const zhHKMessages = {
  ...commonMessages,
  ...serverCodeMessages,
  ...searchMessages,
  ...hotelMessages,
  ...hotelConditionMessages,
  ...tunnelMessages,
  ...errorMessages,
  ...accountMessages,
  ...homeMessages,
} as const;
