import { audio } from "@/platform/audio";
import { createPlayer } from "./createPlayer";

export const player = createPlayer(audio);

/**
 * The root has gone. On Android everything else may live on until the app is opened again, and finds a closed player
 * then.
 */
export const closeAudio = async () => {
  await player.operations.closeAudioPlayer();
  await audio.destroy();
  await audio.stop();
};
