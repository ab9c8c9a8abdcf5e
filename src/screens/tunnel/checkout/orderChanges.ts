/**
 * Extras and codes of one order. Their changes go to the server one after the other, each answer being the whole order:
 * two under way at a time would end with whichever came last. Quick taps on an extra shrink to its last quantity.
 */
import { createStore } from "zustand";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getAddonQuantities } from "@/components/addons/addonQuantities";
import { readAfterFailure, sendChange, UNTIL_ASKED_AGAIN } from "@/queries/readAfterFailure";

interface Server {
  setAddon: (addonId: string, quantity: number) => Promise<TunnelBookingDTO>;
  applyCode: (code: string | null) => Promise<TunnelBookingDTO>;
  readOrder: () => Promise<TunnelBookingDTO>;
}

interface Reactions {
  /** The order as it now stands. */
  onOrder: (order: TunnelBookingDTO) => void;
  /** A change of extras failed, and its count is the order's again. */
  onAddonFailure: (error: unknown) => void;
}

interface ChangesState {
  /** Quantities that the guest chose and the order doesn't have yet, by add-on id. */
  wanted: Readonly<Record<string, number>>;
  /** The order is on its way to payment or confirmation: nothing may change it. */
  isLocked: boolean;
}

export function createOrderChanges(server: Server, { onOrder, onAddonFailure }: Reactions) {
  const store = createStore<ChangesState>(() => ({ wanted: {}, isLocked: false }));
  let line: Promise<unknown> = Promise.resolve();
  let failures = 0;

  function inLine<Result>(task: () => Promise<Result>): Promise<Result> {
    const result = line.then(task);
    line = result.catch(() => (failures += 1));
    return result;
  }

  /**
   * Tells whether the answer shows the change. Rejects when the order is as before, or nobody can tell: the change may have
   * been made and only its answer lost.
   */
  async function change(
    send: () => Promise<TunnelBookingDTO>,
    isMade: (order: TunnelBookingDTO) => boolean,
  ): Promise<boolean> {
    try {
      const order = await sendChange(send, UNTIL_ASKED_AGAIN);
      onOrder(order);
      return isMade(order);
    } catch (error) {
      const order = await readAfterFailure(error, server.readOrder, isMade).catch(() => undefined);
      if (order) onOrder(order);
      if (!order || !isMade(order)) throw error;
      return true;
    }
  }

  const forget = (addonId: string) =>
    store.setState(({ wanted: { [addonId]: _, ...wanted } }) => ({ wanted }));

  async function sendAddon(addonId: string): Promise<void> {
    const getWanted = () => store.getState().wanted[addonId];
    try {
      for (let quantity = getWanted(); quantity !== undefined;) {
        const sent = quantity;
        await change(
          () => server.setAddon(addonId, sent),
          (order) => (getAddonQuantities(order)[addonId] ?? 0) === sent,
        );
        const latest = getWanted();
        quantity = latest === quantity ? undefined : latest;
      }
      forget(addonId);
    } catch (error) {
      forget(addonId);
      onAddonFailure(error);
      throw error;
    }
  }

  return {
    getState: store.getState,
    subscribe: store.subscribe,
    getInitialState: store.getInitialState,

    setAddon(addonId: string, quantity: number): void {
      const { wanted, isLocked } = store.getState();
      if (isLocked) return;
      store.setState({ wanted: { ...wanted, [addonId]: quantity } });
      // The change in line takes the last quantity.
      if (!(addonId in wanted)) inLine(() => sendAddon(addonId)).catch(() => undefined);
    },

    /** Null takes the code away. Tells whether the order shows it as done; rejects with the refusal. */
    async applyCode(code: string | null): Promise<boolean> {
      if (store.getState().isLocked) return false;
      return inLine(() =>
        change(
          () => server.applyCode(code),
          ({ promotionCode }) => !promotionCode === (code === null),
        ),
      );
    },

    /**
     * Lets nothing new begin and runs `task` once all that had begun is done. Skips it after a change that failed, which the
     * guest has then read from `onAddonFailure` or below the field of the code; and while another task holds the lock.
     */
    async whileLocked(task: () => Promise<void>): Promise<"done" | "skipped"> {
      if (store.getState().isLocked) return "skipped";
      store.setState({ isLocked: true });
      try {
        const before = failures;
        await line;
        if (failures !== before) return "skipped";
        await task();
        return "done";
      } finally {
        store.setState({ isLocked: false });
      }
    },
  };
}
