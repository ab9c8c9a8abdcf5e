import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";

import { getAutocomplete } from "@/api/search/getAutocomplete";
import { createQueryClient } from "@/queries/queryClient";
import { useUserStore } from "@/stores/useUserStore";

import { useSearchAutocomplete } from "./useSearchAutocomplete";

jest.mock("@/api/search/getAutocomplete");
const server = jest.mocked(getAutocomplete);

const ANSWER_MS = 300;

beforeEach(() => {
  jest.useFakeTimers();
  // Answers with the asked text as the one hotel's name.
  server.mockReset().mockImplementation(async ({ data: { searchQuery } }) => {
    await new Promise((resolve) => setTimeout(resolve, ANSWER_MS));
    return { hotels: [{ name: searchQuery }], other: [] } as never;
  });
});
afterEach(async () => {
  await act(() => jest.runOnlyPendingTimersAsync());
  jest.useRealTimers();
  useUserStore.getState().setForcedLanguage("en");
});

async function openField() {
  const client = createQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(useSearchAutocomplete, { wrapper });
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  return {
    wait,
    shown: () => result.current.searchResult?.hotels[0]?.name,
    asked: () => server.mock.calls.map(([{ data }]) => data.searchQuery),
    submit: () => act(async () => result.current.lookUp()),
    type: async (...terms: string[]) => {
      for (const term of terms) {
        await act(async () => result.current.setSearchTerm(term));
        await wait(100);
      }
    },
  };
}

test("asks once a word has three letters, and once more a second after the typing stops", async () => {
  const field = await openField();
  await field.type("l", "lo");
  await field.wait(2000);
  expect(field.asked()).toEqual([]);
  await field.type("lon", "lond", "londo", "london");
  expect(field.asked()).toEqual(["lon"]);
  await field.wait(899);
  expect(field.asked()).toEqual(["lon"]);
  await field.wait(1);
  expect(field.asked()).toEqual(["lon", "london"]);
  expect(field.shown()).toBe("lon");
  await field.wait(ANSWER_MS + 10);
  expect(field.shown()).toBe("london");
});

test("never shows one word's suggestions under another, however slow the answers", async () => {
  const field = await openField();
  await field.type("par");
  await field.wait(1000);
  expect(field.shown()).toBe("par");
  await field.type("lon");
  expect(field.shown()).toBeUndefined();
  await field.wait(1000);
  await field.wait(ANSWER_MS + 10);
  expect(field.shown()).toBe("lon");

  // Back to the first word, through the empty field: its suggestions are kept, and only its own.
  await field.type("");
  expect(field.shown()).toBeUndefined();
  await field.type("p", "pa");
  expect(field.shown()).toBeUndefined();
  await field.type("par");
  expect(field.shown()).toBe("par");
  expect(field.asked()).toEqual(["par", "lon"]);
});

test("asks for two letters when the guest wants it, and for what follows as ever", async () => {
  const field = await openField();
  await field.type("l", "la");
  await field.submit();
  await field.wait(ANSWER_MS + 10);
  expect(field.shown()).toBe("la");
  await field.wait(2000);
  await field.type("las");
  expect(field.asked()).toEqual(["la", "las"]);
  await field.type("", "l");
  expect(field.shown()).toBeUndefined();
});

test("a single character is enough in Chinese", async () => {
  useUserStore.getState().setForcedLanguage("zh-HK");
  const field = await openField();
  await field.type("巴");
  expect(field.asked()).toEqual(["巴"]);
});
