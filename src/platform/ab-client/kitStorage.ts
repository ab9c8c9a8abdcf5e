/** Where the A/B kit keeps its data and the visitor's code, so that both survive a restart. */
import { fastStore } from "../fast-store";

export class KitStorage {
  read<Data>(key: string): Data | null {
    const text = fastStore.getItem(key);
    return text ? (JSON.parse(text) as Data) : null;
  }
  write(key: string, data: unknown) {
    fastStore.setItem(key, JSON.stringify(data));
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
