/**
 * A word in the part of an e-mail address before the "@" gives its owner a trait, for accounts and for guests without
 * one: "anna+sms@mail.example" must confirm bookings with a code sent by SMS, and "anna+sms+strict@mail.example" even
 * those that are paid.
 */
export type AddressCase = "sms" | "strict" | "noshow" | "ambassador" | "busy" | "restricted";

export function hasCase(email: string, wanted: AddressCase): boolean {
  const name = email.split("@", 1)[0] ?? "";
  return name
    .toLowerCase()
    .split(/[.+_-]/)
    .includes(wanted);
}
