import { Component, type ReactNode } from "react";
import { logger } from "@/services/logger";
import { ComponentErrorBlock } from "./ComponentErrorBlock";
import { ErrorPage } from "./ErrorPage";

type Props = {
  children?: ReactNode;
  /** Shows the small inline block in place of the full page. */
  forComponent?: boolean;
  /** Stands above the full page. */
  header?: ReactNode;
};
type State = { hasError: boolean; errorMessage?: string };

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Once a failure has been caught, only a restart of the app leads out of the error view. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasError: false };

  static getDerivedStateFromError(error: unknown): State {
    return { hasError: true, errorMessage: messageOf(error) };
  }

  componentDidCatch(error: unknown) {
    logger.error("TCL:: ErrorBoundry -> error", error);
  }

  render() {
    if (!this.state.hasError) return this.props.children;
    if (this.props.forComponent) return <ComponentErrorBlock />;
    return (
      <>
        {this.props.header}
        <ErrorPage />
      </>
    );
  }
}
