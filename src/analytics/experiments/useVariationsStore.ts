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
  /** The values that guests are using: they stay, whatever the client says later. */
  kept: Record<string, string>;
}

interface VariationsState extends VariationsData {
  setVariations: (variations: VariationEntry[]) => void;
  syncVariation: (entry: VariationEntry) => void;
  updateVariationByKey: (key: string, variation: string) => void;
  getVariationValue: (key: string) => string;
  /** Keeps what guests see until `releaseVariation`, or else until the next launch. */
  keepVariation: (key: string) => void;
  releaseVariation: (key: string) => void;
  /** For test runs. */
  applyForcedVariations: (overrides: Record<string, boolean>, forceControlDefault?: boolean) => void;
}

const hasOverride = ({ overrides }: VariationsData, key: string) => Object.hasOwn(overrides, key);

export const findVariation = ({ variations }: VariationsData, key: string): string =>
  variations.find((entry) => entry.key === key)?.variation || "off";

/**
 * What is forced isn't shown to a visitor of the experiment, so it counts as no exposure; what is kept was counted when
 * it was first shown, if the experiment had a part in it.
 */
export const isSettled = (state: VariationsData, key: string): boolean =>
  state.forceControlDefault || hasOverride(state, key) || Object.hasOwn(state.kept, key);

export const useVariationsStore = create<VariationsState>((set, get) => ({
  variations: [],
  overrides: {},
  forceControlDefault: false,
  kept: {},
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
    return state.forceControlDefault ? "off" : (state.kept[key] ?? findVariation(state, key));
  },
  keepVariation: (key) =>
    set((state) =>
      // Asked at every touch, it tells nobody of what isn't new.
      Object.hasOwn(state.kept, key) ? state : { kept: { ...state.kept, [key]: findVariation(state, key) } },
    ),
  releaseVariation: (key) =>
    set(({ kept }) => ({ kept: Object.fromEntries(Object.entries(kept).filter(([name]) => name !== key)) })),
  applyForcedVariations: (overrides, forceControlDefault = false) => set({ overrides, forceControlDefault }),
}));
