/*
 * Runs the start-up calls in order. The shared file is requested first, before the root is
 * registered under the name that app.config.ts writes into the phone projects.
 */
import { LogBox } from "react-native";
import { audio } from "@/platform/audio";
import { fetchSharedFileFirst } from "@/platform/lateFiles";
import { registerRoot } from "@/platform/root";
import { PlaybackService } from "@/providers/player/PlaybackService";
import { settings } from "@/settings";
import { WrappedApp } from "@/WrappedApp";

fetchSharedFileFirst();
registerRoot("readvane", WrappedApp);
if (settings.ignoreLogs) LogBox.ignoreAllLogs();
audio.registerPlaybackService(() => PlaybackService);
