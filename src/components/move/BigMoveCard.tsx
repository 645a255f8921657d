/*
 * Draws a move as a tall card of fixed size. The move is looked up as a skill, which supplies the
 * name, element and texts for the parts. They are stacked from back to front: glow, press area,
 * back, hint, and the body with its art, banner, description and power. The press area lies
 * beneath most of them, so the layers above must let touches through, except for the description's
 * own button.
 */
import type { ComponentProps } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { LinearTransition } from "react-native-reanimated";
import type { PetMove } from "#/data/pet";
import { elementColorScheme } from "#/game/battle/elementColors";
import { plovanMessage, renderPlovanMessage } from "#/i18n";
import { FadeIn } from "#/ui/motion/entrance";
import { darkEdge, MyLabel } from "#/ui/text/MyText";
import { CardBack } from "./CardBack";
import { CardBanner } from "./CardBanner";
import { CardDescription } from "./CardDescription";
import { CardGlowEffect } from "./CardGlowEffect";
import { CardPower } from "./CardPower";
import { CardPressArea, type CardPresses } from "./CardPressArea";
import { useCardSkill } from "./cardFace";
import { MaybeGoldenVideo } from "./GoldenVideo";

export const BIG_CARD_WIDTH = 180;
/**
 * The height over the width, 280 / 180 or about 1.56, goes to `CardBack` as its aspect, so the
 * drawing follows when either changes.
 */
export const BIG_CARD_HEIGHT = 280;

/**
 * The keys double as the type `GestureState`, so a new state starts with an entry here. The
 * entries are messages, turned into text when the card is drawn.
 */
const hints = {
	default: plovanMessage("ui:choose_a_move_f26a342e1b", "Choose a move"),
	"press-in": plovanMessage("ui:swipe_up_ff2d1895dc", "Swipe up"),
	dragging: "",
	"on-target": plovanMessage(
		"ui:release_to_play_5a4ef17b76",
		"Release to play",
	),
	noob: plovanMessage("ui:tap_card_to_play_c45ab6f098", "Tap card to play"),
	disabled: "",
};

/** Where the drag that plays a card stands. */
export type GestureState = keyof typeof hints;

/** The tall card of a move, with its description. */
export function BigMoveCard(
	props: CardPresses & {
		move: PetMove;
		/** What a screen reader says in place of the move's name. */
		label?: string;
		/** Changes of its place don't glide. */
		noAnimation?: boolean;
		isInDropZone?: boolean;
		/** Otherwise it overlaps what lies above it by 100. */
		noMarginTop?: boolean;
		/**
		 * Without it there is no hint. It is also the hint's key, so each change of state mounts a
		 * new one, which waits its 1000 ms again before it fades in.
		 */
		gestureState?: GestureState;
		exiting?: ComponentProps<typeof Animated.View>["exiting"];
		style?: StyleProp<ViewStyle>;
		/** A press on the description, also of a disabled card. */
		onTooltipPress?: () => void;
	},
) {
	const { move, gestureState } = props;
	const { skillId, upgraded, golden } = move;
	const info = useCardSkill(move);
	// A move without a skill draws nothing. This stands after the hook, which has to run at every
	// drawing.
	if (!info) return null;
	// -1 is the colour key for a skill without an element. With `??`, an element of 0 would still
	// keep its own colours.
	const element = info.element ?? -1;
	return (
		<Animated.View
			exiting={props.exiting}
			layout={props.noAnimation ? undefined : LinearTransition.duration(500)}
			style={[{ marginTop: props.noMarginTop ? 0 : -100 }, props.style]}
		>
			<View style={{ height: BIG_CARD_HEIGHT, width: BIG_CARD_WIDTH }}>
				{props.isInDropZone && <CardGlowEffect isTight color="cyan" />}
				<CardPressArea
					name={props.label ?? info.name}
					disabled={props.disabled}
					onPress={props.onPress}
					onLongPress={props.onLongPress}
				/>
				<CardBack
					element={element}
					golden={golden}
					aspect={BIG_CARD_HEIGHT / BIG_CARD_WIDTH}
				/>
				{gestureState && (
					// A golden card's crest stands where the hint would.
					<FadeIn
						key={gestureState}
						delay={1000}
						duration={300}
						pointerEvents="none"
						style={[styles.hint, { top: golden ? -48 : -24 }]}
					>
						<MyLabel white style={darkEdge}>
							{renderPlovanMessage(hints[gestureState])}
						</MyLabel>
					</FadeIn>
				)}
				<View pointerEvents="box-none" style={styles.body}>
					<MaybeGoldenVideo
						element={element}
						skillId={skillId}
						golden={golden}
					/>
					<CardBanner
						info={info}
						bodyWidth={BIG_CARD_WIDTH - 16}
						upgraded={upgraded}
					/>
					<CardDescription
						text={(upgraded && info.upgradedDescription) || info.description}
						borderColor={elementColorScheme[element].border}
						onPress={props.onTooltipPress}
					/>
					<CardPower info={info} upgraded={upgraded} />
				</View>
			</View>
		</Animated.View>
	);
}

/**
 * The body's inset of 8 on either side is the 16 taken off for the banner's `bodyWidth`, 180 - 16
 * = 164, so the two have to change together.
 */
const styles = StyleSheet.create({
	hint: { alignItems: "center", left: -40, position: "absolute", right: -40 },
	body: { bottom: 8, left: 8, position: "absolute", right: 8, top: 8 },
});
