/** `Water` is 0: test for absence with `=== undefined`, never by truth. */
export enum PetElement {
	Water = 0,
	Metal = 1,
	Earth = 2,
	Fire = 3,
	Wood = 4,
}

export enum Rarity {
	starter = 1,
	common = 2,
	uncommon = 3,
	rare = 4,
	epic = 5,
	legendary = 6,
	corrupted = 7,
	vip = 8,
	event = 9,
	basic = 10,
	unique = 11,
}

/** Decides the care action that befriends a pet. */
export enum LoveLang {
	gifts = 1,
	touch = 2,
	time = 3,
	words = 4,
	service = 5,
}

/** `Aggressive` is 0: a value like any other. */
export enum Nature {
	Aggressive = 0,
	Assertive = 1,
	Manipulative = 2,
	Constructive = 3,
	Resistive = 4,
	Responsive = 5,
	Predictive = 6,
	Adaptive = 7,
	Susceptive = 8,
	Receptive = 9,
	Reactive = 10,
	Proactive = 11,
}

export const elementTextList = [
	"Water",
	"Metal",
	"Earth",
	"Fire",
	"Wood",
] as const satisfies readonly (keyof typeof PetElement)[];

/** The element that hits each one hardest. */
export const elementVulnerableToMap: Record<PetElement, PetElement> = {
	[PetElement.Wood]: PetElement.Metal,
	[PetElement.Fire]: PetElement.Water,
	[PetElement.Earth]: PetElement.Wood,
	[PetElement.Metal]: PetElement.Fire,
	[PetElement.Water]: PetElement.Earth,
};
