/** The guest on the map: a blue dot in a white ring. */
export const USER_DOT = { radius: 7, color: "#3597C8", ringWidth: 3, ringColor: "#FFFFFF" };
