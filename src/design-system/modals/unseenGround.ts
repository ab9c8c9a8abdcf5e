/** For what keeps touches from what lies below: Android's gestures look through a view without a colour. */
export const UNSEEN_GROUND = "#00000001";
