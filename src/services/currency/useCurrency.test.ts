import { renderHook } from "@testing-library/react";

import type { SearchParams } from "@/constants/searchParams";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useUserStore } from "@/stores/useUserStore";

import { useCurrency } from "./useCurrency";

test.each<[string, SearchParams, object]>([
  ["GBP", { lower: 50, upper: 120 }, { lower: 50, upper: 120 }],
  ["KRW", { lower: 50, upper: 120 }, {}],
  ["KRW", { upper: 120, rating: [4] }, { rating: [4] }],
])("with %s after pounds, the filters %j become %j", (currency, before, after) => {
  useUserStore.setState({ currency: "GBP" });
  useSearchParamStore.setState({ searchParams: before });
  renderHook(useCurrency).result.current.updateCurrency(currency as never);
  expect(useUserStore.getState().currency).toBe(currency);
  expect(useSearchParamStore.getState().searchParams).toMatchObject(after);
  const { lower, upper } = useSearchParamStore.getState().searchParams;
  expect([lower, upper]).toEqual(currency === "GBP" ? [50, 120] : [undefined, undefined]);
});
