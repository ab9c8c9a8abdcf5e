/** Invented people for throw-away accounts. */
import { settings } from "@/settings";

const LETTERS = "abcdefghijklmnopqrstuvwxyz";

const randomBelow = (limit: number): number => Math.floor(Math.random() * limit);

const randomText = (characters: string, length: number): string =>
  Array.from({ length }, () => characters[randomBelow(characters.length)]).join("");

const randomDigits = (length: number) => randomText("0123456789", length);

export const generatePhoneNumber = (): string => `+336${randomDigits(8)}`;

export const generateRandomEmail = (): string => `user${randomBelow(10_000)}@${settings.debugEmailDomain}`;

export function generateRandomName(length = 6): string {
  const name = randomText(LETTERS, length);
  return name.charAt(0).toUpperCase() + name.slice(1);
}

export const generatePerson = () => ({
  firstName: generateRandomName(),
  lastName: generateRandomName(),
  email: generateRandomEmail(),
  phone: generatePhoneNumber(),
});

/** The build's own, so that a tester can sign in again, or one that nobody needs to know. */
export const testPassword = (): string =>
  settings.debugAccountPassword || `${generateRandomName(12)}${randomDigits(3)}`;
