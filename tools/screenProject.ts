/** How the unit runner draws screens: in jsdom, with the libraries' own browser builds. */
import { createRequire } from "node:module";
import type {
	Plugin,
	TestProjectInlineConfiguration,
	TestUserConfig,
} from "vitest/config";

type Alias = { find: RegExp; replacement: string };

/** Written for a bundler and thousands of files large: bundled once, and kept in node_modules/.vite. */
const LIBRARIES = [
	"@react-navigation/bottom-tabs",
	"@react-navigation/material-top-tabs",
	"@react-navigation/native",
	"@react-navigation/native-stack",
	"@shopify/flash-list",
	"react-native",
	"react-native-gesture-handler",
	"react-native-reanimated",
	"react-native-safe-area-context",
	"react-native-screens",
	"react-native-sortables",
	"react-native-svg",
	"react-native-worklets",
];

const USES_WORKLETS =
	/from "react-native-(reanimated|gesture-handler|worklets)"/;

/** Without Babel's plugin an animated style doesn't know which values it follows. */
const worklets: Plugin = {
	name: "worklets",
	async transform(code, filename) {
		const needsPlugin = filename.includes("node_modules")
			? filename.includes("/react-native-sortables/")
			: USES_WORKLETS.test(code);
		if (!needsPlugin) return;
		const babel = createRequire(import.meta.url)("@babel/core");
		const { code: changed, map } = await babel.transformAsync(code, {
			filename,
			configFile: false,
			babelrc: false,
			sourceMaps: true,
			plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: true }]],
		});
		return { code: changed, map };
	},
};

/** Node can't import a library's pictures: their names stand in. */
const pictureNames: Plugin = {
	name: "picture names",
	resolveId: (name) => (name.endsWith(".png") ? `\0${name}.js` : null),
	load: (id) =>
		id.endsWith(".png.js")
			? `export default ${JSON.stringify(id.slice(1, -3))}`
			: null,
};

/** The bundler takes these builds too; Node's own choice is CommonJS. */
const MODULE_BUILDS = {
	"react-native": "react-native-web/dist/index.js",
	"react-native-gesture-handler":
		"react-native-gesture-handler/lib/module/index.js",
	"react-native-safe-area-context":
		"react-native-safe-area-context/lib/module/index.js",
	"react-native-screens": "react-native-screens/lib/module/index.js",
};

export function screenProject(
	{ alias, extensions }: { alias: Alias[]; extensions: string[] },
	test: TestUserConfig,
): TestProjectInlineConfiguration {
	const builds = Object.entries(MODULE_BUILDS).map(([name, replacement]) => ({
		find: new RegExp(`^${name}$`),
		replacement,
	}));
	return {
		plugins: [worklets],
		resolve: { alias: [...builds, ...alias], extensions },
		test: {
			...test,
			environment: "jsdom",
			setupFiles: ["src/testing/setup.ts", "tools/plainSecureStore.ts"],
			deps: {
				optimizer: {
					client: {
						enabled: true,
						include: LIBRARIES,
						rolldownOptions: {
							resolve: {
								extensions,
								mainFields: ["browser", "module", "main"],
							},
							// React stays outside the bundle, and some of the libraries `require` it.
							output: {
								intro: `import { createRequire } from "node:module"; const require = createRequire(import.meta.url);`,
							},
							moduleTypes: { ".js": "jsx" },
							plugins: [pictureNames, worklets],
							transform: {
								define: {
									__DEV__: "true",
									global: "globalThis",
									// Under "test" the libraries would stop behaving as in a browser.
									"process.env.NODE_ENV": '"development"',
								},
							},
						},
					},
				},
			},
		},
	};
}
