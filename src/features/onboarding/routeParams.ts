/** The screens before the player has a world: a stack of their own. */
export type OnboardingRoutes = {
	NewGameOrLogin: undefined;
	PickStarter: undefined;
	LoadBackup: { loadBackup: true };
	DevSandbox: undefined;
};
