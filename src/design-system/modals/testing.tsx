import { fireEvent, render } from "@testing-library/react";
import type { ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { ModalHost } from "./ModalHost";

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

/** In a page without a layout, nothing else tells that a cover lies over a dialog and takes the click. */
export function clickInDialog(element: Element): void {
  fireEvent.click(element.closest('[role="dialog"]')?.nextElementSibling ?? element);
}

/** Renders in a page with everything that alerts, sheets and lists need. For tests alone. */
export function renderWithModals(element: ReactNode) {
  return render(element, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <SafeAreaProvider initialMetrics={PHONE}>
        <ModalHost>{children}</ModalHost>
      </SafeAreaProvider>
    ),
  });
}
