import { randomInt } from "node:crypto";

const MOODS =
	"Mossy Sunny Quiet Brave Dewy Cosy Merry Misty Gentle Sleepy Lucky Tidy".split(
		" ",
	);
const THINGS =
	"Fern Otter Acorn Wren Clover Puddle Moth Pebble Finch Teapot Sprout Comet".split(
		" ",
	);

/** Names that pose as the team, or that nobody should have to read. */
const BARRED = /admin|moderator|nimbrel|support|fuck|shit|bitch|nazi/i;

export const isBarredName = (name: string) => BARRED.test(name);

export function playerIdProblem(playerId: string) {
	if (playerId.length < 4 || playerId.length > 15) return "length";
	if (!/^[A-Za-z0-9]+$/.test(playerId)) return "characters";
	return isBarredName(playerId) ? "not_allowed" : undefined;
}

const pick = (words: string[]) => words[randomInt(words.length)];

/** The seed itself where it will do, else two friendly words and a number. */
export function freePlayerId(seed: string, isTaken: (id: string) => boolean) {
	let playerId = seed;
	while (playerIdProblem(playerId) || isTaken(playerId)) {
		playerId = `${pick(MOODS)}${pick(THINGS)}${randomInt(10, 1000)}`;
	}
	return playerId;
}
