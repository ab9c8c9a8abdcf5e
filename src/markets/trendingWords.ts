import type { LanguageCode } from "@/i18n/languages";

const PORTUGUESE = ["As melhores ofertas de hotéis", "Melhor preço local"] as const;

/** What the home page's trending card says in a built-in market record. */
export const TRENDING_WORDS: Record<LanguageCode, readonly [title: string, badge: string]> = {
  fr: ["Les meilleures offres d’hôtels", "Meilleur prix local"],
  en: ["Best hotel deals", "Lowest local rate"],
  it: ["Le migliori offerte di hotel", "Il prezzo locale più basso"],
  de: ["Die besten Hotelangebote", "Bester Preis vor Ort"],
  "pt-BR": PORTUGUESE,
  es: ["Las mejores ofertas de hoteles", "Mejor precio local"],
  nl: ["De beste hoteldeals", "Beste lokale prijs"],
  "pt-PT": PORTUGUESE,
  "zh-HK": ["酒店超值優惠", "本地最低價"],
  "zh-SG": ["酒店超值优惠", "本地最低价"],
  "ko-KR": ["최고의 호텔 특가", "현지 최저가"],
  tr: ["En iyi otel fırsatları", "En uygun yerel fiyat"],
};
