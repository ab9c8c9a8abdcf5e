import { useRef, useState, type ReactNode, type RefObject } from "react";
import { StyleSheet, View, type Text } from "react-native";

import { LegalSliderModal } from "@/components/legal/LegalSliderModal";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { notePress } from "@/design-system/modals/keyboardFocus";
import { useLatestSight } from "@/design-system/speech/Sight";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useDisclosure } from "@/hooks";
import { asWords } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";

interface TermsAndDataPrivacyProps {
  isTermsAndConditionsChecked: boolean;
  showTermsAndConditionsError: boolean;
  setIsTermsAndConditionsChecked: (isChecked: boolean) => void;
}

/** By the keyboard of a browser, which passes over texts otherwise. */
const REACHABLE = { tabIndex: 0 } as const;

/** The guest's consent, with both texts to read. */
export function TermsAndDataPrivacy({
  isTermsAndConditionsChecked,
  showTermsAndConditionsError,
  setIsTermsAndConditionsChecked,
}: TermsAndDataPrivacyProps) {
  const { formatMessage, formatRich } = useIntl();
  const [type, setType] = useState<"terms" | "data">("terms");
  const text = useDisclosure();
  const sentenceRef = useRef<Text>(null);
  const toggle = () => setIsTermsAndConditionsChecked(!isTermsAndConditionsChecked);

  function open(shown: typeof type) {
    setType(shown);
    text.open();
  }

  const link = (shown: typeof type) =>
    function renderLink(content: ReactNode[]) {
      return (
        <LegalLink sentenceRef={sentenceRef} onPress={() => open(shown)}>
          {content}
        </LegalLink>
      );
    };

  const sentence = { id: "tunnel.extras.termsAndConditionsOfUse.label" };
  return (
    <View style={styles.consent}>
      <View style={styles.row}>
        <DSCheckbox
          size="small"
          aria-label={String(formatRich(sentence, { link1: asWords, link2: asWords }))}
          testID={testIds.paymentTunnel.personnalisation.termsAndDataPrivacy}
          value={isTermsAndConditionsChecked}
          onClick={setIsTermsAndConditionsChecked}
        />
        {/* Without a role, phones take the whole sentence for one link, and both in it for nothing of their own. */}
        <DSText
          ref={sentenceRef}
          role="none"
          typo="formSmall"
          color="shadowBlack"
          onPress={toggle}
          style={styles.text}
        >
          {formatRich(sentence, { link1: link("terms"), link2: link("data") })}
        </DSText>
      </View>
      {showTermsAndConditionsError && (
        <SpokenText typo="body5_neutral" color="hotTangerine">
          {formatMessage({ id: "tunnel.extras.termsAndConditionsOfUse.label.error" })}
        </SpokenText>
      )}
      <LegalSliderModal isVisible={text.isOpen} type={type} onClose={text.close} />
    </View>
  );
}

interface LegalLinkProps {
  /** A part of a text is no place of its own for screen readers to come back to. */
  sentenceRef: RefObject<Text | null>;
  onPress: () => void;
  children: ReactNode;
}

function LegalLink({ sentenceRef, onPress, children }: LegalLinkProps) {
  const sight = useLatestSight();
  return (
    <DSText
      role="link"
      {...REACHABLE}
      typo="formSmall"
      color="purpleDawn"
      style={styles.link}
      onPress={() => {
        notePress(sentenceRef, sight);
        onPress();
      }}
    >
      {children}
    </DSText>
  );
}

const styles = StyleSheet.create({
  consent: { gap: 4 },
  row: { flexDirection: "row", gap: 12 },
  text: { flex: 1 },
  link: { textDecorationLine: "underline" },
});
