/*
 * Draws two small pieces for settings lists: a heading above a section, and a white row icon faded
 * to 30% opacity.
 */
import { Icon, type IconName } from "#/ui/icons/Icon";
import { MyLabel } from "#/ui/text/MyText";

export function SectionLabel({ children }: { children: string }) {
	return (
		<MyLabel
			role="heading"
			fs={12}
			style={{ marginBottom: 8, marginHorizontal: 16, marginTop: 16 }}
		>
			{children}
		</MyLabel>
	);
}

export function RowIcon({ name }: { name: IconName }) {
	return <Icon name={name} color="#fff" style={{ opacity: 0.3 }} />;
}
