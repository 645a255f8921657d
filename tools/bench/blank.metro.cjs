// A blank app of the same stack, in the game's place.
const config = require("../../metro.config.cjs");

config.resolver.resolveRequest = (context, name, platform) =>
	context.resolveRequest(
		context,
		name === "#/app/App" ? `${__dirname}/Blank.tsx` : name,
		platform,
	);

module.exports = config;
