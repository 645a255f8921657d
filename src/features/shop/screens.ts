export { CustomizePetScreen } from "./dressing/CustomizePetScreen";
export { BuyItemScreen } from "./goods/BuyItemScreen";
export {
	ItemShopScreen,
	ItemShopScreen as ItemShopModalScreen,
} from "./goods/ItemShopScreen";
