/** Stand-in: answers to the remote controls of the lock screen and the media notification. */
export const PlaybackService = async () => {};
