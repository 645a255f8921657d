import { shareAsync } from "expo-sharing";

/** Hands a JPEG to the system's share sheet. Closing the sheet, or its failure, is no error. */
export async function shareJpeg(address: string): Promise<void> {
	// iOS gives the capture as a bare path.
	const uri = address.startsWith("/") ? `file://${address}` : address;
	await shareAsync(uri, { mimeType: "image/jpeg", UTI: "public.jpeg" }).catch(
		() => {},
	);
}
