import { zodResolver } from "@hookform/resolvers/zod";
import { useForm } from "react-hook-form";
import { z } from "zod";

import { sendBookingConfirmationEmail } from "@/api/bookings/sendBookingConfirmationEmail";
import { EMAIL } from "@/components/account-forms/accountRules";
import { openModal } from "@/design-system/modals/modalStack";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { intlShape } from "@/i18n/intl";
import { queryClient } from "@/queries";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

const resendSchema = z.object({
  email: z
    .string()
    .trim()
    .toLowerCase()
    .min(1, "common.field.required")
    .regex(EMAIL, "common.form.error.email.invalid"),
});

interface ResendOptions {
  bookingUuid: string;
  customerEmail: string;
  /** The address is fine, and the e-mail on its way. */
  onSent: () => void;
}

/** The address outlives its sheet: it is still there when the e-mail couldn't be sent. */
export function useResend({ bookingUuid, customerEmail, onSent }: ResendOptions) {
  const { control, formState, handleSubmit } = useForm({
    resolver: zodResolver(resendSchema),
    mode: "onTouched",
    defaultValues: { email: customerEmail },
  });
  const { isBusy: isSending, run } = useOneAtATime();

  const send = handleSubmit(async ({ email }) => {
    onSent();
    try {
      await sendBookingConfirmationEmail({ bookingUuid, data: { email } });
    } catch (error) {
      captureSentryError(error, "Error while resending booking confirmation");
      tellGeneralFailure(error);
      // It may have been cancelled elsewhere: its page shows how it stands.
      void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
      return;
    }
    openModal("DSModal", {
      title: intlShape.formatMessage({ id: "common.email.sent" }),
      buttons: [{ label: intlShape.formatMessage({ id: "common.close" }) }],
    });
  });

  return {
    control,
    isSending,
    canSend: formState.isValid && !isSending,
    /** Also for the keyboard's own key, which can be pressed again while the answer is awaited. */
    send: () => void run(send),
  };
}
