import { useNavigation } from "expo-router";
import { useState } from "react";

import { updateAddonsBooking } from "@/api/bookings/updateAddonsBooking";
import type { AddonDTO } from "@/api/schemas/addons";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getAddonQuantities } from "@/components/addons/addonQuantities";
import { describeBookingFailure } from "@/errors/describeFailure";
import { useOneAtATime } from "@/hooks";
import { queryClient } from "@/queries";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { rememberGuest } from "@/services/auth/session";
import { changeBooking } from "@/services/bookings/changeBooking";
import { tellFailedChange } from "@/services/bookings/tellFailedChange";
import { alertFailure } from "@/services/tellGeneralFailure";

/**
 * The extras of a booking as the guest chooses them. The server prices each choice without keeping it, until all are
 * saved together. One request at a time, since each builds on the answer to the one before.
 */
export function useExtraChoices(booking: TunnelBookingDTO, addons: readonly AddonDTO[], onSaved: () => void) {
  const { bookingUuid } = booking;
  const navigation = useNavigation();
  const { isBusy, run } = useOneAtATime();
  const [isSaving, setSaving] = useState(false);
  const [priced, setPriced] = useState<TunnelBookingDTO>();
  /** Chosen, and being priced. */
  const [wanted, setWanted] = useState<Record<string, number>>({});

  const shown = priced ?? booking;
  const held = getAddonQuantities(shown);
  const quantities = Object.fromEntries(addons.map(({ id }) => [id, held[id] ?? 0]));

  const choose = (addonId: string, quantity: number) =>
    run(async () => {
      setWanted({ [addonId]: quantity });
      try {
        const data = { addons: { ...quantities, [addonId]: quantity }, persist: false };
        setPriced(await updateAddonsBooking({ bookingUuid, data }));
      } catch (error) {
        logFailure(error);
        if (navigation.isFocused()) alertFailure(describeBookingFailure(error));
      }
      setWanted({});
    });

  const save = (earlier?: unknown): Promise<void> =>
    run(async () => {
      const isSameGuest = rememberGuest();
      setSaving(true);
      try {
        const saved = await changeBooking(
          bookingUuid,
          () => updateAddonsBooking({ bookingUuid, data: { addons: quantities, persist: true } }),
          (current) => (isHolding(current, quantities) ? current : undefined),
          { earlier },
        );
        const queryKey = [...detailBookingKey, bookingUuid];
        queryClient.setQueriesData({ queryKey }, { booking: saved });
        setPriced(undefined);
        await queryClient.invalidateQueries({ queryKey });
        if (isSameGuest()) onSaved();
      } catch (error) {
        logFailure(error);
        if (isSameGuest()) tellFailedChange(error, { booking, checkAgain: () => void save(error) });
      }
      setSaving(false);
    });

  return {
    shown,
    quantities: { ...quantities, ...wanted },
    /** There is a new price to agree to. */
    isPriced: priced !== undefined,
    isBusy,
    isSaving,
    choose,
    save,
  };
}

function isHolding(booking: TunnelBookingDTO, quantities: Record<string, number>): boolean {
  const held = getAddonQuantities(booking);
  return Object.entries(quantities).every(([id, quantity]) => (held[id] ?? 0) === quantity);
}

const logFailure = (error: unknown) => console.error("[ZELMOR] Error updateAddonsBookingMutation", error);
