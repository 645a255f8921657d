import { useEffect, useRef, useState } from "react";
import { dex } from "#/data/dex";
import type { Pet } from "#/data/pet";
import { getPetPreference } from "#/game/pets/preferences";
import { finishJoin } from "#/game/sync/engine";
import {
	describePlovanError,
	type PlovanMessage,
	plovanMessage,
	renderPlovanMessage,
} from "#/i18n";
import { choose } from "#/lib/random";
import { randomUuid } from "#/lib/uuid";
import { trackEvent } from "#/platform/analytics";
import { isIos } from "#/platform/build";
import { reportError } from "#/platform/crashReports";
import { apiClient } from "#/services/apiClient";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { useTimeout } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { petCheckInFlavor } from "../checkIn/greetings";
import { countMessage } from "./allowance";

export const PetChatRole = { user: 1, assistant: 2 } as const;

/** With each message go the ones before it, up to this many in all. */
export const HEARD_AT_ONCE = 5;

export interface PetChatMessage {
	id: string;
	role: 1 | 2;
	text: string;
}

const unreachable = () =>
	plovanMessage("ui:can_t_reach_server_af93a4a78b", "Can't reach server.");

/** Read at each request: the player may sign in from the chat itself. */
function identity() {
	const { nbDeviceId, id } = useMainStore.getState();
	return { id: nbDeviceId || id, isLinked: Boolean(nbDeviceId) };
}

/** Each exchange shifts the server's pages, so one may repeat what the list holds. */
const withOlder = (list: PetChatMessage[], older: PetChatMessage[]) => [
	...list,
	...older.filter(({ id }) => !list.some((held) => held.id === id)),
];

/** The conversation with one pet, newest message first. */
export function usePetChat(pet: Pet) {
	const [messages, setMessages] = useState<PetChatMessage[]>([]);
	const [error, setError] = useState<PlovanMessage | string>();
	const [loadingTop, setLoadingTop] = useState(true);
	const [loadingBottom, setLoadingBottom] = useState(false);
	const [needsGreeting, setNeedsGreeting] = useState(!identity().isLinked);
	const [mayGreet, setMayGreet] = useState(false);
	// Replaced by a clearing, which so drops whatever is under way.
	const cursor = useRef({ nextOffset: 0, hasMore: false });
	const isSending = useRef(false);

	async function loadPage() {
		const asked = cursor.current;
		const offset = asked.nextOffset;
		setLoadingTop(true);
		setError(undefined);
		try {
			await finishJoin();
			const page = await apiClient.public.getPetMsgs.query({
				petId: pet.id,
				deviceId: identity().id,
				offset,
			});
			if (cursor.current !== asked) return;
			if ("error" in page) throw new Error(page.error);
			if (page.msgs.length > 0) {
				Object.assign(asked, {
					nextOffset: page.nextOffset,
					hasMore: page.hasMore,
				});
				setMessages((list) => withOlder(list, page.msgs));
			} else if (offset === 0) return setNeedsGreeting(true);
		} catch (failure) {
			reportError(failure);
			setError(unreachable());
		}
		setLoadingTop(false);
	}

	const loadFirstPage = useLatest(loadPage);
	useEffect(() => {
		if (identity().isLinked) loadFirstPage();
	}, [loadFirstPage]);

	useTimeout(() => setMayGreet(true), 600);
	useEffect(() => {
		if (!needsGreeting || !mayGreet) return;
		const text = renderPlovanMessage(choose(petCheckInFlavor, pet.id));
		setNeedsGreeting(false);
		setMessages([{ id: randomUuid(), role: PetChatRole.assistant, text }]);
		setLoadingTop(false);
		playSound("msg");
	}, [needsGreeting, mayGreet, pet.id]);

	const clearOnServer = () =>
		apiClient.public.clearHistory.mutate({ id: identity().id, petId: pet.id });

	/** Says whether the message has arrived. */
	async function send(text: string): Promise<boolean> {
		if (isSending.current) return false;
		isSending.current = true;
		const asked = cursor.current;
		const mine = { id: randomUuid(), role: PetChatRole.user, text };
		const { species } = dex[pet.speciesId];
		setLoadingBottom(true);
		setError(undefined);
		setMessages((list) => [mine, ...list]);
		tapFeedback({ key: "msg" });
		try {
			// The history of the account that is left would take the words along.
			await finishJoin();
			const { id, isLinked } = identity();
			const { petMsgToken: token, numPetMsgsSent } = useGeneralStore.getState();
			trackEvent("PetChatSendMsg", { isLoggedIn: isLinked, species });
			const answer = await apiClient.public.msgPet.mutate({
				token,
				id,
				platform: isIos ? "ios" : "android",
				name: pet.name,
				species,
				likesTo: getPetPreference(pet),
				petId: isLinked ? pet.id : undefined,
				msgs: [mine, ...messages]
					.slice(0, HEARD_AT_ONCE)
					.reverse()
					.map((said) => ({
						role: said.role === PetChatRole.assistant ? "assistant" : "user",
						content: said.text.slice(0, 500),
						id: said.id,
					})),
			});
			if ("error" in answer) {
				setError(describePlovanError(answer.error));
				return false;
			}
			const isCleared = cursor.current !== asked;
			countMessage(isCleared ? "" : answer.token || token, numPetMsgsSent);
			if (isCleared) {
				// The server may have stored it only after the clearing.
				await clearOnServer();
				return true;
			}
			const reply = {
				id: answer.assistantMsgId,
				role: PetChatRole.assistant,
				text: answer.msg,
			};
			setMessages((list) => [reply, ...list]);
			playSound("msg");
			return true;
		} catch {
			setError(unreachable());
			return false;
		} finally {
			isSending.current = false;
			setLoadingBottom(false);
		}
	}

	async function clear() {
		const before = cursor.current;
		cursor.current = { nextOffset: 0, hasMore: false };
		// By it the pet would go on speaking of what was deleted, to whoever writes next.
		useGeneralStore.getState().set({ petMsgToken: "" });
		setMessages([]);
		setError(undefined);
		setNeedsGreeting(false);
		setLoadingTop(false);
		const isCleared = await finishJoin()
			.then(clearOnServer)
			.then(
				(answer) => !("error" in answer),
				() => false,
			);
		// Without an account only the list held them.
		if (isCleared || !identity().isLinked) return;
		// The server still holds them: they must not look deleted.
		cursor.current = before;
		setMessages((list) => withOlder(list, messages));
		setError(unreachable());
	}

	return {
		messages,
		error,
		loadingTop,
		loadingBottom,
		send,
		clear: useLatest(clear),
		loadOlder() {
			if (!loadingTop && cursor.current.hasMore) loadPage();
		},
	};
}
