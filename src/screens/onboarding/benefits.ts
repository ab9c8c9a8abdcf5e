import type { Benefit } from "./drawings/BenefitDrawing";

interface BenefitTexts {
  benefit: Benefit;
  title: string;
  text: string;
}

const CANCELLATION: BenefitTexts = {
  benefit: "balloon",
  title: "onboarding.page3.reassurance1.title",
  text: "onboarding.page3.reassurance1.text",
};
const PAYMENT: BenefitTexts = {
  benefit: "wallet",
  title: "onboarding.page3.reassurance2.title",
  text: "onboarding.page3.reassurance2.text",
};
const PRICE: BenefitTexts = {
  benefit: "coupon",
  title: "onboarding.page3.reassurance3.title",
  text: "onboarding.page3.reassurance3.text",
};
const PRICE_VERSION_B: BenefitTexts = {
  benefit: "coupon",
  title: "onboarding.reassurance.reduction.title",
  text: "onboarding.reassurance.reduction.text",
};
const TRUST: BenefitTexts = {
  benefit: "medal",
  title: "onboarding.page3.reassurance4.title",
  text: "onboarding.page3.reassurance4.text",
};

/** What guests gain, in both versions of the first launch. */
export const BENEFITS = [CANCELLATION, PAYMENT, PRICE, TRUST];
export const BENEFITS_VERSION_B = [CANCELLATION, PAYMENT, PRICE_VERSION_B, TRUST];
