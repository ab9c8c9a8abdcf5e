import { WALLET_METHOD, type PaymentMethod } from "@/platform/checkout-payments";

/** The payment goes on in another app or on another page. */
const REDIRECT_METHODS: readonly string[] = ["alipay", "alipay_hk", "payme", "paynow", "grabpay_SG", "ideal"];

export const isRedirectMethod = (type: string): boolean => REDIRECT_METHODS.includes(type);

/** What the app can take, in the order in which it is offered: the card last. */
const METHOD_ORDER = [
  WALLET_METHOD,
  "paynow",
  "grabpay_SG",
  "payme",
  "alipay",
  "alipay_hk",
  "ideal",
  "scheme",
];

export const getOfferedMethods = (methods: readonly PaymentMethod[]): PaymentMethod[] =>
  METHOD_ORDER.flatMap((type) => methods.find((method) => method.type === type) ?? []);
