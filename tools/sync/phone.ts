import type { App, StartApp } from "./bundle";

interface Surroundings {
	startApp: StartApp;
	randomUuid(): string;
	/** Asks the game server. */
	call(phone: Phone, procedure: string, input: unknown): Promise<unknown>;
	/** Asks the account service. */
	fetch(phone: Phone, url: string, request: RequestInit): Promise<unknown>;
	/** Shows a provider's page, and gives the address that it returns to. */
	visit(phone: Phone, url: string): Promise<string>;
	reportError(error: unknown): void;
}

/** Lets everything run that waits for no network. */
export const settle = () => new Promise(setImmediate);

const bigDocuments = ["pets0", "wellness4"];
/** A new one each time: a shared one would hold on to every app that ever waited for it. */
const never = () => new Promise<never>(() => {});

/** Calls by their dotted names: `client.public.plovan.sync.mutate(input)`. */
function clientOf(call: (procedure: string, input: unknown) => unknown) {
	const at = (path: string[]): unknown =>
		new Proxy(() => {}, {
			get: (_, name: string) => at([...path, name]),
			apply: (_, __, [input]) => call(path.slice(0, -1).join("."), input),
		});
	return at([]);
}

export class Phone {
	app!: App;
	disk = new Map<string, string>();
	readonly secrets = new Map<string, string>();
	installId: string;
	readonly deviceKey: string;
	isOnline = true;
	/** There is no room for the big documents; the small ones still fit. */
	isFull = false;
	/** The sign-in's screen is in front, so nobody plays. */
	isSigningIn = false;
	/** Answers the question that is on the screen. */
	answer?: (isYes: boolean) => void;
	/** The battery gives out after this many more documents were written. */
	writesLeft = Number.POSITIVE_INFINITY;
	/** How often the app has emptied its stores. */
	wipes = 0;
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
		const { startApp, call, fetch, visit, randomUuid, reportError } =
			this.around;
		this.writesLeft = Number.POSITIVE_INFINITY;
		this.isSigningIn = false;
		this.answer = undefined;
		const nothing = async () => {};
		const text = () => "";
		const write = (writing: () => void) => {
			if (isRunning() && --this.writesLeft >= 0) writing();
		};
		const storageOf = (texts: () => Map<string, string>) => ({
			getItem: async (key: string) => texts().get(key) ?? null,
			async setItem(key: string, value: string) {
				write(() => texts().set(key, value));
			},
			async removeItem(key: string) {
				write(() => texts().delete(key));
			},
		});
		const keyValue = storageOf(() => this.disk);
		this.app = startApp(
			{
				keyValue: {
					...keyValue,
					setItem: async (key: string, value: string) => {
						if (this.isFull && bigDocuments.includes(key))
							throw new Error("The disk is full");
						await keyValue.setItem(key, value);
					},
					setItems: async (texts: [string, string][]) => {
						if (
							this.isFull &&
							texts.some(([key]) => bigDocuments.includes(key))
						)
							throw new Error("The disk is full");
						write(() => {
							for (const [key, text] of texts) this.disk.set(key, text);
						});
					},
				},
				secureStore: storageOf(() => this.secrets),
				apiClient: clientOf((procedure, input) =>
					isRunning() ? call(this, procedure, input) : never(),
				),
				openAuthSession: (url: string) =>
					isRunning() ? visit(this, url) : never(),
				confirm: () =>
					new Promise((resolve) => {
						if (!isRunning()) return;
						this.answer = (isYes) => {
							this.answer = undefined;
							resolve(isYes);
						};
					}),
				cancelAllPlovanNotifications: async () => {
					if (isRunning()) this.wipes++;
				},
				cancelNotifsWithPrefix: nothing,
				installId: async () => this.installId,
				deviceKey: async () => this.deviceKey,
				serverErrorOf: () => undefined,
				appVersion: () => "1.0.0",
				appPlatform: "android",
				PLOVAN_PROTOCOL: 1,
				nbApiUrl: "",
				nimbrelIdUrl: "",
				nimbrelIdAudience: "plovan",
				randomUuid,
				reportError,
				errorMessageOf: String,
				isRestoreCredentialsAvailable: () => false,
				initializePlovanLanguage: nothing,
				plovanMessage: text,
				plovanText: text,
				describePlovanError: text,
				renderPlovanMessage: text,
				showAlert: nothing,
				trackEvent: nothing,
				afterPlovanLoad: nothing,
			},
			(url: string, request: RequestInit) =>
				isRunning() ? fetch(this, url, request) : never(),
		);
		await settle();
	}
}
