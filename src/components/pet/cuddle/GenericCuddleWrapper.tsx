import type { ReactNode } from "react";
import { View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { CuddleParticleGenerator } from "./CuddleParticleGenerator";
import { useCuddle } from "./useCuddle";

/** Makes any drawing purr and send up hearts under a finger. */
export function GenericCuddleWrapper({ children }: { children: ReactNode }) {
	const { gesture, finger } = useCuddle();
	return (
		<GestureDetector gesture={gesture}>
			<View collapsable={false}>
				{children}
				<CuddleParticleGenerator {...finger} />
			</View>
		</GestureDetector>
	);
}
