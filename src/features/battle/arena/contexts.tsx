import {
	createContext,
	type Dispatch,
	type ReactNode,
	type SetStateAction,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import type {
	BattleScreenState,
	ShownDisplay,
} from "#/game/battle/engine/playback";
import type { BattlePet, PlayerId } from "#/game/battle/engine/records";
import { useLatest } from "#/ui/hooks/useLatest";

const BattleStateContext = createContext<BattleScreenState | null>(null);

export function BattleStateProvider(props: {
	state: BattleScreenState;
	children?: ReactNode;
}) {
	const { bs, hpUpdateMap, effectsUpdateMap, statsUpdateMap } = props.state;
	const state = useMemo(
		() => ({ bs, hpUpdateMap, effectsUpdateMap, statsUpdateMap }),
		[bs, hpUpdateMap, effectsUpdateMap, statsUpdateMap],
	);
	return (
		<BattleStateContext value={state}>{props.children}</BattleStateContext>
	);
}

export function useBattleStateContext(): BattleScreenState {
	const state = useContext(BattleStateContext);
	if (!state) {
		throw new Error("useBattleStateContext must be used within a provider");
	}
	return state;
}

/** What a side's pet has at this moment of the playback. */
export function useShownPet(pet: BattlePet, playerId: PlayerId) {
	const { hpUpdateMap, effectsUpdateMap } = useBattleStateContext();
	const effects = effectsUpdateMap[playerId] ?? pet.effects;
	return {
		hp: Math.max(hpUpdateMap[playerId] ?? pet.state.hp, 0),
		namedEffects: effects.filter((effect) => effect.type === "named-effect"),
	};
}

interface DisplayList {
	battleDisplay: ShownDisplay[];
	setBattleDisplay: Dispatch<SetStateAction<ShownDisplay[]>>;
}

const BattleDisplayContext = createContext<DisplayList>({
	battleDisplay: [],
	setBattleDisplay() {},
});

export function BattleDisplayProvider({
	battleDisplay,
	setBattleDisplay,
	children,
}: DisplayList & { children?: ReactNode }) {
	const list = useMemo(
		() => ({ battleDisplay, setBattleDisplay }),
		[battleDisplay, setBattleDisplay],
	);
	return <BattleDisplayContext value={list}>{children}</BattleDisplayContext>;
}

export const useBattleDisplayContext = () => useContext(BattleDisplayContext);

/** Takes a record off the list, for the view that has played it. */
export function useRemoveRecord() {
	const { setBattleDisplay } = useBattleDisplayContext();
	return useLatest((id: string) =>
		setBattleDisplay((list) => list.filter((record) => record.id !== id)),
	);
}

/**
 * Hands over each record once, as it arrives. A slow phone draws several of
 * them at once, and a blow among them must still be seen to land.
 */
export function useNewRecords(handle: (record: ShownDisplay) => void) {
	const { battleDisplay } = useBattleDisplayContext();
	const [handled] = useState(() => new WeakSet(battleDisplay.slice(0, -1)));
	const handleLatest = useLatest(handle);
	useEffect(() => {
		const last = battleDisplay.findLastIndex((record) => handled.has(record));
		for (const record of battleDisplay.slice(last + 1)) {
			handled.add(record);
			handleLatest(record);
		}
	}, [battleDisplay, handled, handleLatest]);
}
