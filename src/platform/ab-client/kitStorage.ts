/** Where the A/B kit keeps its data and the visitor's code, so that both survive a restart. */
import { fastStore } from "../fast-store";

/** The kit's name for its configuration. Until it has been loaded once, the record has no time. */
const CONFIGURATION = "kameleoonClientData";

export class KitStorage {
  private readonly listeners: (() => void)[] = [];

  /** The kit itself tells only of configurations that the service pushes, not of those that it fetches. */
  onConfiguration(listener: () => void) {
    this.listeners.push(listener);
  }
  read<Data>(key: string): Data | null {
    const text = fastStore.getItem(key);
    const data = text ? (JSON.parse(text) as Data & { requestTime?: number }) : null;
    // The kit starts at once with a configuration of the last 90 minutes, and renews it in the background. With an
    // older one it would wait for the network, up to 10 seconds, while the guest already uses the app.
    return key === CONFIGURATION && data?.requestTime ? { ...data, requestTime: Date.now() } : data;
  }
  write(key: string, data: unknown) {
    fastStore.setItem(key, JSON.stringify(data));
    // The kit writes what it already goes by, but isn't through with it yet.
    if (key === CONFIGURATION) setTimeout(() => this.listeners.forEach((listener) => listener()));
  }
}

export class KitVisitorCodes {
  getData(key: string): string | null {
    return fastStore.getItem(key);
  }
  setData({ key, visitorCode }: { key: string; visitorCode: string }) {
    fastStore.setItem(key, visitorCode);
  }
}
