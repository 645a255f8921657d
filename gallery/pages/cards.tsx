/*
 * Shows move cards and health bars in the states a battle or a collection can put them in. One
 * list of skills feeds both kinds of card, so the same moves can be compared large and small.
 */
import { View } from "react-native";
import { BigMoveCard } from "#/components/move/BigMoveCard";
import { SkillId } from "#/data/skillIds";
import { ChunkyCard } from "#/features/battle/ChunkyCard";
import { HpBar } from "#/features/battle/HpBar";
import { Row, Shelf } from "../shelf";

/**
 * The order matters, as `ChunkyCard` gets its state from the place: the first glows, those from
 * `CrystalBeam` on are upgraded, from `DragonBreath` on also golden, and the last two have
 * `noDragons` set.
 */
const ofEachElement = [
	SkillId.IceShatter,
	SkillId.IronClaw,
	SkillId.CrystalBeam,
	SkillId.DragonBreath,
	SkillId.Poke,
	SkillId.SkevStrike,
];

export default function Cards() {
	return (
		<>
			<Shelf name="BigMoveCard" note="Plain, then upgraded and golden">
				{[false, true].map((golden) => (
					<Row key={String(golden)}>
						{ofEachElement.map((skillId) => (
							<BigMoveCard
								key={skillId}
								move={{ skillId, golden, upgraded: golden }}
								style={{ margin: 40, marginTop: 40 }}
							/>
						))}
					</Row>
				))}
			</Shelf>
			<Shelf name="ChunkyCard">
				<Row>
					{ofEachElement.map((skillId, i) => (
						<View key={skillId} style={{ margin: 30 }}>
							<ChunkyCard
								move={{ skillId, golden: i > 2, upgraded: i > 1 }}
								size={150}
								noDragons={i > 3}
								isGlowing={i === 0}
							/>
						</View>
					))}
				</Row>
			</Shelf>
			<Shelf name="HpBar">
				{[1, 0.5, 0.1].map((percent) => (
					<HpBar key={percent} percent={percent} />
				))}
			</Shelf>
		</>
	);
}
