/** A phone's texts know their language by themselves. */
export function setPageLanguage(_language: string): void {}
