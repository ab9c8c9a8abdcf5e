export const addScreenshotListener = () => ({ remove() {} });
