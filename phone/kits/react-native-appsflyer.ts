export default {
  initSdk: async () => "started",
  onDeepLink: () => () => {},
  logEvent: async () => "sent",
  setCustomerUserId: jest.fn(),
  anonymizeUser: jest.fn(),
  getAppsFlyerUID: (callback) => callback(null!, "device"),
  sendPushNotificationData: jest.fn(),
} satisfies Partial<typeof import("react-native-appsflyer").default>;
