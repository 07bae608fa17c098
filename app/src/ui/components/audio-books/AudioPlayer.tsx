/** Stand-in: the mini player and the full-screen player. */
export const AudioPlayer = () => null;
