/** The pictures of an e-card, by the id under which the server knows them, and whether they hold words. */
const ECARD_TEMPLATES = [
  { id: 7, hasWords: false },
  { id: 8, hasWords: true },
  { id: 9, hasWords: true },
] as const;

export type EcardTemplateId = (typeof ECARD_TEMPLATES)[number]["id"];

export const FIRST_TEMPLATE: EcardTemplateId = 7;

/** In the order of the carousel; French guests read the words in French. */
export const getEcardPictures = (language: string) =>
  ECARD_TEMPLATES.map(({ id, hasWords }) => ({
    id,
    path: `e-card/${id}${hasWords && language === "fr" ? "_fr" : ""}.jpg`,
  }));
