import { createRequire } from "node:module";
import { resolve } from "node:path";
import { expect, test } from "vitest";

const require = createRequire(import.meta.url);

interface Script {
	filename: string;
	source: string;
	metadata: { isAsync: boolean };
}

const world = resolve("src/features/world/screens.ts");

/** Who imports whom; a leading `~` makes it an `import()`. */
const app: Record<string, string[]> = {
	"/entry": [`~${world}`, "~/battle", "~/shop", "~/french"],
	[world]: ["/button", "~/skills"],
	"/battle": ["/button", "/skills"],
	"/shop": ["/skills"],
	"/button": [],
	"/skills": [],
	"/french": [],
};

const moduleAt = (path: string, imports: string[]) => ({
	path,
	output: [
		{ type: "js/module", data: { code: "__d(function(){});", lineCount: 1 } },
	],
	dependencies: new Map(
		imports.map((name) => [
			name,
			{
				absolutePath: name.replace("~", ""),
				data: { name, data: { asyncType: name[0] === "~" ? "async" : null } },
			},
		]),
	),
});

// With Expo's real serializer, so that an upgrade which splits otherwise is noticed.
test("the page loads what a first screen shares, and not what only later screens do", async () => {
	const config = require("expo/metro-config").getDefaultConfig(resolve("."));
	require("./chunks.cjs")(config, [world]);
	const modules = Object.entries(app).map(
		([path, imports]) => [path, moduleAt(path, imports)] as const,
	);
	const { artifacts }: { artifacts: Script[] } =
		await config.serializer.customSerializer(
			"/entry",
			[],
			{ dependencies: new Map(modules), transformOptions: { platform: "web" } },
			{
				projectRoot: "/",
				serverRoot: "/",
				createModuleId: (path: string) => path,
				processModuleFilter: () => true,
				serializerOptions: {
					output: "static",
					splitChunks: true,
					exporting: true,
				},
			},
		);
	const holding = (text: string) =>
		artifacts.find(({ source }) => source.includes(text));

	expect(holding('},"/button",')?.metadata.isAsync).toBe(false);
	const common = holding('},"/skills",');
	expect(common?.metadata.isAsync).toBe(true);
	const line = holding("plovanCommonChunk");
	expect(line?.metadata.isAsync).toBe(false);
	expect(line?.source).toContain(
		JSON.stringify({
			url: `/${common?.filename}`,
			neededBy: ["/battle", "/shop", "/skills"],
		}),
	);
});
