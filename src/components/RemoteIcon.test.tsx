import { QueryClientProvider } from "@tanstack/react-query";
import { render, waitFor } from "@testing-library/react";

import { createQueryClient } from "@/queries/queryClient";

import { RemoteIcon } from "./RemoteIcon";

const SPA = "/icons/spa.svg";
const GONE = "/icons/gone.svg";
/** The line dies before the answer, or in the middle of it, which iPhones never tell. */
const LOST = "/icons/lost.svg";
const CUT = "/icons/cut.svg";

afterEach(() => jest.useRealTimers());

test("loads an icon once, and one that is missing again only when it is shown anew", async () => {
  jest.useFakeTimers();
  const load = jest.fn(async (address: string, request?: RequestInit) => {
    if (address.endsWith(LOST))
      await new Promise((_, reject) => request?.signal?.addEventListener("abort", reject));
    const text = async () =>
      address.endsWith(CUT) ? new Promise(() => {}) : `<svg><path d="M0 0h1"/></svg>`;
    return { ok: !address.endsWith(GONE), status: 404, text };
  });
  globalThis.fetch = load as never;
  const client = createQueryClient();
  /** Until all that can be had are drawn, and nobody waits for the others. */
  const show = async (paths: (string | undefined)[], drawn: number) => {
    const icons = paths.map((path, index) => <RemoteIcon key={index} path={path} width={18} />);
    const { container, unmount } = render(<QueryClientProvider client={client}>{icons}</QueryClientProvider>);
    await waitFor(
      () => expect([container.querySelectorAll("path").length, client.isFetching()]).toEqual([drawn, 0]),
      { timeout: 30_000 },
    );
    unmount();
  };

  await show([SPA, SPA, GONE, undefined], 2);
  expect(load).toHaveBeenCalledTimes(2);
  await show([SPA, GONE], 1);
  expect(load).toHaveBeenCalledTimes(3);
  for (const calls of [5, 7]) {
    await show([LOST, CUT], 0);
    expect(load).toHaveBeenCalledTimes(calls);
  }
});
