export const addScreenshotListener = () => ({ remove() {} });

({ addScreenshotListener }) satisfies Partial<typeof import("expo-screen-capture")>;
