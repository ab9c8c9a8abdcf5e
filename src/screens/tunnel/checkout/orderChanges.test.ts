import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { createOrderChanges } from "./orderChanges";

const REFUSED = Object.assign(new Error("refused"), { isAxiosError: true, response: { status: 409 } });

/** A server that keeps quantities, and answers when told to. */
function setUp() {
  const quantities: Record<string, number> = {};
  const waiting: (() => void)[] = [];
  const log: string[] = [];
  const answer = () =>
    ({
      addons: Object.entries(quantities).map(([id, quantity]) => ({ id, quantity })),
      promotionCode: code && { code },
    }) as unknown as TunnelBookingDTO;
  let fails = false;
  let isLost = false;
  let code: string | null = null;
  const request = (name: string, work: () => void) =>
    new Promise<TunnelBookingDTO>((resolve, reject) => {
      log.push(name);
      waiting.push(() => {
        if (fails) return reject(REFUSED);
        work();
        if (isLost) return reject(new Error("Network Error"));
        resolve(answer());
      });
    });
  const onAddonFailure = jest.fn();
  const changes = createOrderChanges(
    {
      setAddon: (id, quantity) => request(`${id}=${quantity}`, () => void (quantities[id] = quantity)),
      applyCode: (wanted) => request(`code ${wanted}`, () => void (code = wanted)),
      readOrder: async () => {
        if (!navigator.onLine) throw new Error("Network Error");
        return answer();
      },
    },
    { onOrder: jest.fn(), onAddonFailure },
  );
  const settle = async () => {
    for (let round = 0; round < 20; round += 1) await Promise.resolve();
  };
  return {
    changes,
    quantities,
    log,
    onAddonFailure,
    fail: (isFailing: boolean) => (fails = isFailing),
    loseAnswers: () => void (isLost = true),
    settle,
    async answerOne() {
      await settle();
      waiting.shift()?.();
      await settle();
    },
  };
}

test("quick taps shrink to the last quantity, one request at a time", async () => {
  const { changes, quantities, log, settle, answerOne } = setUp();
  for (const quantity of [1, 2, 3]) changes.setAddon("wine", quantity);
  changes.setAddon("spa", 1);
  await settle();
  expect(log).toEqual(["wine=3"]);
  changes.setAddon("wine", 2);
  for (let answers = 0; answers < 3; answers += 1) await answerOne();
  expect(log).toEqual(["wine=3", "wine=2", "spa=1"]);
  expect(quantities).toEqual({ wine: 2, spa: 1 });
  expect(changes.getState().wanted).toEqual({});
});

test("a failed change is told, gives up its waiting taps and doesn't hold up the others", async () => {
  const { changes, log, onAddonFailure, fail, answerOne } = setUp();
  changes.setAddon("wine", 1);
  changes.setAddon("spa", 1);
  fail(true);
  changes.setAddon("wine", 5);
  await answerOne();
  fail(false);
  expect(onAddonFailure).toHaveBeenCalledTimes(1);
  expect(changes.getState().wanted).toEqual({ spa: 1 });
  await answerOne();
  expect(log).toEqual(["wine=5", "spa=1"]);
});

test("what the order shows as done hasn't failed, though its answer was lost", async () => {
  const { changes, onAddonFailure, loseAnswers, answerOne } = setUp();
  loseAnswers();
  changes.setAddon("wine", 2);
  await answerOne();
  expect([changes.getState().wanted, onAddonFailure.mock.calls]).toEqual([{}, []]);
  for (const code of ["DAY10", null]) {
    const done = changes.applyCode(code);
    await answerOne();
    await done;
  }
});

test("a line that is lost with the answer is waited for", async () => {
  jest.useFakeTimers();
  const isOnline = jest.spyOn(navigator, "onLine", "get");
  const { changes, onAddonFailure, loseAnswers, answerOne } = setUp();
  loseAnswers();
  changes.setAddon("wine", 2);
  isOnline.mockReturnValue(false);
  await answerOne();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(changes.getState().wanted).toEqual({ wine: 2 });
  isOnline.mockReturnValue(true);
  window.dispatchEvent(new Event("online"));
  await jest.runAllTimersAsync();
  expect([changes.getState().wanted, onAddonFailure.mock.calls]).toEqual([{}, []]);
  jest.useRealTimers();
  isOnline.mockRestore();
});

test("the order goes on once its changes are done, and nothing changes it meanwhile", async () => {
  const { changes, log, answerOne } = setUp();
  const goOn = jest.fn(async () => undefined);
  changes.setAddon("wine", 1);
  const done = changes.whileLocked(goOn);
  changes.setAddon("wine", 4);
  await changes.applyCode("DAY10");
  expect(goOn).not.toHaveBeenCalled();
  await answerOne();
  expect(await done).toBe("done");
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(log).toEqual(["wine=1"]);
  expect(changes.getState().isLocked).toBe(false);
});

test("it doesn't go on after a change that failed", async () => {
  const { changes, fail, answerOne } = setUp();
  const goOn = jest.fn(async () => undefined);
  changes.setAddon("wine", 1);
  fail(true);
  const done = changes.whileLocked(goOn);
  await answerOne();
  expect(await done).toBe("skipped");
  expect(goOn).not.toHaveBeenCalled();
  expect(await changes.whileLocked(goOn)).toBe("done");
  expect(goOn).toHaveBeenCalledTimes(1);
});
