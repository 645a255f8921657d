import { useState } from "react";
import {
	DisplayType,
	type TimedDisplay,
} from "#/game/battle/engine/displayRecords";
import { LaggingHpBar } from "../../HpBar";
import { useNewRecords, useRemoveRecord } from "../contexts";

/** A hit shortens the bar at once; the pale rest follows when the move is over. */
export function BattleHpBar(props: {
	startingPercent: number;
	percent: number;
}) {
	const [catchUp, setCatchUp] = useState<TimedDisplay>();
	useNewRecords((record) => {
		if (record.display.type === DisplayType.laggingHpBar) setCatchUp(record);
	});
	return (
		<LaggingHpBar {...props} catchUp={catchUp} onCaughtUp={useRemoveRecord()} />
	);
}
