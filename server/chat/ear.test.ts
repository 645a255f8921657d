import { expect, test } from "vitest";
import { plovanLocales } from "../../src/i18n/locales";
import { hearPart, measures, shareOf } from "./leaveOut";

const hearings = hearPart(0, 8);

test.each(plovanLocales)(
	"%s: the ear understands what it hasn't learned",
	(locale) => {
		const own = hearings.filter(({ sentence }) => sentence.locale === locale);
		for (const measure of measures) {
			const share = shareOf(measure, own);
			expect(share, measure.name).toBeGreaterThanOrEqual(measure.atLeast ?? 0);
			expect(share, measure.name).toBeLessThanOrEqual(measure.atMost ?? 100);
		}
	},
);
