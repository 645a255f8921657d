// Made by `npm run texts` from the source, the data tables and texts/; never by hand.
import de from "./packed/de.json";
import en from "./packed/en.json";
import es from "./packed/es.json";
import fr from "./packed/fr.json";
import hi from "./packed/hi.json";
import id from "./packed/id.json";
import it from "./packed/it.json";
import ja from "./packed/ja.json";
import keys from "./packed/keys.json";
import ko from "./packed/ko.json";
import ptBR from "./packed/pt-BR.json";
import ru from "./packed/ru.json";
import vi from "./packed/vi.json";
import zh from "./packed/zh.json";
import zhHant from "./packed/zh-Hant.json";

/** One string holds a whole catalog, which costs a start-up little. */
export const packedKeys = keys;

/** In the order of the keys; empty where a language has no text. */
export const packedTexts = {
	en,
	fr,
	es,
	zh,
	"zh-Hant": zhHant,
	ja,
	ko,
	de,
	id,
	it,
	"pt-BR": ptBR,
	ru,
	hi,
	vi,
};
