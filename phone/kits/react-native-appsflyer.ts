export default {
  initSdk: async () => "started",
  onDeepLink: () => () => {},
  logEvent: async () => "sent",
  setCustomerUserId: jest.fn(),
  anonymizeUser: jest.fn(),
  getAppsFlyerUID: (callback: (error: null, id: string) => void) => callback(null, "device"),
  sendPushNotificationData: jest.fn(),
};
