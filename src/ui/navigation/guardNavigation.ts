import type { NavigationAction } from "@react-navigation/native";

interface ScreenNavigation {
	isFocused: () => boolean;
	addListener: (event: "blur", listener: () => void) => () => void;
}

const navigatingCalls = new Set([
	"dispatch",
	"goBack",
	"jumpTo",
	"navigate",
	"pop",
	"popTo",
	"popToTop",
	"push",
	"replace",
	"reset",
]);

/** What a call does and where it leads, without its parameters. */
function describeCall(name: string, target: unknown): string {
	if (typeof target !== "object" || !target) return `${name} ${target ?? ""}`;
	const { type, payload = target } = target as Partial<NavigationAction>;
	return `${name} ${type} ${(payload as { name?: string }).name}`;
}

function guard(screen: ScreenNavigation): object {
	// The first call of a press takes the focus away, and its later calls must
	// still pass. The press is over with its tick, or once React has drawn.
	const callsOfPress = new Set<string>();
	function beginPress() {
		const end = () => {
			callsOfPress.clear();
			stopListening();
		};
		const stopListening = screen.addListener("blur", end);
		Promise.resolve().then(end);
	}
	function mayNavigate(call: string): boolean {
		// A busy phone delivers both taps of a double tap in one tick.
		if (callsOfPress.has(call)) return false;
		if (callsOfPress.size === 0) {
			if (!screen.isFocused()) return false;
			beginPress();
		}
		callsOfPress.add(call);
		return true;
	}
	return Object.fromEntries(
		Object.entries(screen).map(([name, member]) => [
			name,
			navigatingCalls.has(name)
				? (...args: unknown[]) => {
						if (mayNavigate(describeCall(name, args[0]))) member(...args);
					}
				: member,
		]),
	);
}

const guarded = new WeakMap<object, object>();

/**
 * A screen's navigation whose navigating calls do nothing while the screen isn't
 * focused. All components of a screen get the same object.
 */
export function guardNavigation<Navigation extends ScreenNavigation>(
	screen: Navigation,
): Navigation {
	if (!guarded.has(screen)) {
		const navigation = guard(screen);
		// One that is handed down as a context needs no second guard.
		guarded.set(screen, navigation).set(navigation, navigation);
	}
	return guarded.get(screen) as Navigation;
}
