import { record } from "./recordings";

const FILE_NAME = "nimbrel.jpg";

/** A browser without a share sheet downloads the picture. */
export async function shareJpeg(address: string): Promise<void> {
	record("shares", address);
	try {
		const picture = await (await fetch(address)).blob();
		const files = [new File([picture], FILE_NAME, { type: "image/jpeg" })];
		if (navigator.canShare?.({ files }))
			return await navigator.share({ files });
		const link = document.createElement("a");
		link.href = address;
		link.download = FILE_NAME;
		link.click();
	} catch {
		// Closing the sheet rejects too.
	}
}
