/**
 * Plays two or three phones against one server, in an order drawn from a seed:
 * changes, offline spells, lost and late messages, full disks, restarts at any
 * point. Then the network heals, and every promise of the sync is checked.
 */
import { deepStrictEqual, ok } from "node:assert";
import { router } from "../../server/router";
import { type Backup, isEmptyWorld } from "../../server/saves";
import { openStore, type Store } from "../../server/store";
import { answerSync, type SyncRequest, syncRequest } from "../../server/sync";
import type { PlovanSnapshot } from "../../src/game/sync/snapshot";
import { seededDraws } from "../../src/lib/random";
import type { TodoItem } from "../../src/state/wellness";
import { readyMadePet } from "../worlds";
import { bundleApp, type StartApp } from "./bundle";
import { Phone, type Purchase, settle } from "./phone";

const STEPS = 120;
const STARTING_GEMS = 5000;
const REWARD = 200;
const USERNAME_PRICE = 1000;

/** A call on its way: first to the server, then back. */
interface Call {
	apply(): unknown;
	answer?: unknown;
	resolve(answer: unknown): void;
	reject(error: Error): void;
}

const overTheWire = <Value>(value: Value): Value =>
	JSON.parse(JSON.stringify(value));

/** Nothing is ever taken out of a world here, so these only grow. */
function notesOf(backup: Backup | undefined): string[] {
	const world = backup as PlovanSnapshot | undefined;
	return world
		? [...world.pet.pets, ...world.wellness.todos].map(({ id }) => id)
		: [];
}

/** A load switches this on; it is no part of the world. */
const comparable = ({ pet, ...rest }: PlovanSnapshot) =>
	overTheWire({ ...rest, pet: { ...pet, autoBackupsEnabled: true } });

const somePet = overTheWire(readyMadePet(1));

class Schedule {
	readonly log: string[] = [];
	private readonly draw: () => number;
	private readonly tag: string;
	private readonly userId: string;
	private readonly phones: Phone[];
	private calls: Call[] = [];
	private readonly errors: unknown[] = [];
	/** Every pet and to-do that reached a phone's disk. */
	private readonly written = new Set<string>();
	private wasRewarded = false;
	/** The request for which the server granted a change of username. It grants one. */
	private granted?: string;
	private ids = 0;

	constructor(
		seed: number,
		private readonly store: Store,
		startApp: StartApp,
	) {
		this.draw = seededDraws(`sync ${seed}`);
		store.reset();
		const account = store.accounts.create({ username: "Moss" });
		this.tag = account.tag;
		this.userId = account.userId;
		const around = {
			startApp,
			randomUuid: () => this.newId(),
			reportError: (error: unknown) => this.errors.push(error),
			buy: (phone: Phone, purchase: Purchase) =>
				this.call(phone, () => this.sell(phone, purchase)),
			send: (phone: Phone, request: SyncRequest) => {
				const sent = overTheWire(request);
				return this.call(phone, () => this.serve(phone, sent));
			},
		};
		const names = this.draw() < 0.5 ? ["A", "B"] : ["A", "B", "C"];
		this.phones = names.map((name) => new Phone(name, around));
	}

	private newId() {
		return `00000000-0000-4000-8000-${String(++this.ids).padStart(12, "0")}`;
	}

	private pick<Member>(list: readonly Member[]): Member {
		return list[Math.floor(this.draw() * list.length)] as Member;
	}

	private call(phone: Phone, apply: () => unknown) {
		return new Promise((resolve, reject) => {
			if (phone.isOnline) this.calls.push({ apply, resolve, reject });
			else reject(new Error("Offline"));
		});
	}

	private serve(phone: Phone, request: SyncRequest) {
		const { saves } = this.store;
		const before = saves.backup(this.tag);
		const answer = answerSync(this.store, syncRequest.parse(request), "1.0.0");
		const after = saves.backup(this.tag) as PlovanSnapshot | undefined;
		this.log.push(
			`server: ${phone.name} ${request.intent}${request.upload ? " with upload" : ""}: ${answer.kind}`,
		);
		if (before && !isEmptyWorld(before)) {
			ok(after && !isEmptyWorld(after), "An empty world replaced a real one");
		}
		const kept = new Set(notesOf(after));
		ok(
			notesOf(before).every((id) => kept.has(id)),
			"Something acknowledged was lost",
		);
		if (after) this.checkGems(after);
		return answer;
	}

