// What the bundler makes of every `import()`: Expo's own, which in a browser's
// export first waits for the code that chunks share (see tools/chunks.cjs).
const asyncRequire = require("expo/internal/async-require-module");

function importChunk(moduleId, paths, name) {
	// Expo sets up its loader when it first runs, which a waiting tab hasn't let it yet.
	require("expo");
	const common = globalThis.plovanCommonChunk;
	if (!common?.neededBy.includes(moduleId)) {
		return asyncRequire(moduleId, paths, name);
	}
	asyncRequire.prefetch(moduleId, paths);
	return globalThis
		.__loadBundleAsync(common.url)
		.then(() => asyncRequire(moduleId, paths, name));
}

module.exports = Object.assign(importChunk, asyncRequire);
