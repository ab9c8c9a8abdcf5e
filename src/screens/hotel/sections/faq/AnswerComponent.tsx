import { StyleSheet, View } from "react-native";

import { DottedLine } from "@/components/DottedLine";
import { TaxesAndFees } from "@/components/TaxesAndFees";
import { DSText } from "@/design-system/text/DSText";

import { OpeningHours } from "../OpeningHours";
import type { FaqTopic } from "./faqTopics";

/** The others are sentences that belong together. */
const LISTS: readonly FaqTopic["id"][] = [
  "checkInTopics",
  "paymentTopics",
  "childPoliciesTopics",
  "specialClosureTopic",
];

interface AnswerComponentProps extends Omit<FaqTopic, "question"> {
  /** The prices on the page hold all taxes. */
  areAllTaxesIncluded: boolean;
}

export function AnswerComponent({
  id,
  answers,
  taxesAndFees,
  openingHours,
  areAllTaxesIncluded,
}: AnswerComponentProps) {
  return (
    <View>
      {answers && (
        <View style={styles.answers}>
          {answers.map((answer, index) => (
            <DottedLine key={index} hasDot={LISTS.includes(id)}>
              {answer}
            </DottedLine>
          ))}
        </View>
      )}
      {taxesAndFees && (
        <TaxesAndFees
          exclusiveTaxes={taxesAndFees.exclusiveTaxesAndFees}
          inclusiveTaxes={taxesAndFees.inclusiveTaxesAndFees}
          isPricesIncludeAllTaxesUs={areAllTaxesIncluded}
          hidesHotelFees={false}
        />
      )}
      {openingHours && (
        <View style={styles.equipments}>
          {openingHours.map(({ id: equipmentId, name, schedules }) => (
            <View key={equipmentId} style={styles.equipment}>
              <DSText typo="title6">{name}</DSText>
              <OpeningHours {...schedules} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 6, paddingRight: 50 },
  equipments: { gap: 16 },
  equipment: { gap: 4 },
});
