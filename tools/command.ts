import { execFile } from "node:child_process";
import { constants, setPriority } from "node:os";

export interface CommandOptions {
	env?: Record<string, string>;
	cwd?: string;
	/** It gets only the cores that the rest leaves idle. */
	background?: boolean;
}

/** Runs a program to its end and gives what it printed. A failure's message is that output. */
export function runCommand(
	command: string,
	args: string[],
	{ env, cwd, background }: CommandOptions = {},
) {
	return new Promise<string>((done, fail) => {
		const { pid } = execFile(
			command,
			args,
			{
				cwd,
				maxBuffer: 1 << 26,
				env: { ...process.env, NO_COLOR: "1", ...env },
			},
			(error, stdout, stderr) => {
				const output = `${stdout}${stderr}`;
				if (error) fail(new Error(output || error.message));
				else done(output);
			},
		);
		if (background && pid) setPriority(pid, constants.priority.PRIORITY_LOW);
	});
}
