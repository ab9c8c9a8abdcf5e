/** With what the keys of all lists of the guest's bookings begin. */
export const bookingsKey = ["bookings"] as const;
