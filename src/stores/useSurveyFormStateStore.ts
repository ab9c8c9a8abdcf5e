/** Whether this device has answered if the guest may be contacted: it is asked once. */
import { createPersistedStore } from "./persistedStore";

interface SurveyFormState {
  /** The question is still open. */
  isDisplayedStep2: boolean;
  /** When it was answered, in milliseconds since the epoch. */
  responseDate: number | null;
  setIsDisplayedStep2: () => void;
}

export const useSurveyFormStateStore = createPersistedStore<SurveyFormState>(
  {
    name: "surveyFormStore",
    version: 0,
    accept: ({ responseDate }) => ({ responseDate: typeof responseDate === "number" ? responseDate : null }),
  },
  (set) => ({
    isDisplayedStep2: true,
    responseDate: null,
    setIsDisplayedStep2: () => set({ isDisplayedStep2: false, responseDate: Date.now() }),
  }),
);
