/** Has every feature off, and knows guests only by what it is told, as before their consent. */
export class KameleoonClient implements Partial<import("@kameleoon/javascript-sdk").KameleoonClient> {
  initialize = async () => true;
  getVisitorCode = (known = Math.random().toString(36)) => known;
  getVariation = () => ({ key: "off", id: null, experimentId: null, variables: new Map() });
  getVariations = () => new Map();
  addData() {}
  flush() {}
  trackConversion() {}
  setLegalConsent() {}
}

export class CustomData {}
export class ApplicationVersion {}
export const Environment = {};
