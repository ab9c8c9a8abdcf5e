interface OpenCheckout {
  /** Nothing where the checkout was opened by its address alone. */
  offerKey?: string;
}

/** The last one opened comes last. */
let openCheckouts: OpenCheckout[] = [];

/** Told by each checkout while its screen exists, be it below others. Returns the end of that. */
export function addOpenCheckout(offerKey?: string): () => void {
  const checkout = { offerKey };
  openCheckouts = [...openCheckouts, checkout];
  return () => {
    openCheckouts = openCheckouts.filter((other) => other !== checkout);
  };
}

/** Only to the last one can a link go straight back: there the router ends, whatever offer it is of. */
export const isLastOpenCheckout = (offerKey: string): boolean => openCheckouts.at(-1)?.offerKey === offerKey;
