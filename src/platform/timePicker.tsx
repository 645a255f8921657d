import DateTimePicker, {
	DateTimePickerAndroid,
} from "@react-native-community/datetimepicker";
import { isAndroid } from "./build";

export interface TimeQuestion {
	/** A time of day, or a day with a time. */
	mode: "time" | "datetime";
	value: Date;
	earliest?: Date;
}

export interface TimeFieldProps extends TimeQuestion {
	label: string;
	locale: string;
	fontFamily: string;
	color: string;
	/** Nothing while what stands in the field is no time. */
	onChange: (value: Date | undefined) => void;
	/** The Enter key, where there is one. */
	onSubmit: () => void;
}

const askAndroid = (mode: "date" | "time", value: Date, minimumDate?: Date) =>
	new Promise<Date | undefined>((resolve, reject) =>
		DateTimePickerAndroid.open({
			mode,
			value,
			minimumDate,
			onValueChange: (_, date) => resolve(date),
			onDismiss: () => resolve(undefined),
			onError: reject,
		}),
	);

/**
 * Android picks a time only in dialogs of its own, the day first. Its clock
 * knows no earliest instant. Elsewhere this is absent, and `TimeField` serves.
 */
export const openSystemTimeDialog:
	| ((question: TimeQuestion) => Promise<Date | undefined>)
	| undefined = isAndroid
	? async ({ mode, value, earliest }) => {
			const day =
				mode === "time" ? value : await askAndroid("date", value, earliest);
			return day && askAndroid("time", day);
		}
	: undefined;

/** The wheels of iOS. */
export function TimeField(props: TimeFieldProps) {
	return (
		<DateTimePicker
			accessibilityLabel={props.label}
			display="spinner"
			themeVariant="light"
			mode={props.mode}
			value={props.value}
			minimumDate={props.earliest}
			locale={props.locale}
			textColor={props.color}
			onValueChange={(_, date) => props.onChange(date)}
			style={{ alignSelf: "center" }}
		/>
	);
}
