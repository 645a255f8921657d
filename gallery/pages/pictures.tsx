/*
 * Shows the whole icon set with names beneath, followed by the currency icons and the info
 * picture. The icons are listed from the keys of the glyph map, so an added glyph appears without
 * a change here.
 */
import { View } from "react-native";
import { InfoPicture } from "#/features/dialogs/InfoPicture";
import { SmIcon, ZoltGemIcon } from "#/ui/currency";
import { glyphs } from "#/ui/icons/glyphs";
import type { IconName } from "#/ui/icons/Icon";
import { Icon } from "#/ui/icons/Icon";
import { MyText } from "#/ui/text/MyText";
import { Row, Shelf } from "../shelf";

export default function Pictures() {
	// Object.keys is typed as plain strings, hence the cast to IconName. Every cell is 94 wide
	// whatever the length of its name, which keeps the wrapped rows in columns.
	return (
		<>
			<Shelf
				name="Icon"
				note="npm run art -- icons NAME adds one of the Material Design set."
			>
				<View style={{ flexDirection: "row", flexWrap: "wrap" }}>
					{(Object.keys(glyphs) as IconName[]).map((name) => (
						<View
							key={name}
							style={{ alignItems: "center", paddingVertical: 8, width: 94 }}
						>
							<Icon name={name} size={32} />
							<MyText fs={10} style={{ textAlign: "center" }}>
								{name}
							</MyText>
						</View>
					))}
				</View>
			</Shelf>
			<Shelf name="SmIcon, ZoltGemIcon, InfoPicture">
				<Row>
					<SmIcon width={48} height={48} />
					<SmIcon />
					<ZoltGemIcon size={48} />
					<ZoltGemIcon />
					<InfoPicture />
				</Row>
			</Shelf>
		</>
	);
}
