import { plovanText } from "#/i18n";
import { ONE_DAY, ONE_HOUR, ONE_MINUTE, ONE_WEEK } from "#/lib/time";

/** `hex` is "#" and six digits. */
export function hexToOpacityRGBA(hex: string, opacity: number): string {
	const parts = [1, 3, 5].map((at) =>
		Number.parseInt(hex.slice(at, at + 2), 16),
	);
	return `rgba(${[...parts, opacity].join(",")})`;
}

// Whole weeks, so that a year follows right on the 51st week.
const ONE_YEAR = 52 * ONE_WEEK;

/** "42s", "5m", "3h" …: seconds round up, minutes and hours to the nearest, the rest down. */
export function msToDurationString(ms: number): string {
	if (ms < ONE_MINUTE) {
		// Adding 0 turns the -0 of a just missed moment into a plain 0.
		const count = Math.ceil(ms / 1000) + 0;
		return plovanText("ui:duration.shortSecond", "{{count}}s", { count });
	}
	if (ms < ONE_HOUR) {
		const count = Math.round(ms / ONE_MINUTE);
		return plovanText("ui:duration.shortMinute", "{{count}}m", { count });
	}
	if (ms < ONE_DAY) {
		const count = Math.round(ms / ONE_HOUR);
		return plovanText("ui:duration.shortHour", "{{count}}h", { count });
	}
	if (ms < ONE_WEEK) {
		const count = Math.floor(ms / ONE_DAY);
		return plovanText("ui:duration.shortDay", "{{count}}d", { count });
	}
	if (ms < ONE_YEAR) {
		const count = Math.floor(ms / ONE_WEEK);
		return plovanText("ui:duration.shortWeek", "{{count}}w", { count });
	}
	const count = Math.floor(ms / ONE_YEAR);
	return plovanText("ui:duration.shortYear", "{{count}}y", { count });
}
