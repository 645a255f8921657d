import { randomUUID } from "node:crypto";
import { z } from "zod";
import type { StoredMessage } from "../chat/conversations";
import { REMINDER, reminderAfter, replyTo } from "../chat/replyTo";
import {
	callerOf,
	INVALID_TOKEN,
	id,
	isStranger,
	platform,
	type Refused,
	t,
} from "./trpc";

const PAGE_SIZE = 30;

/** So far back a pet remembers what it has said already. */
const MEMORY = 400;

const fact = z.string().max(200);

const message = z.object({
	role: z.enum(["user", "assistant"]),
	content: z.string().max(500),
	id,
});

/**
 * What a pet said when it last had to take care. Without an account nothing is kept
 * here, and the player's phone brings it back: care lasts when the chat is reopened.
 */
const careToken = z.object({
	name: fact,
	id: z.string().default(REMINDER),
	text: z.string(),
	at: z.number(),
});

function readCareToken(token: string, name: string): StoredMessage[] {
	try {
		const { name: from, ...said } = careToken.parse(JSON.parse(token));
		return from === name ? [{ ...said, role: 2 }] : [];
	} catch {
		return [];
	}
}

interface PetReply {
	msg: string;
	assistantMsgId: string;
	token: string;
}

interface HistoryPage {
	msgs: StoredMessage[];
	nextOffset: number;
	hasMore: boolean;
}

export const chatProcedures = {
	msgPet: t.procedure
		.input(
			z.object({
				token: z.string().max(4000),
				id,
				platform,
				name: fact,
				species: fact,
				likesTo: fact,
				petId: id.optional(),
				msgs: z
					.array(message)
					.max(5)
					.refine(
						(msgs) => msgs.at(-1)?.role === "user",
						"The last message must be the player's.",
					),
			}),
		)
		.mutation(({ ctx, input }): PetReply | Refused => {
			if (isStranger(ctx, input.id)) return INVALID_TOKEN;
			const { conversations } = ctx.store;
			const { petId, name } = input;
			const tag = callerOf(ctx, input.id)?.account.tag;
			const context = input.msgs.map(
				({ id, role, content }): StoredMessage => ({
					id,
					role: role === "user" ? 1 : 2,
					text: content,
				}),
			);
			const earlier = [
				...(tag && petId ? conversations.read(tag, petId, 0, MEMORY) : []),
				// It may be from an hour ago, when there was no account.
				...readCareToken(input.token, name),
			].reverse();
			const msg = replyTo(input, context, earlier);
			const assistantMsgId = randomUUID();

			if (tag && petId) {
				// From the pet's last words on: its greeting, and what the player sent in vain.
				const start = context.findLastIndex(({ role }) => role === 2);
				for (const said of context.slice(Math.max(start, 0))) {
					conversations.add(tag, petId, said);
				}
				conversations.add(tag, petId, {
					id: assistantMsgId,
					role: 2,
					text: msg,
				});
			}
			const id = tag ? undefined : reminderAfter(context, earlier);
			const care = id && { name, id, text: msg, at: Date.now() };
			return {
				msg,
				assistantMsgId,
				// The phone keeps what it has until it gets another, though that may say nothing.
				token: id === undefined ? "" : JSON.stringify(care),
			};
		}),

	getPetMsgs: t.procedure
		.input(z.object({ petId: id, deviceId: id, offset: z.int().min(0) }))
		.query(
			({ ctx, input: { petId, deviceId, offset } }): HistoryPage | Refused => {
				const tag = callerOf(ctx, deviceId)?.account.tag;
				if (!tag) return INVALID_TOKEN;
				const { conversations } = ctx.store;
				const found = conversations.read(tag, petId, offset, PAGE_SIZE + 1);
				const msgs = found
					.slice(0, PAGE_SIZE)
					.map(({ id, role, text }) => ({ id, role, text }));
				return {
					msgs,
					nextOffset: offset + msgs.length,
					hasMore: found.length > PAGE_SIZE,
				};
			},
		),

	clearHistory: t.procedure
		.input(z.object({ id, petId: id }))
		.mutation(({ ctx, input }): { ok: true } | Refused => {
			if (isStranger(ctx, input.id)) return INVALID_TOKEN;
			const tag = callerOf(ctx, input.id)?.account.tag;
			if (tag) ctx.store.conversations.clear(tag, input.petId);
			return { ok: true };
		}),
};
