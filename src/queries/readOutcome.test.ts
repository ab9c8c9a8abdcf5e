import { readOn, readOutcome } from "./readOutcome";

beforeEach(() => jest.useFakeTimers());

const LOST = new Error("lost");

test.each<[string, (string | Error)[], string, number]>([
  ["stands", ["confirmed"], "confirmed", 1],
  ["will never stand", ["abandoned"], "abandoned", 1],
  ["follows its money", ["customer-payment-authorized", "confirmed"], "confirmed", 2],
  ["is confirmed late, with a gap in the line", ["created", LOST, "confirmed"], "confirmed", 3],
  ["stays unpaid", ["created"], "created", 5],
])("an order that %s", async (_, markings, expected, readings) => {
  const left = [...markings];
  const read = jest.fn(async () => {
    const marking = left.length > 1 ? left.shift()! : left[0]!;
    if (marking instanceof Error) throw marking;
    return { marking };
  });
  const outcome = readOutcome(read);
  await jest.runAllTimersAsync();
  expect(await outcome).toEqual({ marking: expected });
  expect(read).toHaveBeenCalledTimes(readings);
});

/** Where the server may be at work for 5 s more. */
test.each<[string, (string | Error)[], string | Error, number]>([
  ["is there at last", ["", LOST, "there"], "there", 3],
  ["never comes", ["", "", ""], "", 3],
  ["can't be told in the end", ["", "", LOST], LOST, 3],
])("what %s", async (_, answers, expected, readings) => {
  const left = [...answers];
  const read = jest.fn(async () => {
    const answer = left.shift()!;
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const end = readOn("", read, (value) => value === "there", performance.now() + 5000).catch(
    (error) => error,
  );
  await jest.runAllTimersAsync();
  expect(await end).toBe(expected);
  expect(read).toHaveBeenCalledTimes(readings);
});

test.each([[LOST], [{}], [null]])("can't be told from %j", async (answer) => {
  const read = async () => {
    if (answer instanceof Error) throw answer;
    return answer as never;
  };
  await expect(readOutcome(read)).rejects.toBeInstanceOf(Error);
});
