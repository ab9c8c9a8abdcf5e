import type { LayoutChangeEvent } from "react-native";

import { Accordion } from "@/design-system/display/Accordion";
import { useIntl } from "@/i18n/intl";

import { Section } from "../Section";
import { AnswerComponent } from "./AnswerComponent";
import { useFAQ, type FaqFacts } from "./faqTopics";

interface HotelFAQProps extends FaqFacts {
  onLayout?: (event: LayoutChangeEvent) => void;
}

export function HotelFAQ({ onLayout, ...facts }: HotelFAQProps) {
  const { formatMessage } = useIntl();
  const { sortedItems } = useFAQ(facts);
  return (
    <Section title={formatMessage({ id: "hotel.frequentlyAskedQuestions.title" })} onLayout={onLayout}>
      <Accordion
        items={sortedItems.map((topic) => ({
          title: topic.question,
          content: <AnswerComponent {...topic} />,
        }))}
      />
    </Section>
  );
}
