import { beforeEach, expect, test, vi } from "vitest";
import { answerAlert, frontAlert } from "#/platform/alertQueue";
import { sendSupportEmail } from "./support";

const openUrl = vi.hoisted(() => vi.fn());
vi.mock("#/platform/links", () => ({ openUrl }));
vi.mock("#/platform/device", () => ({
	deviceBrand: "Fair",
	deviceModel: "Phone 5",
	systemVersion: "14",
}));
vi.mock("#/platform/buildSettings", async (original) => ({
	...(await original()),
	supportEmail: "help@nimbrel.example",
}));
vi.mock("#/platform/version", () => ({ appVersion: () => "4.11.0" }));

beforeEach(() => openUrl.mockReset());

test("the mail says what it is about", async () => {
	openUrl.mockResolvedValue(true);
	await sendSupportEmail("Bug report | Nimbrel Plovan", ["Player: A&B", "x"]);
	const mail = new URL(openUrl.mock.lastCall?.[0]);
	expect(mail.protocol).toBe("mailto:");
	expect(mail.searchParams.get("subject")).toBe("Bug report | Nimbrel Plovan");
	expect(mail.searchParams.get("body")).toBe(
		"Explain your issue:\n\n\n\n\t--------------\n\tMy info\n\tversion: 4.11.0\n\tdevice: Fair Phone 5\n\tos: 14\n\tPlayer: A&B\n\tx\n\t",
	);
	expect(frontAlert()).toBeUndefined();
});

test("without a mail app the address is shown", async () => {
	openUrl.mockResolvedValue(false);
	await sendSupportEmail("Help");
	const alert = frontAlert();
	expect(alert?.title).toMatch(/^Send an email to .+@.+/);
	answerAlert(alert?.id ?? 0);
});
