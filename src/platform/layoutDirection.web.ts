export function forceLeftToRight(): void {
	document.documentElement.dir = "ltr";
}
