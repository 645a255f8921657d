declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		NimbrelId: undefined;
		/** With `loadBackup` it only finds an account, and makes none. */
		AppleLogin: { loadBackup?: boolean } | undefined;
		SetUsername: undefined;
		WebPetImporter: undefined;
	}
}

export {};
