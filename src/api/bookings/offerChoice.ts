/** What a guest chose of an offer, as the bookability check and the order preview ask for it. */
export interface OfferChoice {
  /** "yyyy-MM-dd" */
  checkinDate: string;
  ratePlanPolicyUuid?: string;
  quantity?: number;
  /** Quantities by add-on id. */
  addons?: Record<string, number>;
}

/** Query parameters in which each add-on has a key of its own: `addons[id]`. */
export function withAddonKeys<Params extends Pick<OfferChoice, "addons">>({
  addons = {},
  ...params
}: Params) {
  return {
    ...params,
    ...Object.fromEntries(Object.entries(addons).map(([id, quantity]) => [`addons[${id}]`, quantity])),
  };
}
