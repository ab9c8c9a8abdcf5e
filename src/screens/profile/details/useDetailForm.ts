import { zodResolver } from "@hookform/resolvers/zod";
import { useForm, type DefaultValues, type FieldValues } from "react-hook-form";
import type { z } from "zod";

import { useOneAtATime } from "@/hooks";

/** What the forms of the details share. `send` gets the checked values, and what empties the form; it never rejects. */
export function useDetailForm<Values extends FieldValues>(
  schema: z.ZodType<Values, Values>,
  defaultValues: DefaultValues<Values>,
  send: (values: Values, empty: () => void) => Promise<void>,
) {
  const { control, handleSubmit, reset } = useForm<Values>({
    resolver: zodResolver(schema),
    mode: "onChange",
    // Half a name is no mistake yet.
    delayError: 800,
    defaultValues,
  });
  const { run } = useOneAtATime();
  const save = handleSubmit((values) => send(values, reset));
  return {
    control,
    /** Also for the keyboard's own key, which can be pressed again while the answer is awaited. */
    submit: () => void run(save),
  };
}
