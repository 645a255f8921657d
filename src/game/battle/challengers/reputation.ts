/*
 * Turns a friendship score into the title shown for it. The size of the score picks an entry from
 * a table sorted from high to low, and its sign picks the friendly or the hostile side.
 */
import { plovanMessage, plovanText, renderPlovanMessage } from "#/i18n";

/** A title holds from so many points on, above zero or below. */
const titles = [
	{
		from: 1000,
		friend: plovanMessage("data:senpai_ead4174d8d", "Senpai"),
		foe: plovanMessage("data:obsessed_5a30bbdccf", "Obsessed"),
	},
	{
		from: 300,
		friend: plovanMessage("data:soulmate_2ca7300c31", "Soulmate"),
		foe: plovanMessage("data:arch_nemesis_74c7221dba", "Arch Nemesis"),
	},
	{
		from: 100,
		friend: plovanMessage("data:ride_or_die_5398c5b7c3", "Ride or die"),
		foe: plovanMessage("data:nemesis_0e00169ad8", "Nemesis"),
	},
	{
		from: 50,
		friend: plovanMessage("data:super_bestie_c830928f41", "Super bestie"),
		foe: plovanMessage("data:rival_b1a3afafd7", "Rival"),
	},
	{
		from: 25,
		friend: plovanMessage("data:bestie_7955a05b1c", "Bestie"),
		foe: plovanMessage("data:hater_1cab02eb37", "Hater"),
	},
	{
		from: 10,
		friend: plovanMessage("data:homie_cdcde3a9f9", "Homie"),
		foe: plovanMessage("data:enemy_0021d5fe20", "Enemy"),
	},
	{
		from: 3,
		friend: plovanMessage("data:close_friend_6357a70400", "Close Friend"),
		foe: plovanMessage("data:adversary_ee23918f7a", "Adversary"),
	},
	{
		from: 2,
		friend: plovanMessage("data:good_friend_f1b69f5178", "Good Friend"),
		foe: plovanMessage("data:critic_2a076200eb", "Critic"),
	},
	{
		from: 1,
		friend: plovanMessage("data:friend_acd8f66440", "Friend"),
		foe: plovanMessage("data:skeptic_5b19cd3d11", "Skeptic"),
	},
];

/**
 * 40 passes over 50 and stops at 25, giving "Bestie"; -40 stops at the same entry and gives
 * "Hater".
 */
export function challengerReputationPointsToString(points: number): string {
	// Zero meets no threshold and would otherwise read as "Acquaintance".
	if (points === 0) return "???";
	// Takes the first match, so a lower `from` placed earlier would hide the higher ones after it.
	const title = titles.find(({ from }) => Math.abs(points) >= from);
	// Whole numbers other than zero reach at least the entry for 1, so this is for sizes below it,
	// such as 0.5.
	if (!title) return plovanText("data:acquaintance_a10c59346a", "Acquaintance");
	return renderPlovanMessage(points > 0 ? title.friend : title.foe);
}
