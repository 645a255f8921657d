/*
 * Makes random pet names, either straight from the list or by joining halves of two listed names,
 * and sometimes adds an emoji. `joinHalves` is exported separately because, apart from the linking
 * vowel, its result is fixed by its input.
 */
import { choose, rollChance } from "#/lib/random";
import { isIos } from "#/platform/build";
import { petNameEmoji } from "./petNameEmoji";
import { names } from "./randomNames";

const vowels = [..."aeiouy"];

const any = (list: readonly string[]) => choose(list) as string;
/**
 * The default covers an empty half, where `at(-1)` or `[0]` gives undefined; it then counts as no
 * vowel.
 */
const isVowel = (letter = "") => vowels.includes(letter.toLowerCase());
/**
 * Rounds down, so an odd name has the shorter front: "Mochi" splits into "Mo" and "chi".
 */
const middleOf = (name: string) => Math.floor(name.length / 2);

/** The front of one name and the back of another, with a vowel where two consonants meet. */
export function joinHalves(first: string, second: string): string {
	const head = first.slice(0, middleOf(first));
	const tail = second.slice(middleOf(second));
	// One vowel on either side is enough. "Wal" + "yx" needs no link because "y" counts as a
	// vowel.
	const link = isVowel(head.at(-1)) || isVowel(tail[0]) ? "" : any(vowels);
	return head + link + tail;
}

function madeUpName(): string {
	const first = any(names);
	return joinHalves(/^ni/i.test(first) ? any(names) : first, any(names));
}

export function genRandomPetName(): string {
	// One name in five is a listed name, unaltered.
	const name = rollChance(0.2) ? any(names) : madeUpName();
	// A separate roll from the one above. On iOS half of the names get an emoji, elsewhere one in
	// ten.
	return rollChance(isIos ? 0.5 : 0.1) ? name + any(petNameEmoji) : name;
}
