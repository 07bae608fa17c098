export const AudioPlayer = () => null;
