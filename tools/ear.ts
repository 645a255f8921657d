/**
 * How well pets hear sentences that they haven't learned: `npm run ear`. With a
 * language (`npm run ear -- de`) also what they mistake there.
 */
import { hearPart, measures, shareOf } from "../server/chat/leaveOut";
import { plovanLocales } from "../src/i18n/locales";

const PARTS = 10;
const hearings = Array.from({ length: PARTS }).flatMap((_, part) =>
	hearPart(part, PARTS),
);
const round = (share: number) => Math.round(share * 10) / 10;
console.table(
	Object.fromEntries(
		[...plovanLocales, "all"].map((locale) => {
			const own = hearings.filter(
				({ sentence }) => locale === "all" || sentence.locale === locale,
			);
			return [
				locale,
				Object.fromEntries(
					measures.map((measure) => [
						measure.name,
						round(shareOf(measure, own)),
					]),
				),
			];
		}),
	),
);

const wanted = process.argv[2];
for (const { name, isAbout, isHeard, atLeast } of measures) {
	const mistaken = hearings.filter(
		(hearing) =>
			hearing.sentence.locale === wanted &&
			isAbout(hearing.sentence.subject) &&
			isHeard(hearing) !== (atLeast !== undefined),
	);
	if (mistaken.length > 0) {
		const texts = mistaken.map(({ sentence }) => `  ${sentence.text}`);
		console.log(`\nMistaken for ${name}:\n${texts.join("\n")}`);
	}
}
