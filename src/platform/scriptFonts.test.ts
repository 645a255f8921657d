import { expect, it, vi } from "vitest";
import { loadLanguageNameFonts, loadScriptFonts } from "./scriptFonts.web";

it("keeps drawing the player's language in its own letters beside a list of all", async () => {
	const head: { textContent: string }[] = [];
	vi.stubGlobal("document", {
		createElement: () => ({}),
		head: {
			append: (style: (typeof head)[number]) => head.push(style),
			prepend: (style: (typeof head)[number]) => head.unshift(style),
		},
	});
	vi.stubGlobal("fetch", async (file: string) => new Response(file));
	await loadScriptFonts("ja");
	await loadLanguageNameFonts();
	expect(head).toHaveLength(6);
	expect(head.at(-1)?.textContent).toContain("/fonts/ja.css");
});
