import { randomBytes, scryptSync, timingSafeEqual } from "node:crypto";

/** Even invented accounts keep no readable password: people type their real ones into anything. */
export interface PasswordHash {
  salt: Buffer;
  hash: Buffer;
}

// Cheap on purpose: nothing here outlives the process, and tests make many accounts.
const digest = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { cost: 1024 });

export function hashPassword(password: string): PasswordHash {
  const salt = randomBytes(16);
  return { salt, hash: digest(password, salt) };
}

export function isPassword(password: string, { salt, hash }: PasswordHash): boolean {
  return timingSafeEqual(digest(password, salt), hash);
}
