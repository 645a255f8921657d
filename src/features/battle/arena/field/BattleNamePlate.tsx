import { memo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	interpolate,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { PetElement } from "#/data/elements";
import type { BattlePet, PlayerId } from "#/game/battle/engine/records";
import { hpShare } from "#/game/battle/engine/rules";
import { getPetDisplayName, plovanText, usePlovanLanguage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Pointer } from "#/ui/motion/Pointer";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { useNewRecords, useShownPet } from "../contexts";
import {
	SvgGoldenBattleCrown,
	SvgNamePlate,
	SvgReverseNamePlate,
} from "../plateDrawings";
import { SlideIn } from "../SlideIn";
import { isCrowned, vitalsOf } from "../vitals";
import { BattleHpBar } from "./BattleHpBar";
import { BattleTutCard } from "./BattleTutCard";
import { bigShake, isBoostedHitOn, onImpactOf } from "./usePetMotionAtom";

const plateColors: Record<PetElement, string> = {
	[PetElement.Water]: "#417ACE",
	[PetElement.Metal]: "#866FC6",
	[PetElement.Earth]: "#D08E0F",
	[PetElement.Wood]: "#27B78C",
	[PetElement.Fire]: "#CE566C",
};

const JOLT = 3;

/** Every change of hp jolts the plate outward; a boosted hit rattles it. */
function useShake(playerId: PlayerId, outward: number) {
	const jolt = useSharedValue(0);
	const rattle = useSharedValue(0);
	useNewRecords((record) => {
		if (isBoostedHitOn(record, playerId)) {
			rattle.value = 0;
			rattle.value = onImpactOf(record);
		} else if (
			record.hpUpdate?.some((update) => update.playerId === playerId)
		) {
			jolt.value = 0;
			jolt.value = withTiming(1, { duration: 100, easing: Easing.ease });
		}
	});
	return useAnimatedStyle(() => {
		const small = interpolate(jolt.value, [0, 0.5, 1], [0, JOLT, 0]);
		const big = interpolate(
			rattle.value,
			[0, 0.2, 0.4, 0.5, 0.6, 0.8, 1],
			[0, 1, 0, 1, 0, 1, 0],
		);
		return {
			transform: [{ translateX: outward * (small + (big * bigShake) / 2) }],
		};
	});
}

interface PlateProps {
	pet: BattlePet;
	reverse?: boolean;
	navigation: PlovanNavigation;
}

export function BattleNamePlate({
	playerId,
	showTutPointer,
	...plate
}: PlateProps & { playerId: PlayerId; showTutPointer?: boolean }) {
	const { pet, reverse } = plate;
	const shake = useShake(playerId, reverse ? 1 : -1);
	const { hp } = useShownPet(pet, playerId);
	return (
		<Animated.View style={shake}>
			<SlideIn key={pet.values.id} from={reverse ? "right" : "left"}>
				<Plate {...plate} hp={hp} />
			</SlideIn>
			{showTutPointer && <PlateHint pet={pet} />}
		</Animated.View>
	);
}

const Plate = memo(function Plate(props: PlateProps & { hp: number }) {
	usePlovanLanguage();
	const { pet, reverse, navigation, hp } = props;
	const { values } = pet;
	const vitals = vitalsOf(values, hp);
	const Drawing = reverse ? SvgReverseNamePlate : SvgNamePlate;
	return (
		<Touchable
			onPress={() => navigation.navigate("PetBattleInfoModal", { values })}
		>
			<View style={StyleSheet.absoluteFill}>
				<Drawing color={plateColors[values.primaryElement]} />
			</View>
			{/* Said in whole words. */}
			<View
				collapsable={false}
				role="img"
				aria-label={
					reverse
						? plovanText("ui:foe_2417d970ac", "Foe {{name}}", {
								name: vitals.spoken,
							})
						: vitals.spoken
				}
				style={reverse ? styles.enemyContent : styles.content}
			>
				<View style={styles.firstLine}>
					<MyText
						white
						fs={14}
						numberOfLines={1}
						adjustsFontSizeToFit
						style={styles.name}
					>
						{vitals.name}
					</MyText>
					<MyText white fs={12}>
						{vitals.level}
					</MyText>
				</View>
				<BattleHpBar
					startingPercent={hpShare(pet)}
					percent={hp / values.totalHp}
				/>
				<MyText white fs={12} style={reverse && styles.atEnd}>
					{vitals.hp}
				</MyText>
			</View>
			{isCrowned(pet) && (
				<View
					testID="crown"
					pointerEvents="none"
					style={[styles.crown, reverse ? { right: 10 } : { left: 10 }]}
				>
					<SvgGoldenBattleCrown size={40} />
				</View>
			)}
		</Touchable>
	);
});

function PlateHint({ pet }: { pet: BattlePet }) {
	return (
		<View pointerEvents="none" style={styles.hint}>
			<Pointer size={50} reverse style={styles.pointer} />
			<BattleTutCard
				title={plovanText("ui:pet_info_59c773d840", "Pet info")}
				description={plovanText(
					"ui:battle.tapPetNameForStats",
					"Tap on {{name}}'s name to view their stats.",
					{ name: getPetDisplayName(pet.values) },
				)}
				style={styles.hintCard}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	content: { marginLeft: 12, marginRight: "15%", paddingVertical: 4 },
	enemyContent: { marginLeft: "18%", marginRight: 12, paddingVertical: 4 },
	firstLine: { alignItems: "baseline", flexDirection: "row", gap: 4 },
	name: { flex: 1 },
	atEnd: { textAlign: "right" },
	crown: { position: "absolute", top: -30 },
	hint: { position: "absolute", top: 100, width: "100%" },
	pointer: { position: "relative" },
	hintCard: { marginTop: 8, maxWidth: 200 },
});
