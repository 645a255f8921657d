import { Tape } from "#/components/journal/decorations/Tape";
import { TapeId, tapePriceMap } from "#/components/journal/decorations/tapes";
import { plovanText } from "#/i18n";
import type { DecorationId } from "#/state/wellness";
import { MyText } from "#/ui/text/MyText";
import { DecLock, DecorationSheet, useDiscSize } from "./DecorationSheet";

/** For screen readers. */
const tapeNames = (): Record<TapeId, string> => ({
	[TapeId.PinkDiamond]: plovanText(
		"ui:pink_diamonds_78cac55f0a",
		"Pink diamonds",
	),
	[TapeId.Citrus]: plovanText("ui:citrus_slices_89df80eda3", "Citrus slices"),
	[TapeId.Flower]: plovanText("ui:daisies_0128a6d2f7", "Daisies"),
	[TapeId.Cloud]: plovanText("ui:clouds_e45347b019", "Clouds"),
	[TapeId.Star]: plovanText("ui:moon_and_stars_ca0bc24b8e", "Moon and stars"),
	[TapeId.Blossom]: plovanText("ui:blossoms_3b8d7ee643", "Blossoms"),
	[TapeId.Mushroom]: plovanText("ui:mushrooms_5f0217ea9b", "Mushrooms"),
});

export function TapeSheet(props: {
	currentTapeId?: DecorationId;
	isVisible: boolean;
	onClose: () => void;
	onRemoveTape: () => void;
	onTapePress: (tapeId: string) => void;
}) {
	const size = useDiscSize();
	if (!props.isVisible) return null;
	const tapes = Object.entries(tapeNames()).map(([id, name]) => ({
		id,
		name,
		price: tapePriceMap[Number(id) as TapeId],
		draw: (isLocked: boolean) => (
			<>
				<Tape
					id={id}
					width={size - 4}
					height={size - 4}
					style={{ borderRadius: size / 2, opacity: isLocked ? 0.5 : 1 }}
				/>
				{isLocked && <DecLock />}
			</>
		),
	}));
	return (
		<DecorationSheet
			title={plovanText("ui:select_a_tape_51f9410a8f", "Select a tape")}
			from="JournalTape"
			cell={{ size, radius: size / 2, ring: 2 }}
			none={<MyText fs={12}>{plovanText("ui:none_dc937b5989", "None")}</MyText>}
			decorations={tapes.sort(
				(a, b) => a.price - b.price || Number(a.id) - Number(b.id),
			)}
			currentId={props.currentTapeId}
			onChoose={props.onTapePress}
			onRemove={props.onRemoveTape}
			onClose={props.onClose}
		/>
	);
}
