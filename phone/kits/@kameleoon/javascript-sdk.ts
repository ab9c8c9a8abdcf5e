/** Knows the guest, and has every feature off. */
export class KameleoonClient {
  initialize = async () => true;
  getVisitorCode = () => "visitor";
  getVariation = () => ({ key: "off", experimentId: null });
  getVariations = () => new Map();
  onEvent() {}
  addData() {}
  flush() {}
  trackConversion() {}
  setLegalConsent() {}
}

export class CustomData {}
export class ApplicationVersion {}
export const Environment = {};
export const EventType = {};
