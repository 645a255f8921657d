import { lazy, Suspense } from "react";
import { useMainStore } from "#/state/main";
import { useSyncStore } from "#/sync/store";
import { HomeScreen } from "./HomeScreen";
import { NotBuiltYet } from "./NotBuiltYet";
import { SplashImage } from "./SplashImage";

// Most starts don't need it.
const OnboardingStack = lazy(async () => ({
	default: (await import("./OnboardingStack")).OnboardingStack,
}));

/** Which of its four faces the game shows. */
export function AppRoot() {
	const outdated = useSyncStore((sync) => sync.outdated !== null);
	const locked = useSyncStore((sync) => sync.lock !== null);
	// Species 0 is a starter, too.
	const hasStarter = useMainStore(
		({ starterId }) => typeof starterId === "number",
	);
	if (outdated) return <NotBuiltYet name="Outdated" />;
	if (locked) return <NotBuiltYet name="Locked" />;
	if (hasStarter) return <HomeScreen />;
	return (
		<Suspense fallback={<SplashImage />}>
			<OnboardingStack />
		</Suspense>
	);
}
