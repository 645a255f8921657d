const unescaped = (text = "") =>
	text.replace(/&(amp|quot);/g, (_, name) => (name === "amp" ? "&" : '"'));

/**
 * For tests without a browser: opens a sign-in page, presses a person's name or
 * "Cancel", and gives the address that it returns with. Null if it just closes.
 */
export async function visitAs(
	url: string,
	label: string,
): Promise<string | null> {
	const page = await fetch(url);
	const markup = await page.text();
	if (!page.ok) throw new Error(markup);
	if (!markup.includes(`>${label}`)) throw new Error(`No choice "${label}"`);
	const form = markup
		.match(/<form.*?<\/form>/g)
		?.find((choice) => choice.includes(`<button>${label}`));
	if (!form) return null;

	const fields = [...form.matchAll(/name="(.*?)" value="(.*?)"/g)].map(
		([, name, value]) => `${name}=${encodeURIComponent(unescaped(value))}`,
	);
	const action = unescaped(form.match(/action="(.*?)"/)?.[1]);
	const answer = await fetch(new URL(action, url).href, {
		method: "POST",
		headers: { "content-type": "application/x-www-form-urlencoded" },
		body: fields.join("&"),
		redirect: "manual",
	});
	if (answer.status !== 303) throw new Error(await answer.text());
	return answer.headers.get("location");
}
