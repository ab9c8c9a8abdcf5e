import { DSText } from "@/design-system/text/DSText";

import { splitAtMatch } from "./rowTexts";

interface SearchPlaceNameProps {
  placeName: string;
  /** What the guest typed, to be shown in bold. */
  boldWord?: string;
}

export function SearchPlaceName({ placeName, boldWord }: SearchPlaceNameProps) {
  const [before, match, after] = splitAtMatch(placeName, boldWord);
  return (
    <DSText typo="body3_neutral">
      {before}
      {match !== "" && <DSText typo="body3_bold">{match}</DSText>}
      {after}
    </DSText>
  );
}
