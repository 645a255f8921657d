import { useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import {
	useSharedValue,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { SkillId } from "#/data/skillIds";
import { getPetDisplayName, plovanText } from "#/i18n";
import { confirm } from "#/ui/ask";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { Page } from "#/ui/layout/Card";
import { LineSeparator } from "#/ui/layout/separators";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { addMove, isInMoveset, removeMove } from "../moveset";
import { MoveGrid } from "./MoveGrid";
import { MovesetStrip } from "./MovesetStrip";
import { useRoutePet } from "./useRoutePet";

const askForOtherMoves = () =>
	confirm({
		title: plovanText(
			"ui:would_you_like_to_see_f3e3f8504c",
			"Would you like to see other moves?",
		),
		message: plovanText(
			"ui:for_advanced_players_b119fa3a11",
			"For advanced players.",
		),
		no: plovanText("ui:no_1ea442a134", "No"),
		yes: plovanText("ui:yes_85a39ab345", "Yes"),
	});

const viewName = (others: boolean) =>
	others
		? plovanText("ui:other_moves_7dee78e919", "OTHER MOVES")
		: plovanText("ui:move_pool_6260d56efb", "MOVE POOL");

export function PetMoveListScreen() {
	const { petId } = useRouteParams("PetMoveList");
	const pet = useRoutePet(petId);
	const nav = useNavigation();
	const { top } = useSafeAreaInsets();
	const [others, setOthers] = useState(false);
	const shake = useSharedValue(0);
	if (!pet) return null;

	const open = (skillId: SkillId) =>
		nav.navigate("MoveCardModal", { petId, skillId });
	const toggle = (skillId: SkillId) => {
		if (!pet.skillUnlockMap?.[skillId]) return;
		if (!isInMoveset(pet, skillId)) addMove(petId, skillId);
		else if (!removeMove(petId, skillId)) {
			shake.value = withSequence(
				withTiming(0, { duration: 0 }),
				withTiming(1, { duration: 300 }),
			);
		}
	};
	const switchView = async () => {
		if (others) setOthers(false);
		else if (await askForOtherMoves()) setOthers(true);
	};

	return (
		<ThemeProvider theme={skevTheme}>
			<Page style={{ flex: 1 }}>
				<StatusBar barStyle="light-content" />
				<DarkenOverlay />
				<LeftArrow />
				<MyText
					white
					fs={20}
					role="heading"
					numberOfLines={1}
					adjustsFontSizeToFit
					style={[styles.title, { marginTop: top + 2 }]}
				>
					{plovanText("ui:s_moves_a8dcd90c64", "{{value1}}'s MOVES", {
						value1: getPetDisplayName(pet),
					})}
				</MyText>
				<MovesetStrip pet={pet} shake={shake} onOpen={open} />
				<LineSeparator />
				<View style={styles.section}>
					<MyLabel fs={12} role="heading">
						{viewName(others)}
					</MyLabel>
					<Touchable label={viewName(!others)} reach={10} onPress={switchView}>
						<Icon name="dots-horizontal" size={24} color="#ffffff66" />
					</Touchable>
				</View>
				<MoveGrid
					pet={pet}
					others={others}
					onPress={open}
					onLongPress={toggle}
				/>
			</Page>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	title: { marginBottom: 16, marginHorizontal: 48, textAlign: "center" },
	section: {
		alignItems: "center",
		flexDirection: "row",
		justifyContent: "space-between",
		marginBottom: 6,
		marginHorizontal: 18,
		marginTop: -6,
	},
});
