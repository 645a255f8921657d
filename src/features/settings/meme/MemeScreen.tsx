import { useEffect, useRef, useState } from "react";
import { Keyboard, KeyboardAvoidingView, ScrollView, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { plovanText } from "#/i18n";
import { choose } from "#/lib/random";
import { trackEvent } from "#/platform/analytics";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { usePetColors } from "#/ui/backgrounds/petColors";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { DoneButton, LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { onAnyColor, Signature } from "#/ui/pictures/shareCard";
import { sharePicture } from "#/ui/sharePicture";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel } from "#/ui/text/MyText";
import { lightTheme, primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { Caption } from "./Caption";
import { memeCaptions } from "./captions";

function Hint({ isDismissed }: { isDismissed: boolean }) {
	const opacity = useSharedValue(0);
	useEffect(() => {
		opacity.value = isDismissed
			? withTiming(0)
			: withDelay(2000, withTiming(1));
	}, [opacity, isDismissed]);
	const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
	return (
		<Animated.View
			aria-hidden={isDismissed}
			style={[tw("items-center mb-2"), fading]}
		>
			<MyLabel white fs={12} style={onAnyColor}>
				{plovanText("ui:tap_text_to_edit_acbd04cb12", "Tap text to edit")}
			</MyLabel>
		</Animated.View>
	);
}

function MemeMaker({ pet }: ActivePetProps) {
	const { bgColor } = usePetColors(pet);
	const { top } = useSafeAreaInsets();
	const clearOfShare = useBottomListPadding();
	const card = useRef<View>(null);
	const [caption, setCaption] = useState("");
	const [generation, setGeneration] = useState(0);
	const [isHintDismissed, setHintDismissed] = useState(false);
	const [sharing, setSharing] = useState(false);

	// The picture is taken a frame after the caption has put its field away.
	useEffect(() => {
		if (!sharing) return;
		trackEvent("MemeShare");
		const frame = requestAnimationFrame(async () => {
			await sharePicture(card.current);
			setSharing(false);
		});
		return () => cancelAnimationFrame(frame);
	}, [sharing]);

	function share() {
		Keyboard.dismiss();
		setSharing(true);
	}

	function pickCaption() {
		setCaption(choose(memeCaptions) ?? "");
		setGeneration((count) => count + 1);
	}

	return (
		<View style={{ backgroundColor: bgColor, flex: 1 }}>
			<View
				pointerEvents="none"
				style={{ inset: 0, position: "absolute", zIndex: 0 }}
			>
				<DarkenOverlay white />
			</View>
			<LeftArrow />
			<KeyboardAvoidingView behavior="padding" style={tw("flex-1")}>
				<ScrollView
					keyboardShouldPersistTaps="handled"
					showsVerticalScrollIndicator={false}
					contentContainerStyle={[
						tw("items-center justify-center px-5"),
						{ flexGrow: 1, paddingTop: top + 24 },
						clearOfShare,
					]}
				>
					<View style={{ maxWidth: 400, width: "100%" }}>
						<Hint isDismissed={isHintDismissed} />
						{/* Rounded from outside: a JPEG would fill cut corners with black. */}
						<View
							style={{
								borderRadius: 24,
								boxShadow: "0px 4px 18px rgba(0, 0, 0, 0.18)",
								overflow: "hidden",
							}}
						>
							<View
								ref={card}
								collapsable={false}
								style={[tw("items-center px-4 pt-5"), { paddingBottom: 12 }]}
							>
								<WaveBg pet={pet} />
								<AppearanceAnimation
									replayKey={generation}
									style={tw("w-full")}
								>
									<Caption
										caption={caption}
										isPosing={sharing}
										onChange={setCaption}
										onFocus={() => setHintDismissed(true)}
									/>
								</AppearanceAnimation>
								<PetSprite pet={pet} size={200} bounce shadow underText />
								<Signature />
							</View>
						</View>
						<Touchable
							onPress={pickCaption}
							disabled={sharing}
							style={{
								alignItems: "center",
								alignSelf: "flex-end",
								padding: 8,
							}}
						>
							<Icon
								name="shuffle-variant"
								size={28}
								color={lightTheme.textColor}
							/>
							<MyLabel style={{ color: primaryColors[1000] }}>
								{plovanText("ui:random_67bc484430", "Random")}
							</MyLabel>
						</Touchable>
					</View>
				</ScrollView>
			</KeyboardAvoidingView>
			<DoneButton
				text={plovanText("ui:share_29887a5ff9", "Share")}
				icon={
					<Icon name="share-variant" size={28} color={lightTheme.textColor} />
				}
				loading={sharing}
				onPress={share}
			/>
		</View>
	);
}

/** A caption over a pet, to be shared as a picture. */
export const MemeScreen = withActivePet(MemeMaker);
