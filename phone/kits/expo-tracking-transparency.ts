const permission = async () => ({ granted: false, canAskAgain: true });

export const isAvailable = () => true;
export { permission as getTrackingPermissionsAsync, permission as requestTrackingPermissionsAsync };
