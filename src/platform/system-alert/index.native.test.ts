import { Alert, Platform } from "react-native";

import { systemAlert } from "./index.native";
import { drawOwnDialogsWith } from "./ownDialog";

const buttons = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ label: `App ${index + 1}` }));

test.each([
  { system: "android", count: 3, isOwn: false },
  { system: "android", count: 5, isOwn: true },
  { system: "ios", count: 5, isOwn: false },
] as const)("$system shows an alert with $count buttons, all of them", ({ system, count, isOwn }) => {
  jest.replaceProperty(Platform, "OS", system);
  const alert = jest.spyOn(Alert, "alert").mockReset();
  const ownDialog = jest.fn();
  drawOwnDialogsWith(ownDialog);

  systemAlert.show({ title: "Choose the app", buttons: buttons(count), isDismissable: true });

  expect(ownDialog.mock.calls.map(([shown]) => shown.buttons.length)).toEqual(isOwn ? [count] : []);
  expect(alert.mock.calls.map(([, , shown]) => shown?.length)).toEqual(isOwn ? [] : [count]);
});
