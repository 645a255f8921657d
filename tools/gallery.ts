/** Bundles the widget gallery and serves it: `npm run gallery`. */
import { createServer } from "node:http";
import sirv from "sirv";
import { buildGallery, GALLERY_BUILD } from "./build";

const port = Number(process.env.PORT ?? 8120);

await buildGallery();
createServer(sirv(GALLERY_BUILD, { dev: true })).listen(port, () =>
	console.log(`The gallery is at http://localhost:${port}/?page=buttons`),
);
