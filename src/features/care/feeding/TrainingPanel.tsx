import { View } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";
import {
	type BattleStat,
	battleStatToTrainingPointsField,
} from "#/data/battleStats";
import type { Pet } from "#/data/pet";
import { getBattleStatName, plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { getPetTrainingPointsCount, MAX_TRAINING_POINTS } from "./teas";

const stats = Object.keys(battleStatToTrainingPointsField) as BattleStat[];

function StatChip({ stat, points }: { stat: BattleStat; points: number }) {
	const name = getBattleStatName(stat);
	return (
		<Animated.View exiting={FadeOut} aria-label={`${points} ${name}`}>
			<AppearanceAnimation key={points}>
				<Card
					flat
					noPadding
					style={[tw("flex-row items-center px-2 py-0.5"), { gap: 4 }]}
				>
					<MyText fs={13}>{points}</MyText>
					{stat === "willpower" ? (
						<MyText fs={11}>{name}</MyText>
					) : (
						<BattleStatIcon stat={stat} width={16} height={16} />
					)}
				</Card>
			</AppearanceAnimation>
		</Animated.View>
	);
}

/** How much tea a pet has had, and what it went into. */
export function TrainingPanel({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	return (
		<Touchable
			onPress={() => navigation.navigate("PetBattleInfoModal", { values: pet })}
			style={{ alignItems: "flex-end", gap: 4 }}
		>
			<View style={{ alignItems: "flex-end" }}>
				<MyText
					fs={18}
				>{`${getPetTrainingPointsCount(pet)}/${MAX_TRAINING_POINTS}`}</MyText>
				<MyLabel>{plovanText("ui:training_36a798e3f3", "Training")}</MyLabel>
				<MyLabel>{plovanText("ui:points_c54a061dfc", "points")}</MyLabel>
			</View>
			{stats.map((stat) => {
				const points = pet[battleStatToTrainingPointsField[stat]];
				return points ? (
					<StatChip key={stat} stat={stat} points={points} />
				) : null;
			})}
		</Touchable>
	);
}
