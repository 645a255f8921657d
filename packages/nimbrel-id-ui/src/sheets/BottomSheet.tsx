/*
 * Slides a panel with its children up over a dimmed backdrop, and keeps them mounted until they
 * have slid out. `visible` is the caller's wish, `shown` whether the modal is mounted; they differ
 * while the panel leaves. Opening passes through layout: the modal mounts with an invisible panel,
 * `measure` learns its height, and only then does the effect start the slide.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import {
	Animated,
	Easing,
	type LayoutChangeEvent,
	Modal,
	Pressable,
	StyleSheet,
	View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useSystemBack } from "../host";
import { colors, contentColumn, radii, scrim, space } from "../tokens";
import { useIdentityTranslation } from "../translator";
import { nativeDriver } from "./nativeDriver";
import { SheetToast } from "./ToastLayer";

/**
 * Critical damping would be 2 * sqrt(500 * 1), about 44.7, so 45 brings the panel to rest without
 * overshooting, which would lift its lower edge off the screen's.
 */
const slideIn = (backdrop: Animated.Value, offset: Animated.Value) =>
	Animated.parallel([
		Animated.timing(backdrop, {
			...nativeDriver,
			toValue: 1,
			duration: 240,
			easing: Easing.out(Easing.cubic),
		}),
		Animated.spring(offset, {
			...nativeDriver,
			toValue: 0,
			stiffness: 500,
			damping: 45,
			mass: 1,
			restDisplacementThreshold: 0.5,
			restSpeedThreshold: 0.5,
		}),
	]);

/**
 * Moving down by its own height puts the panel just below the screen. Both timings share one
 * curve, so backdrop and panel arrive together.
 */
function slideOut(
	backdrop: Animated.Value,
	offset: Animated.Value,
	height: number,
) {
	const curve = {
		...nativeDriver,
		duration: 200,
		easing: Easing.bezier(0.4, 0, 1, 1),
	};
	return Animated.parallel([
		Animated.timing(backdrop, { ...curve, toValue: 0 }),
		Animated.timing(offset, { ...curve, toValue: height }),
	]);
}

export function BottomSheet({
	visible,
	onClose,
	onShownChange,
	children,
}: {
	visible: boolean;
	/** The player asks to close it; the caller decides. */
	onClose(): void;
	/** Told whether the sheet's layer is on screen, which it still is while sliding out. */
	onShownChange?(shown: boolean): void;
	children?: ReactNode;
}) {
	const { t } = useIdentityTranslation();
	const insets = useSafeAreaInsets();
	const [shown, setShown] = useState(visible);
	// Undefined until this opening's first layout; meanwhile the panel is transparent and no slide
	// starts.
	const [height, setHeight] = useState<number>();
	// Kept in state so that both values outlive renders: a sheet called back halfway goes on from
	// where it stands.
	const [backdrop] = useState(() => new Animated.Value(0));
	const [offset] = useState(() => new Animated.Value(0));

	// Reads the newest `onShownChange` without depending on it, so a new callback alone causes no
	// report.
	const report = useEffectEvent((isShown: boolean) => onShownChange?.(isShown));
	useEffect(() => report(shown), [shown]);
	// Whoever awaits the close of a sheet that is taken away would wait for ever.
	useEffect(() => () => report(false), []);

	useEffect(() => {
		// Opening mounts at once, to have something to measure. Closing before any layout unmounts
		// at once, as there is no height to slide by; after it, `shown` stays true until the slide
		// ends.
		if (visible || height === undefined) setShown(visible);
		if (height === undefined) return;
		const run = visible
			? slideIn(backdrop, offset)
			: slideOut(backdrop, offset, height);
		run.start(({ finished }) => {
			// A slide that was stopped ends with `finished` false, and must not unmount a sheet
			// that is wanted again.
			if (visible || !finished) return;
			setShown(false);
			// The next opening has to measure again, since its content may be of another height.
			setHeight(undefined);
		});
		return () => run.stop();
	}, [visible, height, backdrop, offset]);

	// A modal takes Android's back and Escape by itself, but not a browser's back.
	useSystemBack(shown, onClose);

	function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
		// Only the first layout moves the panel below the edge: a height of 400 sets the offset to
		// 400, and the spring takes it to 0. Doing so when content grows later would throw an open
		// panel off the screen.
		if (height === undefined) offset.setValue(layout.height);
		setHeight(layout.height);
	}

	// The children unmount too, so their own state starts afresh at the next opening.
	if (!shown) return null;
	return (
		<Modal
			transparent
			statusBarTranslucent
			navigationBarTranslucent
			animationType="none"
			onRequestClose={() => onClose()}
		>
			<Animated.View style={[styles.backdrop, { opacity: backdrop }]}>
				<Pressable
					role="button"
					aria-label={t("actions.close")}
					onPress={() => onClose()}
					// VoiceOver else touches the middle, where a high sheet lies.
					onAccessibilityTap={() => onClose()}
					style={styles.dismiss}
				/>
			</Animated.View>
			<View style={styles.holder}>
				<Animated.View
					onLayout={measure}
					style={[
						styles.panel,
						{
							paddingBottom: Math.max(insets.bottom, space(6)),
							opacity: height === undefined ? 0 : 1,
							transform: [{ translateY: offset }],
						},
					]}
				>
					<View style={styles.grabber} />
					{children}
				</Animated.View>
			</View>
			<SheetToast open={visible} />
		</Modal>
	);
}

/**
 * `holder` takes no touches itself, so those beside a panel narrower than the screen reach the
 * backdrop.
 */
const styles = StyleSheet.create({
	backdrop: { position: "absolute", inset: 0, backgroundColor: scrim },
	// A browser focuses it first, and would draw a frame around the whole screen.
	dismiss: { flex: 1, outlineStyle: "solid", outlineWidth: 0 },
	holder: {
		position: "absolute",
		left: 0,
		right: 0,
		bottom: 0,
		pointerEvents: "box-none",
	},
	panel: {
		...contentColumn,
		alignItems: "center",
		paddingTop: 15,
		paddingHorizontal: space(6),
		borderTopLeftRadius: radii.sheet,
		borderTopRightRadius: radii.sheet,
		backgroundColor: colors.surface,
	},
	grabber: {
		width: 54,
		height: 6,
		marginBottom: 18,
		borderRadius: 3,
		backgroundColor: colors.lineStrong,
	},
});
