/**
 * Adds the `TutCard` route to the navigation module's `DeclaredRoutes`; `undefined` means that it
 * takes no params.
 */
declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		TutCard: undefined;
	}
}

/**
 * Makes this a module, so that the block above extends the navigation module's types and does not
 * replace them.
 */
export {};
