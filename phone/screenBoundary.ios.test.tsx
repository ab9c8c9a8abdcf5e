import { render, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";

import { crashReporter } from "@/platform/crash-reporter";
import { queryClient } from "@/queries/queryClient";
import { ScreenBoundary } from "@/screens/ScreenBoundary";

test("reports a screen that can't be drawn, and draws it once its answer is a sound one", async () => {
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const report = jest.spyOn(crashReporter, "captureException").mockImplementation(() => undefined);
  queryClient.setQueryData(["hotel"], null);
  const Hotel = () => {
    const hotel = queryClient.getQueryData<{ name: string } | null>(["hotel"]);
    return <Text>{hotel === undefined ? "Loading" : hotel!.name}</Text>;
  };
  const onLeave = jest.fn();

  await render(
    <ScreenBoundary onLeave={onLeave}>
      <Hotel />
    </ScreenBoundary>,
  );
  expect(report).toHaveBeenCalledWith(expect.any(TypeError), expect.anything());
  await userEvent.press(screen.getByRole("button", { name: "Back" }));
  expect(onLeave).toHaveBeenCalled();
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  expect(screen.getByText("Loading")).toBeTruthy();
});
