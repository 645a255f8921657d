/**
 * Plays two or three phones of two players against one server, in an order drawn
 * from a seed: changes, sign-ins to one's own account and to others', offline
 * spells, lost and late messages, full disks, restarts at any point. Then the
 * network heals, and every promise of the accounts and the sync is checked.
 */
import { deepStrictEqual, ok } from "node:assert";
import { Hono } from "hono";
import type { Env } from "../../server/http";
import { identityApp } from "../../server/identity/identityApp";
import { nimbrelId } from "../../server/owners";
import { type Login, loginOf, persons } from "../../server/providers/persons";
import { router } from "../../server/router";
import { type Backup, isEmptyWorld } from "../../server/saves";
import { openStore, type Store } from "../../server/store";
import type { SyncRequest } from "../../server/syncProtocol";
import type { PlovanSnapshot } from "../../src/game/sync/snapshot";
import { seededDraws } from "../../src/lib/random";
import type { ActivePet } from "../../src/state/activePets";
import type { TodoItem } from "../../src/state/wellness";
import { readyMadePet } from "../worlds";
import { bundleApp, type StartApp } from "./bundle";
import { Phone, settle } from "./phone";

const STEPS = 150;
const STARTING_GEMS = 5000;
const REWARD = 200;
const USERNAME_PRICE = 1000;

/** A call on its way: first to the server, then back. */
interface Call {
	apply(): unknown;
	answer?: { value: unknown };
	resolve(answer: unknown): void;
	reject(error: Error): void;
}

const overTheWire = <Value>(value: Value): Value =>
	value === undefined ? value : JSON.parse(JSON.stringify(value));

/** Nothing is ever taken out of a world here, so these only grow. */
function notesOf(backup: Backup | undefined): string[] {
	const world = backup as PlovanSnapshot | undefined;
	return world
		? [...world.activePet.pets, ...world.pet.pets, ...world.wellness.todos].map(
				({ id }) => id,
			)
		: [];
}

/** A load switches this on; it is no part of the world. */
const comparable = ({ pet, ...rest }: PlovanSnapshot) =>
	overTheWire({ ...rest, pet: { ...pet, autoBackupsEnabled: true } });

const somePet = overTheWire(readyMadePet(1));

/** What a sign-in meets on a line that breaks: no fault of the game. */
const isExpected = (error: unknown) =>
	/^(Offline|Lost|Late|signed_out|session_changed)$/.test(
		Object(error).message,
	);

const [greta, gus] = persons.google.map(loginOf) as [Login, Login];
const [dara, dov] = persons.discord.map(loginOf) as [Login, Login];
const [newcomer] = persons.apple.map(loginOf) as [Login];

/** Who lives in the schedule: each account has two logins. */
class Schedule {
	readonly log: string[] = [];
	private readonly draw: () => number;
	/** Half of the schedules know one account, and there a username is bought, too. */
	private readonly isOnePlayer: boolean;
	private readonly phones: Phone[];
	private calls: Call[] = [];
	private readonly errors: unknown[] = [];
	/** Every pet and to-do that reached a phone's disk. */
	private readonly written = new Set<string>();
	private readonly signingIn = new Map<Phone, Login>();
	/** The logins that the player of each phone's world has chosen for it. */
	private readonly chosen = new Map<Phone, Set<Login>>();
	/** The Nimbrel ID for whose linking a phone was promised the reward. */
	private readonly promised = new Map<Phone, Login>();
	/** The account whose world was given the reward. */
	private readonly rewarded = new Set<string>();
	/** What each account's head held last. */
	private readonly heads = new Map<
		string,
		{ revision?: string; world: Backup }
	>();
	/** The request for which the server granted a change of username. It grants one. */
	private granted?: string;
	private ids = 0;

