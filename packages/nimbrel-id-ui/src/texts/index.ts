import de from "./de.json";
import en from "./en.json";
import es from "./es.json";
import fr from "./fr.json";
import hi from "./hi.json";
import id from "./id.json";
import it from "./it.json";
import ja from "./ja.json";
import ko from "./ko.json";
import ptBR from "./pt-BR.json";
import ru from "./ru.json";
import vi from "./vi.json";
import zh from "./zh.json";
import zhHant from "./zh-Hant.json";

export type IdentityKey = keyof typeof en;
export type IdentityCatalog = Record<IdentityKey, string>;

/** The English texts, which also say which keys there are. */
export const identityDefaults: IdentityCatalog = en;

/** The account texts of each language, for the host's own translator. */
export const identityResources = {
	en: { identity: en },
	fr: { identity: fr },
	es: { identity: es },
	zh: { identity: zh },
	"zh-Hant": { identity: zhHant },
	ja: { identity: ja },
	ko: { identity: ko },
	de: { identity: de },
	id: { identity: id },
	it: { identity: it },
	"pt-BR": { identity: ptBR },
	ru: { identity: ru },
	hi: { identity: hi },
	vi: { identity: vi },
} satisfies Record<string, { identity: IdentityCatalog }>;
