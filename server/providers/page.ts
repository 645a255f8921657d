import { html } from "hono/html";

export interface Choice {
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
) => html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>Stand-in for ${provider}</title>
<style>
body { margin: 0; background: #c1dede; color: #231f3c; font: 16px/1.45 system-ui, sans-serif }
main { max-width: 320px; margin: 0 auto; padding: 40px 24px }
h1 { font-size: 22px; margin: 0 }
button { width: 100%; margin-top: 12px; padding: 14px; border: 0; border-radius: 16px; background: none; color: inherit; font: inherit; font-weight: 600; cursor: pointer }
button:has(small) { background: #fff; text-align: left; padding: 14px 18px }
small { display: block; font-weight: 400; color: #55516b }
</style>
<main>
<h1>Stand-in for ${provider}</h1>
<p>This page belongs to the game's test server and has nothing to do with ${provider}. Who would you like to be?</p>
${choices.map((choice) => choiceForm(action, choice))}
</main>
</html>`;
