import { expect, it, vi } from "vitest";
import { loadLanguageNameFonts, loadScriptFonts } from "./scriptFonts.web";

it("keeps drawing the player's language in its own letters beside a list of all", async () => {
	const styles: { textContent: string }[] = [];
	vi.stubGlobal("document", {
		createElement: () => ({}),
		body: { append: (style: (typeof styles)[number]) => styles.push(style) },
		head: {
			prepend: (style: (typeof styles)[number]) => styles.unshift(style),
		},
	});
	vi.stubGlobal("fetch", async (file: string) => new Response(file));
	await loadScriptFonts("ja");
	await loadLanguageNameFonts();
	expect(styles).toHaveLength(6);
	expect(styles.at(-1)?.textContent).toContain("/fonts/ja.css");
});
