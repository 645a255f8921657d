/*
 * Draws a panel with two tabs: one holds the pet's love language, its preference and its origin
 * badges, the other its battle stats. The chosen tab lives in the general store, so it outlasts
 * this component, while the local wasPressed flag only records that a tab was pressed here and
 * that changes may be animated. A press sets both, and the pill, the panel's layout and the
 * content follow from them. The preference line asks the same store whether this pet's preference
 * has been logged, and opens a list or a reward accordingly.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	LinearTransition,
	useAnimatedStyle,
	withTiming,
} from "react-native-reanimated";
import { StatHex } from "#/components/pet/StatHex";
import type { Pet } from "#/data/pet";
import {
	getPetPreferenceDisplay,
	hasLoggedPreference,
} from "#/game/pets/preferences";
import { plovanText } from "#/i18n";
import { capitalize } from "#/lib/wording";
import { useGeneralStore } from "#/state/general";
import { usePetColors } from "#/ui/backgrounds/petColors";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { Surface } from "#/ui/layout/Surface";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { LoveLangTag } from "./LoveLangTag";
import { PetFavSection } from "./PetFavSection";

function LikesTo({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	// Returns the answer and not the map, so a change to the map redraws this line only when the
	// answer for this pet differs.
	const isKnown = useGeneralStore(({ likesToMap }) =>
		hasLoggedPreference(pet, likesToMap),
	);
	// The sound and the route both go by the isKnown of the last render, so they match the mark
	// that the player pressed. Neither promise is awaited, so navigation starts at once.
	function open() {
		void tapFeedback();
		if (!isKnown) void playSound("success");
		navigation.navigate(isKnown ? "LikesToList" : "LikesToReward", { pet });
	}
	// Used only while the preference is unlogged.
	const green = pet.isVivid ? "#3DD6B1" : "#149E5C";
	return (
		<Touchable
			reach={6}
			onPress={open}
			// Green is lost on most of the pets' own colours.
			style={[styles.likesTo, !isKnown && !pet.isVivid && styles.onWhite]}
		>
			<MyText
				tone={isKnown ? undefined : green}
				style={{ flexShrink: 1, textAlign: "center" }}
			>
				{capitalize(getPetPreferenceDisplay(pet))}
			</MyText>
			{!isKnown && <BouncyExclamation />}
		</Touchable>
	);
}

/** Likes or battle stats. The choice holds for every pet's card. */
export function PetPrefSection({
	pet,
	isShort,
}: {
	pet: Pet;
	/** Puts where the pet came from beside its likes instead of beneath them. */
	isShort: boolean;
}) {
	// Two badges would leave the likes no width.
	const sideBySide = isShort && pet.likes.length + (pet.webId ? 1 : 0) === 1;
	const showsStats = useGeneralStore((state) => state.showBattleStats);
	// False until a tab is pressed on this mounted panel, so a card that opens on the stats tab
	// starts there and doesn't slide to it.
	const [wasPressed, setPressed] = useState(false);
	const { bgColor } = usePetColors(pet);
	// The pill is half as wide as the row, so 0% puts it on the first tab and 50% on the second.
	const sliding = useAnimatedStyle(() => {
		const left = showsStats ? "50%" : "0%";
		return { left: wasPressed ? withTiming(left, { duration: 300 }) : left };
	});
	const veil = pet.isVivid ? "#00000033" : "#ffffff33";
	// Called as a function, not rendered as a component: a component defined in here would be a
	// new type at each render, and its touchable would be remounted.
	const tab = (showBattleStats: boolean, text: string) => (
		<Touchable
			role="tab"
			aria-selected={showBattleStats === showsStats}
			onPress={() => {
				void tapFeedback();
				// Set along with the store, so that the render that moves the pill already knows
				// of the press. Without it the first slide would be a jump.
				setPressed(true);
				useGeneralStore.setState({ showBattleStats });
			}}
			style={styles.tab}
		>
			<MyLabel fs={12}>{text}</MyLabel>
		</Touchable>
	);
	return (
		<Animated.View
			layout={wasPressed ? LinearTransition : undefined}
			style={[styles.panel, { backgroundColor: veil }]}
		>
			<View role="tablist" style={tw("flex-row")}>
				<Animated.View
					style={[
						styles.pill,
						{ backgroundColor: pet.isVivid ? bgColor : "#ffffff66" },
						sliding,
					]}
				/>
				{tab(false, plovanText("ui:pet_likes_tab", "likes"))}
				{tab(true, plovanText("ui:pet_stats_tab", "stats"))}
			</View>
			{showsStats ? (
				<View style={styles.stats}>
					<StatHex pet={pet} animate={wasPressed} />
				</View>
			) : (
				<Surface
					ground={veil}
					style={[styles.likes, sideBySide && styles.sideBySide]}
				>
					<View style={styles.tags}>
						<LoveLangTag loveLang={pet.loveLang} />
						<LikesTo pet={pet} />
					</View>
					<PetFavSection likes={pet.likes} webId={pet.webId} />
				</Surface>
			)}
		</Animated.View>
	);
}

/**
 * The pill is absolute and comes before the tabs, so it lies under their labels and takes no width
 * from them.
 */
const styles = StyleSheet.create({
	panel: {
		borderRadius: 26,
		maxWidth: 400,
		overflow: "hidden",
		padding: 6,
		width: "100%",
	},
	tab: {
		alignItems: "center",
		flex: 1,
		justifyContent: "center",
		minHeight: 40,
	},
	pill: {
		borderRadius: 20,
		height: "100%",
		position: "absolute",
		width: "50%",
	},
	stats: { alignItems: "center", paddingVertical: 48 },
	likes: {
		alignItems: "center",
		gap: 10,
		paddingHorizontal: 10,
		paddingTop: 16,
	},
	sideBySide: {
		flexDirection: "row",
		justifyContent: "center",
		paddingBottom: 8,
	},
	tags: { alignItems: "center", flexShrink: 1, gap: 10 },
	likesTo: {
		alignItems: "center",
		flexDirection: "row",
		gap: 8,
		paddingVertical: 6,
	},
	onWhite: {
		backgroundColor: "#ffffffd9",
		borderRadius: 16,
		paddingHorizontal: 14,
	},
});
