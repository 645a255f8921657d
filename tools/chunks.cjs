// Expo puts whatever two lazy chunks share into one common chunk, which the page
// loads before its first frame. Here the first screens' part of it joins the
// entry, and the rest is fetched with the first chunk that needs it.
// Only a browser's export is split: phones and the dev server pass through.
const { createHash } = require("node:crypto");
const { realpathSync } = require("node:fs");

const imports = (module) =>
	[...module.dependencies.values()].filter((it) => it.absolutePath);
const isLazy = (dependency) => Boolean(dependency.data.data.asyncType);

/** For the target of each `import()`, the paths of all that it can't run without. */
function lazyChunks(modules) {
	const chunks = new Map();
	for (const target of [...modules.values()].flatMap(imports).filter(isLazy)) {
		const paths = new Set([target.absolutePath]);
		for (const path of paths) {
			const module = modules.get(path);
			for (const dependency of module ? imports(module) : []) {
				if (!isLazy(dependency)) paths.add(dependency.absolutePath);
			}
		}
		chunks.set(target.absolutePath, paths);
	}
	return chunks;
}

/** The graph in which the entry also imports what a first screen shares with any other chunk. */
function withSharedInEntry(graph, entryPath, chunks, firstScreens) {
	const entry = graph.dependencies.get(entryPath);
	const dependencies = new Map(entry.dependencies);
	for (const first of firstScreens) {
		const others = [...chunks].filter(([target]) => target !== first);
		for (const path of chunks.get(first) ?? []) {
			if (!others.some(([, paths]) => paths.has(path))) continue;
			const data = { name: path, data: { asyncType: null } };
			dependencies.set(path, { absolutePath: path, data });
		}
	}
	const modules = new Map(graph.dependencies);
	modules.set(entryPath, { ...entry, dependencies });
	return { ...graph, dependencies: modules };
}

/** Takes the common chunk out of the page. A line for `importChunk.cjs` stands in its place. */
function deferCommonChunk(artifacts, chunks, idOf, baseUrl) {
	const scripts = artifacts.filter(({ type }) => type === "js");
	const common = scripts.find((it) => it.filename.includes("/__common-"));
	if (!common) return;
	const neededBy = [...chunks]
		.filter(([, paths]) =>
			common.metadata.modulePaths.some((it) => paths.has(it)),
		)
		.map(([target]) => idOf(target));
	const url = `${baseUrl}/${common.filename}`;
	const source = `globalThis.plovanCommonChunk=${JSON.stringify({ url, neededBy })};`;
	const hash = createHash("md5").update(source).digest("hex");
	const filename = common.filename.replace(/__common-\w+/, `__chunks-${hash}`);

	common.metadata.isAsync = true;
	for (const { metadata } of scripts) {
		metadata.requires = metadata.requires.map((it) =>
			it === common.filename ? filename : it,
		);
	}
	artifacts.push({
		type: "js",
		filename,
		originFilename: filename,
		source,
		metadata: { isAsync: false, requires: [], modulePaths: [] },
	});
}

/** `firstScreens` are the files, each the target of an `import()`, on which the game can open. */
module.exports = function keepFirstDownloadSmall(config, firstScreens) {
	const firstPaths = firstScreens.map((file) => realpathSync(file));
	const serialize = config.serializer.customSerializer;
	config.transformer.asyncRequireModulePath = "./src/platform/importChunk.cjs";

	async function serializeSplit(entry, preModules, graph, options) {
		if (!options.serializerOptions?.splitChunks) {
			return serialize(entry, preModules, graph, options);
		}
		const chunks = lazyChunks(graph.dependencies);
		const moved = withSharedInEntry(graph, entry, chunks, firstPaths);
		const bundle = await serialize(entry, preModules, moved, options);
		const { platform, customTransformOptions } = graph.transformOptions;
		deferCommonChunk(
			bundle.artifacts,
			chunks,
			(path) =>
				options.createModuleId(path, { platform, environment: "client" }),
			decodeURI(customTransformOptions?.baseUrl ?? "").replace(/\/$/, ""),
		);
		return bundle;
	}
	// Expo knows its own serializer by these properties, and would call a strange one from inside it.
	config.serializer.customSerializer = Object.assign(serializeSplit, serialize);
};
