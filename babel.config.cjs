module.exports = (api) => {
	const isWeb = api.caller((caller) => caller?.platform === "web");
	return {
		presets: [["babel-preset-expo", { worklets: false, reanimated: false }]],
		plugins: [
			// Browsers run worklets as they are: the copies made for phones would double them.
			["react-native-worklets/plugin", { omitNativeOnlyData: isWeb }],
		],
	};
};
