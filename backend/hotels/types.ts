/** What every answer depends on besides its question: the headers of the request and the time. */
export type AnswerContext = {
  /** "X-Zelmor-Currency", for instance "GBP". */
  currency: string;
  /** "X-Zelmor-Language", for instance "fr" or "pt-BR". */
  language: string;
};

/** One hotel of the seed. Answers are computed from it by date, currency and language. */
export type Hotel = {
  id: number;
  slug: string;
  name: string;
  cityKey: string;
  stars: number;
  lat: number;
  lon: number;
};
