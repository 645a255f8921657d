import { useMemo, useRef, useState } from "react";
import { Gesture, PointerType } from "react-native-gesture-handler";
import {
	Easing,
	useSharedValue,
	withSpring,
	withTiming,
} from "react-native-reanimated";
import type { GestureState } from "#/components/move/BigMoveCard";
import type { BattleMove } from "#/game/battle/engine/records";
import { isAndroid } from "#/platform/build";
import { useLatest } from "#/ui/hooks/useLatest";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import {
	type CardRow,
	cardAt,
	cardLeft,
	DROP_LINE,
	edgeOffsetOf,
	ROW_PADDING,
} from "./cardGeometry";

type Point = { x: number; y: number };

/** A card reports a press within this time of the touch that the gesture has dealt with. */
const AFTER_TOUCH_MS = 400;

const follow = (to: number) =>
	isAndroid
		? withSpring(to, { damping: 100, stiffness: 500, mass: 1 })
		: withTiming(to, { duration: 150, easing: Easing.linear });

export interface Hand {
	moves: readonly BattleMove[];
	activeMove: BattleMove | null;
	setActiveMove: (move: BattleMove | null) => void;
	onPlayMove: (move: BattleMove) => void;
}

/** Each state of the battle has its own records. A copied move can stand beside the pet's own. */
export const findCard = (
	moves: readonly BattleMove[],
	card: BattleMove | null,
): BattleMove | undefined =>
	moves.find(
		({ skillId, isCopycat }) =>
			skillId === card?.skillId && isCopycat === card.isCopycat,
	);

/** Picking a card up and playing it: by a drag over the line, by taps, or without a finger. */
export function useCardDrag(hand: Hand, row: CardRow, isEnabled: boolean) {
	const { moves } = hand;
	const [gestureState, setGestureState] = useState<GestureState>("default");
	const [justPlayed, setJustPlayed] = useState(false);
	const x = useSharedValue(0);
	const y = useSharedValue(0);
	// A flick is over before the next drawing, so the touch keeps its own notes.
	const touch = useRef({
		move: hand.activeMove,
		xOffset: 0,
		isOnTarget: false,
		isDown: false,
		beganOnCard: false,
		liftedAt: -Infinity,
	}).current;

	function select(move: BattleMove | null) {
		touch.move = move;
		hand.setActiveMove(move);
	}

	function pickUp(move: BattleMove | undefined, at: Point) {
		touch.move = hand.activeMove;
		if (move) select(move === findCard(moves, touch.move) ? null : move);
		touch.xOffset = edgeOffsetOf(at.x, row.width);
		x.value = at.x - touch.xOffset;
		y.value = at.y;
		setJustPlayed(false);
	}

	function play(move: BattleMove) {
		setJustPlayed(true);
		hand.onPlayMove(move);
	}

	const begin = useLatest((at: Point & { pointerType: PointerType }) => {
		// A browser's key press comes here too, with a place in its card, not in the row.
		if (at.pointerType === PointerType.KEY) return;
		const move = moves[cardAt(row, at.x, at.y)];
		Object.assign(touch, {
			isDown: true,
			isOnTarget: false,
			beganOnCard: !!move,
		});
		pickUp(move, at);
		setGestureState("press-in");
	});

	const drag = useLatest((at: Point) => {
		const isOnTarget = at.y < DROP_LINE;
		if (isOnTarget && !touch.isOnTarget) void tapFeedback({ subtle: true });
		touch.isOnTarget = isOnTarget;
		setGestureState(isOnTarget ? "on-target" : "dragging");
		const move = moves[cardAt(row, at.x, at.y)];
		if (move) select(move);
		x.value = follow(at.x - touch.xOffset);
		y.value = follow(at.y);
	});

	const lift = useLatest((at: Point, wasLetGo: boolean) => {
		if (!touch.isDown) return;
		Object.assign(touch, { isDown: false, liftedAt: performance.now() });
		const move = findCard(moves, touch.move);
		// A drag that the system takes away, for a call or a swipe of its own, plays nothing.
		const isDropped = wasLetGo && move && at.y < DROP_LINE;
		setGestureState(isDropped ? "disabled" : "noob");
		if (isDropped) play(move);
	});

	const gesture = useMemo(
		() =>
			Gesture.Pan()
				.runOnJS(true)
				.enabled(isEnabled)
				.maxPointers(1)
				.onBegin(begin)
				.onStart(drag)
				.onUpdate(drag)
				// A tap never starts the pan, so it never ends it either.
				.onFinalize(lift),
		[isEnabled, begin, drag, lift],
	);

	/** For keyboards and screen readers, whose press the gesture doesn't see. */
	function pressCard(index: number) {
		const isTouch =
			touch.isDown || performance.now() - touch.liftedAt < AFTER_TOUCH_MS;
		if (!isEnabled || (isTouch && touch.beganOnCard)) return;
		pickUp(moves[index], {
			x: cardLeft(row, index) + row.side / 2,
			y: ROW_PADDING,
		});
		setGestureState("noob");
	}

	return { gesture, gestureState, justPlayed, x, y, pressCard, play };
}
