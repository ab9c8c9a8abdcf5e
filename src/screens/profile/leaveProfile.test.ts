import { router } from "expo-router";

import { leaveProfile } from "./leaveProfile";

jest.mock("expo-router", () => ({ router: { dismissTo: jest.fn() } }));

test.each([
  ["the tabs", ["(tabs)", "profile"], undefined],
  ["a hotel", ["(tabs)", "hotel", "profile"], undefined],
  ["a checkout", ["(tabs)", "hotel", "(tunnel)", "profile"], 1],
  ["a checkout, after a second e-mail", ["(tabs)", "(tunnel)", "profile", "profile"], 2],
  ["a hotel over a checkout", ["(tabs)", "(tunnel)", "hotel", "profile"], 1],
  ["a checkout, pressed twice", ["(tabs)", "(tunnel)"], 0],
])("leaves the profile's pages over %s", (_name, names, closed) => {
  jest.mocked(router.dismissTo).mockClear();
  const dispatch = jest.fn();
  const getState = () => ({ index: names.length - 1, routes: names.map((name) => ({ name })) });
  leaveProfile({ getParent: () => ({ getState, dispatch }) });
  const isHome = closed === undefined;
  expect(jest.mocked(router.dismissTo).mock.calls).toEqual(isHome ? [["/(tabs)/profile"]] : []);
  expect(dispatch.mock.calls).toEqual(isHome ? [] : [[{ type: "POP", payload: { count: closed } }]]);
});
