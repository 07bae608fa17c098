import { audio } from "@/platform/audio";
import { createPlayer } from "./createPlayer";

export const player = createPlayer(audio);

/**
 * Call it when the app's root unmounts. On Android, the JavaScript may keep running until the app is opened again,
 * which would then show the old player.
 */
export const closeAudio = async () => {
  await player.operations.closeAudioPlayer();
  await audio.destroy();
  await audio.stop();
};
