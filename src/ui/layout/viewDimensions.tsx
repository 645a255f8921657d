import { type ReactNode, useEffect, useRef } from "react";
import { Dimensions, useWindowDimensions, View } from "react-native";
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

const keep = ({ width, height }: ViewLayout) =>
	layoutStore.setState({ width, height });

/** Those that are mounted, covered ones too. */
const pages = new Set<View>();

/** A browser tells a covered page's new size only once it is back in front, and under a battle lies none. */
function measureAnew(): void {
	const [page] = pages;
	if (page) page.measure((_x, _y, width, height) => keep({ width, height }));
	else keep({ width: 0, height: 0 });
}

if (isAndroid) Dimensions.addEventListener("change", measureAnew);

/** Fills its parent and measures it for `useViewDimensions`. */
export function UpdateViewDimensions(props: { children?: ReactNode }) {
	const frame = useRef<View>(null);
	useEffect(() => {
		const page = frame.current;
		if (!page) return;
		pages.add(page);
		return () => void pages.delete(page);
	}, []);
	return (
		<View
			ref={frame}
			style={{ flex: 1 }}
			onLayout={
				isAndroid ? ({ nativeEvent }) => keep(nativeEvent.layout) : undefined
			}
		>
			{props.children}
		</View>
	);
}
