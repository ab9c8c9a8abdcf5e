/** The service's own reading of a text as a boolean. */
export const readBoolean = (text: string) => /^(1|true|t|yes|y|on)$/i.test(text);
