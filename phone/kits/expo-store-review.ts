export const isAvailableAsync = async () => false;
export const requestReview = async () => {};

({ isAvailableAsync, requestReview }) satisfies Partial<typeof import("expo-store-review")>;
