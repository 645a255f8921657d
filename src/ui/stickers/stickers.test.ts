/*
 * Checks the sticker names against the packaged pictures.
 */
import { expect, test } from "vitest";
import { stickerResourceMap } from "./names";
import { stickerPictures } from "./pictures";

test("every sticker has its picture", () => {
	const names = Object.values(stickerResourceMap);
	expect(names).toHaveLength(80);
	// Comparing the filtered list with an empty one makes a failure print the names that lack a
	// picture.
	expect(names.filter((name) => !stickerPictures[name])).toEqual([]);
	expect([6, 9, 39, 43].map((id) => stickerResourceMap[id as 6])).toEqual([
		"pond_sonder",
		"down_bad_love",
		"balloon_envy2",
		"lonley",
	]);
});
