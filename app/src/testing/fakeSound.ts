import { createAudio } from "@/platform/audio/createAudio";
import type { Sound, SoundEvents } from "@/platform/audio/types";

const LENGTH = 60;

/** The app's audio over a silent file of a minute, whose time the test sets. */
export const fakeAudio = () => {
  let events: SoundEvents | undefined;
  const sound = {
    position: 0,
    duration: LENGTH,
    url: "",
    speed: 1,
    /** Settles a load; a test may hold it back or let it fail. */
    arrival: async () => {},
  };
  const audio = createAudio((heard): Sound => {
    events = heard;
    return {
      fetchAhead: () => {},
      load: async ({ url }, position) => {
        sound.url = url;
        await sound.arrival();
        sound.position = position;
      },
      unload: () => {
        sound.url = "";
      },
      play: () => {},
      pause: () => {},
      seekTo: async (position) => {
        await sound.arrival();
        sound.position = position;
      },
      setSpeed: (speed) => {
        sound.speed = speed;
      },
      read: () => sound,
      show: () => {},
      control: () => {},
    };
  });
  return {
    audio,
    sound,
    events: events!,
    /** The file has been heard to its end; yields once the next one is there. */
    end: async () => {
      sound.position = LENGTH;
      events?.ended();
      await new Promise((resolve) => setImmediate(resolve));
    },
  };
};
