/** Whether the guest sees the app. React Native's own stand-in for tests tells nobody. */
import { AppState, DeviceEventEmitter, type AppStateStatus } from "react-native";

const EVENT = "appStateDidChange";

Object.assign(AppState, {
  currentState: "active",
  addEventListener: (_: "change", listener: (state: AppStateStatus) => void) =>
    DeviceEventEmitter.addListener(EVENT, listener),
});

export function switchApp(state: AppStateStatus): void {
  if (state === AppState.currentState) return;
  AppState.currentState = state;
  DeviceEventEmitter.emit(EVENT, state);
}