	constructor(
		seed: number,
		private readonly store: Store,
		private readonly accountService: Hono<Env>,
		startApp: StartApp,
	) {
		this.draw = seededDraws(`sync ${seed}`);
		store.reset();
		store.setInstallLimit(this.draw() < 0.7 ? 1 : 2);
		this.isOnePlayer = this.draw() < 0.5;
		for (const [login, webLogin] of [
			[greta, dara],
			[gus, dov],
		] as const) {
			const { tag } = store.accounts.create({ username: login.subject });
			store.owners.add(nimbrelId(store.identities.create(login)), tag);
			store.owners.add(webLogin, tag);
		}
		const around = {
			startApp,
			randomUuid: () => this.newId(),
			reportError: (error: unknown) => {
				if (!isExpected(error)) this.errors.push(error);
			},
			call: (phone: Phone, procedure: string, input: unknown) => {
				const sent = overTheWire(input);
				const chosen = [...(this.chosen.get(phone) ?? [])];
				return this.call(phone, () =>
					procedure === "public.plovan.sync"
						? this.serveSync(phone, sent as SyncRequest, chosen)
						: this.serve(phone, procedure, sent),
				);
			},
			fetch: (phone: Phone, url: string, request: RequestInit) =>
				this.call(phone, async () => {
					const answer = await this.accountService.request(url, request);
					const body = await answer.text();
					return { status: answer.status, body: body && JSON.parse(body) };
				}).then((answer) => {
					const { status, body } = answer as { status: number; body: unknown };
					return { status, json: async () => body };
				}),
			visit: (phone: Phone, url: string) =>
				this.call(phone, () => this.showPage(phone, url)) as Promise<string>,
		};
		const names = this.draw() < 0.5 ? ["A", "B"] : ["A", "B", "C"];
		this.phones = names.map((name) => new Phone(name, around));
		for (const phone of this.phones) this.chosen.set(phone, new Set());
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

	private async serve(
		{ name, deviceKey }: Phone,
		path: string,
		input: unknown,
	) {
		const caller = router.createCaller({
			store: this.store,
			deviceKey,
			appVersion: "1.0.0",
		});
		const procedure = path
			.split(".")
			.reduce<unknown>(
				(at, step) => (at as Record<string, unknown>)[step],
				caller,
			);
		const answer = await (procedure as (input: unknown) => Promise<object>)(
			input,
		);
		const { kind, error } = answer as { kind?: string; error?: string };
		this.log.push(`server: ${name} ${path}: ${error ?? kind ?? "done"}`);
		if (path.endsWith("buyUsernameChange") && kind === "success") {
			this.granted = (input as { requestId: string }).requestId;
		}
		return answer;
	}

	/** The sign-in page of a provider, on which the player is known already. */
	private showPage(phone: Phone, url: string) {
		const query = new URL(url, "http://server").searchParams;
		const signInCode = this.store.tickets.issue("webSignIn", {
			login: this.signingIn.get(phone) as Login,
			installId: phone.installId,
			codeChallenge: query.get("codeChallenge") ?? "",
			mustExist: query.has("wantsToLoadBackup"),
		});
		return `nimbrel://?signInCode=${signInCode}`;
	}

	private accountOf(login: Login): string | undefined {
		const { owners, identities } = this.store;
		if (login.provider === "discord") return owners.accountOf(login);
		const identityId = identities.holderOf(login);
		return identityId && owners.accountOfIdentity(identityId);
	}

	private tags = () => this.store.accounts.all().map(({ tag }) => tag);

	private async serveSync(phone: Phone, request: SyncRequest, chosen: Login[]) {
		const { saves, sql } = this.store;
		this.log.push(
			`server: ${phone.name} ${request.intent}${request.upload ? " with upload" : ""}`,
		);
		const answer = await this.serve(phone, "public.plovan.sync", request);
		for (const tag of this.tags()) {
			const revision = saves.head(tag)?.revision;
			const sent = request.upload;
			if (sent && !isEmptyWorld(sent.backup)) {
				const isThere =
					revision === sent.revision ||
					sql.one(
						"SELECT 1 FROM kept_copies WHERE accountTag = ? AND revision = ?",
						tag,
						sent.revision,
					);
				ok(
					!isThere || chosen.some((login) => this.accountOf(login) === tag),
					"A world went to an account that its player didn't choose",
				);
			}
			const last = this.heads.get(tag);
			if (revision === last?.revision) continue;
			const before = last?.world;
			const after = saves.backup(tag) as PlovanSnapshot;
			this.heads.set(tag, { revision, world: after });
			if (before && !isEmptyWorld(before)) {
				ok(!isEmptyWorld(after), "An empty world replaced a real one");
			}
			const kept = new Set(notesOf(after));
			ok(
				notesOf(before).every((id) => kept.has(id)),
				"Something acknowledged was lost",
			);
			this.checkGems(after);
		}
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
		const tag = this.accountOf(greta) as string;
		app
			.submitUsernameChange(
				pendingUsernameChange ?? {
					kind: "purchase",
					cost: USERNAME_PRICE,
					requestId: this.newId(),
					appDeviceId: nbDeviceId,
					userId: this.store.accounts.get(tag)?.userId ?? "",
					gemBalance: zg,
				},
			)
			// It stays noted in the world, and a later step may try again.
			.catch(() => {});
	}

	/** Moves a call one leg further. */
	private async advance(call: Call) {
		if (call.answer === undefined) {
			call.answer = { value: overTheWire(await call.apply()) };
		} else {
			this.calls = this.calls.filter((other) => other !== call);
			call.resolve(call.answer.value);
		}
	}

	private hasWorld = ({ app }: Phone) =>
		app.useMainStore.getState().starterId !== null ||
		app.usePetStore.getState().pets.length > 0;

	/** The player chose this account: their world may go there from now on. */
	private choose(phone: Phone, login: Login) {
		const { lastAccountTag } = phone.app.useSyncStore.getState();
		// What wasn't sent yet stays behind.
		if (lastAccountTag !== this.accountOf(login)) this.rewarded.clear();
		this.chosen.get(phone)?.add(login);
	}

	private answer(phone: Phone, isYes: boolean) {
		this.log.push(`${phone.name} answers ${isYes ? "yes" : "no"}`);
		if (isYes) this.choose(phone, this.signingIn.get(phone) as Login);
		else this.promised.delete(phone);
		phone.answer?.(isYes);
	}

	private signIn(phone: Phone, login: Login) {
		const { app, installId } = phone;
		const { lock, lastAccountTag } = app.useSyncStore.getState();
		this.log.push(`${phone.name} is ${login.subject}`);
		this.signingIn.set(phone, login);
		this.promised.delete(phone);
		const tag = this.accountOf(login);
		if (login.provider !== "discord") this.promised.set(phone, login);
		// Nobody has to be asked where nothing is replaced.
		if (
			!this.hasWorld(phone) ||
			(tag && lastAccountTag === tag) ||
			(!lock && !(tag && this.store.saves.hasBackup(tag)))
		) {
			this.choose(phone, login);
		}
		phone.isSigningIn = true;
		const signedIn =
			login.provider === "discord"
				? this.signInOnWeb(phone)
				: app.signInWithNimbrelId({
						credential: {
							provider: login.provider as "google",
							idToken: JSON.stringify(login),
						},
						mode: "login",
						appDeviceId: installId,
						closeSheet: async () => {},
					});
		signedIn
			.catch(() => {
				// The screen tells, and the player may try again.
				if (phone.app === app) this.promised.delete(phone);
			})
			.finally(() => {
				if (phone.app === app) phone.isSigningIn = false;
			});
	}

	private async signInOnWeb({ app, installId }: Phone) {
		const release = app.beginSignIn();
		try {
			const page = await app.visitSignInPage("discord", installId, false);
			const isLinked =
				page && (await app.redeemReturn(page, installId)).isLinked;
			if (isLinked) await app.getZoltStatus(true);
		} finally {
			release();
		}
	}

	private needsSignIn({ app }: Phone) {
		return (
			!app.useMainStore.getState().nbDeviceId ||
			app.useSyncStore.getState().lock !== null
		);
	}

	private async play(phone: Phone) {
		const {
			useActivePetStore,
			useMainStore,
			usePetStore,
			useWellnessStore,
			useSyncStore,
		} = phone.app;
		const main = useMainStore.getState();
		const { lock, lastAccountTag } = useSyncStore.getState();
		if (lock || phone.isSigningIn) return;
		if (main.starterId === null) {
			main.set({ starterId: 0, zg: main.zg + STARTING_GEMS });
			return;
		}
		const deed = this.pick(["visit", "friend", "todo", "todo", "reward"]);
		const id = this.newId();
		const { pets: visitors, set: setVisits } = useActivePetStore.getState();
		if (deed === "visit") {
			setVisits({ pets: [...visitors, { ...somePet, id } as ActivePet] });
		}
		if (deed === "friend" && visitors[0]) {
			usePetStore.getState().addPet(visitors[0]);
			setVisits({ pets: visitors.slice(1) });
		}
		if (deed === "todo") {
			const { todos, set } = useWellnessStore.getState();
			set({ todos: [...todos, { id } as TodoItem] });
		}
		const claims = deed === "reward" && lastAccountTag !== null;
		if (claims) main.claimNimbrelIdReward();
		await settle();
		if (phone.isDead || phone.isFull) return;
		if (deed === "visit" || deed === "todo") this.written.add(id);
		if (claims) this.rewarded.add(lastAccountTag);
	}

	private async start(phone: Phone) {
		await phone.restart();
		phone.app.syncPlovan("launch");
	}

	private async startNewPlovan(phone: Phone) {
		const wipes = phone.wipes;
		const result = await phone.app.startNewPlovan();
		if (result === "started") phone.wipes = wipes;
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
		const isLocked = phone.app.useSyncStore.getState().lock !== null;
		const logins = this.isOnePlayer
			? [greta, dara]
			: [greta, dara, gus, dov, newcomer];
		return [
			["plays", 16, () => this.play(phone)],
			["syncs", 14, () => void phone.app.syncPlovan(this.pick(triggers))],
			[
				"buys a change of username",
				!this.isOnePlayer || this.needsSignIn(phone) || phone.isSigningIn
					? 0
					: 4,
				() => this.buyUsernameChange(phone),
			],
			[
				"signs in",
				maySignIn ? 10 : 0,
				() => this.signIn(phone, this.pick(logins)),
			],
			[
				"answers",
				phone.answer ? 20 : 0,
				() => this.answer(phone, this.draw() < 0.4),
			],
			[
				"starts a new plovan",
				isLocked && !phone.isSigningIn ? 1 : 0,
				() => void this.startNewPlovan(phone),
			],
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
					this.chosen.set(phone, new Set(this.chosen.get(first)));
					return this.start(phone);
				},
			],
			["a call moves on", call ? 60 : 0, () => call && this.advance(call)],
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
		ok(
			this.phones.every(({ wipes }) => wipes === 0),
			"A world was wiped unasked",
		);
	}

