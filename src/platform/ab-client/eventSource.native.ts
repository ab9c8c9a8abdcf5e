import type { EventSourceOpenParametersType, IExternalEventSource } from "@kameleoon/javascript-sdk";
import EventSource from "react-native-sse";

/** The kit wants the browser's `EventSource` for its real-time updates, and can't start without one. */
export class PhoneEventSource implements IExternalEventSource {
  private source?: EventSource<string>;

  open({ url, eventType, onEvent }: EventSourceOpenParametersType) {
    this.source = new EventSource<string>(url);
    this.source.addEventListener(eventType, (event) => onEvent(event as unknown as MessageEvent));
  }
  onError(callback: (error: Event) => void) {
    this.source?.addEventListener("error", (event) => callback(event as unknown as Event));
  }
  close() {
    this.source?.close();
  }
}
