/** About how many times its font size a text is wide; a Chinese sign fills a square. */
export const widthInEms = (text: string) =>
	[...text].reduce((sum, sign) => sum + (sign > "\u2e80" ? 1 : 0.62), 0);
