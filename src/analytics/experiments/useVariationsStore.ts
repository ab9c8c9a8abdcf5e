/** The visitor's variations as last heard from the A/B client, and what developers and test runs force instead. */
import { create } from "zustand";

export interface VariationEntry {
  /** One of `FEATURE_KEYS`, or any other flag that the service knows. */
  key: string;
  /** "on" or "off" for the app's flags. */
  variation: string;
  /** Null when the variation comes from no experiment. */
  experimentId: number | null;
}

interface VariationsData {
  /** One entry a key at most. */
  variations: VariationEntry[];
  /** True forces a flag "on", false "off". */
  overrides: Record<string, boolean>;
  /** Every flag without an override is "off". */
  forceControlDefault: boolean;
}

interface VariationsState extends VariationsData {
  setVariations: (variations: VariationEntry[]) => void;
  syncVariation: (entry: VariationEntry) => void;
  updateVariationByKey: (key: string, variation: string) => void;
  getVariationValue: (key: string) => string;
  /** For test runs. */
  applyForcedVariations: (overrides: Record<string, boolean>, forceControlDefault?: boolean) => void;
}

const hasOverride = ({ overrides }: VariationsData, key: string) => Object.hasOwn(overrides, key);

export const findVariation = ({ variations }: VariationsData, key: string): string =>
  variations.find((entry) => entry.key === key)?.variation || "off";

/** What is forced isn't shown to a visitor of the experiment, so it counts as no exposure. */
export const isForced = (state: VariationsData, key: string): boolean =>
  state.forceControlDefault || hasOverride(state, key);

export const useVariationsStore = create<VariationsState>((set, get) => ({
  variations: [],
  overrides: {},
  forceControlDefault: false,
  setVariations: (variations) => set({ variations }),
  syncVariation: (entry) =>
    set(({ variations }) => ({
      variations: variations.some(({ key }) => key === entry.key)
        ? variations.map((known) => (known.key === entry.key ? entry : known))
        : [...variations, entry],
    })),
  updateVariationByKey: (key, variation) =>
    set(({ variations, overrides }) => ({
      variations: variations.map((entry) => (entry.key === key ? { ...entry, variation } : entry)),
      overrides: { ...overrides, [key]: variation === "on" },
    })),
  getVariationValue: (key) => {
    const state = get();
    if (hasOverride(state, key)) return state.overrides[key] ? "on" : "off";
    return state.forceControlDefault ? "off" : findVariation(state, key);
  },
  applyForcedVariations: (overrides, forceControlDefault = false) => set({ overrides, forceControlDefault }),
}));
