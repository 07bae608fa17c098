/*
 * Starts monitoring, then the audio player, then the event queue, and last sets the player's
 * options. The steps share one `try`, so their order decides what is lost with a failure: if
 * `audio.setUp` rejects, the event queue isn't started either.
 */
import { audio } from "@/platform/audio";
import { monitoring } from "@/platform/monitoring";
import { startEventQueueManager } from "@/services/analytics/eventLog";
import { logger } from "@/services/logger";
import { settings } from "@/settings";

/**
 * Initializes the platform's services one after another. If one fails, the rest are skipped, and the app still starts.
 */
export const initializeServices = async () => {
  // Catches failures, not delays: a step that hangs holds up the rest, and `Initialize` then goes
  // on without them after 5 seconds.
  try {
    await monitoring.initialize({
      clientToken: settings.monitoring.clientToken,
      environment: "app",
      applicationId: settings.monitoring.applicationId,
      trackInteractions: true,
      trackResources: true,
      trackErrors: true,
      site: "US",
      nativeCrashReportEnabled: true,
      sessionSamplingRate: 5,
      firstPartyHosts: settings.monitoring.firstPartyHosts,
    });
    await audio.setUp({ minBuffer: 10, maxBuffer: 999, waitForBuffer: true });
    // Not awaited, so the player's options don't wait for anything it starts.
    startEventQueueManager();
    await audio.setOptions({
      forwardJumpInterval: 15,
      backwardJumpInterval: 15,
      alwaysPauseOnInterruption: true,
      stopWithApp: true,
      android: { appKilledPlaybackBehavior: "continue-playback" },
      capabilities: ["play", "pause", "jumpBackward", "stop", "seekTo", "jumpForward"],
      compactCapabilities: [
        "play",
        "pause",
        "seekTo",
        "jumpBackward",
        "jumpForward",
        "skipToNext",
        "skipToPrevious",
      ],
      notificationCapabilities: [
        "play",
        "skipToNext",
        "skipToPrevious",
        "pause",
        "jumpBackward",
        "seekTo",
        "jumpForward",
      ],
      icon: require("../../assets/icon/icon.png"),
      color: "#000000",
      notificationChannelId: "my-channel-id",
    });
  } catch (e) {
    // A failure of the audio steps ends here too. It isn't thrown again, so the caller's promise
    // resolves in either case.
    logger.warn("TCL: initializeMonitoring -> e", e);
  }
};
