import { registerUser } from "@/api/users/registerUser";
import { login } from "@/services/auth/login";
import { deviceCountryCode } from "@/services/localisation/deviceCountryCode";

import { generatePhoneNumber, generateRandomEmail, testPassword } from "./testPeople";

/** Creates a throw-away account and signs in to it. */
export async function signInTestAccount(): Promise<void> {
  const email = generateRandomEmail();
  const password = testPassword();
  await registerUser({
    data: {
      email,
      password,
      firstName: "TestFirstName",
      lastName: "TestLastName",
      phoneNumber: generatePhoneNumber(),
      // The sign-up forms send the country in this field, too.
      language: deviceCountryCode,
      newsletterSubscription: false,
    },
  });
  await login({ data: { username: email, password } });
}
