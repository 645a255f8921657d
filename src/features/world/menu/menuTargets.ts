import { type PlovanMessage, plovanMessage } from "#/i18n";

export type MenuRoute =
	"PetLogList" | "ViewNimbrels" | "CreatePlovan" | "ItemShop";

interface Target {
	route: MenuRoute;
	label: PlovanMessage;
	/** The left edge, from the middle of the view. */
	fromMiddle: number;
	/** The lower edge, from the safe bottom of the view. */
	bottom: number;
	size: number;
}

/** What flies out of the menu button. */
const targets: readonly Target[] = [
	{
		route: "PetLogList",
		label: plovanMessage("ui:mainMenu.logs", "Logs"),
		fromMiddle: -140,
		bottom: 35,
		size: 75,
	},
	{
		route: "ViewNimbrels",
		label: plovanMessage("ui:mainMenu.nimbrels", "Nimbrels"),
		fromMiddle: -88,
		bottom: 123,
		size: 100,
	},
	{
		route: "CreatePlovan",
		label: plovanMessage("ui:plants_b81ce6bddc", "Plants"),
		fromMiddle: 28,
		bottom: 115,
		size: 88,
	},
	{
		route: "ItemShop",
		label: plovanMessage("ui:mainMenu.shop", "Shop"),
		fromMiddle: 91,
		bottom: 15,
		size: 66,
	},
];

export interface PlacedTarget extends Pick<Target, "route" | "label" | "size"> {
	left: number;
	top: number;
}

export function placeTargets(
	view: { width: number; height: number },
	bottomInset: number,
): PlacedTarget[] {
	return targets.map(({ route, label, fromMiddle, bottom, size }) => ({
		route,
		label,
		size,
		left: view.width / 2 + fromMiddle,
		top: view.height - bottomInset - bottom - size,
	}));
}

/** The edge doesn't count: a finger there is between the targets. */
export function isInside(
	{ left, top, size }: Pick<PlacedTarget, "left" | "top" | "size">,
	x: number,
	y: number,
): boolean {
	"worklet";
	return x > left && x < left + size && y > top && y < top + size;
}
