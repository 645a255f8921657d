/*
 * Draws speech bubbles that hold an icon or an emote, on their own or above a pet. Bubble does the
 * drawing from a box size and a glyph size. PetActivityExclamation derives size and height from
 * the pet's intensity and stage, while EmoteExclamation uses fixed ones.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { Icon } from "../icons/Icon";
import { MyText } from "../text/MyText";
import { bodyColor, egoColor, nightColor } from "../theme";
import { tw } from "../tw";

type ExclamationProps = {
	/** A heart in place of the exclamation mark. */
	heart?: boolean;
	emote?: string;
	blue?: boolean;
};

function Bubble({
	box,
	glyph,
	heart,
	emote,
	blue,
}: ExclamationProps & { box: number; glyph: number }) {
	// The first match decides: blue, then emote, then heart, then pink. The content below doesn't
	// follow this order, as an emote is shown even in a blue bubble.
	const fill = blue
		? "#4A90E2"
		: emote
			? nightColor
			: heart
				? "#F3CE6C"
				: "pink";
	const color = blue ? egoColor : heart ? "#D8B046" : bodyColor;
	return (
		<View style={{ height: box, width: box }}>
			<Icon
				name="menu-down"
				size={glyph * 1.6}
				color={fill}
				style={{
					bottom: -glyph * 0.75,
					left: (box - glyph * 1.6) / 2,
					position: "absolute",
				}}
			/>
			<View
				style={[
					tw("flex-1 items-center justify-center"),
					{ backgroundColor: fill, borderRadius: box / 4 },
				]}
			>
				{emote ? (
					<MyText>{emote}</MyText>
				) : (
					<Icon
						name={heart ? "heart" : "exclamation-thick"}
						size={glyph}
						color={color}
					/>
				)}
			</View>
		</View>
	);
}

/** A small speech bubble. */
export function PinkExclamation({
	size,
	...rest
}: ExclamationProps & { size: number }) {
	return <Bubble box={size * 1.4} glyph={size} {...rest} />;
}

const abovePet = {
	alignItems: "center",
	left: 0,
	position: "absolute",
	right: 0,
	zIndex: 10,
} as const;

/** Stands over a pet's head: livelier pets wear it larger and higher. */
export function PetActivityExclamation({
	pet,
	overrideIcon,
	...rest
}: ExclamationProps & {
	pet: Pick<Pet, "intensity" | "stage">;
	overrideIcon?: ReactNode;
}) {
	// At intensity 31 this is 0.5, so the bubble's size is 17.5. At stage 1 its top is then -7 -
	// 25 * 0.5 = -19.5. `overrideIcon` replaces the bubble but keeps that height.
	const liveliness = pet.intensity / 62;
	const calmTop = -5 - 2 * pet.stage;
	const top = calmTop + (-27 + 2 * pet.stage) * liveliness;
	return (
		<View pointerEvents="none" style={[abovePet, { top }]}>
			{overrideIcon ?? (
				<PinkExclamation size={10 + 15 * liveliness} {...rest} />
			)}
		</View>
	);
}

export function EmoteExclamation(props: Omit<ExclamationProps, "blue">) {
	return (
		<View pointerEvents="none" style={[abovePet, { top: -20 }]}>
			<Bubble box={28} glyph={20} {...props} />
		</View>
	);
}
