import { useEffect, useId } from "react";
import { StyleSheet, View } from "react-native";
import { ZoomOut } from "react-native-reanimated";
import Svg from "react-native-svg";
import {
	RETREAT_ICON_BOX,
	type RetreatKey,
	retreats,
} from "#/art/retreats/retreats";
import { SkillAnimationId } from "#/game/battle/animationIds";
import {
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { FadeIn } from "#/ui/motion/entrance";
import { StillLayers } from "#/ui/sprites/AnimateLayer";
import { MyLabel } from "#/ui/text/MyText";
import type { KitProps } from "../kit";
import { doneText, KitButton } from "../pieces/KitButton";
import { KitScroll } from "../pieces/KitScroll";
import { WritingField } from "../pieces/WritingField";
import { SaveOrBurn } from "./SaveOrBurn";
import { useWriting } from "./useWriting";

interface VentPlace {
	key: RetreatKey;
	title: PlovanMessage;
	prompt: PlovanMessage;
}

const places: readonly VentPlace[] = [
	{
		key: "CozyRoom",
		title: plovanMessage("ui:cozy_room_714503bf8f", "Cozy room"),
		prompt: plovanMessage(
			"ui:here_is_a_cozy_room_92172d77e5",
			"Here is a cozy room for you to journal in. You are safe in here.",
		),
	},
	{
		key: "Tropical",
		title: plovanMessage("ui:private_island_a7e681cf8f", "Private island"),
		prompt: plovanMessage(
			"ui:a_relaxing_island_for_you_0dd15e89ea",
			"A relaxing island for you to let out your woes. No one will bother you here.",
		),
	},
	{
		key: "EmptyChair",
		title: plovanMessage("ui:empty_chair_cacb96e7b6", "Empty chair"),
		prompt: plovanMessage(
			"ui:you_can_say_whatever_you_a4c0a39b3d",
			"You can say whatever you want to the person sitting in this empty chair.",
		),
	},
	{
		key: "Skev",
		title: plovanMessage("ui:the_skev_7ee2adb3b7", "The Skev"),
		prompt: plovanMessage(
			"ui:talk_to_the_skev_it_be0c8aaa9a",
			"Talk to the skev. It always listens.",
		),
	},
];

function PlaceCard({
	place,
	onPress,
}: {
	place: VentPlace;
	onPress: () => void;
}) {
	const id = useId();
	return (
		<Touchable
			label={renderPlovanMessage(place.title)}
			onPress={onPress}
			style={styles.place}
		>
			<Card flat style={styles.placeCard}>
				<MyLabel fs={12} style={styles.placeTitle}>
					{renderPlovanMessage(place.title)}
				</MyLabel>
				<View style={styles.icon}>
					<Svg width={100} height={100} viewBox={RETREAT_ICON_BOX}>
						<StillLayers layers={retreats[place.key](id)} />
					</Svg>
				</View>
			</Card>
		</Touchable>
	);
}

export interface VentProps extends KitProps {
	setCustomBackground: (key: RetreatKey) => void;
}

/** An imagined safe place in which anything may be said. */
export function Vent({ onDone, setCustomBackground }: VentProps) {
	const writing = useWriting();
	const place = places.find(({ key }) => key === writing.place);
	const choose = usePressOnce((chosen: VentPlace) => {
		writing.write({ place: chosen.key });
		trackEvent("VentBgPicked", { title: renderPlovanMessage(chosen.title) });
	});
	const background = place?.key;
	useEffect(() => {
		if (background) setCustomBackground(background);
	}, [background, setCustomBackground]);

	if (!place) {
		return (
			<KitScroll key="places">
				<SelfCarePromptCard
					question={plovanText(
						"ui:where_would_you_like_to_f460090a7d",
						"Where would you like to go to vent?",
					)}
				/>
				<View style={styles.places}>
					{places.map((it) => (
						<PlaceCard key={it.key} place={it} onPress={() => choose(it)} />
					))}
				</View>
			</KitScroll>
		);
	}

	if (writing.isFinished) {
		return (
			<SaveOrBurn
				writing={writing}
				label={plovanText("ui:vent_1a4cb1e29b", "VENT")}
				burningLabel={plovanText("ui:vent_retreat_aa26a32a2e", "VENT RETREAT")}
				fire={SkillAnimationId.GoingNuclear}
				onSave={() => onDone({ vent: writing.text })}
				onBurnt={onDone}
			/>
		);
	}

	return (
		<KitScroll key="writing">
			<SelfCarePromptCard
				question={renderPlovanMessage(place.prompt)}
				exitAnimation={ZoomOut}
			/>
			<FadeIn style={styles.field}>
				<WritingField
					minHeight={150}
					autoCapitalize="sentences"
					value={writing.text}
					onChangeText={(text) => writing.write({ text })}
				/>
			</FadeIn>
			{writing.isLongEnough && (
				<KitButton
					buttonType="Additive"
					onPress={() => writing.write({ isFinished: true })}
				>
					{doneText()}
				</KitButton>
			)}
		</KitScroll>
	);
}

const styles = StyleSheet.create({
	places: {
		flexDirection: "row",
		flexWrap: "wrap",
		gap: 12,
		marginHorizontal: 24,
	},
	place: { flexBasis: "40%", flexGrow: 1 },
	placeCard: { alignItems: "center", flexGrow: 1, gap: 8, paddingBottom: 20 },
	placeTitle: { textAlign: "center" },
	icon: { borderRadius: 24, overflow: "hidden" },
	field: { marginHorizontal: 24 },
});
