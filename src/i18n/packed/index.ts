/**
 * Shares one object with three namespaces between packedKeys and every language in packedTexts.
 */
const none = { ui: "", data: "", identity: "" };

export const packedKeys = none;
export const packedTexts = {
	en: none,
	fr: none,
	es: none,
	zh: none,
	"zh-Hant": none,
	ja: none,
	ko: none,
	de: none,
	id: none,
	it: none,
	"pt-BR": none,
	ru: none,
	hi: none,
	vi: none,
};
