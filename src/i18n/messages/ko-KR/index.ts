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
 * Korean, written in one way:
 * - polite and formal ("-습니다", "-해 주세요"), with "고객님" only where it needs a word for "you"; the
 *   rating words and guests' own voices are lighter ("좋아요");
 * - labels are nouns ("날짜 선택"), a single sentence ends without a full stop;
 * - "10,500개", "75%", "4~5성급", a time as it is filled in ("오전 10:00"); "..." for an ellipsis, plain quotation marks;
 * - no particle whose form depends on what is filled in: "{name}에서", never "{name}을";
 * - every number takes the branch "other".
 */
export const koMessages = {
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
