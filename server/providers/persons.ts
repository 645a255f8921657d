type Provider = "google" | "apple" | "discord" | "tiktok";

/** Somebody's sign-in at a provider. */
export interface Login {
	provider: Provider;
	subject: string;
	email: string | null;
}

export interface Person extends Login {
	name: string;
	/** Pets that they raised in the web game. */
	webPets: number;
}

const pair = (provider: Provider, names: [string, string]): Person[] =>
	names.map((name, place) => ({
		provider,
		subject: `${provider}-${name.toLowerCase()}`,
		email: `${name.toLowerCase()}@people.example`,
		name,
		webPets: place === 0 ? 24 : 0,
	}));

/** Who can sign in at the stand-in. The first of each pair has played the web game. */
export const persons: Record<Provider, Person[]> = {
	google: pair("google", ["Greta", "Gus"]),
	apple: pair("apple", ["Ada", "Arlo"]),
	discord: pair("discord", ["Dara", "Dov"]),
	tiktok: pair("tiktok", ["Tess", "Theo"]),
};

export const personOf = (provider: Provider, subject: unknown) =>
	persons[provider].find((person) => person.subject === subject);

export const loginOf = ({ provider, subject, email }: Login): Login => ({
	provider,
	subject,
	email,
});

export const isSameLogin = (one: Login, other: Login) =>
	one.provider === other.provider && one.subject === other.subject;
