import { expect, test } from "vitest";
import { forgetRecordings, recordingsOf } from "#/platform/recordings";
import { handleNotification } from "./handleNotification";

const todo = (body: string, data = {}) => ({ body, data });
const template = { plovanTemplate: { type: "todo", text: "See Dr. Hart" } };

test.each([
	// identifier, content, interrupts the player, what analytics learn
	[
		"todo:a1",
		todo("See Dr. Hart", template),
		true,
		{ body: "Reminder: ", type: "todo" },
	],
	[
		"legacy",
		todo("Reminder: See Dr. Hart"),
		true,
		{ body: "Reminder: ", type: "unknown" },
	],
	[
		"onReminder:3:ladder",
		todo("No text of ours"),
		false,
		{ body: "onReminder:3:ladder", type: "onReminder", day: 3 },
	],
	["news", todo("A new pet!"), false, { body: "A new pet!", type: "unknown" }],
])("%s", async (identifier, content, interrupts, told) => {
	forgetRecordings();
	const presentation = await handleNotification({
		identifier,
		content,
		trigger: null,
	});
	expect(presentation).toEqual({
		shouldShowAlert: interrupts,
		shouldPlaySound: interrupts,
		shouldSetBadge: false,
		shouldShowBanner: interrupts,
		shouldShowList: true,
	});
	const [{ event, properties }] = recordingsOf<{
		event: string;
		properties: object;
	}>("analytics") as [{ event: string; properties: object }];
	expect(event).toBe("HandlePushNotif");
	expect(properties).toMatchObject({ fg: true, ...told });
	expect(JSON.stringify(properties)).not.toContain("Hart");
});
