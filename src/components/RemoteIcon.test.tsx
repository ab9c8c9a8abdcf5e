import { QueryClientProvider } from "@tanstack/react-query";
import { act, render } from "@testing-library/react";

import { createQueryClient } from "@/queries/queryClient";

import { RemoteIcon } from "./RemoteIcon";

const SPA = "/icons/spa.svg";
const GONE = "/icons/gone.svg";

test("loads an icon once, and one that is missing again only when it is shown anew", async () => {
  const load = jest.fn(async (address: string) => ({
    ok: !address.endsWith(GONE),
    status: 404,
    text: async () => `<svg><path d="M0 0h1"/></svg>`,
  }));
  globalThis.fetch = load as never;
  const client = createQueryClient();
  const show = async (...paths: (string | undefined)[]) => {
    const icons = paths.map((path, index) => <RemoteIcon key={index} path={path} width={18} />);
    const { container, unmount } = render(<QueryClientProvider client={client}>{icons}</QueryClientProvider>);
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    const count = container.querySelectorAll("path").length;
    unmount();
    return count;
  };

  expect(await show(SPA, SPA, GONE, undefined)).toBe(2);
  expect(load).toHaveBeenCalledTimes(2);
  expect(await show(SPA, GONE)).toBe(1);
  expect(load).toHaveBeenCalledTimes(3);
});
