import { useEffect, useRef } from "react";

import { getBaseClient, isHttpFailure } from "@/api/clients";
import { openModal } from "@/design-system/modals/modalStack";
import { intlShape } from "@/i18n/intl";
import { appState } from "@/platform/app-state";
import { isTokenRefused } from "@/services/auth/isTokenRefused";
import { logout } from "@/services/auth/logout";
import { refreshUser } from "@/services/auth/refreshUser";
import { sendUnsent } from "@/services/favorites/favorites";
import { useAuthStore, useIsAuthHydrated } from "@/stores/useAuthStore";

const PROBE_INTERVAL_MS = 60 * 60 * 1000;

const getSession = () => useAuthStore.getState().data;

/**
 * Signs the guest out once the server refuses their token, and says so. Of several refused requests only the first
 * finds a token to sign out.
 */
function watchAnswers(): () => void {
  const { response } = getBaseClient().interceptors;
  const watch = response.use(undefined, (failure: unknown) => {
    if (isTokenRefused(failure, getSession()?.tokenBase64)) expire();
    return Promise.reject(failure);
  });
  return () => response.eject(watch);
}

function expire(): void {
  logout();
  openModal("DSModal", {
    title: intlShape.formatMessage({ id: "common.message.error.occurred" }),
    body: intlShape.formatMessage({ id: "error.automatic_user_singout.title" }),
    buttons: [{ label: intlShape.formatMessage({ id: "error.invalide_token.cta" }) }],
  });
}

/** Mounted once, at the root. While enabled, the guest is also read anew, which tries the token, on coming back to the app. */
export function useSessionExpiry(isEnabled: boolean): void {
  const isHydrated = useIsAuthHydrated();
  const lastProbeAt = useRef(0);

  useEffect(watchAnswers, []);

  useEffect(() => {
    if (!isEnabled || !isHydrated) return;

    const probe = async () => {
      const session = getSession();
      const now = Date.now();
      const isDue = now - lastProbeAt.current >= PROBE_INTERVAL_MS;
      if (appState.current() !== "active" || !session || !isDue) return;
      lastProbeAt.current = now;
      void sendUnsent();
      try {
        await refreshUser(session);
      } catch (failure) {
        // A refusal is seen by the watch; without an answer, the next return tries again.
        if (isHttpFailure(failure) && !failure.response) lastProbeAt.current = 0;
      }
    };

    void probe();
    return appState.onReturn(() => void probe());
  }, [isEnabled, isHydrated]);
}
