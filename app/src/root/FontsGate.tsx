import { type ReactNode, useState } from "react";
import { loadFonts } from "@/platform/fonts";
import { atMost } from "@/services/atMost";
import { logger } from "@/services/logger";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";

const fonts: { areReady: boolean; fetch?: Promise<void> } = { areReady: false };

const fetchOnce = async () => {
  try {
    await atMost(5, loadFonts());
  } catch (e) {
    logger.warn("A font did not load", e);
  }
  fonts.areReady = true;
};

/** Settles when the fonts have loaded, or after 5 seconds, so that a lost font can't block the app. */
export const fetchFonts = () => {
  fonts.fetch ??= fetchOnce();
  return fonts.fetch;
};

/** The fonts load during the first requests to the club; the screens wait for both. */
export const FontsGate = ({ children }: { children?: ReactNode }) => {
  const [areReady, setAreReady] = useState(fonts.areReady);
  useAsyncEffect(async () => {
    await fetchFonts();
    return () => setAreReady(true);
  }, []);
  return areReady ? children : <LoadingContent hasFailed={false} onRetry={() => {}} />;
};
