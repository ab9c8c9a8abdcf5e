import { createCardVendor } from "./cardVendor";

/** A kit that knows one key, and only finds the payments made with it. */
function start() {
  let key = "";
  const answers: string[] = [];
  const ask = (question: string) => async () => {
    await new Promise(process.nextTick);
    answers.push(`${question} ${key}`);
  };
  const vendor = createCardVendor({
    start: async (publishableKey) => {
      if (publishableKey === "broken") throw new Error("No such key");
      key = publishableKey;
    },
    isWalletSupported: async () => true,
    createPaymentMethod: async () => key,
    approve: async () => {
      await ask("approve")();
      return { kind: "closed" };
    },
    approveWithWallet: async () => ({ kind: "closed" }),
    readPayment: async () => {
      await ask("find")();
      return { kind: "open" };
    },
  });
  return { vendor, answers, getKey: () => key };
}

test("each question is asked with its hotel's key, and the form in sight keeps its own", async () => {
  const { vendor, answers, getKey } = start();
  await vendor.show({}, "here");
  await Promise.all([
    vendor.of("here").approve(""),
    vendor.of("there").readPayment(""),
    vendor.of("elsewhere").readPayment(""),
    vendor.of("here").approve(""),
  ]);
  expect(answers).toEqual(["approve here", "find there", "find elsewhere", "approve here"]);
  expect(getKey()).toBe("here");
});

test("a key that the kit refuses spoils nothing for the others", async () => {
  const { vendor, getKey } = start();
  await vendor.show({}, "here");
  await expect(vendor.of("broken").readPayment("")).rejects.toThrow();
  expect(await vendor.of("here").createPaymentMethod()).toBe("here");
  expect(getKey()).toBe("here");
});

test("a form isn't the shown one any more once another was", async () => {
  const { vendor } = start();
  const [first, second] = [{}, {}];
  await vendor.show(first, "here");
  expect(vendor.isShown(first)).toBe(true);
  await vendor.show(second, "here");
  expect(vendor.isShown(first)).toBe(false);
});
