import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Sheet } from "#/components/journal/Sheet";
import {
	hasUnlockedJournalReward,
	unlockDecorations,
} from "#/game/journal/decorationUnlocks";
import { plovanText } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { type DecorationId, useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { egoColor, primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { BuyDecorationOptions } from "./BuyDecorationOptions";
import { type DecorationOffer, decorationTypeOf } from "./buyDecoration";

export function DecLock({ top = 0 }: { top?: number }) {
	return (
		<View
			style={[
				StyleSheet.absoluteFill,
				tw("items-center justify-center"),
				{ transform: [{ translateY: top }] },
			]}
		>
			<Icon name="lock" size={24} color="black" />
		</View>
	);
}

/** Four discs across on a phone. */
export function useDiscSize(): number {
	return clampNum(Math.floor((useViewDimensions().width - 24) / 4), 50, 120);
}

interface Decoration<Id> {
	id: Id;
	name: string;
	price: number;
	draw: (isLocked: boolean) => ReactNode;
}

/** A grid of one kind of decoration, shown while it is mounted. A locked one is offered for sale. */
export function DecorationSheet<Id extends DecorationId>(props: {
	title: string;
	from: DecorationOffer["from"];
	cell: { size: number; radius: number; ring: number };
	/** The first cell, which takes the decoration off. */
	none: ReactNode;
	decorations: readonly Decoration<Id>[];
	currentId?: DecorationId;
	onChoose: (id: Id) => void;
	onRemove: () => void;
	onClose: () => void;
}) {
	const { from, cell, decorations, currentId } = props;
	const { width } = useViewDimensions();
	const { bottom } = useSafeAreaInsets();
	const rewardOf = (id: Id) => ({
		type: decorationTypeOf[from],
		id: Number(id),
	});
	const locked = useWellnessStore((state) =>
		decorations
			.map(({ id }) => id)
			.filter((id) => !hasUnlockedJournalReward(rewardOf(id), state)),
	);
	const [pendingId, setPendingId] = useState<Id>();
	// Once it is unlocked, here or by a sync, there is nothing left to sell.
	const pending = decorations.find(
		({ id }) => id === pendingId && locked.includes(id),
	);

	const columns = Math.floor(width / cell.size);
	const gap = Math.floor((width - columns * cell.size) / (columns + 1));
	const box = [
		tw("items-center justify-center overflow-hidden"),
		{ borderRadius: cell.radius, height: cell.size, width: cell.size },
	];
	const ring = (borderColor: string) => (
		<View
			style={[
				StyleSheet.absoluteFill,
				{ borderColor, borderRadius: cell.radius, borderWidth: cell.ring },
			]}
		/>
	);
	const currentRing = ring(primaryColors[600]);

	return (
		<Sheet
			title={props.title}
			onClose={props.onClose}
			above={
				pending && (
					<BuyDecorationOptions
						decorationId={pending.id}
						smPrice={pending.price}
						gemPrice={pending.price}
						from={from}
						onBuy={() => unlockDecorations([rewardOf(pending.id)])}
					/>
				)
			}
		>
			<ScrollView
				contentContainerStyle={{
					columnGap: gap,
					flexDirection: "row",
					flexWrap: "wrap",
					paddingBottom: bottom + 16,
					paddingLeft: gap,
					paddingTop: 8,
					rowGap: 12,
				}}
			>
				<Touchable
					role="radio"
					aria-checked={!currentId}
					onPress={props.onRemove}
					style={[box, { backgroundColor: primaryColors[50] }]}
				>
					{props.none}
					{!currentId && currentRing}
				</Touchable>
				{decorations.map(({ id, name, draw }) => {
					const isLocked = locked.includes(id);
					const isCurrent = String(id) === String(currentId);
					return (
						<Touchable
							key={id}
							role="radio"
							aria-checked={isCurrent}
							label={
								isLocked
									? `${plovanText("ui:locked_a424e33d90", "Locked")}: ${name}`
									: name
							}
							onPress={() => (isLocked ? setPendingId(id) : props.onChoose(id))}
							style={box}
						>
							{draw(isLocked)}
							{id === pending?.id ? ring(egoColor) : isCurrent && currentRing}
						</Touchable>
					);
				})}
			</ScrollView>
		</Sheet>
	);
}
