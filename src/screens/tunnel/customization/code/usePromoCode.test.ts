import { act, renderHook } from "@testing-library/react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { usePromoCode } from "./usePromoCode";

const mockApplyCode = jest.fn<Promise<boolean>, [string | null]>();

jest.mock("../../checkout/CheckoutProvider", () => {
  const changes = { getState: () => ({ isLocked: false }), applyCode: (code: string) => mockApplyCode(code) };
  return { useCheckout: () => ({ changes }) };
});

const ORDER = { customer: { hasAmbassadorCode: true } } as TunnelBookingDTO;
const WITH_CODE = { ...ORDER, promotionCode: { code: "DAY10" } } as TunnelBookingDTO;

const failure = (status?: number) =>
  Object.assign(new Error("failed"), { isAxiosError: true, response: status && { status, data: {} } });

test.each<[string, () => Promise<boolean>, holdsUp: boolean]>([
  ["refuses", () => Promise.reject(failure(422)), false],
  ["has heard too often of", () => Promise.reject(failure(429)), false],
  ["fails over", () => Promise.reject(failure(500)), false],
  ["passes over in silence", () => Promise.resolve(false), false],
  ["never heard of", () => Promise.reject(failure()), true],
])("of a code that the server %s the guest hears once", async (_, answer, holdsUp) => {
  mockApplyCode.mockImplementation(answer);
  const onAnswer = jest.fn();
  const { result } = renderHook(() => usePromoCode(ORDER, onAnswer));
  await act(() => result.current.setTyped("day10"));
  expect(result.current.isWaiting).toBe(true);
  await act(async () => result.current.submit());
  expect(result.current.failure).toBeTruthy();
  expect(onAnswer).toHaveBeenCalledTimes(1);
  expect(result.current.isWaiting).toBe(holdsUp);
  await act(() => result.current.setTyped("welcome5"));
  expect(result.current.isWaiting).toBe(true);
});

test("the field keeps the code that was applied, whatever was typed meanwhile, until it is taken away", async () => {
  let answer = (_isDone: boolean) => {};
  mockApplyCode.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const { result, rerender } = renderHook((order: TunnelBookingDTO) => usePromoCode(order, () => {}), {
    initialProps: ORDER,
  });
  await act(() => result.current.setTyped("day10"));
  await act(async () => result.current.submit());
  await act(() => result.current.setTyped("welcome5"));
  await act(async () => answer(true));
  rerender(WITH_CODE);
  expect(result.current.typed).toBe("DAY10");
  await act(async () => result.current.submit());
  expect(mockApplyCode).toHaveBeenLastCalledWith(null);
  expect(result.current.typed).toBe("");
});
