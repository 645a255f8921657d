/**
 * Adds two routes without parameters to `DeclaredRoutes`; the empty export makes the block below
 * extend that module instead of declaring it anew.
 */
export {};

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		Plovan: undefined;
		CreatePlovan: undefined;
	}
}
