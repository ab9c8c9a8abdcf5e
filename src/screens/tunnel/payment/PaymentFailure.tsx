import { SpokenText } from "@/design-system/speech/SpokenText";

/** Why the last press didn't lead to a booking; gone at the next. The text is a finished one. */
export function PaymentFailure({ text }: { text: string | undefined }) {
  if (!text) return null;
  return (
    <SpokenText typo="body3_neutral" color="watermelon120">
      {text}
    </SpokenText>
  );
}
