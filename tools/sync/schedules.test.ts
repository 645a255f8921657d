import { expect, test } from "vitest";
import { type Faults, playSchedules } from "./schedules";

test("phones that lose answers, go offline and restart come to one world, and lose nothing", async () => {
	await playSchedules(0, 100);
});

const inApp = (sound: string, broken: string): Faults => ({
	inApp(code) {
		expect(code).toContain(sound);
		return code.replace(sound, broken);
	},
});

test.each<[string, Faults, string]>([
	[
		"an app that loads over unsent changes",
		inApp("digest !== digestNow()", "false"),
		"A world that lost a conflict wasn't kept",
	],
	[
		"an app that takes a poll's answer for a receipt",
		inApp("hasPending ? null : lastAckedDigest", "current"),
		"wasn't kept",
	],
	[
		"an app that carries a reward which the save holds already",
		inApp("theirs.nimbrelIdRewardClaimed !== true", "true"),
		"Gems moved twice",
	],
	[
		"an app whose receipts reach the disk before its world",
		inApp(
			"[...unwritten]",
			`[...unwritten].filter(([name]) =>
				name === "plovanSync1" || !unwritten.has("plovanSync1"))`,
		),
		"(Something acknowledged was lost|another world than the server)",
	],
	[
		"a server that forgets what it has sold, so that a retry is refunded",
		{
			inServer({ usernameChanges }) {
				usernameChanges.get = () => undefined;
			},
		},
		"Gems moved twice",
	],
	[
		"a server that keeps no copies",
		{
			inServer({ saves }) {
				saves.keepAside = () => {};
			},
		},
		"A world that lost a conflict wasn't kept",
	],
	[
		"a server that unlinks whoever declines a sign-in",
		{
			inServer({ installs, sql }) {
				installs.release = (id) => {
					sql.run("DELETE FROM installs WHERE id = ?", id);
				};
			},
		},
		"A world was wiped unasked",
	],
	[
		"a server that saves every upload",
		{
			inServer({ saves }) {
				saves.head = () => undefined;
			},
		},
		"(Something acknowledged was lost|An empty world replaced a real one|Gems moved|wasn't kept)",
	],
])("the schedules catch %s, and name the seed", async (_, faults, finding) => {
	await expect(playSchedules(0, 400, faults)).rejects.toThrow(
		new RegExp(`^Seed \\d+: .*${finding}`),
	);
});
