declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		NimbrelId: undefined;
		AppleLogin: undefined;
		SetUsername: undefined;
		WebPetImporter: undefined;
	}
}

export {};
