/** What a browser has and jsdom lacks. Nothing is laid out: see `sizeOf`. */
import { record } from "#/platform/recordings";

const PHONE = { width: 390, height: 844 };

const ROW_HEIGHT = 60;

/**
 * A view is as large as its style says. Else it is as wide as the phone, and as
 * high as the phone if it fills its parent, or else as a row of a list.
 */
function sizeOf(element: Element, side: "width" | "height"): number {
	if (element === document.documentElement) return PHONE[side];
	const style = getComputedStyle(element);
	if (style[side].endsWith("px")) return Number.parseFloat(style[side]);
	const fills =
		Number(style.flexGrow) > 0 ||
		style.height === "100%" ||
		(style.top === "0px" && style.bottom === "0px");
	return side === "width" || fills ? PHONE[side] : ROW_HEIGHT;
}

for (const [side, Side] of [
	["width", "Width"],
	["height", "Height"],
] as const) {
	for (const name of [`client${Side}`, `offset${Side}`]) {
		Object.defineProperty(HTMLElement.prototype, name, {
			get() {
				return sizeOf(this, side);
			},
		});
	}
}

export const frames = { ms: 16 };

Object.assign(globalThis, {
	IS_REACT_ACT_ENVIRONMENT: true,
	innerWidth: PHONE.width,
	innerHeight: PHONE.height,
	// Libraries hold on to these two, so they must follow the runner's clock by themselves.
	requestAnimationFrame: (draw: FrameRequestCallback) =>
		setTimeout(() => draw(performance.now()), frames.ms),
	cancelAnimationFrame: (frame: number) => clearTimeout(frame),
	matchMedia: () => ({
		matches: false,
		addEventListener() {},
		removeEventListener() {},
		addListener() {},
		removeListener() {},
	}),
	ResizeObserver: class {
		constructor(private tell: (entries: object[]) => void) {}
		observe(target: Element) {
			const contentRect = {
				width: sizeOf(target, "width"),
				height: sizeOf(target, "height"),
			};
			setTimeout(() => this.tell([{ target, contentRect }]));
		}
		unobserve() {}
		disconnect() {}
	},
});

Object.assign(Element.prototype, {
	getBoundingClientRect(this: Element) {
		return new DOMRect(0, 0, sizeOf(this, "width"), sizeOf(this, "height"));
	},
	scroll() {},
	scrollTo() {},
	scrollIntoView() {},
	setPointerCapture() {},
	releasePointerCapture() {},
	hasPointerCapture: () => false,
});

Object.assign(HTMLMediaElement.prototype, {
	async play(this: HTMLMediaElement) {
		record("sounds", this.getAttribute("src"));
	},
	pause() {},
	load() {},
});

/** jsdom plays no CSS animations, so what enters or exits would wait for ever. */
export function finishCssAnimations(): void {
	for (const view of document.querySelectorAll<HTMLElement>(
		'[style*="animation-name"]',
	)) {
		const { onanimationstart: start, onanimationend: end } = view;
		view.onanimationstart = view.onanimationend = null;
		start?.call(view, new Event("animationstart") as AnimationEvent);
		end?.call(view, new Event("animationend") as AnimationEvent);
	}
}
