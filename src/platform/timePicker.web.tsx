import { getDayString } from "#/lib/time";
import { pad } from "#/lib/wording";
import type { TimeFieldProps, TimeQuestion } from "./timePicker";

export const openSystemTimeDialog:
	| ((question: TimeQuestion) => Promise<Date | undefined>)
	| undefined = undefined;

/** The browser's own field. It starts at `value`, and then holds what is typed, finished or not. */
export function TimeField(props: TimeFieldProps) {
	const { mode, value, earliest } = props;
	const day = (date: Date) => `${getDayString(date)}T`;
	const write = (date: Date) =>
		`${mode === "time" ? "" : day(date)}${pad(date.getHours())}:${pad(date.getMinutes())}`;
	function read(text: string) {
		const date = new Date(mode === "time" ? day(value) + text : text);
		return text && !Number.isNaN(date.getTime()) ? date : undefined;
	}
	return (
		<input
			type={mode === "time" ? "time" : "datetime-local"}
			aria-label={props.label}
			lang={props.locale}
			defaultValue={write(value)}
			min={earliest && write(earliest)}
			onChange={({ target }) => props.onChange(read(target.value))}
			onKeyDown={({ key }) => key === "Enter" && props.onSubmit()}
			style={{
				alignSelf: "center",
				background: "#fff",
				border: "1px solid rgba(61, 59, 60, 0.2)",
				borderRadius: 12,
				boxSizing: "border-box",
				color: props.color,
				fontFamily: props.fontFamily,
				fontSize: 20,
				height: 48,
				maxWidth: "100%",
				padding: "0 14px",
			}}
		/>
	);
}
