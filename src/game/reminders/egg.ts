import { plovanText } from "#/i18n";

export const onEggPrefix = "onEgg3:";

export const getEggReadyContent = () => ({
	title: plovanText("ui:nimbrel_507fd5cfef", "Nimbrel"),
	body: plovanText("ui:your_egg_is_ready_ec5df57e82", "Your egg is ready!"),
});
