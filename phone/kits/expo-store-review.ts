export const isAvailableAsync = async () => false;
export const requestReview = async () => {};
