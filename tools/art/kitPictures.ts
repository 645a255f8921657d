/** The few pictures that the widgets themselves show, at three times their size. */
import { mkdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";

const LINE = "#454444";

const pictures = {
	// A zolt gem: cut like a brilliant, lit from the upper left.
	ZGIcon: {
		size: 32,
		drawing: `
			<path d="M30 14h40a8 8 0 0 1 6.4 3.2L92 38a8 8 0 0 1-.4 10.2L56 88a8 8 0 0 1-12 0L8.4 48.200A8 8 0 0 1 8 38l15.6-20.800A8 8 0 0 1 30 14z" fill="#D860DB"/>
			<path d="M30 14h22L34 43H6.500a8 8 0 0 1 1.5-5l15.6-20.800A8 8 0 0 1 30 14z" fill="#F3A6F2"/>
			<path d="M52 14h18a8 8 0 0 1 6.4 3.200L92 38a8 8 0 0 1 1.5 5H67z" fill="#C148CC"/>
			<path d="M52 14L67 43H34z" fill="#E98BE8"/>
			<path d="M67 43h26.500a8 8 0 0 1-1.9 5.200L56 88a8 8 0 0 1-6 2.700z" fill="#A335B4"/>
			<path d="M26 23l8-1-13 15-7 1z" fill="#fff" opacity=".75"/>`,
	},
	// Skev matter: a heavy green rock with two crystals grown out of it.
	SmRock: {
		size: 32,
		drawing: `
			<path d="M47 10q3-4 7 0l14 17-4 36-30-3-1-30z" fill="#42D8B4"/>
			<path d="M52 8.300q1 .3 2 1.700l14 17-4 36-13-1z" fill="#1C9579"/>
			<path d="M75 30q3-3 5 1l7 15-6 28-18-6-1-22z" fill="#37C7A4"/>
			<path d="M78 29q1 .3 2 2l7 15-6 28-7-3z" fill="#178067"/>
			<path d="M22 44q4-5 10-4l20 6 26 10q6 2 8 8l6 14q3 9-6 10-38 5-73 0-9-1-6-10z" fill="#22A989"/>
			<path d="M22 44q4-5 10-4l14 4-10 18-23 14q-5 4-6.5 7-.5-2 .5-5z" fill="#5FE3C3"/>
			<path d="M46 44l6 2 26 10q6 2 8 8l6 14q3 9-6 10-17 2.2-34 2.400L60 66 36 62z" fill="#178067" opacity=".55"/>
			<path d="M45 16l2 16-5 16-3-1-1-18z" fill="#fff" opacity=".55"/>`,
	},
	// Points to the right; whoever shows it turns it.
	pointer: {
		size: 100,
		drawing: `
			<g stroke="${LINE}" stroke-width="4" stroke-linejoin="round" stroke-linecap="round">
				<path d="M9 35q-4 0-4 4v26q0 4 4 4h12V35z" fill="#ADC7BB"/>
				<path d="M21 35q8-3 14-9l8-10q5-6 10-2 4 4 1 10l-6 11h38a7.5 7.5 0 0 1 0 15H64q6 1 6 7t-6 7q4 1 4 6.500T62 77H40q-9 0-19-7z" fill="#fff"/>
				<path d="M64 50H53M64 64H55" fill="none"/>
			</g>`,
	},
};

mkdirSync("assets/imgs", { recursive: true });
for (const [name, { size, drawing }] of Object.entries(pictures)) {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${drawing}</svg>`;
	const fitTo = { mode: "width", value: size * 3 } as const;
	writeFileSync(
		`assets/imgs/${name}.png`,
		new Resvg(svg, { fitTo }).render().asPng(),
	);
}
