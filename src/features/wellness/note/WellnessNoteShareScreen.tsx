import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { wellnessActivityOf } from "#/components/wellness/activities";
import { ActivityType } from "#/data/ids";
import { forgetActivity } from "#/game/wellness/begunActivity";
import { getCanonicalPlovanCatalogText, plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { DoneButton, LeftArrow } from "#/ui/buttons/roundButtons";
import { useTimeout } from "#/ui/hooks/timers";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { MaybeScroll } from "#/ui/layout/MaybeScroll";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { GlowRing } from "#/ui/motion/GlowRing";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { sharePicture } from "#/ui/sharePicture";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { useCompleteActivity } from "../useCompleteActivity";
import { behindOverlay, WellnessActivityBg } from "../WellnessActivityBg";
import { HoldToManifest } from "./HoldToManifest";
import { NoteCard } from "./NoteCard";

/** Three white rings that spread once over the area it is placed in. */
export function AggroSuccessAnimation() {
	return [0, 1, 2].map((i) => (
		<GlowRing key={i} i={i} color="white" duration={2000} />
	));
}

async function shareCard(card: View | null, type: ActivityType, text: string) {
	// An affirmation is the game's own text. A letter is the player's, and stays theirs.
	const isOurs = type === ActivityType.Affirmation;
	trackEvent("WellnessNoteShare", {
		type,
		typeName: ActivityType[type],
		text: (isOurs && getCanonicalPlovanCatalogText("data", text)) || "",
	});
	await sharePicture(card);
}

function CardStage() {
	const { text, ...nourishing } = useRouteParams("WellnessNoteShare");
	const { activityType, pet } = nourishing;
	const isAffirmation = activityType === ActivityType.Affirmation;
	const { top } = useSafeAreaInsets();
	const complete = useCompleteActivity(nourishing);
	const card = useRef<View>(null);

	// Whoever goes back from here wants another affirmation. A letter still stands in its field.
	const navigation = useNavigation();
	useEffect(
		() =>
			navigation.addListener("beforeRemove", () => {
				if (isAffirmation && navigation.isFocused())
					forgetActivity(activityType);
			}),
		[navigation, isAffirmation, activityType],
	);

	const fadeMs = isAffirmation ? 3000 : 1000;
	const [offersShare, setOffersShare] = useState(false);
	useTimeout(() => setOffersShare(true), fadeMs);
	const [isSharing, setIsSharing] = useState(false);
	const share = usePressOnce(async () => {
		setIsSharing(true);
		await shareCard(card.current, activityType, text);
		setIsSharing(false);
		// A note can be shared any number of times.
		return false;
	});

	return (
		<>
			{isAffirmation && (
				<View
					pointerEvents="none"
					style={[StyleSheet.absoluteFill, styles.glow]}
				>
					<View style={styles.rings}>
						<AggroSuccessAnimation />
					</View>
				</View>
			)}
			<MaybeScroll
				contentContainerStyle={[styles.column, { paddingTop: top + 44 }]}
			>
				<FadeIn duration={fadeMs}>
					<NoteCard ref={card} text={text} pet={pet} />
				</FadeIn>
				<View style={styles.sharePlace}>
					{offersShare && (
						<AppearanceAnimation duration={500}>
							<ActionButton
								buttonType="Neutral"
								loading={isSharing}
								leftIcon={<Icon name="share-variant" size={20} color="white" />}
								onPress={share}
								style={styles.share}
							>
								{plovanText("ui:share_29887a5ff9", "Share")}
							</ActionButton>
						</AppearanceAnimation>
					)}
				</View>
			</MaybeScroll>
			<DoneButton
				arrowRight
				text={plovanText("ui:next_1ff57a29d7", "Next")}
				onPress={() =>
					complete(isAffirmation ? { affirmation: text } : { friendship: text })
				}
			/>
		</>
	);
}

export function WellnessNoteShareScreen() {
	const { activityType } = useRouteParams("WellnessNoteShare");
	const isLetter = activityType === ActivityType.Friendship;
	const [isManifest, setIsManifest] = useState(
		activityType !== ActivityType.Affirmation,
	);
	const { bgId } = wellnessActivityOf(
		isLetter ? activityType : ActivityType.Affirmation,
	);
	return (
		<ThemeProvider theme={darkTheme}>
			<PageWrapper noClose>
				<View style={behindOverlay}>
					<WellnessActivityBg bgId={bgId} />
				</View>
				<DarkenOverlay darkHeader extraDark />
				<LeftArrow />
				{isManifest ? (
					<CardStage />
				) : (
					<HoldToManifest onManifest={() => setIsManifest(true)} />
				)}
			</PageWrapper>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	glow: {
		alignItems: "center",
		justifyContent: "center",
		overflow: "hidden",
		paddingBottom: 140,
	},
	rings: { height: 300, width: 300, zIndex: 0 },
	column: {
		alignSelf: "center",
		flexGrow: 1,
		justifyContent: "center",
		maxWidth: 400,
		paddingHorizontal: 24,
		width: "100%",
	},
	// The caption of "Next" reaches above its button.
	sharePlace: {
		alignItems: "center",
		marginBottom: 36,
		marginTop: 16,
		minHeight: 49,
	},
	share: { minHeight: 49, minWidth: 140 },
});
