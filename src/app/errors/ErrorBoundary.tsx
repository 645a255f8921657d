import { Component, type ErrorInfo, type ReactNode } from "react";
import { reportError } from "#/platform/crashReports";
import { ErrorScreen } from "./ErrorScreen";

interface ErrorBoundaryProps {
	children: ReactNode;
	/** The route it guards; without one it guards the whole app. */
	screen?: string;
	goHome?: () => void;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps> {
	override state = { crashed: false, eventId: "" };

	static getDerivedStateFromError() {
		return { crashed: true };
	}

	override componentDidCatch(error: unknown, info: ErrorInfo) {
		const { screen } = this.props;
		const eventId = reportError(
			error,
			{ errorBoundary: screen ?? "app" },
			{
				componentStack: info.componentStack ?? "",
				handled: screen !== undefined,
			},
		);
		this.setState({ eventId });
	}

	reset = () => this.setState({ crashed: false, eventId: "" });

	override render() {
		const { children, goHome } = this.props;
		const { crashed, eventId } = this.state;
		if (!crashed) return children;
		return <ErrorScreen {...{ eventId, goHome }} reset={this.reset} />;
	}
}
