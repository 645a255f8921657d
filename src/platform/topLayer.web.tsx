import type { ReactNode } from "react";
import { Modal } from "react-native";
import type { TopLayerProps } from "./topLayer";

export type { TopLayerProps };

export function TopLayer({ children, onEscape }: TopLayerProps) {
	return (
		<Modal transparent onRequestClose={onEscape}>
			{children}
		</Modal>
	);
}

/** A browser's modal keeps the reader inside by itself. */
export function UnderTopLayers({ children }: { children: ReactNode }) {
	return <>{children}</>;
}
