/**
 * Makes the log functions of the catalogue. Each call sends one event to app analytics and leaves two breadcrumbs in
 * the crash reports: the event as sent, and the event with what its caller gave.
 */
import { appAnalytics } from "@/platform/app-analytics";
import { crashReporter } from "@/platform/crash-reporter";
import { safely } from "@/platform/safely";
import { getTunnelCommercialType } from "@/stores/useTunnelStore";

/** The single values that events carry, by their key. */
interface EventValues {
  hotelId: number;
  textInput: string;
  selectedLanguage: string;
  selectedCurrency: string;
  selectedLocale: string;
}

type AnyPayload = Record<string, unknown>;

/**
 * Who the guest is stays out of crash reports; so does the booking number, which opens a booking together with the
 * e-mail address.
 */
const HIDDEN_MEMBERS = new Set([
  "email",
  "emailAddress",
  "phoneNumber",
  "firstName",
  "firstname",
  "lastName",
  "lastname",
  "bookingNumber",
]);

/** "undefined" when there are no parameters. */
function toText(parameters: object | undefined): string {
  const hide = (name: string, value: unknown) =>
    HIDDEN_MEMBERS.has(name) && value !== undefined ? "{hidden}" : value;
  return String(JSON.stringify(parameters, hide));
}

function leaveBreadcrumb(message: string): void {
  crashReporter.addBreadcrumb({ category: "customEvent", level: "info", message });
}

/** `sent` goes to the service; `given` is what the caller passed, as far as the second breadcrumb repeats it. */
function log(name: string, sent?: object, given?: object): void {
  void safely("app-analytics event", () => appAnalytics.logEvent(name, sent as AnyPayload | undefined));
  leaveBreadcrumb(`name: ${name} \n params: ${toText(sent)} `);
  leaveBreadcrumb(`event: ${name}${given ? ` \n params: ${toText(given)}` : ""}`);
}

function logInTunnel(name: string, given?: object): void {
  const commercialType = getTunnelCommercialType();
  log(name, commercialType ? { commercial_type: commercialType, ...given } : given, given);
}

/** An event alone. The function can stand as a press handler: it ignores what it is given. */
export const event = (name: string) => () => log(name);

/** An event with one value. */
export const eventAbout =
  <Key extends keyof EventValues>(name: string, key: Key) =>
  (value: EventValues[Key]) => {
    const parameters = { [key]: value };
    log(name, parameters, parameters);
  };

/** An event with the caller's parameters. */
export const eventWith =
  <Payload extends object = AnyPayload>(name: string, { isRepeated = true } = {}) =>
  (payload: Payload) =>
    log(name, payload, isRepeated ? payload : undefined);

/** A step of the checkout, which says first what kind of offer is being booked. */
export const tunnelEvent = (name: string) => () => logInTunnel(name);

export const tunnelEventWith =
  <Payload extends object>(name: string) =>
  (payload: Payload) =>
    logInTunnel(name, payload);
