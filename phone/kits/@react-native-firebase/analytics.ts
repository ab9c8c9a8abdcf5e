const send = async () => {};

export const getAnalytics = () => ({});
export { send as logEvent, send as logScreenView, send as setAnalyticsCollectionEnabled, send as setUserId };
