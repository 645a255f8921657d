/*
 * Labels an encounter with the rank of its foe, by looking up text, colours and icon in a table.
 */
import { View } from "react-native";
import { EnemyType } from "#/data/battleIds";
import { plovanMessage, renderPlovanMessage } from "#/i18n";
import { Icon } from "#/ui/icons/Icon";
import { darkEdge, MyText } from "#/ui/text/MyText";
import {
	egoColor,
	egoSecondaryColor,
	heartColor,
	heartSecondaryColor,
	nightColor,
	nightSecondaryColor,
} from "#/ui/theme";
import { tw } from "#/ui/tw";

/**
 * Holds messages instead of finished strings, as the table is built once on loading while the text
 * is rendered with each tag. The regular type is listed as undefined, so that every lookup by
 * `EnemyType` is valid and ordinary foes simply get no tag.
 */
const tags = {
	[EnemyType.regular]: undefined,
	[EnemyType.elite]: {
		text: plovanMessage("ui:elite_1d6953e03a", "Elite"),
		colors: { backgroundColor: heartSecondaryColor, borderColor: heartColor },
		icon: "sword-cross",
	},
	[EnemyType.boss]: {
		text: plovanMessage("ui:boss_6a6ac83860", "Boss"),
		colors: { backgroundColor: egoSecondaryColor, borderColor: egoColor },
		icon: "crown",
	},
	[EnemyType.finalBoss]: {
		text: plovanMessage("ui:final_boss_a1a1ad1a0e", "Final Boss"),
		colors: { backgroundColor: nightSecondaryColor, borderColor: nightColor },
		icon: "skull",
	},
} as const;

export function EnemyTypeTag({ type }: { type: EnemyType }) {
	const tag = tags[type];
	if (!tag) return null;
	return (
		<View
			style={[
				tw("flex-row items-center self-center rounded-full mt-1 px-3"),
				tag.colors,
				{ borderWidth: 2 },
			]}
		>
			<MyText white fs={14} style={[tw("mr-1"), darkEdge]}>
				{renderPlovanMessage(tag.text)}
			</MyText>
			<Icon name={tag.icon} size={14} color="white" />
		</View>
	);
}
