import type { Drawing } from "#/art/things/marks";
import { serviceItems } from "#/art/things/serviceItems";
import { Canvas } from "#/ui/pictures/Canvas";

export type ServiceItem = keyof typeof serviceItems;

export const serviceItemToIcon: Record<string, Drawing> = serviceItems;

/** An item that this version doesn't know is drawn as the water bottle. */
export function ServiceItemPicture(props: { item: string; size: number }) {
	const drawing = serviceItemToIcon[props.item] ?? serviceItems["water-bottle"];
	return <Canvas drawing={drawing} width={props.size} height={props.size} />;
}
