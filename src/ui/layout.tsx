import { type ReactNode, useEffect, useRef, useState } from "react";
import { Keyboard, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { create } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { isAndroid } from "#/platform/build";

type ViewLayout = { width: number; height: number };

type ViewLayoutState = ViewLayout & {
	set: (layout: Partial<ViewLayout>) => void;
};

const layoutStore = create<ViewLayoutState>((set) => ({
	width: 0,
	height: 0,
	set: (layout) => set(layout),
}));

/** The size that the last full-screen page was laid out in. */
export const useViewLayoutStore = Object.assign(function useViewLayoutStore<
	Picked = ViewLayoutState,
>(
	pick: (state: ViewLayoutState) => Picked = (state) =>
		state as unknown as Picked,
): Picked {
	return layoutStore(useShallow(pick));
}, layoutStore);

/** The size a screen can really use: the window may hide parts of itself on Android. */
export function useViewDimensions(): ViewLayout {
	const { width, height } = useWindowDimensions();
	const measured = useViewLayoutStore((state) => ({
		width: state.width,
		height: state.height,
	}));
	return isAndroid && measured.width !== 0 ? measured : { width, height };
}

/** Fills its parent and measures it for `useViewDimensions`. */
export function UpdateViewDimensions(props: { children?: ReactNode }) {
	return (
		<View
			style={{ flex: 1 }}
			onLayout={
				isAndroid
					? ({ nativeEvent: { layout } }) =>
							layoutStore.setState({
								width: layout.width,
								height: layout.height,
							})
					: undefined
			}
		>
			{props.children}
		</View>
	);
}

/** The side of the round menu, done and close buttons. */
export const menuIconSize = 60;

/** Where the round buttons stand: x from the left edge, y from the bottom. */
export function useMenuButtonPoint(): { x: number; y: number } {
	const { width } = useWindowDimensions();
	const { bottom } = useSafeAreaInsets();
	return { x: width / 2 - menuIconSize / 2, y: bottom || 20 };
}

/** Lets the last row of a list scroll out from under the round button. */
export function useBottomListPadding(): { paddingBottom: number } {
	const { bottom } = useSafeAreaInsets();
	return { paddingBottom: (bottom || 20) + 70 + (isAndroid ? 20 : 0) };
}

export function useIsKeyboardOpen(): boolean {
	const [isOpen, setIsOpen] = useState(false);
	useEffect(() => {
		const listeners = [
			Keyboard.addListener("keyboardDidShow", () => setIsOpen(true)),
			Keyboard.addListener("keyboardDidHide", () => setIsOpen(false)),
		];
		return () => {
			for (const listener of listeners) listener.remove();
		};
	}, []);
	return isOpen;
}

/** The value of the drawing before this one; nothing at the first. */
export function usePrevious<Value>(value: Value): Value | undefined {
	const previous = useRef<Value>(undefined);
	useEffect(() => {
		previous.current = value;
	});
	return previous.current;
}

export { useNavigation as useNav } from "./navigation";
