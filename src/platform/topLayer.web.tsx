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

/** A browser's modal keeps the reader inside. */
export const UnderTopLayers = (props: { children: ReactNode }) =>
	props.children;
