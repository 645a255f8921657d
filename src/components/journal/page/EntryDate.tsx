import { formatPlovanDate } from "#/i18n";
import { dateOfDay } from "#/lib/time";
import { MyLabel } from "#/ui/text/MyText";

export function EntryDate({ day }: { day: string }) {
	const date = dateOfDay(day);
	return (
		<MyLabel fs={12} style={{ marginBottom: 10, textAlign: "center" }}>
			{Number.isNaN(date.getTime())
				? day
				: formatPlovanDate(date, {
						month: "long",
						day: "numeric",
						year: "numeric",
					})}
		</MyLabel>
	);
}
