import { Accordion } from "@/design-system/display/Accordion";
import { useIntl } from "@/i18n/intl";

import { Section } from "../Section";
import { AnswerComponent } from "./AnswerComponent";
import { useFAQ, type FaqFacts } from "./faqTopics";

interface HotelFAQProps extends FaqFacts {
  /** The prices on the page hold all taxes. */
  areAllTaxesIncluded?: boolean;
}

export function HotelFAQ({ areAllTaxesIncluded = false, ...facts }: HotelFAQProps) {
  const { formatMessage } = useIntl();
  const { sortedItems } = useFAQ(facts);
  return (
    <Section tab="FAQ" title={formatMessage({ id: "hotel.frequentlyAskedQuestions.title" })}>
      <Accordion
        items={sortedItems.map((topic) => ({
          title: topic.question,
          content: <AnswerComponent {...topic} areAllTaxesIncluded={areAllTaxesIncluded} />,
        }))}
      />
    </Section>
  );
}
