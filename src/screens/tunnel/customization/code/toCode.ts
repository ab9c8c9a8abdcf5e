/** What is sent is what the guest sees. Codes know no dotted capital, which Turkish keyboards write for an "i". */
export const toCode = (typed: string): string => typed.toUpperCase().replaceAll("İ", "I");
