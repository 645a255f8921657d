import { Suspense } from "react";
import { useMainStore } from "#/state/main";
import { useSyncStore } from "#/state/sync";
import { fetchHome, HomeScreen } from "./HomeScreen";
import { loadCode, useCode } from "./lazyCode";
import { NotBuiltYet } from "./NotBuiltYet";
import { SplashImage } from "./SplashImage";

// Loaded on demand: most starts don't need onboarding.
const loadOnboarding = () => import("./OnboardingStack");

function Onboarding() {
	const { OnboardingStack } = useCode(loadOnboarding);
	return <OnboardingStack />;
}

// Species 0 is a starter, too.
const hasStarter = ({ starterId }: { starterId: unknown }) =>
	typeof starterId === "number";

/** Fetches the code of the screen to come, while the rest gets ready. */
export const fetchFirstScreen = (): Promise<unknown> =>
	hasStarter(useMainStore.getState()) ? fetchHome() : loadCode(loadOnboarding);

/** The root switch: which part of the app is shown. */
export function AppRoot() {
	const outdated = useSyncStore((sync) => sync.outdated !== null);
	const locked = useSyncStore((sync) => sync.lock !== null);
	const isPlayer = useMainStore(hasStarter);
	if (outdated) return <NotBuiltYet name="Outdated" />;
	if (locked) return <NotBuiltYet name="Locked" />;
	if (isPlayer) return <HomeScreen />;
	return (
		<Suspense fallback={<SplashImage />}>
			<Onboarding />
		</Suspense>
	);
}
