/*
 * Shows a pet's love language as a colored pill that opens an alert with a longer explanation when
 * pressed. The texts are kept as messages in one table; the label is rendered here, while title
 * and desc are handed to the alert as they are.
 */
import { LoveLang } from "#/data/elements";
import { plovanMessage, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { darkTheme, useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

/**
 * Keyed by the enum, with one entry for each language handled here. The colors must stay in
 * six-digit hex form, because two alpha digits are appended to them below.
 */
const tags = {
	[LoveLang.words]: {
		label: plovanMessage(
			"ui:words_of_affirmation_060e299d98",
			"Words of affirmation",
		),
		title: plovanMessage(
			"ui:this_pet_s_main_love_c2a90e8fa4",
			"This pet's main love language is words of affirmation",
		),
		desc: plovanMessage(
			"ui:they_feel_most_valued_when_fe7fdbdf6e",
			"They feel most valued when you express your feelings verbally.",
		),
		color: "#9AA2EE",
	},
	[LoveLang.time]: {
		label: plovanMessage("ui:quality_time_e7e71a7a62", "Quality time"),
		title: plovanMessage(
			"ui:this_pet_s_main_love_3c3068f8da",
			"This pet's main love language is quality time.",
		),
		desc: plovanMessage(
			"ui:they_feel_most_appreciated_when_adcd3dc5d0",
			"They feel most appreciated when you do meaningful activities together.",
		),
		color: "#80E09B",
	},
	[LoveLang.gifts]: {
		label: plovanMessage("ui:receiving_gifts_7a677cfdcb", "Receiving gifts"),
		title: plovanMessage(
			"ui:this_pet_s_main_love_40d5f43ae7",
			"This pet's main love language is receiving gifts.",
		),
		desc: plovanMessage(
			"ui:they_feel_most_cherished_when_2e0befe4ee",
			"They feel most cherished when you surprise them with a special treat.",
		),
		color: "#EDA6D9",
	},
	[LoveLang.service]: {
		label: plovanMessage("ui:acts_of_service_8847980218", "Acts of service"),
		title: plovanMessage(
			"ui:this_pet_s_main_love_34b228b5b7",
			"This pet's main love language is acts of service.",
		),
		desc: plovanMessage(
			"ui:they_feel_most_cared_for_cee6dbc2ab",
			"They feel most cared for when you do things to help them out.",
		),
		color: "#F2C773",
	},
	[LoveLang.touch]: {
		label: plovanMessage("ui:physical_touch_27793ef02a", "Physical touch"),
		title: plovanMessage(
			"ui:this_pet_s_main_love_05b93f5dc7",
			"This pet's main love language is physical touch.",
		),
		desc: plovanMessage(
			"ui:they_feel_most_close_to_0be21e7e2e",
			"They feel most close to you through lots of cuddles and hugs.",
		),
		color: "#F58196",
	},
};

/**
 * Has the same fields as a table entry, so the component can destructure it without a check. Its
 * undefined color leaves the pill without a background and makes the border transparent.
 */
const unknown = { label: "", title: "", desc: "", color: undefined };

export function LoveLangTag({ loveLang }: { loveLang: LoveLang }) {
	const navigation = useNavigation();
	// The types promise a match, but a number that is not in the table can still turn up at run
	// time; without the fallback, destructuring undefined would throw.
	const { label, title, desc, color } = tags[loveLang] ?? unknown;
	// Compares by identity, so a copy of darkTheme with changed fields would be treated as a light
	// theme. The result picks the alpha: "#9AA2EE" becomes "#9AA2EE55", a third opaque, in the
	// dark and "#9AA2EE99", 60% opaque, otherwise.
	const isOnDark = useThemeContext() === darkTheme;
	return (
		<Touchable
			reach={4}
			onPress={() => navigation.navigate("AlertModal", { title, desc })}
			style={[
				tw("flex-row items-center rounded-full border px-4"),
				{
					// Less of it in the dark, under a pale text.
					backgroundColor: color && `${color}${isOnDark ? "55" : "99"}`,
					borderColor: color ?? "transparent",
					gap: 6,
					paddingVertical: 6,
				},
			]}
		>
			<Icon name="heart" size={16} color="#fff" />
			<MyText fs={14}>{renderPlovanMessage(label)}</MyText>
		</Touchable>
	);
}
