/**
 * Adds the settings screens' routes to the navigation module's route table; of these, Meme alone
 * takes a parameter.
 */
declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		Settings: undefined;
		ExtraSettings: undefined;
		LanguageSettings: undefined;
		PushNotifSettings: undefined;
		SetNotifReminder: undefined;
		ReleaseNotesModal: undefined;
		Credits: undefined;
		Meme: { petId: string };
		Debug: undefined;
		DevSandbox: undefined;
	}
}

export {};
