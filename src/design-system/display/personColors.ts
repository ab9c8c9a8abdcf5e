type GradientColors = readonly [string, string, ...string[]];

export const REVIEW_COLORS_FOR_USER: readonly GradientColors[] = [
  ["#F55F30", "#FF9A9A", "#FFC93D"],
  ["#0180BF", "#52B7DF", "#52B7BF"],
  ["#BA697F", "#E1A5C6", "#CBD0E3"],
  ["#5386B7", "#B6C9E6", "#E7E6F8"],
  ["#F4A459", "#F3CA65", "#FFE296"],
  ["#988497", "#FB8D79", "#FFDAD3"],
  ["#70A7CB", "#DED2C5", "#FED576"],
  ["#D06B42", "#FDA95C", "#FDED94"],
  ["#8D5580", "#B6B6DA", "#ECECFD"],
  ["#E98E40", "#D8CEC5", "#97C5D5"],
];

const NAMELESS: GradientColors = ["#D9D9D9", "#D9D9D9"];

/** The reviews' server names guests who stay unnamed this way, in every language. */
export const UNNAMED_GUEST = "Anonyme";

/** The colours of a person, the same everywhere for the same first name, whatever its capitals. */
export function getReviewColorFromName(name: string | null | undefined): GradientColors {
  if (!name || name === UNNAMED_GUEST) return NAMELESS;
  const sum = [...name.toLowerCase()].reduce((total, character) => total + character.charCodeAt(0), 0);
  return REVIEW_COLORS_FOR_USER[sum % REVIEW_COLORS_FOR_USER.length]!;
}
