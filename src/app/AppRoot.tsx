import { Suspense } from "react";
import { useMainStore } from "#/state/main";
import { useSyncStore } from "#/state/sync";
import { fetchHome, HomeScreen } from "./HomeScreen";
import { loadCode, useCode } from "./lazyCode";
import { SplashImage } from "./SplashImage";

// Loaded on demand: most starts need neither onboarding nor a gate.
const loadGates = () => import("./gates/screens");
const loadOnboarding = () => import("./OnboardingStack");

function Onboarding() {
	const { OnboardingStack } = useCode(loadOnboarding);
	return <OnboardingStack />;
}

function Gate({ outdated }: { outdated: boolean }) {
	const { LockedStack, OutdatedScreen } = useCode(loadGates);
	return outdated ? <OutdatedScreen /> : <LockedStack />;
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
	const isGated = outdated || locked;
	if (isPlayer && !isGated) return <HomeScreen />;
	return (
		<Suspense fallback={<SplashImage />}>
			{isGated ? <Gate outdated={outdated} /> : <Onboarding />}
		</Suspense>
	);
}
