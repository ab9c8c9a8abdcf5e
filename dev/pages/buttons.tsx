import { View } from "react-native";

import { buttonVariants, type ButtonVariant } from "@/design-system/buttons/buttonVariants";
import { DSButton } from "@/design-system/buttons/DSButton";

import { Example } from "../kit/Example";

export const title = "Buttons";

const variants = Object.keys(buttonVariants) as ButtonVariant[];
const half = { width: 165 };

export default function ButtonsPage() {
  return (
    <>
      {variants.map((variant) => (
        <Example key={variant} title={variant} isRow>
          <DSButton variant={variant} size="small" label="Default" style={half} />
          <DSButton variant={variant} size="small" label="Activated" isActivated style={half} />
          <DSButton variant={variant} size="small" label="Inactive" isInactive style={half} />
          <DSButton variant={variant} size="small" label="Disabled" isDisabled style={half} />
        </Example>
      ))}
      <Example title="Default size: icons, loading">
        <DSButton label="Book this room" leftIcon="calendar" />
        <DSButton label="Choose a date" variant="dropdown" rightIcon="chevron-down" />
        <DSButton label="Paying" variant="secondary" isLoading />
        <DSButton label="Paying" isLoading isDisabled />
      </Example>
      <Example title="Long text">
        <DSButton label="Kostenlose Stornierungsmöglichkeiten und Reservierungsbedingungen anzeigen" />
        <DSButton
          size="small"
          variant="outlined"
          leftIcon="credit-card"
          label="Zahlungsinformationen vervollständigen und Reservierung abschließen"
        />
        <View style={{ flexDirection: "row", gap: 12 }}>
          <DSButton size="small" variant="outlined" label="Zurücksetzen" style={{ flex: 1 }} />
          <DSButton size="small" label="Suchergebnisse anzeigen" style={{ flex: 1 }} />
        </View>
      </Example>
      <Example title="Icon alone" isRow background="shadowBlack10">
        <DSButton icon="heart" variant="shadow" aria-label="Add to favourites" />
        <DSButton icon="heart-active" variant="shadow" size="small" aria-label="Remove from favourites" />
        <DSButton icon="close" variant="content" aria-label="Close" />
        <DSButton icon="more" variant="outlined" size="small" aria-label="More" />
        <DSButton icon="less" variant="outlined" size="small" isDisabled aria-label="Less" />
      </Example>
    </>
  );
}
