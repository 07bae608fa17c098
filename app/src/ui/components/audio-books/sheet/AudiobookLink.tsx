/*
 * Draws a centred link with a listening icon and an arrow of size 0.
 */
import { ListenIcon } from "@/ui/elements/icons/ListenIcon";
import { IconLink } from "@/ui/elements/navigation/IconLink";

type AudiobookLinkProps = { cta: string; testID: string; action: () => void };

/**
 * Defined outside the link, so that it stays the same component type between renders and isn't
 * mounted afresh.
 */
const Icon = () => <ListenIcon isActive size={16} />;

/** A link below a hardcover's button. */
export const AudiobookLink = (props: AudiobookLinkProps) => (
  <IconLink {...props} LeftIcon={Icon} arrowSize={0} customWrapper={{ alignSelf: "center" }} />
);
