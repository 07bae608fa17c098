import { audio } from "@/platform/audio";
import { createPlayer } from "./createPlayer";

export const player = createPlayer(audio);
