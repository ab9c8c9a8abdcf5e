import type { LoginUserOutput } from "@/api/schemas/users";
import type { AuthData } from "@/stores/useAuthStore";

export function toAuthData({ apiToken, customer, dataLayer }: LoginUserOutput): AuthData {
  if (!apiToken || !customer?.accountId) throw new Error("The answer to the sign-in names no session");
  return {
    tokenBase64: btoa(`${apiToken}:${customer.accountId}`),
    rawToken: apiToken,
    user: {
      uuid: customer.accountId,
      id: customer.id,
      email: customer.email,
      firstName: customer.firstName,
      lastName: customer.lastName,
      phoneNumber: customer.internationalPhoneNumberE164Format,
      newsletterSubscription: customer.newsletterSubscription?.subscribedToNewsletter,
    },
    dataLayer,
  };
}
