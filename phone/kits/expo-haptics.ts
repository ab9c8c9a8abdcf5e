export const impactAsync = async () => {};
export const ImpactFeedbackStyle = { Light: "light" };
