/**
 * What a developer's console and the journeys can reach in the browser build: `window.zelmor`. Phones have no such
 * handle.
 */
import { openModal } from "@/design-system/modals/modalStack";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useUserStore } from "@/stores/useUserStore";

export const developerHandle = { openModal, useSearchParamStore, useUserStore };

Object.assign(globalThis, { zelmor: developerHandle });
