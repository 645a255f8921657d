// Bundles the game with the packed texts of another folder.
const config = require("../../metro.config.cjs");

const folder = process.env.PACKED_TEXTS_FOLDER;
config.resolver.resolveRequest = (context, name, platform) =>
	context.resolveRequest(
		context,
		name.replace(/^\.\/packed\//, `${folder}/`),
		platform,
	);

module.exports = config;
