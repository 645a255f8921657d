/*
 * Wraps its children in a gesture area and draws a particle generator after them in the same view.
 * One useCuddle call supplies both the gesture and the finger values, so touch and particles stay
 * in step.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { CuddleParticleGenerator } from "#/components/pet/cuddle/CuddleParticleGenerator";
import { useCuddle } from "#/components/pet/cuddle/useCuddle";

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
