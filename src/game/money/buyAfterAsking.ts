import { plovanText } from "#/i18n";
import { confirm } from "#/ui/ask";
import { canAfford, type Goods, pay } from "./paying";

interface Offer {
	price: Goods;
	title?: string;
	message: string;
	yes?: string;
	/** Asked after the yes: a sync may have brought the same meanwhile. */
	isForSale: () => boolean;
	/** Writes what was bought, in one step with the payment. */
	receive: () => void;
	tellTooDear: () => void;
}

/** Asks, pays by the stores as they are after the answer, and says whether it was bought. */
export async function buyAfterAsking({
	price,
	title = plovanText("ui:confirm_eebdd24a77", "Confirm"),
	message,
	yes = plovanText("ui:unlock_4ac709aa58", "Unlock"),
	isForSale,
	receive,
	tellTooDear,
}: Offer): Promise<boolean> {
	if (canAfford(price)) {
		const no = plovanText("ui:cancel_19766ed6cc", "Cancel");
		const isWanted = await confirm({ title, message, no, yes });
		if (!isWanted || !isForSale()) return false;
		if (pay(price)) {
			receive();
			return true;
		}
	}
	tellTooDear();
	return false;
}
