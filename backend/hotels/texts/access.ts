import type { Words } from "./say";

/** Headings of the groups of equipment that comes with a booking. */
// prettier-ignore
export const ACCESS_CATEGORIES: Record<"wellness" | "services", Words> = {
  wellness: { en: "Wellness", fr: "Bien-être", de: "Wellness", es: "Bienestar", it: "Benessere", nl: "Wellness", pt: "Bem-estar", tr: "Sağlıklı yaşam", zh: "康体养生", hk: "康體養生", ko: "웰니스" },
  services: { en: "Services", fr: "Services", de: "Services", es: "Servicios", it: "Servizi", nl: "Diensten", pt: "Serviços", tr: "Hizmetler", zh: "服务", hk: "服務", ko: "서비스" },
};
