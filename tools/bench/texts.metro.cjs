// One text in the game's place, with the packed texts of another folder.
const config = require("../../metro.config.cjs");

const folder = process.env.PACKED_TEXTS_FOLDER;
config.resolver.resolveRequest = (context, name, platform) =>
	context.resolveRequest(
		context,
		name === "#/app/App"
			? `${__dirname}/OneText.tsx`
			: name.replace(/^\.\/packed\//, `${folder}/`),
		platform,
	);

module.exports = config;
