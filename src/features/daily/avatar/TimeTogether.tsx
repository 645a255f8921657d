/*
 * Offers the ways to spend time with the buddy: a trip into battle, the self care kit and a chat,
 * with the pet's activity row beneath. Each press gives feedback first and then navigates by the
 * stack it was handed. The trip also prepares the pet and the team in the stores, and its picture
 * carries the campaign's progress.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { disc, fill, heart, line } from "#/art/things/marks";
import { PetActivityRow } from "#/components/pet/PetActivityRow";
import type { Pet } from "#/data/pet";
import { readPet } from "#/game/pets/petRecords";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { Canvas } from "#/ui/pictures/Canvas";
import { SvgSelfCareIcon } from "#/ui/pictures/selfCare";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { smColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { openOverWorld } from "../openOverWorld";
import { campaignPercent, prepareToExplore } from "./explore";

/**
 * One size for the three pictures, so the labels below them line up.
 */
const SIZE = { width: 60, height: 60 };

const trailMap = [
	fill("#F8E3B5", "M6 24L35 14 65 24 94 14V78L65 88 35 78 6 88Z"),
	fill("#EBCB8C", "M35 14L65 24V88L35 78Z"),
	fill("#7FC4A4", "M11 50L22 29 33 46Z"),
	fill("#80B3CC", "M70 76C68 66 82 60 89 64V73L72 79Z"),
	line(
		"#B97B45",
		4,
		"M16 74L21 71M29 67L35 66M43 67L49 68M57 66L61 62M66 55L69 51",
	),
	fill(
		"#E4595F",
		"M74 46C66 36 60 30 60 21a14 14 0 0 1 28 0C88 30 82 36 74 46Z",
	),
	disc("#fff", 74, 21, 5.5),
];

/**
 * The spread adds three dots to the first bubble, 14 apart on one height.
 */
const speechBubbles = [
	fill(
		"#8D97E4",
		"M26 12H50Q70 12 70 32V36Q70 56 50 56H30L12 68 16 53Q6 48 6 36V32Q6 12 26 12Z",
	),
	...[24, 38, 52].map((x) => disc("#fff", x, 32, 4.5)),
	fill(
		"#F9C3CF",
		"M60 44H76Q94 44 94 61V64Q94 74 86 79L89 92 73 82H60Q42 82 42 64V61Q42 44 60 44Z",
	),
	heart("#D53C60", 68, 63, 12),
];

/**
 * The actions share the row evenly, so with battle hidden the other two grow wider. A long label
 * shrinks to stay on its one line.
 */
function Action(props: {
	label: string;
	onPress: () => void;
	children: ReactNode;
}) {
	return (
		<Touchable onPress={props.onPress} style={tw("flex-1 items-center")}>
			<View>{props.children}</View>
			<MyText
				fs={12}
				numberOfLines={1}
				adjustsFontSizeToFit
				style={tw("text-center")}
			>
				{props.label}
			</MyText>
		</Touchable>
	);
}

/**
 * Shown only while the campaign is under way: nothing at 0, and nothing from 100 up. The upper
 * test is not an equality because campaignPercent can pass 100.
 */
function CampaignBadge() {
	const percent = useGeneralStore((general) =>
		campaignPercent(general.challengersClearedMap),
	);
	if (percent === 0 || percent >= 100) return null;
	return (
		<View style={styles.badge}>
			<MyText white fs={11}>{`${formatPlovanNumber(percent)}%`}</MyText>
		</View>
	);
}

/** The card of things to do with the buddy. */
export function TimeTogether({
	buddy,
	stack,
}: {
	buddy: Pet;
	stack: PlovanNavigation;
}) {
	// Takes away the whole Explore action, and with it the only way on this card to
	// prepareToExplore.
	const hidesBattle = useGeneralStore((general) => general.hideBattleFeature);
	return (
		<Card noPadding style={styles.card}>
			<Chip role="heading" style={styles.title}>
				{plovanText("ui:spend_time_together_998cec4cb3", "Spend time together")}
			</Chip>
			<View style={tw("flex-row px-2")}>
				{!hidesBattle && (
					<Action
						label={plovanText("ui:explore_3b73900b8d", "Explore")}
						onPress={() => {
							// The pet is read again at the time of the press, with the rendered
							// buddy as fallback when there is no record. prepareToExplore is an
							// argument, so its store changes are done before openOverWorld is
							// called with the route it returns.
							tapFeedback({ key: "summon" });
							openOverWorld(
								stack,
								prepareToExplore(readPet(buddy.id) ?? buddy),
							);
						}}
					>
						<Canvas drawing={trailMap} {...SIZE} />
						<CampaignBadge />
					</Action>
				)}
				<Action
					label={plovanText("ui:self_care_kit_fb1a45b077", "Self care kit")}
					onPress={() => {
						tapFeedback();
						stack.navigate("SelfCareKit");
					}}
				>
					<SvgSelfCareIcon {...SIZE} />
				</Action>
				<Action
					label={plovanText("ui:chat_460b3a7da0", "Chat")}
					onPress={() => {
						tapFeedback();
						stack.navigate("PetChat", { petId: buddy.id });
					}}
				>
					<Canvas drawing={speechBubbles} {...SIZE} />
				</Action>
			</View>
			<PetActivityRow pet={buddy} />
		</Card>
	);
}

/**
 * The badge is placed against the box around the picture and hangs 14 past its right edge, so it
 * takes no room from the label.
 */
const styles = StyleSheet.create({
	card: { gap: 14, marginHorizontal: 16, marginTop: 32, paddingBottom: 12 },
	title: { alignSelf: "center", marginBottom: -6, marginTop: -16 },
	badge: {
		backgroundColor: smColor,
		borderRadius: 10,
		bottom: 2,
		paddingHorizontal: 6,
		position: "absolute",
		right: -14,
	},
});
