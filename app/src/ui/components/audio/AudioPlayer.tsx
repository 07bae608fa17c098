/**
 * Renders nothing wherever it is mounted, and takes no props.
 */
export const AudioPlayer = () => null;
