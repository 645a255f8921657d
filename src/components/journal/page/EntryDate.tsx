import { formatPlovanDate, usePlovanLanguage } from "#/i18n";
import { MyLabel } from "#/ui/text/MyText";

export function EntryDate({ day }: { day: string }) {
	usePlovanLanguage();
	// With a time it is read as local; a bare day would be midnight in UTC.
	const date = new Date(`${day}T12:00`);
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
