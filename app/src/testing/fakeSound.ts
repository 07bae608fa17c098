import { createAudio } from "@/platform/audio/createAudio";
import type { Sound, SoundEvents } from "@/platform/audio/types";

const LENGTH = 60;

/** The app's audio with a fake player, whose silent file lasts a minute. The test sets the position. */
export const fakeAudio = () => {
  let events: SoundEvents | undefined;
  const sound = {
    position: 0,
    duration: LENGTH,
    url: "",
    speed: 1,
    /** Every load waits for this. A test may replace it to delay the load or let it fail. */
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
    /** Plays the file to its end, and waits until the next one has loaded. */
    end: async () => {
      sound.position = LENGTH;
      events?.ended();
      await new Promise((resolve) => setImmediate(resolve));
    },
  };
};
