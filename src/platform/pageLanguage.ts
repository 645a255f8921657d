/** Only a web page needs to be told its language. */
export function setPageLanguage(_language: string): void {}
