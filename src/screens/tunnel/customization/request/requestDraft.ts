/** One request to the hotel: chosen from a list, or written freely. The hotel reads it as one comment. */
import type { Formatter } from "@/i18n/formatter";
import type { MessageId } from "@/i18n/messages/en";
import { formatTime } from "@/i18n/times";

export type RequestCategory = "bedding" | "family_room" | "room" | "additional_service" | "other";

interface Entry<Value extends string> {
  value: Value;
  label: MessageId;
}

export const CATEGORIES: readonly Entry<RequestCategory>[] = [
  { value: "bedding", label: "tunnel.specialrequest.type.bedding" },
  { value: "family_room", label: "tunnel.specialrequest.type.familyroom" },
  { value: "room", label: "tunnel.specialrequest.type.room" },
  { value: "additional_service", label: "tunnel.specialrequest.type.additionalservice" },
  { value: "other", label: "tunnel.specialrequest.type.other" },
];

/** A day pass holds no room to wish anything of. */
export const DAYPASS_CATEGORIES = CATEGORIES.filter(
  ({ value }) => value === "additional_service" || value === "other",
);

export const SUBCATEGORY_SPA = {
  value: "spa",
  label: "tunnel.specialrequest.type.additionalservice.spa",
} as const;
export const SUBCATEGORY_RESTAURANT = {
  value: "restaurant",
  label: "tunnel.specialrequest.type.additionalservice.restaurant",
} as const;

export const SUBCATEGORIES: Readonly<Record<RequestCategory, readonly Entry<string>[]>> = {
  bedding: [
    { value: "double_bed", label: "tunnel.specialrequest.type.bedding.doublebed" },
    { value: "two_single_beds", label: "tunnel.specialrequest.type.bedding.twosinglebeds" },
  ],
  room: [
    { value: "non_smoking", label: "tunnel.specialrequest.type.room.nonsmoking" },
    { value: "high_floor", label: "tunnel.specialrequest.type.room.highfloor" },
    { value: "room_view", label: "tunnel.specialrequest.type.room.roomview" },
    { value: "disabled", label: "tunnel.specialrequest.type.room.disabled" },
  ],
  additional_service: [
    { value: "parking", label: "tunnel.specialrequest.type.additionalservice.parking" },
    SUBCATEGORY_SPA,
    SUBCATEGORY_RESTAURANT,
  ],
  family_room: [],
  other: [],
};

/** What the guest has filled in so far. */
export interface RequestDraft {
  category?: RequestCategory;
  subCategory?: string;
  /** For spa and restaurant, 0 to 23. */
  hour?: number;
  /** For the restaurant. */
  guests?: number;
  family: { adults: number; children: number; infants: number };
  /** For a request in the guest's own words. */
  text: string;
}

export const NO_REQUEST: RequestDraft = { family: { adults: 2, children: 0, infants: 0 }, text: "" };

/** Family counts stay: they mean nothing elsewhere. What is chosen already keeps all that was filled in under it. */
export const chooseCategory = (draft: RequestDraft, category: RequestCategory | undefined): RequestDraft =>
  category === draft.category ? draft : { ...NO_REQUEST, family: draft.family, category };

/** The hour at the spa isn't the one at the restaurant. */
export const chooseSubcategory = (draft: RequestDraft, subCategory: string): RequestDraft =>
  subCategory === draft.subCategory ? draft : { ...draft, subCategory, hour: undefined, guests: undefined };

/** What is sent with the order. */
export interface RequestValue {
  category?: string;
  subCategory?: string;
  comment?: string;
  /** Nothing that was begun is left open. */
  isComplete: boolean;
}

function isComplete({ category, subCategory, hour, guests, text }: RequestDraft): boolean {
  if (!category || category === "family_room") return true;
  if (category === "other") return text.length > 0;
  if (subCategory === SUBCATEGORY_RESTAURANT.value) return hour !== undefined && guests !== undefined;
  if (subCategory === SUBCATEGORY_SPA.value) return hour !== undefined;
  return subCategory !== undefined;
}

export function getRequestValue(draft: RequestDraft, { formatMessage }: Formatter): RequestValue {
  const { category, subCategory, hour, guests, family, text } = draft;
  const title = CATEGORIES.find(({ value }) => value === category);
  const comment = (detail: string) => `${formatMessage({ id: title!.label })} : ${detail}`;
  const common = { category, isComplete: isComplete(draft) };
  switch (category) {
    case undefined:
      return common;
    case "other":
      return { ...common, comment: text || undefined };
    case "family_room":
      return {
        ...common,
        subCategory: "family_room",
        comment: comment(
          formatMessage(
            { id: "tunnel.specialrequest.type.familyroom.detail" },
            { nbAdults: family.adults, nbChildren: family.children, nbInfant: family.infants },
          ),
        ),
      };
    default: {
      const chosen = SUBCATEGORIES[category].find(({ value }) => value === subCategory);
      if (!chosen) return common;
      const time = hour === undefined ? undefined : formatTime(`${hour}:00`);
      // Both always: a text without its argument would be no text. A spa takes no count, which means "some".
      const detail = formatMessage({ id: chosen.label }, { hour: time ?? "", nbGuest: guests ?? "" });
      return { ...common, subCategory, comment: comment(detail.trim()) };
    }
  }
}

/** The bare sentence, for the list to choose from. */
export const getSubcategoryLabel = (entry: Entry<string>, { formatMessage }: Formatter): string =>
  formatMessage({ id: entry.label }, { hour: 0, nbGuest: 0 }).trim();
