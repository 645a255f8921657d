import { FlatList, Pressable } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { StickerId } from "#/data/ids";
import { plovanText } from "#/i18n";
import type { DecorationId } from "#/state/wellness";
import { useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { Sheet } from "./Sheet";

/** For screen readers: "Ice Cream Lonely". */
export const stickerName = (id: DecorationId) =>
	StickerId[Number(id)]?.replace(/(?!^)[A-Z]/g, " $&") ??
	plovanText("ui:sticker_7e2d81cbed", "Sticker");

interface StickerSheetProps {
	isVisible: boolean;
	onClose: () => void;
	/** Gets the id as decimal text. */
	onStickerPress: (stickerId: string) => void;
	removeStickerOption?: boolean;
	onRemoveStickerPress?: () => void;
}

/** The unlocked stickers. It never hides itself. */
export function StickerSheet(props: StickerSheetProps) {
	return props.isVisible ? <OpenStickerSheet {...props} /> : null;
}

const REMOVE = "remove";

function OpenStickerSheet(props: StickerSheetProps) {
	const unlocked = useWellnessStore((state) => state.stickerUnlockMap);
	const { width } = useViewDimensions();
	const { bottom } = useSafeAreaInsets();
	const columns = Math.max(4, Math.floor(width / 80));
	const side = (width - 40) / columns;
	const cell = [
		tw("items-center justify-center"),
		{ height: side, width: side },
	];
	// Whole-number keys come in rising order.
	const ids = Object.keys(unlocked);
	return (
		<Sheet
			title={plovanText("ui:select_a_sticker_304d9266cf", "Select a sticker")}
			onClose={props.onClose}
		>
			<Pressable
				accessible={false}
				tabIndex={-1}
				onPress={props.onClose}
				style={{ cursor: "auto", flex: 1 }}
			>
				<FlatList
					key={columns}
					data={props.removeStickerOption ? [REMOVE, ...ids] : ids}
					numColumns={columns}
					keyExtractor={(id) => id}
					initialNumToRender={5}
					windowSize={3}
					columnWrapperStyle={{
						gap: 40 / (columns + 1),
						paddingLeft: 40 / (columns + 1),
					}}
					contentContainerStyle={{ paddingBottom: bottom + 16 }}
					renderItem={({ item: id }) =>
						id === REMOVE ? (
							<Touchable onPress={props.onRemoveStickerPress} style={cell}>
								<Icon name="delete-outline" size={36} />
								<MyLabel>
									{plovanText("ui:remove_c3812fc4ac", "Remove")}
								</MyLabel>
							</Touchable>
						) : (
							<Touchable
								label={stickerName(id)}
								onPress={() => props.onStickerPress(id)}
								style={cell}
							>
								<Sticker id={Number(id)} size={side} />
							</Touchable>
						)
					}
				/>
			</Pressable>
		</Sheet>
	);
}
