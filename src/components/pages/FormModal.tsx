import { DSModalCustom, type DSModalCustomProps } from "@/design-system/modals/DSModalCustom";

import { FormPage } from "./FormPage";

/** A form over the whole window. */
export function FormModal({ children, ...modal }: Omit<DSModalCustomProps, "mode" | "avoidsKeyboard">) {
  return (
    <DSModalCustom {...modal} mode="full" avoidsKeyboard={false}>
      <FormPage>{children}</FormPage>
    </DSModalCustom>
  );
}
