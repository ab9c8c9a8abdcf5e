/**
 * Keeps the language and currency headers of both APIs equal to the guest's preferences.
 *
 * It follows the store itself, not a component: a screen's query asks anew in the very moment of a change, before the
 * effects of the components above it run, and would still carry the old language.
 */
import { setDefaultHeader } from "@/api/clients";
import { languageOf, useUserStore } from "@/stores/useUserStore";

/** Every later request of both APIs asks for answers in this language. */
export function setLanguage(language: string): void {
  setDefaultHeader("X-Zelmor-Language", language);
}

/** Every later request of both APIs asks for prices in this currency. */
export function setCurrency(currency: string): void {
  setDefaultHeader("X-Zelmor-Currency", currency);
}

export function followGuestPreferences(): void {
  const follow = (state: ReturnType<typeof useUserStore.getState>) => {
    setLanguage(languageOf(state));
    if (state.currency) setCurrency(state.currency);
  };
  follow(useUserStore.getState());
  useUserStore.subscribe(follow);
}
