export const preventAutoHideAsync = async () => true;
export const hideAsync = jest.fn();

({ preventAutoHideAsync, hideAsync }) satisfies Partial<typeof import("expo-splash-screen")>;
