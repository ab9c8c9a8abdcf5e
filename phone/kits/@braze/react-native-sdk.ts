const subscribe = () => ({ remove() {} });

export default {
  Events: {},
  initialize: jest.fn(),
  addListener: subscribe,
  subscribeToInAppMessage: subscribe,
  getInitialPushPayload: (callback: (payload: null) => void) => callback(null),
  changeUser: jest.fn(),
  setEmail: jest.fn(),
  setFirstName: jest.fn(),
  setLastName: jest.fn(),
  setPhoneNumber: jest.fn(),
  registerPushToken: jest.fn(),
  requestImmediateDataFlush: jest.fn(),
  logCustomEvent: jest.fn(),
  logPurchase: jest.fn(),
};
