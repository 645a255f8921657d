/*
 * Feeds `BattleMoveTo` random points from the box: one to stand on, another after a first wait of
 * under a second, then a new one whenever the pet is done with the last.
 */
import { useState } from "react";
import { useTimeout } from "#/ui/hooks/timers";
import { boxToRandomPoint, type SpawnBox } from "#/ui/motion/spawnBox";
import { BattleMoveTo, type BattleMoveToProps } from "./BattleMoveTo";

/** Lets a pet wander from point to point within its band. */
export function BattleRandomMoveTo({
	box,
	...rest
}: Omit<BattleMoveToProps, "target" | "onNextPoint"> & { box: SpawnBox }) {
	const somewhere = () => boxToRandomPoint(box, rest.size);
	const [target, setTarget] = useState(somewhere);
	// Drawn once per mount, so a rerender keeps the wait, and pets that appear together set off at
	// different moments.
	const [firstWait] = useState(() => Math.random() * 1000);
	const walkOn = () => setTarget(somewhere());
	useTimeout(walkOn, firstWait);
	return <BattleMoveTo {...rest} target={target} onNextPoint={walkOn} />;
}
