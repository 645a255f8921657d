import { useState } from "react";
import { View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { Overlay } from "#/components/journal/Overlay";
import type { StickerId } from "#/data/ids";
import { plovanText } from "#/i18n";
import { useTimeout } from "#/ui/hooks/timers";
import {
	AppearanceAnimation,
	FadeIn,
	FocusInAnimation,
} from "#/ui/motion/entrance";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyLabel } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

const LEAVING_MS = 180;

function Leaving({
	stickerId,
	onGone,
}: {
	stickerId: StickerId;
	onGone: () => void;
}) {
	const gone = useOneShotProgress(LEAVING_MS);
	const shrinking = useAnimatedStyle(() => ({
		transform: [{ scale: 1 - gone.value }],
	}));
	useTimeout(onGone, LEAVING_MS);
	return (
		<Animated.View
			pointerEvents="none"
			style={[
				tw("absolute w-full h-full items-center justify-center"),
				shrinking,
			]}
		>
			<Sticker id={stickerId} size={150} />
		</Animated.View>
	);
}

export function NewStickerModal({
	stickerId,
	onClose,
}: {
	stickerId?: StickerId;
	onClose: () => void;
}) {
	const [leaving, setLeaving] = useState<StickerId>();
	if (!stickerId) {
		return leaving ? (
			<Leaving stickerId={leaving} onGone={() => setLeaving(undefined)} />
		) : null;
	}
	return (
		<Overlay
			dim={0.75}
			onClose={() => {
				setLeaving(stickerId);
				onClose();
			}}
		>
			<FocusInAnimation pointerEvents="none">
				<View style={tw("items-center gap-3")}>
					<AppearanceAnimation delay={200} style={tw("items-center gap-3")}>
						<MyLabel white fs={18} role="heading">
							{plovanText("ui:new_sticker_f6be1318dd", "New Sticker!")}
						</MyLabel>
						<Sticker id={stickerId} size={150} />
					</AppearanceAnimation>
					<FadeIn delay={1000}>
						<MyLabel white fs={12}>
							{plovanText(
								"ui:tap_anywhere_to_dismiss_ae86b1e089",
								"Tap anywhere to dismiss",
							)}
						</MyLabel>
					</FadeIn>
				</View>
			</FocusInAnimation>
		</Overlay>
	);
}
