import { act, fireEvent, screen, waitFor } from "@testing-library/react";

import { clickInDialog, renderWithModals } from "@/design-system/modals/testing";

import { Dropdown } from "./Dropdown";

const CHOICES = [
  { label: "I don't know", value: undefined },
  { label: "10:00 - 11:00", value: "10:00" },
  { label: "11:00 - 12:00", value: "11:00" },
];

test("the list opens from the trigger; a pick reports its value, a press beside it none, and both close it", async () => {
  const onSelect = jest.fn();
  renderWithModals(
    <Dropdown caption="Arrival" choices={CHOICES} selected="11:00" onSelect={onSelect} testID="time" />,
  );
  const closed = () => waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  expect(screen.getByTestId("time").textContent).toBe("11:00 - 12:00");

  fireEvent.click(screen.getByTestId("time"));
  const backdrop = await screen.findByTestId("modal-backdrop");
  // The second of two quick taps on the trigger closes nothing, and chooses nothing.
  clickInDialog(backdrop);
  clickInDialog(screen.getByRole("button", { name: "10:00 - 11:00" }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  screen.getByRole("dialog");
  clickInDialog(backdrop);
  await closed();
  expect(onSelect).not.toHaveBeenCalled();

  fireEvent.click(screen.getByTestId("time"));
  fireEvent.click(await screen.findByRole("button", { name: "I don't know" }));
  await closed();
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});
