import type { SyncRequest } from "../../server/sync";
import type { PendingUsernameChange } from "../../src/state/main";
import type { App, StartApp } from "./bundle";

export type Purchase = Extract<PendingUsernameChange, { kind: "purchase" }>;

interface Surroundings {
	startApp: StartApp;
	randomUuid(): string;
	send(phone: Phone, request: SyncRequest): Promise<unknown>;
	buy(phone: Phone, purchase: Purchase): Promise<unknown>;
	reportError(error: unknown): void;
}

/** Lets everything run that waits for no network. */
export const settle = () => new Promise(setImmediate);

const bigDocuments = ["pets0", "wellness4"];
/** A new one each time: a shared one would hold on to every app that ever waited for it. */
const never = () => new Promise<never>(() => {});

export class Phone {
	app!: App;
	disk = new Map<string, string>();
	installId: string;
	readonly deviceKey: string;
	isOnline = true;
	/** There is no room for the big documents; the small ones still fit. */
	isFull = false;
	/** The sign-in's screen is in front, so nobody plays. */
	isSigningIn = false;
	/** The battery gives out after this many more writes. */
	writesLeft = Number.POSITIVE_INFINITY;
	private starts = 0;

	constructor(
		readonly name: string,
		private readonly around: Surroundings,
	) {
		this.installId = around.randomUuid();
		this.deviceKey = around.randomUuid();
	}

	get isDead() {
		return this.writesLeft < 0;
	}

	/** Ends the running app wherever it is, and starts it from what the disk holds. */
	async restart() {
		const start = ++this.starts;
		const isRunning = () => start === this.starts && !this.isDead;
		const { startApp, send, buy, randomUuid, reportError } = this.around;
		this.writesLeft = Number.POSITIVE_INFINITY;
		this.isSigningIn = false;
		const nothing = async () => {};
		const procedure = <Input>(
			call: (phone: Phone, input: Input) => unknown,
		) => ({
			mutate: (input: Input) => (isRunning() ? call(this, input) : never()),
		});
		const plovan = { sync: procedure(send), buyUsernameChange: procedure(buy) };
		this.app = startApp({
			keyValue: {
				getItem: async (key: string) => this.disk.get(key) ?? null,
				setItems: async (texts: [string, string][]) => {
					if (this.isFull && texts.some(([key]) => bigDocuments.includes(key)))
						throw new Error("The disk is full");
					if (!isRunning() || --this.writesLeft < 0) return;
					for (const [key, text] of texts) this.disk.set(key, text);
				},
			},
			apiClient: { public: { plovan } },
			serverErrorOf: () => undefined,
			deviceKey: async () => this.deviceKey,
			appVersion: () => "1.0.0",
			randomUuid,
			reportError,
			errorMessageOf: String,
			showAlert: nothing,
			trackEvent: nothing,
			afterPlovanLoad: nothing,
			cancelAllPlovanNotifications: nothing,
			endNimbrelIdSession: nothing,
		});
		await settle();
	}
}
