import { DSText, type DSTextProps } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

interface GuestCountProps extends Pick<DSTextProps, "typo"> {
  /** The picture beside it, which only eyes can read. */
  icon: keyof typeof NAMES;
  count: number;
}

const NAMES = {
  user: "tunnel.specialrequest.type.famlilyroom.adults.label",
  children: "tunnel.specialrequest.type.famlilyroom.children.label",
};

/** How many a room is for. */
export function GuestCount({ icon, count, typo = "body4_neutral" }: GuestCountProps) {
  const { formatMessage } = useIntl();
  return (
    <DSText typo={typo} aria-label={`${formatMessage({ id: NAMES[icon] })} ${count}`}>
      {`x ${count}`}
    </DSText>
  );
}
