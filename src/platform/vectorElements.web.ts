import type { ComponentType } from "react";

const names = [
	"path",
	"ellipse",
	"circle",
	"rect",
	"g",
	"defs",
	"linearGradient",
	"radialGradient",
	"stop",
];

/** The browser's own elements: a screen full of creatures has a thousand of them. */
export const vectorElements: Record<string, ComponentType<object> | string> =
	Object.fromEntries(names.map((name) => [name, name]));
