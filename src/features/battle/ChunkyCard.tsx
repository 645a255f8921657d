import { View } from "react-native";
import { CardBack } from "#/components/move/CardBack";
import { CardBanner } from "#/components/move/CardBanner";
import { CardGlowEffect } from "#/components/move/CardGlowEffect";
import { CardPower } from "#/components/move/CardPower";
import {
	CardPressArea,
	type CardPresses,
} from "#/components/move/CardPressArea";
import { useCardSkill } from "#/components/move/cardFace";
import { MaybeGoldenVideo } from "#/components/move/GoldenVideo";
import type { PetMove } from "#/data/pet";

/** The square card of a move: name, art and power. */
export function ChunkyCard(
	props: Omit<CardPresses, "onPress"> & {
		move: PetMove;
		onPress?: () => void;
		size?: number;
		tight?: boolean;
		noDragons?: boolean;
		isGlowing?: boolean;
		/** Scrolled out of a list: a golden card runs no video. */
		outOfSight?: boolean;
	},
) {
	const { move, size = 180, tight, onPress } = props;
	const { skillId, upgraded, golden } = move;
	const info = useCardSkill(move);
	if (!info) return null;
	const element = info.element ?? -1;
	return (
		<View style={{ height: size, width: size }}>
			{props.isGlowing && <CardGlowEffect />}
			<CardPressArea
				name={info.name}
				disabled={props.disabled}
				onPress={onPress && (() => onPress())}
				onLongPress={props.onLongPress}
			/>
			<CardBack element={element} golden={golden} noDragons={props.noDragons} />
			<View
				pointerEvents="none"
				style={{ bottom: 12, left: 8, position: "absolute", right: 8, top: 12 }}
			>
				<CardBanner
					info={info}
					bodyWidth={size - 16}
					upgraded={upgraded}
					tight={tight}
					bumpUp
				/>
				<MaybeGoldenVideo
					element={element}
					skillId={skillId}
					golden={golden && !props.outOfSight}
					tight={tight}
				/>
				<View>
					<CardPower info={info} upgraded={upgraded} />
				</View>
			</View>
		</View>
	);
}
