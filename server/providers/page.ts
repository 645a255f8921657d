import { html } from "hono/html";
import { plainPage } from "../plainPage";

interface Choice {
	label: string;
	note?: string;
	/** What the choice posts; without any it closes the window. */
	fields?: Record<string, string>;
}

const choiceForm = (action: string, { label, note, fields }: Choice) =>
	fields
		? html`<form method="post" action="${action}">${Object.entries(fields).map(
				([name, value]) =>
					html`<input type="hidden" name="${name}" value="${value}">`,
			)}<button>${label}${note && html` <small>${note}</small>`}</button></form>`
		: html`<button onclick="window.close()">${label}</button>`;

/** Plain on purpose: nobody should take it for a provider's own page. */
export const signInPage = (
	provider: string,
	action: string,
	choices: Choice[],
) =>
	plainPage(
		`Stand-in for ${provider}`,
		html`<p>This page belongs to the game's test server and has nothing to do with ${provider}. Who would you like to be?</p>
${choices.map((choice) => choiceForm(action, choice))}`,
	);
