import type { ReactNode } from "react";
import { Modal } from "react-native";

export function TopLayer({ children }: { children: ReactNode }) {
	return <Modal transparent>{children}</Modal>;
}
