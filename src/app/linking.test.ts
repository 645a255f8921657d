import { getStateFromPath } from "@react-navigation/native";
import { expect, test } from "vitest";
import { plovanLinking } from "./linking";

test("a web page can't open a screen by a link", () => {
	const { config, prefixes } = plovanLinking();
	expect(prefixes).toContain("nimbrel://");
	for (const path of ["", "Reward?state=keep", "EventReward?zg=1000"]) {
		expect(getStateFromPath(path, config)).toBeUndefined();
	}
});
