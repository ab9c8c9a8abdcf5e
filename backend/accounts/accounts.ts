/** Customers: registered ones with a password, and guests who booked without an account. */
import { randomBytes, randomUUID } from "node:crypto";

import { invalid, Refusal } from "../http/refusal";
import { hasCase } from "./addressCases";
import { hashPassword, isPassword, type PasswordHash } from "./password";
import type { PhoneNumber } from "./phoneNumber";

export interface Account {
  /** The {id} of the user paths. */
  id: number;
  /** The account inside the credentials and the customer of an order. */
  accountId: string;
  email: string;
  firstName: string;
  lastName: string;
  phone: PhoneNumber;
  languageCode: string;
  /** Undefined for a guest. */
  password?: PasswordHash;
  registeredAt?: Date;
  isSubscribed: boolean;
  favouriteHotelIds: number[];
  /** Has said whether to recommend the brand; asked once, not for every stay. */
  hasPromoterScore: boolean;
  isAnonymised: boolean;
}

export interface NewCustomer {
  email: string;
  firstName: string;
  lastName: string;
  phone: PhoneNumber;
  languageCode: string;
}

export const normalEmail = (email: string) => email.trim().toLowerCase();

/** The text inside "Basic …": the token, a colon and the account id. */
function readCredentials(authorization = ""): { apiToken: string; accountId: string } {
  const encoded = /^Basic (\S+)$/.exec(authorization)?.[1] ?? "";
  const [apiToken = "", accountId = ""] = Buffer.from(encoded, "base64").toString("utf8").split(":");
  return { apiToken, accountId };
}

export class Accounts {
  private readonly accounts: Account[] = [];
  private readonly tokens = new Map<string, Account>();
  private readonly resetKeys = new Map<string, Account>();

  byAccountId(accountId: string): Account | undefined {
    return this.accounts.find((account) => account.accountId === accountId);
  }

  registeredByEmail(email: string): Account | undefined {
    return this.accounts.find((account) => account.password && account.email === normalEmail(email));
  }

  addGuest(customer: NewCustomer): Account {
    return this.add(customer, {});
  }

  register(customer: NewCustomer & { password: string; isSubscribed: boolean }, registeredAt: Date): Account {
    if (this.registeredByEmail(customer.email)) {
      throw invalid("api.user_account.email_address.already_exists");
    }
    const { password, isSubscribed, ...rest } = customer;
    return this.add(rest, { password: hashPassword(password), isSubscribed, registeredAt });
  }

  private add(customer: NewCustomer, rest: Partial<Account>): Account {
    const account: Account = {
      isSubscribed: false,
      favouriteHotelIds: [],
      hasPromoterScore: false,
      isAnonymised: false,
      ...customer,
      ...rest,
      email: normalEmail(customer.email),
      id: 1001 + this.accounts.length,
      accountId: randomUUID(),
    };
    this.accounts.push(account);
    return account;
  }

  signIn(email: string, password: string): { account: Account; apiToken: string } {
    const account = this.registeredByEmail(email);
    if (!account?.password || !isPassword(password, account.password)) {
      throw new Refusal(401, { detail: "Invalid credentials." });
    }
    const apiToken = randomBytes(24).toString("hex");
    this.tokens.set(apiToken, account);
    return { account, apiToken };
  }

  /** The owner of "Basic …" credentials. */
  authenticate(authorization: string | undefined): Account {
    const { apiToken, accountId } = readCredentials(authorization);
    const account = this.tokens.get(apiToken);
    // An empty body is what tells the app that the session is over.
    if (!account || account.accountId !== accountId) throw new Refusal(401, undefined);
    return account;
  }

  signOut(authorization: string | undefined): void {
    this.authenticate(authorization);
    this.tokens.delete(readCredentials(authorization).apiToken);
  }

  changePassword(account: Account, oldPassword: string, newPassword: string): void {
    if (!account.password || !isPassword(oldPassword, account.password)) {
      throw new Refusal(400, { message: "The old password is wrong." });
    }
    account.password = hashPassword(newPassword);
  }

  /** The key that the e-mailed link would carry; none for an address without an account. */
  requestReset(email: string): string | undefined {
    const account = this.registeredByEmail(email);
    if (!account) return undefined;
    const key = randomBytes(16).toString("hex");
    this.resetKeys.set(key, account);
    return key;
  }

  resetPassword(key: string, newPassword: string): Account {
    const account = this.resetKeys.get(key);
    if (!account) throw invalid("api.user_account.reset_key.unknown");
    this.resetKeys.delete(key);
    account.password = hashPassword(newPassword);
    this.revokeTokens(account);
    return account;
  }

  anonymise(account: Account): void {
    if (account.isAnonymised) throw invalid("This user is already anonymized.");
    if (hasCase(account.email, "restricted"))
      throw new Refusal(403, { detail: "This profile is restricted." });
    account.isAnonymised = true;
  }

  /** Ends the sessions of one account, or of everybody. */
  revokeTokens(account?: Account): void {
    for (const [token, owner] of this.tokens) {
      if (!account || owner === account) this.tokens.delete(token);
    }
  }
}
