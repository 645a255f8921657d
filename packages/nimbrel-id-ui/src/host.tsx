import {
	createContext,
	type ReactNode,
	useContext,
	useEffect,
	useEffectEvent,
} from "react";

interface NimbrelIdHost {
	/** Listens to the system's back, the newest listener first; the result stops that. */
	onBack(listener: () => boolean): () => void;
	/** Where Apple's private addresses lie, if not at Apple's own domain. */
	relayDomain?: string;
}

const Host = createContext<NimbrelIdHost>({ onBack: () => () => {} });

/** Hands the package's views what only the app around them knows. */
export function NimbrelIdHostProvider(props: {
	host: NimbrelIdHost;
	children: ReactNode;
}) {
	return <Host value={props.host}>{props.children}</Host>;
}

export const useHost = () => useContext(Host);

/** Takes the system's back while `active`. */
export function useSystemBack(active: boolean, action: () => void): void {
	const { onBack } = useHost();
	const act = useEffectEvent(action);
	useEffect(() => {
		if (!active) return;
		return onBack(() => {
			act();
			return true;
		});
	}, [active, onBack]);
}
