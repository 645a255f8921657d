import { type ExecFileSyncOptions, execFileSync } from "node:child_process";

const PACKAGES = "ffmpeg festival festvox-us-slt-hts flite sox libsox-fmt-mp3";

/** Runs a program that npm doesn't bring, and tells how to install it where it is missing. */
export function program(
	name: string,
	args: readonly string[],
	options?: ExecFileSyncOptions,
) {
	try {
		return execFileSync(name, args, options);
	} catch (error) {
		if ((error as NodeJS.ErrnoException).code !== "ENOENT") throw error;
		console.error(`${name} isn't installed: apt install ${PACKAGES}`);
		process.exit(1);
	}
}
