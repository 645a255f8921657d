/** Bundles the widget gallery and serves it: `npm run gallery`. */
import { createServer } from "node:http";
import sirv from "sirv";
import { exportApp } from "./build";

const FOLDER = "build/gallery";
const port = Number(process.env.PORT ?? 8120);

console.log("Building the gallery …");
process.env.PLOVAN_GALLERY = "1";
await exportApp("web", FOLDER);
createServer(sirv(FOLDER, { dev: true, single: true })).listen(port, () =>
	console.log(`The gallery is at http://localhost:${port}/?page=buttons`),
);
