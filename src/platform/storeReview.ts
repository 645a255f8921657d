import * as StoreReview from "expo-store-review";

/** Whether the store's own prompt for a review can be shown here. */
export function canRequestReview(): Promise<boolean> {
	return StoreReview.isAvailableAsync();
}

/** The store decides whether it really shows its prompt, and never tells. */
export function requestReview(): Promise<void> {
	return StoreReview.requestReview();
}
