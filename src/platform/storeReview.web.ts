import { answersOf } from "./answers";
import { record } from "./recordings";

const answers = answersOf("storeReview", { canShow: false });

export async function canRequestReview(): Promise<boolean> {
	return answers.canShow;
}

export async function requestReview(): Promise<void> {
	record("storeReview", "requested");
}
