import { renderHook } from "@testing-library/react";

import { requestNotificationPermissions } from "@/services/engagement/useNotification";

import { usePushPermission } from "./usePushPermission";

jest.mock("@/services/engagement/useNotification");

test("a guest is asked once a launch, however often the first tab is mounted", () => {
  const first = renderHook(usePushPermission, { initialProps: false });
  expect(requestNotificationPermissions).not.toHaveBeenCalled();
  first.rerender(true);
  first.unmount();
  renderHook(usePushPermission, { initialProps: true });
  expect(requestNotificationPermissions).toHaveBeenCalledTimes(1);
});
