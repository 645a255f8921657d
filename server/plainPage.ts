import { html } from "hono/html";

/** The frame of every page that the server shows itself. */
export const plainPage = (
	title: string,
	content: ReturnType<typeof html>,
) => html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${title}</title>
<style>
body { margin: 0; background: #c1dede; color: #231f3c; font: 16px/1.45 system-ui, sans-serif }
main { max-width: 320px; margin: 0 auto; padding: 40px 24px }
h1 { font-size: 22px; margin: 0 }
button { width: 100%; margin-top: 12px; padding: 14px; border: 0; border-radius: 16px; background: none; color: inherit; font: inherit; font-weight: 600; cursor: pointer }
button:has(small) { background: #fff; text-align: left; padding: 14px 18px }
small { display: block; font-weight: 400; color: #55516b }
</style>
<main>
<h1>${title}</h1>
${content}
</main>
</html>`;