	/** A locked phone is opened by the account that it is locked for. */
	private ownLogin({ app }: Phone) {
		const tag = app.useSyncStore.getState().lock?.accountTag;
		const logins = [greta, gus, newcomer, dara, dov];
		const own = logins.filter((login) => this.accountOf(login) === tag);
		return tag && own.length > 0 ? this.pick(own) : greta;
	}

	private async deliverAll() {
		await settle();
		for (let legs = 0; ; legs++) {
			const asked = this.phones.find((phone) => phone.answer);
			if (asked) this.answer(asked, true);
			else if (this.calls[0]) await this.advance(this.calls[0]);
			else return;
			ok(legs < 200, "The phones never stop asking");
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
				if (this.needsSignIn(phone)) this.signIn(phone, this.ownLogin(phone));
				await this.deliverAll();
			}
		}
	}

	/** The Nimbrel ID that is signed in on a phone opens the account that it plays. */
	private checkSession({ app, name, secrets }: Phone) {
		const token = secrets.get("nimbrel-id.refresh-token");
		const session = token && this.store.sessions.byRefreshToken(token);
		if (!session) return;
		ok(
			this.store.owners.accountOfIdentity(session.identityId) ===
				app.useSyncStore.getState().lastAccountTag,
			`${name} is signed in with another account's Nimbrel ID`,
		);
	}

	/** The other player has a world, too, on a phone that isn't here. */
	private saveOtherWorld({ app }: Phone) {
		const { main, pet, ...rest } = app.snapshotPlovan();
		const backup = {
			...rest,
			main: { ...main, starterId: 0, zg: STARTING_GEMS },
			pet: { ...pet, pets: [{ ...somePet, id: this.newId() }] },
		};
		const tag = this.accountOf(gus) as string;
		const revision = this.newId();
		this.store.saves.save(tag, { revision, backup });
		this.heads.set(tag, { revision, world: backup });
	}

	async run() {
		for (const phone of this.phones) await phone.restart();
		this.saveOtherWorld(this.phones[0] as Phone);
		for (let step = 0; step < STEPS; step++) await this.step();
		await this.heal();

		deepStrictEqual(this.errors, []);
		const { saves } = this.store;
		const safe = new Set(
			this.tags()
				.flatMap((tag) => [
					saves.backup(tag),
					...saves.keptCopies(tag).map(({ backup }) => backup),
				])
				.flatMap(notesOf),
		);
		ok(
			[...this.written].every((id) => safe.has(id)),
			"A world that lost a conflict wasn't kept",
		);
		for (const phone of this.phones) {
			const { app, name } = phone;
			const tag = app.useSyncStore.getState().lastAccountTag as string;
			const head = saves.backup(tag) as PlovanSnapshot;
			this.checkSession(phone);
			// Phones that never left onboarding have no world to share.
			if (isEmptyWorld(head)) continue;
			deepStrictEqual(
				comparable(app.snapshotPlovan()),
				comparable(head),
				`${name} has another world than the server`,
			);
			const promised = this.promised.get(phone);
			const isOwed =
				this.rewarded.has(tag) ||
				(promised && this.accountOf(promised) === tag);
			ok(head.main.nimbrelIdRewardClaimed || !isOwed, "The reward was lost");
		}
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
	// A credential is the login itself: making and checking signatures takes its time.
	store.idTokens.verify = async ({ idToken }) => JSON.parse(idToken);
	inServer?.(store);
	const accountService = new Hono<Env>().route("/v1", identityApp(store));
	try {
		for (let seed = first; seed < first + count; seed++) {
			const schedule = new Schedule(seed, store, accountService, startApp);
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
