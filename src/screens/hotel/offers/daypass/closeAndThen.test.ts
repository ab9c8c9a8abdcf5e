import { closeAndThen, type ClosingNavigation } from "./closeAndThen";

function fakeNavigation() {
  const listeners = new Set<Parameters<ClosingNavigation["addListener"]>[1]>();
  return {
    goBack: jest.fn(),
    addListener: (_: string, listener: Parameters<ClosingNavigation["addListener"]>[1]) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    endTransition: (closing: boolean) => [...listeners].forEach((listen) => listen({ data: { closing } })),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["when the transition ends", true, 300],
  ["after a while where none is told", false, 800],
])("goes on once, %s", (_, isTold, wait) => {
  const navigation = fakeNavigation();
  const goOn = jest.fn();
  closeAndThen(navigation, goOn);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  navigation.endTransition(false);
  jest.advanceTimersByTime(wait - 1);
  expect(goOn).not.toHaveBeenCalled();
  if (isTold) navigation.endTransition(true);
  else jest.advanceTimersByTime(1);
  expect(goOn).toHaveBeenCalledTimes(1);

  navigation.endTransition(true);
  jest.runAllTimers();
  expect(goOn).toHaveBeenCalledTimes(1);
});
