import { useState } from "react";
import { ScrollView, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { closeModal, openModal, type DSModalParams } from "@/design-system/modals/modalStack";
import { DSText } from "@/design-system/text/DSText";
import { systemAlert } from "@/platform/system-alert";

import { Example } from "../kit/Example";

export const title = "Alerts and sheets";

const ALERTS: Record<string, DSModalParams> = {
  "Title alone": { title: "Your booking is confirmed" },
  "No title": { body: "An error has occurred", buttons: [{ label: "Try again" }] },
  "Everything stacked": {
    icon: { name: "circle-check", size: 80, color: "smartBlue" },
    title: "Stornierungsbedingungen für Tageszimmerreservierungen",
    subtitle: "Kostenlose Stornierung bis zum Vorabend",
    body: "Wenn Sie fortfahren, verlieren Sie Ihre Reservierung und alle Zusatzleistungen, die Sie dazu ausgewählt haben.",
    buttons: [{ label: "Reservierung stornieren" }, { label: "Zurück" }],
  },
  "Two in a row": {
    title: "Remove the booking?",
    body: "It disappears from your list.",
    buttonsInRow: true,
    buttons: [{ label: "Remove" }, { label: "Cancel" }],
  },
  "With an error": { title: "Enter the code", buttons: [{ label: "Send" }], isOnError: true },
};

const PLACES = [
  { value: "phone", label: "On the phone", iconName: "phone" },
  { value: "desk", label: "At the desk", iconName: "hotel" },
  { value: "mail", label: "By e-mail", iconName: "mail", isDisabled: true },
] as const;

export default function ModalsPage() {
  const [sheet, setSheet] = useState<"adaptive" | "full" | "long" | null>(null);
  const close = () => setSheet(null);

  return (
    <>
      <Example title="DSModal">
        {Object.entries(ALERTS).map(([name, params]) => (
          <DSButton
            key={name}
            size="small"
            variant="outlined"
            label={name}
            onPress={() => openModal("DSModal", params)}
          />
        ))}
        <DSButton
          size="small"
          variant="outlined"
          label="With a select field"
          onPress={() =>
            openModal("DSModal", {
              title: "How shall we reach you?",
              dropdown: { label: "Place", options: [...PLACES], value: "desk", onChange: () => closeModal() },
              buttons: [{ label: "Confirm" }],
            })
          }
        />
        <DSButton
          size="small"
          variant="outlined"
          label="Strict, opens another"
          onPress={() =>
            openModal("DSModalStrict", {
              title: "Your session has ended",
              hideCloseIcon: true,
              buttons: [{ label: "Go on", onPress: () => openModal("DSModal", { title: "The next one" }) }],
            })
          }
        />
        <DSButton
          size="small"
          variant="outlined"
          label="System alert with five buttons"
          onPress={() =>
            systemAlert.show({
              title: "How do you get there?",
              isDismissable: true,
              buttons: ["On foot", "By bicycle", "By car", "By train", "Cancel"].map((label) => ({ label })),
            })
          }
        />
      </Example>
      <Example title="DSModalCustom">
        <DSButton size="small" variant="outlined" label="Sheet" onPress={() => setSheet("adaptive")} />
        <DSButton size="small" variant="outlined" label="Long sheet" onPress={() => setSheet("long")} />
        <DSButton size="small" variant="outlined" label="Full page" onPress={() => setSheet("full")} />
      </Example>
      <DSModalCustom
        label="Sheet"
        isVisible={sheet !== null}
        mode={sheet === "full" ? "full" : "adaptive"}
        onClose={close}
      >
        <ScrollView contentContainerStyle={{ padding: 20, gap: 12 }}>
          {Array.from({ length: sheet === "long" ? 40 : 3 }, (_, index) => (
            <DSText key={index} typo="body3_neutral">
              A line of the sheet
            </DSText>
          ))}
          <View>
            <DSButton label="Alert above" onPress={() => openModal("DSModal", ALERTS["Two in a row"]!)} />
          </View>
        </ScrollView>
      </DSModalCustom>
    </>
  );
}
