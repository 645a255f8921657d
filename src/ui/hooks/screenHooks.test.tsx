/*
 * Tests the navigation, press, timer and leave-guard hooks inside a real navigation container,
 * since their behaviour depends on whether their screen has focus. `renderOnScreen` mounts a hook
 * on the top screen and returns helpers to cover that screen, go back, redraw it and read the open
 * routes. Time is faked, so tests move it with `wait`, while `tick` runs an action and lets React
 * settle.
 */
import {
	createNavigationContainerRef,
	NavigationContainer,
	StackActions,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react";
import { memo } from "react";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { type PlovanNavigation, useNavigation } from "../navigation/navigation";
import { useLeaveGuard } from "../navigation/useLeaveGuard";
import { useInterval, usePendingStep, useTimeout, useTimers } from "./timers";
import { usePressOnce } from "./usePressOnce";

const Stack = createNativeStackNavigator();
const Empty = () => null;
const Probe = memo(({ useHook }: { useHook: () => void }) => {
	useHook();
	return null;
});

/** Runs a hook on "Settings", the top one of three open screens. */
function renderOnScreen<Result, Props = undefined>(
	useHook: (props: Props) => Result,
	firstProps?: Props,
) {
	const root = createNavigationContainerRef<Record<string, undefined>>();
	// Refilled at each render of the probe. A test that reads `hook.current` early keeps the
	// result of that render, which is how stale handles are tried out.
	const hook = { current: undefined as Result };
	// "Plovan" and "AvatarMenu" lie below, so that going back from "Settings" has somewhere to
	// land.
	const routes = ["Plovan", "AvatarMenu", "Settings"].map((name) => ({ name }));
	const app = (props: Props) => (
		<NavigationContainer ref={root} initialState={{ routes }}>
			<Stack.Navigator screenOptions={{ headerShown: false }}>
				{["Plovan", "AvatarMenu", "Credits", "Debug"].map((name) => (
					<Stack.Screen key={name} name={name} component={Empty} />
				))}
				<Stack.Screen name="Settings">
					{() => (
						<Probe
							useHook={() => {
								hook.current = useHook(props);
							}}
						/>
					)}
				</Stack.Screen>
			</Stack.Navigator>
		</NavigationContainer>
	);
	const { rerender } = render(app(firstProps as Props));
	return {
		hook,
		redraw: (props: Props) => rerender(app(props)),
		cover: () => tick(() => root.navigate("Credits")),
		back: () => tick(() => root.goBack()),
		/** The routes over the first screen. */
		stack: () =>
			root
				.getRootState()
				?.routes.slice(1)
				.map(({ name }) => name)
				.join(" "),
	};
}

/**
 * `void` drops the result of `run`, so a promise it returns isn't awaited. An action that waits on
 * the fake clock would otherwise block here before `wait` could move the time.
 */
const tick = (run: () => unknown) => act(async () => void run());
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe("navigating", () => {
	// Three moves in one press: all must go through, although the first already closes the screen
	// they come from.
	const backAndOn = (navigation: PlovanNavigation) => {
		navigation.goBack();
		navigation.navigate("Credits");
		navigation.push("Debug");
	};
	test.each<[string, (navigation: PlovanNavigation) => void, string]>([
		["goes back", (it) => it.goBack(), "AvatarMenu"],
		["opens", (it) => it.push("Credits"), "AvatarMenu Settings Credits"],
		[
			"dispatches twice",
			(it) => {
				it.dispatch(StackActions.push("Credits"));
				it.dispatch(StackActions.push("Debug"));
			},
			"AvatarMenu Settings Credits Debug",
		],
		["goes back and on", backAndOn, "AvatarMenu Credits Debug"],
	])("a press that %s acts whole, and once", async (_, press, stack) => {
		const screen = renderOnScreen(() => useNavigation());
		const navigation = screen.hook.current;
		// Two presses before React can draw again, like a fast double tap; the second must add
		// nothing.
		await tick(() => [press(navigation), press(navigation)]);
		expect(screen.stack()).toBe(stack);
		// By now "Settings" is closed or covered, so a late press through the old handle must
		// leave the stack alone.
		await tick(() => press(navigation));
		expect(screen.stack()).toBe(stack);
	});

	test("a covered screen navigates only where it says so, or once it is back", async () => {
		const screen = renderOnScreen(() => ({
			usual: useNavigation(),
			covered: useNavigation({ whileCovered: true }),
		}));
		const { usual, covered } = screen.hook.current;
		await tick(() => usual.push("Credits"));
		await tick(() => usual.push("Debug"));
		expect(screen.stack()).toBe("AvatarMenu Settings Credits");
		await tick(() => covered.goBack());
		await tick(() => usual.push("Credits"));
		expect(screen.stack()).toBe("AvatarMenu Settings Credits");
		screen.redraw(undefined);
		// The navigation object keeps its identity over a redraw, so it can stand in dependency
		// lists.
		expect(screen.hook.current.usual).toBe(usual);
	});
});

describe("a press that acts once", () => {
	test.each([
		["acts", () => {}, 1],
		["refuses", () => false, 3],
		["acts later", async () => {}, 1],
		["refuses later", async () => false, 2],
	])("and %s", async (_, action, times) => {
		const spy = vi.fn(action);
		const press = renderOnScreen(() => usePressOnce(spy)).hook.current;
		// Two presses at once and a third after settling. A plain `false` releases at once, so all
		// 3 run. A promised `false` is still pending at the second press, so 2 run. Other results
		// keep the lock, so 1 runs.
		await tick(() => [press(), press()]);
		await tick(press);
		expect(spy).toHaveBeenCalledTimes(times);
	});

	test("can be pressed again after it threw", () => {
		const action = vi.fn().mockImplementationOnce(() => {
			throw new Error("No");
		});
		const press = renderOnScreen(() => usePressOnce(action)).hook.current;
		expect(press).toThrow("No");
		press();
		expect(action).toHaveBeenCalledTimes(2);
	});

	test("is released by the player's return, but not while it is still running", async () => {
		const action = vi.fn(() => new Promise((done) => setTimeout(done, 100)));
		const screen = renderOnScreen(() =>
			usePressOnce(action, { releaseOnFocus: true }),
		);
		const press = () => tick(screen.hook.current);
		await screen.cover();
		// A press on a covered screen is dropped and must not use up the one allowed.
		await press();
		expect(action).not.toHaveBeenCalled();
		await screen.back();
		await press();
		await screen.cover();
		await screen.back();
		// The player has returned, but the 100 ms action is still running, so the lock holds. Once
		// it ends, the next press works without another return.
		await press();
		expect(action).toHaveBeenCalledOnce();
		await wait(100);
		await press();
		expect(action).toHaveBeenCalledTimes(2);
	});
});

describe("timers", () => {
	test("rest under another screen with the time they have left", async () => {
		const [once, often, anyway] = [vi.fn(), vi.fn(), vi.fn()];
		const screen = renderOnScreen(() => {
			useTimeout(once, 1000);
			useInterval(often, 400);
			useTimeout(anyway, 1000, { whileCovered: true });
		});
		const calls = () => [once, often, anyway].map((it) => it.mock.calls.length);
		await wait(600);
		await screen.cover();
		await wait(5000);
		// At 600 ms `often` has fired once, at 400, and has 200 ms left; `once` has 400 left. Both
		// freeze under the cover, while `anyway` fires at 1000.
		expect(calls()).toEqual([0, 1, 1]);
		await screen.back();
		await wait(399);
		// `often` fires 200 ms after the return and is next due at 600; `once` is still 1 ms short
		// of its 400.
		expect(calls()).toEqual([0, 2, 1]);
		await wait(1);
		expect(calls()).toEqual([1, 2, 1]);
	});

	test("end with the screen, also one that is started afterwards", async () => {
		const run = vi.fn();
		// `whileCovered` rules out that the timers are silent merely because the screen lost
		// focus.
		const screen = renderOnScreen(() => useTimers({ whileCovered: true }));
		screen.hook.current.every(100, run);
		await screen.back();
		screen.hook.current.after(100, run);
		await wait(1000);
		expect(run).not.toHaveBeenCalled();
	});

	test("call the newest callback, without starting anew for it", async () => {
		const [first, second] = [vi.fn(), vi.fn()];
		const screen = renderOnScreen((run) => useTimeout(run, 100), first);
		await wait(60);
		screen.redraw(second);
		// 60 + 40 makes the full 100 ms. Had the redraw started the delay anew, `second` would
		// still have 60 ms to go.
		await wait(40);
		expect(first).not.toHaveBeenCalled();
		expect(second).toHaveBeenCalledOnce();
	});

	test("only the latest pending step is taken, and none after a cancel", async () => {
		const step = renderOnScreen(() => usePendingStep()).hook.current;
		const taken: string[] = [];
		step.plan(() => taken.push("first"), 350);
		await wait(300);
		// Replaces the first step 50 ms before it was due; the second then gets its own full 350
		// ms.
		step.plan(() => taken.push("second"), 350);
		await wait(350);
		step.plan(() => taken.push("third"), 250);
		step.cancel();
		await wait(1000);
		expect(taken).toEqual(["second"]);
	});
});

describe("leaving with unsaved work", () => {
	// `setTimeout` hands its third argument to `resolve`, so the promise yields `answer` after 100
	// ms.
	const later = (answer: boolean) => () =>
		new Promise<boolean>((resolve) => setTimeout(resolve, 100, answer));

	test.each([
		[true, "AvatarMenu"],
		[false, "AvatarMenu Settings"],
	])("two backs ask once; the answer is %s", async (answer, stack) => {
		const mayLeave = vi.fn(later(answer));
		const screen = renderOnScreen(() => useLeaveGuard(true, mayLeave));
		await screen.back();
		// The second back comes while the first question is still open and must not ask again.
		await screen.back();
		await wait(100);
		expect(mayLeave).toHaveBeenCalledOnce();
		expect(screen.stack()).toBe(stack);
	});

	test("a late yes doesn't close a screen that has opened meanwhile", async () => {
		const screen = renderOnScreen(() => useLeaveGuard(true, later(true)));
		await screen.back();
		// Covers the screen while the answer is pending, so the yes arrives when another screen is
		// on top.
		await screen.cover();
		await wait(100);
		expect(screen.stack()).toBe("AvatarMenu Settings Credits");
	});

	test.each([
		["a plain yes", true],
		["a pass", false],
	])("with %s, a press leaves and goes on", async (_, answer) => {
		const screen = renderOnScreen(() => ({
			pass: useLeaveGuard(true, () => answer),
			navigation: useNavigation(),
		}));
		const { pass, navigation } = screen.hook.current;
		await tick(() => {
			// When the guard would refuse, the pass has to be taken right before leaving, in the
			// same tick; a plain yes needs none.
			if (!answer) pass();
			navigation.goBack();
			navigation.navigate("Credits");
		});
		expect(screen.stack()).toBe("AvatarMenu Credits");
	});

	test("a pass that wasn't used doesn't let later work be lost", async () => {
		const screen = renderOnScreen(() => useLeaveGuard(true, () => false));
		// Takes a pass without leaving. By the next back it has lapsed, so the guard is asked
		// again and its `false` keeps the screen open.
		await tick(screen.hook.current);
		await screen.back();
		expect(screen.stack()).toBe("AvatarMenu Settings");
	});
});
