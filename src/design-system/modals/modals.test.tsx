import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { createContext, use, useState } from "react";
import { Text } from "react-native";

import { DSModalCustom } from "./DSModalCustom";
import { closeLayers } from "./layerStack";
import { closeAllModals, openModal, useModalStack } from "./modalStack";
import { clickInDialog, renderWithModals } from "./testing";

const Owner = createContext("nobody");

function SheetText() {
  return <Text>sheet of {use(Owner)}</Text>;
}

interface SheetProps {
  onClose?: () => void;
  onEventClose?: () => void;
  startsVisible?: boolean;
}

function SheetOwner({ onClose, onEventClose, startsVisible = true }: SheetProps) {
  const [isVisible, setVisible] = useState(startsVisible);
  return (
    <Owner value="the screen">
      <Text onPress={() => setVisible(!isVisible)}>toggle</Text>
      <DSModalCustom
        label="Sheet"
        isVisible={isVisible}
        backBtnTestID="back"
        onEventClose={onEventClose}
        onClose={() => {
          onClose?.();
          setVisible(false);
        }}
      >
        <SheetText />
      </DSModalCustom>
    </Owner>
  );
}

const escape = () => fireEvent.keyDown(document, { key: "Escape" });
const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
const isUnder = (lower: string, upper: string) =>
  !!(
    screen.getByText(lower).compareDocumentPosition(screen.getByText(upper)) &
    Node.DOCUMENT_POSITION_FOLLOWING
  );

afterEach(() => act(() => useModalStack.setState({ entries: [] })));

test("an alert opened by plain code lies over an open sheet, and closes before it", async () => {
  renderWithModals(<SheetOwner />);
  await screen.findByText("sheet of the screen");
  act(() => openModal("DSModal", { title: "Cancel the booking?" }));
  const alert = await screen.findByRole("dialog", { name: "Cancel the booking?" });

  expect(isUnder("sheet of the screen", "Cancel the booking?")).toBe(true);
  expect(alert.contains(document.activeElement)).toBe(true);

  escape();
  await gone("Cancel the booking?");
  screen.getByText("sheet of the screen");
  escape();
  await gone("sheet of the screen");
});

test("a link to another screen closes a sheet, and no alert", async () => {
  renderWithModals(<SheetOwner />);
  await screen.findByText("sheet of the screen");
  act(() => openModal("DSModal", { title: "Your session has ended" }));
  await screen.findByText("Your session has ended");
  act(closeLayers);
  await gone("sheet of the screen");
  screen.getByText("Your session has ended");
});

test("each alert closes its own entry; the strict one ignores back and backdrop", async () => {
  renderWithModals(null);
  const order: string[] = [];
  act(() => {
    openModal("DSModal", { title: "below", onClose: () => order.push("onClose") });
    openModal("DSModalStrict", {
      title: "strict",
      hideCloseIcon: true,
      buttons: [{ label: "Next", onPress: () => openModal("DSModal", { title: "above" }) }],
    });
  });
  await screen.findByText("strict");
  await pause(350);

  escape();
  for (const backdrop of screen.getAllByTestId("modal-backdrop")) fireEvent.click(backdrop);
  await pause(300);
  screen.getByText("strict");

  fireEvent.click(screen.getByText("Next"));
  await gone("strict");
  screen.getByText("above");
  expect(order).toEqual([]);

  act(closeAllModals);
  await gone("above");
  await gone("below");
});

test("a sheet shown again while it slides out stays; hidden, it says so once", async () => {
  const onEventClose = jest.fn();
  renderWithModals(<SheetOwner onEventClose={onEventClose} />);
  await screen.findByText("sheet of the screen");
  await pause(350);

  fireEvent.click(screen.getByTestId("back"));
  await pause(100);
  fireEvent.click(screen.getByText("toggle"));
  await pause(500);
  screen.getByText("sheet of the screen");
  expect(onEventClose).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText("toggle"));
  await gone("sheet of the screen");
  await waitFor(() => expect(onEventClose).toHaveBeenCalledTimes(1));
});

test("a press on the backdrop closes a sheet once, and not while it comes", async () => {
  const onClose = jest.fn();
  renderWithModals(<SheetOwner onClose={onClose} />);
  const backdrop = await screen.findByTestId("modal-backdrop");
  clickInDialog(backdrop);
  await pause(350);
  expect(onClose).not.toHaveBeenCalled();
  clickInDialog(backdrop);
  clickInDialog(backdrop);
  expect(onClose).toHaveBeenCalledTimes(1);
  await gone("sheet of the screen");
});
