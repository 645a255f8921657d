import { Hono } from "hono";
import { html } from "hono/html";
import { plainPage } from "./plainPage";

const titles = {
	terms: "Terms of service",
	privacy: "Privacy policy",
	instagram: "Instagram profile",
	tiktok: "TikTok profile",
	youtube: "YouTube channel",
	community: "Community",
	book: "Book shop",
	"sibling-game": "Store page of Nimbrel Drovik",
};

/** Somewhere for the settings' links to lead while a build has no real addresses. */
export function linkPages() {
	const app = new Hono();
	for (const [name, title] of Object.entries(titles)) {
		const text = html`<p>This page belongs to the game's test server. It holds the place of the real one, which whoever publishes the game provides.</p>`;
		app.get(`/${name}`, (c) => c.html(plainPage(`${title} (stand-in)`, text)));
	}
	return app;
}
