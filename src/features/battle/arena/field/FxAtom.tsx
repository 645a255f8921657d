import { memo } from "react";
import { SpritesheetAnimation } from "#/components/move/SpritesheetAnimation";
import { SkillAnimationId } from "#/game/battle/animationIds";
import { type SkillAnimInfo, skillAnimInfoMap } from "#/game/battle/animations";
import { DisplayType } from "#/game/battle/engine/displayRecords";
import type { ShownDisplay } from "#/game/battle/engine/playback";
import { MY_ID, type PlayerId } from "#/game/battle/engine/records";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { sheetSourceOf } from "../../remoteSheets";
import { useBattleDisplayContext, useRemoveRecord } from "../contexts";

const LARGEST_UNIT = 150;

/** Plays the sheets that span both pets, or those that lie over the pet of one side. */
export function FxAtom(props: { displayRanged: boolean; playerId?: PlayerId }) {
	const { battleDisplay } = useBattleDisplayContext();
	const remove = useRemoveRecord();
	return battleDisplay.map((record) => {
		const { display } = record;
		if (display.type !== DisplayType.fx && display.type !== DisplayType.dmg) {
			return null;
		}
		if (props.playerId && record.playerId !== props.playerId) return null;
		const info = skillAnimInfoMap[display.animId ?? SkillAnimationId.HitSpark];
		return (
			info.isRanged === props.displayRanged && (
				<Sheet key={record.id} record={record} info={info} remove={remove} />
			)
		);
	});
}

const Sheet = memo(function Sheet(props: {
	record: ShownDisplay;
	info: SkillAnimInfo;
	remove: (id: string) => void;
}) {
	const { record, info, remove } = props;
	const { isRanged, left = 0, frameWidth = 400, frameHeight } = info;
	const { width } = useViewDimensions();
	const unit = Math.min(LARGEST_UNIT, isRanged ? width / 3 : frameWidth / 2);
	// Ranged sheets are drawn flying to the right.
	const flip = isRanged && record.playerId === MY_ID;
	return (
		<SpritesheetAnimation
			source={sheetSourceOf(info)}
			numFrames={info.numFrames}
			duration={info.duration || 500}
			boxWidth={isRanged ? 3 * unit : unit}
			boxHeight={frameHeight ? frameHeight / 2 : unit}
			top={info.top || (isRanged ? "30%" : 0)}
			left={flip ? -left : left}
			flip={flip}
			scale={info.scale}
			scaleX={info.scaleX}
			scaleY={info.scaleY}
			// A hit's record lasts as long as its number.
			onFinish={
				record.display.type === DisplayType.fx
					? () => remove(record.id)
					: undefined
			}
		/>
	);
});
