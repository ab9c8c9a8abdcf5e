import { act, renderHook } from "@testing-library/react";

import { asyncStore } from "@/platform/async-store";

import { useStorage } from "./useStorage";

test.each([
  ["a text, taken as it is", '{"a":1}', "", '{"a":1}'],
  ["JSON", '{"a":1}', {}, { a: 1 }],
  ["JSON in place of nothing", '{"b":1}', null, { b: 1 }],
  ["unreadable JSON", "{a", [], []],
  ["nothing", null, 5, 5],
])("reads %s", async (name, content, initial, expected) => {
  if (content !== null) await asyncStore.setItem(name, content);
  const { result } = await act(async () => renderHook(() => useStorage<unknown>(name, initial)));
  expect(result.current[0]).toEqual(expected);
  expect(await asyncStore.getItem(name)).toBe(content);
});

test("every screen sees a change, which is stored in the same form", async () => {
  const one = await act(async () => renderHook(() => useStorage("shared", "")));
  const other = await act(async () => renderHook(() => useStorage("shared", "")));
  await act(async () => one.result.current[1]("5"));
  expect(other.result.current[0]).toBe("5");
  expect(await asyncStore.getItem("shared")).toBe("5");
});
