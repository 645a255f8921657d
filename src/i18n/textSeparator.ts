/**
 * Separates the texts of a packed catalog. No text has this character, and a bundle
 * needs no escape for it.
 */
export const textSeparator = "`";
