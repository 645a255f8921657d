const { execFileSync } = require("node:child_process");
const { getDefaultConfig } = require("expo/metro-config");

// The packed texts aren't in the repository: every bundle starts with fresh ones.
execFileSync(process.execPath, ["--import", "tsx", "tools/texts/refresh.ts"], {
	cwd: __dirname,
	stdio: "inherit",
});

module.exports = getDefaultConfig(__dirname);
