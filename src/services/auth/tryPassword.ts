import type { LoginUserOutput } from "@/api/schemas/users";
import { loginUser } from "@/api/users/loginUser";
import { getFailureKind } from "@/errors/getFailureKind";

/** What a login would bring, or nothing when it is refused. Nobody is signed in by it, and no service hears of it. */
export async function tryPassword(username: string, password: string): Promise<LoginUserOutput | undefined> {
  try {
    return await loginUser({ data: { username, password } });
  } catch (error) {
    if (getFailureKind(error) === "refused") return undefined;
    throw error;
  }
}
