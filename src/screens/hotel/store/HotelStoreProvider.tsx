import { createContext, use, useState, type ReactNode } from "react";
import { useStore } from "zustand";

import { createHotelStore, type HotelState, type HotelStore } from "./hotelStore";

const HotelStoreContext = createContext<HotelStore | null>(null);

/** One store for as long as the page is open. */
export function HotelStoreProvider({ children }: { children: ReactNode }) {
  const [store] = useState(createHotelStore);
  return <HotelStoreContext value={store}>{children}</HotelStoreContext>;
}

/** The store itself, for handlers: what they read is as new as the tap. */
export function useHotelStoreHandle(): HotelStore {
  const store = use(HotelStoreContext);
  if (!store) throw new Error("Outside a hotel page");
  return store;
}

/** A field or an operation of the page's store; draws again only when that one changes. */
export function useHotelStore<Value>(select: (state: HotelState) => Value): Value {
  return useStore(useHotelStoreHandle(), select);
}