	private async sell({ name, deviceKey }: Phone, purchase: Purchase) {
		const caller = router.createCaller({ store: this.store, deviceKey });
		const answer = await caller.public.plovan.buyUsernameChange(purchase);
		this.log.push(`server: ${name} buys: ${JSON.stringify(answer)}`);
		if (answer.kind === "success") this.granted = purchase.requestId;
		return answer;
	}

	private checkGems({ main }: PlovanSnapshot) {
		// What is paid for: the change that was granted, and one that waits for its answer.
		const bought = new Set(
			[this.granted, main.pendingUsernameChange?.requestId].filter(Boolean),
		);
		const owed =
			(main.starterId === null ? 0 : STARTING_GEMS) +
			(main.nimbrelIdRewardClaimed ? REWARD : 0) -
			bought.size * USERNAME_PRICE;
		ok(main.zg === owed, `Gems moved twice or never: ${main.zg}, not ${owed}`);
	}

	/** Buys a change of username, or tries again with the one that is paid for. */
	private buyUsernameChange({ app }: Phone) {
		const { pendingUsernameChange, nbDeviceId, zg } =
			app.useMainStore.getState();
		app
			.submitUsernameChange(
				pendingUsernameChange ?? {
					kind: "purchase",
					cost: USERNAME_PRICE,
					requestId: this.newId(),
					appDeviceId: nbDeviceId,
					userId: this.userId,
					gemBalance: zg,
				},
			)
			// It stays noted in the world, and a later step may try again.
			.catch(() => {});
	}

	/** Moves a call one leg further. */
	private async advance(call: Call) {
		if (call.answer === undefined) {
			call.answer = overTheWire(await call.apply());
		} else {
			this.calls = this.calls.filter((other) => other !== call);
			call.resolve(call.answer);
		}
	}

	private signIn(phone: Phone) {
		const { app, installId, deviceKey } = phone;
		// Who signs in without a note of the account may be joining another: nothing is carried there.
		if (
			app.useMainStore.getState().nimbrelIdRewardClaimed &&
			app.useSyncStore.getState().lastAccountTag === null
		) {
			this.wasRewarded = false;
		}
		const release = app.beginSignIn();
		phone.isSigningIn = true;
		this.store.installs.link(installId, deviceKey, this.tag);
		const appDeviceId = app.ownInstallId(installId, this.tag);
		app.useMainStore.getState().set({ nbDeviceId: appDeviceId });
		app.joinPlovan({ appDeviceId, accountTag: this.tag }).then(() => {
			release();
			if (phone.app === app) phone.isSigningIn = false;
		});
	}

	private needsSignIn({ app }: Phone) {
		return (
			!app.useMainStore.getState().nbDeviceId ||
			app.useSyncStore.getState().lock !== null
		);
	}

	private async play(phone: Phone) {
		const { useMainStore, usePetStore, useWellnessStore, useSyncStore } =
			phone.app;
		const main = useMainStore.getState();
		const { lock, lastAccountTag } = useSyncStore.getState();
		if (lock || phone.isSigningIn) return;
		if (main.starterId === null) {
			main.set({ starterId: 0, zg: main.zg + STARTING_GEMS });
			return;
		}
		const deed = this.pick(["pet", "pet", "todo", "todo", "reward"]);
		const id = this.newId();
		if (deed === "pet") usePetStore.getState().addPet({ ...somePet, id });
		if (deed === "todo") {
			const { todos, set } = useWellnessStore.getState();
			set({ todos: [...todos, { id } as TodoItem] });
		}
		const claims = deed === "reward" && lastAccountTag !== null;
		if (claims) main.claimNimbrelIdReward();
		await settle();
		if (phone.isDead) return;
		if (deed !== "reward" && !phone.isFull) this.written.add(id);
		if (claims) this.wasRewarded = true;
	}

	private async start(phone: Phone) {
		await phone.restart();
		phone.app.syncPlovan("launch");
	}

