/*
 * Lists the bosses and marks which can be challenged, judged by the map of beaten bosses in the
 * general store. Pressing an open row writes a boss run to the battle state and then moves on to
 * the team choice, which is shared with the other campaign runs. Closed rows show a lock and give
 * no name away.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type Boss, bossList } from "#/game/battle/bosses";
import { getBossDescription, getBossName, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { PageTitle } from "../PageTitle";
import { PetAvatar, useAvatarSize } from "../PetAvatar";
import { setUpBossRun } from "../runs/run";
import { SkevPage } from "../SkevPage";

/**
 * A boss is open if it is the first, was beaten before, or follows a beaten one. With only boss 1
 * beaten, 1 and 2 are open and 3 is locked. The rule relies on ids that count up by one from 1.
 */
export function BossListScreen() {
	const navigation = useNavigation();
	const { bottom } = useSafeAreaInsets();
	// Keyed by boss id. The rows test for the key with "in", so an entry counts as beaten whatever
	// its value is.
	const beaten = useGeneralStore((general) => general.uberBossClearedMap);
	// A quick second tap must not set up a second run or stack a second page. The lock is released
	// when this page has focus again, so coming back allows another choice.
	const challenge = usePressOnce(
		(boss: Boss) => {
			tapFeedback({ subtle: true });
			// The run comes before the navigation, so that PickTeam already finds it when it
			// opens.
			setUpBossRun(boss);
			navigation.navigate("PickTeam", { scenario: "campaign" });
		},
		{ releaseOnFocus: true },
	);
	return (
		<SkevPage>
			<DarkenOverlay />
			<LeftArrow />
			<PageTitle>
				{plovanText("ui:choose_a_boss_43cfffe600", "CHOOSE A BOSS")}
			</PageTitle>
			<ScrollView
				style={tw("mt-3")}
				contentContainerStyle={[styles.list, { paddingBottom: bottom + 32 }]}
			>
				{bossList.map((boss) =>
					boss.id === 1 || boss.id in beaten || boss.id - 1 in beaten ? (
						<BossRow
							key={boss.id}
							boss={boss}
							onPress={() => challenge(boss)}
						/>
					) : (
						<LockedRow key={boss.id} />
					),
				)}
			</ScrollView>
		</SkevPage>
	);
}

function BossRow({ boss, onPress }: { boss: Boss; onPress: () => void }) {
	return (
		<Touchable onPress={onPress} style={styles.row}>
			<PetAvatar pet={boss.pets[0]} />
			<View style={styles.words}>
				<MyLabel white fs={18} adjustsFontSizeToFit>
					{getBossName(boss.id)}
				</MyLabel>
				<MyText fs={14} style={styles.description}>
					{getBossDescription(boss.id)}
				</MyText>
			</View>
		</Touchable>
	);
}

function LockedRow() {
	// The lock sits in a square as large as an avatar, which keeps closed rows in line with open
	// ones.
	const size = useAvatarSize();
	return (
		<Touchable
			disabled
			label={plovanText("ui:locked_boss_8168844b5d", "Locked boss")}
			style={[styles.row, styles.locked]}
		>
			<View
				style={[
					tw("items-center justify-center"),
					{ height: size, width: size },
				]}
			>
				<Icon name="lock" size={32} color="white" />
			</View>
		</Touchable>
	);
}

const styles = StyleSheet.create({
	list: { gap: 28, paddingHorizontal: 24, paddingTop: 16 },
	row: {
		alignItems: "center",
		backgroundColor: skevTheme.chipBg,
		borderRadius: 56,
		flexDirection: "row",
	},
	locked: { backgroundColor: "black" },
	words: { flex: 1, paddingLeft: 12, paddingRight: 24, paddingVertical: 8 },
	description: { lineHeight: 18 },
});
