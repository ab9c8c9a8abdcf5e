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
 * Chinese for Singapore in simplified characters, written in one way:
 * - the guest is "您"; a stay is a "预订", what a hotel sells an "优惠", a package a "配套", the guest's reviews are "评论";
 * - a blank between Chinese and an argument, a number or a Latin word, none beside full-width punctuation; "{count}更多"
 *   and "加入Zelmor" do without;
 * - "10500", "75%", "上午 10 点", a filled-in date or time as it comes;
 * - full-width "，。？！：（）", “” in quotation marks, 《》 around documents, "..." for an ellipsis;
 * - Lumivale is "晴谷" wherever a text speaks of it; only its tab keeps the Latin name;
 * - "取消" is what one does to a booking, so the button that leaves a dialog says "返回".
 */
export const zhSGMessages = {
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
