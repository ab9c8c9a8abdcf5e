/** The signed-in session. Filled and emptied by the sign-in service; kept in the device's secure store. */
import type { CustomerDataLayer } from "@/api/schemas/users";

import { createPersistedStore } from "./persistedStore";
import { secureAuthStorage } from "./secureAuthStorage";
import { isRecord } from "./soundValue";
import { useIsLoaded } from "./useIsLoaded";

export interface AuthUser {
  /** The account id, as the outside services know the guest. */
  uuid: string;
  /** The {id} of the "/users/{id}" requests. */
  id: number;
  email: string;
  firstName: string;
  lastName: string;
  /** E.164. Some accounts have none. */
  phoneNumber?: string | null;
  newsletterSubscription?: boolean;
}

export interface AuthData {
  /** Credentials of signed-in requests: Base64 of the API token, a colon and the account id. */
  tokenBase64: string;
  rawToken: string;
  user: AuthUser;
  dataLayer: CustomerDataLayer;
}

interface AuthState {
  isLoggedIn: boolean;
  data: AuthData | null;
  setIsLoggedIn: (isLoggedIn: boolean) => void;
  setData: (data: AuthData | null) => void;
  setNewsLetterStatus: (isSubscribed: boolean) => void;
  reset: () => void;
}

const isSession = (data: unknown): data is AuthData =>
  isRecord(data) && typeof data.tokenBase64 === "string" && isRecord(data.user);

export const useAuthStore = createPersistedStore<AuthState>(
  {
    name: "persist:auth",
    version: 0,
    storage: secureAuthStorage,
    accept: ({ data }) => (isSession(data) ? { data } : { isLoggedIn: false }),
  },
  (set, get) => ({
    isLoggedIn: false,
    data: null,
    setIsLoggedIn: (isLoggedIn) => set({ isLoggedIn }),
    setData: (data) => set({ data }),
    setNewsLetterStatus: (newsletterSubscription) => {
      const { data } = get();
      if (data) set({ data: { ...data, user: { ...data.user, newsletterSubscription } } });
    },
    reset: () => set({ isLoggedIn: false, data: null }),
  }),
);

/** False until the stored session is read back: up to then "signed out" means nothing yet. */
export const useIsAuthHydrated = (): boolean => useIsLoaded(useAuthStore);
