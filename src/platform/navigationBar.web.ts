import { record } from "./recordings";

export function hideNavigationBar(): void {
	record("navigationBar", "hidden");
}

export function showNavigationBar(): void {
	record("navigationBar", "visible");
}