	/** What can happen next, each as often as its number says. */
	private events(phone: Phone, call?: Call): [string, number, () => unknown][] {
		const triggers = ["foreground", "interval", "change", "manual"] as const;
		const first = this.phones[0] as Phone;
		const isUnused =
			phone.app.useMainStore.getState().starterId === null &&
			!phone.app.useMainStore.getState().nbDeviceId;
		const maySignIn =
			this.needsSignIn(phone) && phone.isOnline && !phone.isSigningIn;
		return [
			["plays", 16, () => this.play(phone)],
			["syncs", 14, () => void phone.app.syncPlovan(this.pick(triggers))],
			[
				"buys a change of username",
				this.needsSignIn(phone) || phone.isSigningIn ? 0 : 4,
				() => this.buyUsernameChange(phone),
			],
			["signs in", maySignIn ? 12 : 0, () => this.signIn(phone)],
			[
				"goes on or off line",
				phone.isOnline ? 2 : 5,
				() => {
					phone.isOnline = !phone.isOnline;
				},
			],
			[
				"fills or frees its disk",
				phone.isFull ? 5 : 1,
				() => {
					phone.isFull = !phone.isFull;
				},
			],
			["restarts", 2, () => this.start(phone)],
			[
				"runs out of battery",
				2,
				() => {
					phone.writesLeft = Math.floor(this.draw() * 12);
				},
			],
			[
				"gets a copy of A's storage",
				phone !== first && isUnused ? 2 : 0,
				() => {
					phone.disk = new Map(first.disk);
					phone.installId = first.installId;
					return this.start(phone);
				},
			],
			["a call moves on", call ? 50 : 0, () => call && this.advance(call)],
			// The request may still arrive, long after its sender has given up.
			["a call times out", call ? 4 : 0, () => call?.reject(new Error("Late"))],
			[
				"a call is lost",
				call ? 5 : 0,
				() => {
					this.calls = this.calls.filter((other) => other !== call);
					call?.reject(new Error("Lost"));
				},
			],
		];
	}

	private async step() {
		const phone = this.pick(this.phones);
		const events = this.events(phone, this.pick(this.calls));
		let lot = this.draw() * events.reduce((sum, [, share]) => sum + share, 0);
		for (const [name, share, happen] of events) {
			lot -= share;
			if (lot >= 0) continue;
			this.log.push(name.startsWith("a call") ? name : `${phone.name} ${name}`);
			await happen();
			break;
		}
		await settle();
		for (const dead of this.phones.filter(({ isDead }) => isDead)) {
			this.log.push(`${dead.name} went dark`);
			await this.start(dead);
			await settle();
		}
	}

	private async deliverAll() {
		await settle();
		for (let legs = 0; this.calls[0]; legs++) {
			ok(legs < 200, "The phones never stop asking");
			await this.advance(this.calls[0]);
			await settle();
		}
	}

	private async heal() {
		this.log.push("the network heals");
		this.store.setInstallLimit(this.phones.length);
		for (const phone of this.phones) {
			phone.isOnline = true;
			phone.isFull = false;
			phone.writesLeft = Number.POSITIVE_INFINITY;
		}
		await this.deliverAll();
		for (let round = 0; round < 3; round++) {
			for (const phone of this.phones) {
				phone.app.syncPlovan("foreground");
				await this.deliverAll();
				if (this.needsSignIn(phone)) this.signIn(phone);
				await this.deliverAll();
			}
		}
	}

	async run() {
		for (const phone of this.phones) await phone.restart();
		for (let step = 0; step < STEPS; step++) await this.step();
		await this.heal();

		deepStrictEqual(this.errors, []);
		const { saves } = this.store;
		const head = saves.backup(this.tag) as PlovanSnapshot;
		// Phones that never left onboarding have no world to share.
		if (isEmptyWorld(head) && this.written.size === 0) return;
		for (const { app, name } of this.phones) {
			deepStrictEqual(
				comparable(app.snapshotPlovan()),
				comparable(head),
				`${name} has another world than the server`,
			);
		}
		const copies = saves.keptCopies(this.tag).map(({ backup }) => backup);
		const safe = new Set([head, ...copies].flatMap(notesOf));
		ok(
			[...this.written].every((id) => safe.has(id)),
			"A world that lost a conflict wasn't kept",
		);
		ok(
			!this.wasRewarded || head.main.nimbrelIdRewardClaimed,
			"The reward was lost",
		);
	}
}

/** Faults to plant, which the schedules must then find. */
export interface Faults {
	inApp?(code: string): string;
	inServer?(store: Store): void;
}

/** Plays the seeds from `first` on. A failure names its seed and lists what happened. */
export async function playSchedules(
	first: number,
	count: number,
	{ inApp, inServer }: Faults = {},
) {
	const startApp = await bundleApp(inApp);
	const store = openStore(":memory:");
	inServer?.(store);
	try {
		for (let seed = first; seed < first + count; seed++) {
			const schedule = new Schedule(seed, store, startApp);
			await schedule.run().catch((cause: Error) => {
				throw new Error(
					`Seed ${seed}: ${cause.message}\nplaySchedules(${seed}, 1) plays it again:\n${schedule.log.join("\n")}`,
				);
			});
		}
	} finally {
		store.close();
	}
}
