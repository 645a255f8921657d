import { answersOf } from "./answers";
import { servedFrom } from "./build";
import { record } from "./recordings";

const answers = answersOf("browserSession", {
	/** Plays the popup where there is none: from a page's address to the one it returns with. */
	visit: undefined as ((url: string) => Promise<string | null>) | undefined,
});

// Never the game itself: a second game would write all stores.
export const returnAddress = (appLink: string): string =>
	servedFrom ? `${servedFrom}/sign-in-return.html` : appLink;

export async function openAuthSession(
	url: string,
	_appLink: string,
	{ ephemeral = false } = {},
): Promise<string | null> {
	record("browserSessions", { page: url.split("?")[0], ephemeral });
	if (answers.visit) return answers.visit(url);

	const popup = window.open(url, "_blank", "popup,width=420,height=640");
	if (!popup) throw new Error("The browser blocked the sign-in window");

	return new Promise((resolve) => {
		const end = (returned: string | null) => {
			clearInterval(watch);
			window.removeEventListener("message", listen);
			popup.close();
			resolve(returned);
		};
		const listen = ({ origin, source, data }: MessageEvent) => {
			const isOurs = origin === servedFrom && source === popup;
			if (isOurs && typeof data === "string") end(data);
		};
		const watch = setInterval(() => popup.closed && end(null), 200);
		window.addEventListener("message", listen);
	});
}
