import type { ReactElement } from "react";
import { ErrorBoundary } from "./ErrorBoundary";

interface ScreenLayoutProps {
	children: ReactElement;
	route: { name: string };
	navigation: { canGoBack(): boolean; popToTop?(): void };
}

/** Every navigator draws its screens in this layout, so that a crash takes one screen alone. */
export function screenErrorLayout({
	children,
	route,
	navigation,
}: ScreenLayoutProps) {
	return (
		<ErrorBoundary
			screen={route.name}
			goHome={
				navigation.canGoBack() ? () => navigation.popToTop?.() : undefined
			}
		>
			{children}
		</ErrorBoundary>
	);
}
