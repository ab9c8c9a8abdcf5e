export const getApps = () => [{}];
