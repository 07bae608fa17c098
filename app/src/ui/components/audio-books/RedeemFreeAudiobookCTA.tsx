/** Stand-in: redeeming a free audiobook from the player of its preview. */

type RedeemFreeAudiobookCTAProps = { pdpId: number; exp158: number };

export const RedeemFreeAudiobookCTA = (_props: RedeemFreeAudiobookCTAProps) => null;
