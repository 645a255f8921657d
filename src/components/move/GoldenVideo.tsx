/*
 * Fills a card's art window with a still picture or, for a golden card, with a looping video over
 * that picture. `MaybeGoldenVideo` draws the frame and chooses between them by looking up the
 * skill in `goldenVideoMap`, and `GoldenVideo` layers the player over the thumbnail.
 */
import { View } from "react-native";
import { SkillId } from "#/data/skillIds";
import {
	type ElementKey,
	elementToCardColors,
} from "#/game/battle/elementColors";
import { imageHost } from "#/platform/buildSettings";
import { LoopingVideo } from "#/platform/LoopingVideo";
import { useCovered } from "#/ui/navigation/navigation";
import { MoveThumbnail } from "./MoveThumbnail";

/**
 * The values of a numeric enum include its names, so the first filter keeps the numbers.
 * `SkillId[id]` then turns a number back into its name for the file: `SkillId.Poke` ends in
 * "Poke.mp4". `Diminish` gets no entry, and its golden card falls back to the thumbnail.
 */
export const goldenVideoMap: Partial<Record<SkillId, string>> =
	Object.fromEntries(
		Object.values(SkillId)
			.filter((id) => typeof id === "number")
			.filter((id) => id !== SkillId.Diminish)
			.map((id) => [id, `${imageHost}/app/golden/${SkillId[id]}.mp4`]),
	);

/** The thumbnail shows until the video has a frame, and for good if it can't be loaded. */
export function GoldenVideo(props: { source: string; skillId: SkillId }) {
	// While covered, the player is unmounted and the thumbnail stands alone; afterwards a new
	// player is mounted.
	const covered = useCovered();
	return (
		// An iPhone's player would else be a stop of its own for screen readers.
		<View aria-hidden style={{ aspectRatio: 1, width: "100%" }}>
			<MoveThumbnail skillId={props.skillId} />
			{!covered && <LoopingVideo key={props.source} uri={props.source} />}
		</View>
	);
}

/** A card's art window. */
export function MaybeGoldenVideo(props: {
	element: ElementKey;
	skillId: SkillId;
	golden?: boolean;
	tight?: boolean;
}) {
	const { element, skillId, golden, tight } = props;
	const source = golden && goldenVideoMap[skillId];
	const { cardBodyStroke, cardBottomBorderColor } =
		elementToCardColors(element);
	return (
		<View
			pointerEvents="none"
			style={{ padding: tight ? 2 : 12, paddingBottom: 0 }}
		>
			<View
				style={{
					aspectRatio: 1,
					backgroundColor: cardBottomBorderColor,
					borderColor: cardBodyStroke,
					borderRadius: 4,
					borderWidth: 2,
					overflow: "hidden",
					width: "100%",
				}}
			>
				{source ? (
					<GoldenVideo source={source} skillId={skillId} />
				) : (
					<MoveThumbnail skillId={skillId} />
				)}
			</View>
		</View>
	);
}
