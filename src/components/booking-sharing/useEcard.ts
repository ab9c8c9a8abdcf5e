import { zodResolver } from "@hookform/resolvers/zod";
import { useEffect, useRef, useState } from "react";
import { useForm } from "react-hook-form";

import { shareBooking } from "@/api/bookings/shareBooking";
import { captureSentryError } from "@/errors/captureSentryError";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { intlShape } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { useAuth } from "@/services/auth/useAuth";
import { alertFailure, tellGeneralFailure } from "@/services/tellGeneralFailure";

import { ecardSchema, type EcardValues } from "./ecardSchema";
import { FIRST_TEMPLATE, type EcardTemplateId } from "./ecardTemplates";

const SHARED_TOO_OFTEN = "error.booking.max_share_count_exceeded" satisfies MessageId;

/** An e-card as the guest makes it. All of it outlives its sheet, and a failure, until the card is sent. */
export function useEcard(bookingUuid: string, isVisible: boolean) {
  const isInSight = useRef(false);
  useEffect(() => {
    isInSight.current = isVisible;
    return () => void (isInSight.current = false);
  }, [isVisible]);
  const user = useAuth().userData?.user;
  const { control, handleSubmit, reset } = useForm<EcardValues>({
    resolver: zodResolver(ecardSchema),
    mode: "onChange",
    defaultValues: {
      message: "",
      firstnameReceiver: "",
      lastnameReceiver: "",
      emailReceiver: "",
      nameSender: user?.firstName ? [user.firstName, user.lastName].filter(Boolean).join("  ") : "",
    },
  });
  const [templateId, setTemplateId] = useState<EcardTemplateId | undefined>(FIRST_TEMPLATE);
  const [isPriceShown, setPriceShown] = useState(false);
  const [refusal, setRefusal] = useState<MessageId>();
  const [receiver, setReceiver] = useState<string>();
  const { isBusy: isSending, run } = useOneAtATime();

  async function share(values: EcardValues): Promise<void> {
    setRefusal(undefined);
    try {
      await shareBooking({
        uuid: bookingUuid,
        data: {
          ...(templateId !== undefined && { templateId }),
          toFirstname: values.firstnameReceiver,
          toLastname: values.lastnameReceiver,
          toEmail: values.emailReceiver,
          fromFirstname: values.nameSender,
          message: values.message,
          showPrice: isPriceShown,
        },
      });
      setReceiver(values.firstnameReceiver);
    } catch (error) {
      if (getErrorDetail(error) === SHARED_TOO_OFTEN) {
        if (isInSight.current) setRefusal(SHARED_TOO_OFTEN);
        else alertFailure({ title: intlShape.formatMessage({ id: SHARED_TOO_OFTEN }).trim() });
        return;
      }
      captureSentryError(error, "Error while sharing a booking");
      tellGeneralFailure(error);
    }
  }

  return {
    control,
    templateId,
    setTemplateId,
    isPriceShown,
    setPriceShown,
    isSending,
    refusal,
    /** Who got the card, once it has been sent. */
    receiver,
    /** `onInvalid` gets the names of the fields to mend. */
    send: (onInvalid: (names: string[]) => void) =>
      run(handleSubmit(share, (errors) => onInvalid(Object.keys(errors)))),
    startAnew() {
      reset();
      setTemplateId(FIRST_TEMPLATE);
      setPriceShown(false);
      setReceiver(undefined);
    },
  };
}

export type Ecard = ReturnType<typeof useEcard>;
