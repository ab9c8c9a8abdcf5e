import { cardPayments, type CardPayments } from "@/platform/card-payments";

type Kit = Omit<CardPayments, "CardField" | "WalletButton">;

/** What can be asked about the payments of one hotel. */
export type HotelCardVendor = Omit<Kit, "start" | "isWalletSupported">;

/**
 * The vendor's kit holds one hotel's key and one card field for the whole app. So everything that is asked of it names its
 * hotel, one thing after the other, and the form in sight gets its own key back.
 */
export function createCardVendor(kit: Kit) {
  let started: string | undefined;
  let shown: { form: object; publishableKey: string } | undefined;
  let last: Promise<unknown> = Promise.resolve();

  async function start(publishableKey: string): Promise<void> {
    if (started === publishableKey) return;
    started = undefined;
    await kit.start(publishableKey);
    started = publishableKey;
  }

  function inTurn<Answer>(publishableKey: string, ask: () => Promise<Answer>): Promise<Answer> {
    const turn = last.then(async () => {
      await start(publishableKey);
      try {
        return await ask();
      } finally {
        // Where that fails, the next question starts the kit again.
        if (shown) await start(shown.publishableKey).catch(() => undefined);
      }
    });
    last = turn.catch(() => undefined);
    return turn;
  }

  return {
    /** No other form has been shown since: the kit still reads this one's field. */
    isShown: (form: object): boolean => shown?.form === form,

    /** Has to have a new card field then: the kit reads the last that was made, and none once that is gone. */
    async show(form: object, publishableKey: string): Promise<void> {
      shown = { form, publishableKey };
      await inTurn(publishableKey, async () => undefined);
    },

    of: (publishableKey: string): HotelCardVendor => ({
      createPaymentMethod: () => inTurn(publishableKey, kit.createPaymentMethod),
      approve: (clientSecret) => inTurn(publishableKey, () => kit.approve(clientSecret)),
      approveWithWallet: (clientSecret, purchase) =>
        inTurn(publishableKey, () => kit.approveWithWallet(clientSecret, purchase)),
      readPayment: (clientSecret) => inTurn(publishableKey, () => kit.readPayment(clientSecret)),
    }),
  };
}

export const cardVendor = createCardVendor(cardPayments);
