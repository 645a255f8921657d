import { formatPlovanDate, plovanText } from "#/i18n";
import { msToDurationString } from "#/ui/formats";

/** The same time of the clock, so many days on. */
function daysAfter(date: Date, days: number): Date {
	const later = new Date(date);
	later.setDate(date.getDate() + days);
	return later;
}

/** A reminder's time, with no more of its date than it takes. */
export function getTimeString(date: Date, isDaily: boolean): string {
	// A save from elsewhere may hold anything, and the formatter would throw.
	if (Number.isNaN(date.getTime())) return "";
	const now = new Date();
	const time = (more?: Intl.DateTimeFormatOptions) =>
		formatPlovanDate(date, { hour: "numeric", minute: "2-digit", ...more });
	const day = { month: "long", day: "numeric" } as const;

	if (isDaily) return time();
	if (date < now) {
		return plovanText("ui:time.ago", "{{duration}} ago", {
			duration: msToDurationString(now.getTime() - date.getTime()),
		});
	}
	if (date.getFullYear() !== now.getFullYear()) {
		return time({ ...day, year: "numeric" });
	}
	if (date.getMonth() !== now.getMonth() || date > daysAfter(now, 6)) {
		return time(day);
	}
	if (date.getDate() === now.getDate()) return time();
	if (date < daysAfter(now, 1)) {
		return plovanText("ui:time.tomorrow", "Tomorrow {{time}}", {
			time: time(),
		});
	}
	return time({ weekday: "long" });
}
