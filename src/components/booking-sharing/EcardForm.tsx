import { useRef, type ReactNode } from "react";
import { StyleSheet, View, type TextInput } from "react-native";

import { FormPage } from "@/components/pages/FormPage";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";
import { GradientText } from "@/design-system/text/GradientText";
import { useIntl } from "@/i18n/intl";

import { EcardPictures } from "./EcardPictures";
import { FIRST_TEMPLATE } from "./ecardTemplates";
import type { Ecard } from "./useEcard";

/** Of a field that another one follows. */
const NEXT = { returnKeyType: "next", submitBehavior: "submit" } as const;

/** What the e-card shows and says, to whom it goes and from whom it comes. */
export function EcardForm({ ecard }: { ecard: Ecard }) {
  const { formatMessage } = useIntl();
  const { control, templateId, setTemplateId, refusal, isSending } = ecard;
  const refusalText = refusal && formatMessage({ id: refusal }).trim();
  const spoken = useSpoken(refusalText);
  const firstnameReceiver = useRef<TextInput>(null);
  const lastnameReceiver = useRef<TextInput>(null);
  const emailReceiver = useRef<TextInput>(null);
  const nameSender = useRef<TextInput>(null);

  function send() {
    void ecard.send((names) => {
      // The first field to mend may have scrolled out of sight.
      const inputs = { firstnameReceiver, lastnameReceiver, emailReceiver, nameSender };
      Object.entries(inputs)
        .find(([name]) => names.includes(name))?.[1]
        .current?.focus();
    });
  }

  return (
    <FormPage>
      <View style={styles.form}>
        <View style={styles.head}>
          <GradientText variant="generic" typo="title1" role="heading" style={styles.centred}>
            {formatMessage({ id: "common.shareExperience" })}
          </GradientText>
          <DSText typo="body3_neutral" style={styles.centred}>
            {formatMessage({ id: "common.shareExperience.text" })}
          </DSText>
        </View>
        <View style={styles.pictures}>
          <EcardPictures selected={templateId} onSelect={setTemplateId} />
          <DSCheckbox
            label={formatMessage({ id: "share.checkbox.not_visual" })}
            value={templateId === undefined}
            onClick={(isWithout) => setTemplateId(isWithout ? undefined : FIRST_TEMPLATE)}
          />
        </View>
        <Section title={formatMessage({ id: "share.section1.title" })}>
          <DSControlledInput
            control={control}
            name="message"
            label="share.section1.label.area"
            multipleLines
          />
        </Section>
        <Section
          title={formatMessage({ id: "share.section2.title" })}
          note={formatMessage({ id: "tunnel.ecard.vday.additional" })}
        >
          <DSControlledInput
            control={control}
            name="firstnameReceiver"
            inputRef={firstnameReceiver}
            label="common.form.label.firstname"
            placeholder="common.form.placeholder.firstname"
            autoCorrect={false}
            {...NEXT}
            onSubmitEditing={() => lastnameReceiver.current?.focus()}
          />
          <DSControlledInput
            control={control}
            name="lastnameReceiver"
            inputRef={lastnameReceiver}
            label="common.form.label.lastname"
            placeholder="common.form.placeholder.lastname"
            autoCorrect={false}
            {...NEXT}
            onSubmitEditing={() => emailReceiver.current?.focus()}
          />
          <DSControlledInput
            control={control}
            name="emailReceiver"
            inputRef={emailReceiver}
            label="common.form.label.email"
            placeholder="common.email.example"
            inputMode="email"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            {...NEXT}
            onSubmitEditing={() => nameSender.current?.focus()}
          />
        </Section>
        <Section title={formatMessage({ id: "tunnel.ecard.vday.from" })}>
          <DSControlledInput
            control={control}
            name="nameSender"
            inputRef={nameSender}
            label="ecard.sender.firstname"
            placeholder="common.form.placeholder.firstname"
            autoCorrect={false}
          />
        </Section>
        <DSCheckbox
          label={formatMessage({ id: "tunnel.ecard.vday.price" })}
          value={ecard.isPriceShown}
          onClick={ecard.setPriceShown}
        />
        <View style={styles.end}>
          <DSButton
            label={formatMessage({ id: "common.shareReservation" })}
            isInactive={isSending}
            isLoading={isSending}
            onPress={send}
          />
          <View {...spoken} style={styles.refusal}>
            {refusalText && (
              <DSText typo="body3_focus" color="watermelon" style={styles.centred}>
                {refusalText}
              </DSText>
            )}
          </View>
        </View>
      </View>
    </FormPage>
  );
}

function Section({ title, note, children }: { title: string; note?: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <View style={styles.sectionHead}>
        <DSText typo="title4" role="heading">
          {title}
        </DSText>
        {!!note && (
          <DSText typo="body4_neutral" color="shadowBlack60">
            {note}
          </DSText>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 32 },
  head: { gap: 12 },
  pictures: { gap: 8 },
  // A field's own message lies in the gap below it.
  section: { gap: 32 },
  sectionHead: { gap: 4, marginBottom: -16 },
  end: { gap: 12 },
  // Its room is always there: the text would come below the edge of the screen.
  refusal: { minHeight: 44 },
  centred: { textAlign: "center" },
});
