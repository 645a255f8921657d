import { FlashList } from "@shopify/flash-list";
import { useMemo, useState } from "react";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import type { Skill } from "#/game/battle/skills/skill";
import { useLatest } from "#/ui/hooks/useLatest";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { cardOf, isInMoveset } from "../moveset";
import { canAffordNextStep } from "./cardSteps";
import { MoveCell } from "./MoveCell";
import { listedMoves, moveGridColumns } from "./movePool";

const viewabilityConfig = { minimumViewTime: 100 };

export function MoveGrid(props: {
	pet: Pet;
	others: boolean;
	onPress: (skillId: SkillId) => void;
	onLongPress: (skillId: SkillId) => void;
}) {
	const { pet, others } = props;
	const { width } = useViewDimensions();
	const columns = moveGridColumns(width);
	const padding = useBottomListPadding();
	const listed = useMemo(() => listedMoves(pet, others), [pet, others]);
	const onPress = useLatest(props.onPress);
	const onLongPress = useLatest(props.onLongPress);

	// Places, not skills: a card that is unlocked moves up without any scrolling.
	const [inSight, setInSight] = useState<(number | null)[]>([]);
	const onViewable = useLatest(
		(change: { viewableItems: { index: number | null }[] }) =>
			setInSight(change.viewableItems.map(({ index }) => index)),
	);

	return (
		<FlashList<Skill>
			key={`${width} ${others}`}
			data={listed}
			numColumns={columns}
			keyExtractor={({ id }) => String(id)}
			contentContainerStyle={padding}
			maintainVisibleContentPosition={{ disabled: true }}
			viewabilityConfig={viewabilityConfig}
			onViewableItemsChanged={onViewable}
			renderItem={({ item: skill, index }) => {
				const card = cardOf(pet, skill.id);
				return (
					<MoveCell
						{...card}
						width={width / columns}
						unlocked={Boolean(pet.skillUnlockMap?.[skill.id])}
						isInMoveset={isInMoveset(pet, skill.id)}
						affordable={canAffordNextStep(pet, skill)}
						outOfSight={Boolean(card.golden) && !inSight.includes(index)}
						onPress={onPress}
						onLongPress={onLongPress}
					/>
				);
			}}
		/>
	);
}
