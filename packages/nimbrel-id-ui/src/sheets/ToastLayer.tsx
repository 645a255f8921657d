import {
	createContext,
	type Dispatch,
	type ReactNode,
	type SetStateAction,
	useContext,
	useId,
	useLayoutEffect,
	useMemo,
	useState,
} from "react";
import { type ShownToast, Toast, type ToastInfo } from "./Toast";

const Layer = createContext<{
	shown: ShownToast | null;
	/** The open sheets, in the order in which they opened. */
	sheets: string[];
	setSheets: Dispatch<SetStateAction<string[]>>;
} | null>(null);

/** Draws the toast on the page, or in the topmost open sheet, so that no backdrop covers it. */
export function ToastLayer({
	toast,
	children,
}: {
	toast: ToastInfo | null;
	children?: ReactNode;
}) {
	const [sheets, setSheets] = useState<string[]>([]);
	const shown = useMemo(() => toast && { toast, at: Date.now() }, [toast]);
	const layer = useMemo(() => ({ shown, sheets, setSheets }), [shown, sheets]);
	return (
		<Layer value={layer}>
			{children}
			{shown && sheets.length === 0 && <Toast shown={shown} />}
		</Layer>
	);
}

export function SheetToast({ open }: { open: boolean }) {
	const id = useId();
	const { shown, sheets, setSheets } = useContext(Layer) ?? {};
	useLayoutEffect(() => {
		if (!open || !setSheets) return;
		setSheets((ids) => [...ids, id]);
		return () => setSheets((ids) => ids.filter((it) => it !== id));
	}, [open, id, setSheets]);
	return shown && sheets?.at(-1) === id ? <Toast shown={shown} /> : null;
}
