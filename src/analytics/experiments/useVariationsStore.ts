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
  /** The values of single features that guests are using: they stay, whatever the client says later. */
  kept: Record<string, string>;
  /** How many open screens need all features to stay as they are. */
  holds: number;
  /** What the client had said when the first of these screens came into use. */
  held: VariationEntry[] | undefined;
}

interface VariationsState extends VariationsData {
  setVariations: (variations: VariationEntry[]) => void;
  syncVariation: (entry: VariationEntry) => void;
  updateVariationByKey: (key: string, variation: string) => void;
  getVariationValue: (key: string) => string;
  /** Keeps what guests see until the next launch. */
  keepVariation: (key: string) => void;
  /** Keeps what guests see of every feature; each call ends with one of `release`. See `useSteadyFeatures`. */
  hold: () => void;
  release: () => void;
  /** For test runs. */
  applyForcedVariations: (overrides: Record<string, boolean>, forceControlDefault?: boolean) => void;
}

const hasOverride = ({ overrides }: VariationsData, key: string) => Object.hasOwn(overrides, key);

export const findVariation = ({ variations }: Pick<VariationsData, "variations">, key: string): string =>
  variations.find((entry) => entry.key === key)?.variation || "off";

/** Before anything is forced. */
const findShown = ({ kept, held, variations }: VariationsData, key: string): string =>
  kept[key] ?? findVariation({ variations: held ?? variations }, key);

/**
 * Names the variation and the experiment that the guest sees. Absent where they don't see what the client says, which then
 * counts as no exposure: something else is forced, or stays while they use it.
 */
export function findExposure(state: VariationsData, key: string): string | undefined {
  const variation = findVariation(state, key);
  if (state.forceControlDefault || hasOverride(state, key) || findShown(state, key) !== variation)
    return undefined;
  return `${variation} ${state.variations.find((entry) => entry.key === key)?.experimentId}`;
}

export const useVariationsStore = create<VariationsState>((set, get) => ({
  variations: [],
  overrides: {},
  forceControlDefault: false,
  kept: {},
  holds: 0,
  held: undefined,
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
    return state.forceControlDefault ? "off" : findShown(state, key);
  },
  keepVariation: (key) =>
    set((state) =>
      // Asked at every touch, it tells nobody of what isn't new.
      Object.hasOwn(state.kept, key) ? state : { kept: { ...state.kept, [key]: findShown(state, key) } },
    ),
  hold: () => set(({ holds, held, variations }) => ({ holds: holds + 1, held: held ?? variations })),
  release: () => set(({ holds, held }) => ({ holds: holds - 1, held: holds > 1 ? held : undefined })),
  applyForcedVariations: (overrides, forceControlDefault = false) => set({ overrides, forceControlDefault }),
}));
