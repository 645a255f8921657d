import { View } from "react-native";
import { Icon } from "#/ui/icons/Icon";
import { SvgTikTok } from "#/ui/icons/SvgTikTok";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { Sticker } from "#/ui/stickers/Sticker";
import type { OptionIcon as IconOfOption } from "./questions";

/** Stands left of an option; a glyph takes the colour of its text. */
export function OptionIcon(props: { icon: IconOfOption; color: string }) {
	const { icon, color } = props;
	if ("sticker" in icon) {
		return (
			// The picture is larger than its place and spills over it.
			<View style={{ height: 40, width: 40 }}>
				<Sticker id={icon.sticker} size={60} style={{ margin: -10 }} />
			</View>
		);
	}
	if ("mood" in icon) {
		const Face = moodIcons[icon.mood];
		return (
			Face && (
				<View style={{ borderRadius: 8, overflow: "hidden" }}>
					<Face />
				</View>
			)
		);
	}
	return icon.glyph === "tiktok" ? (
		<SvgTikTok width={20} height={20} fill={color} />
	) : (
		<Icon name={icon.glyph} size={20} color={color} />
	);
}
