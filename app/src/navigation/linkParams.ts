import { RouteName } from "@/navigation/routeNames";

const isTrue = (text: string) => text === "true";
const none = () => undefined;

/**
 * Anybody can write a link, and its values are text. These parameters are converted to the type that their screen
 * expects, or dropped (`none`) where only the app may set them.
 */
const readers: Record<string, (text: string) => unknown> = {
  showMenu: isTrue,
  darkMode: isTrue,
  showTitle: isTrue,
  showLogo: isTrue,
  hideBox: isTrue,
  hideBack: isTrue,
  showTitleOnScroll: isTrue,
  onlyLogo: isTrue,
  isFloating: isTrue,
  isSelection: isTrue,
  showAudioBook: isTrue,
  hideMessage: isTrue,
  showHeader: isTrue,
  backPath: (text) => (Object.hasOwn(RouteName, text) ? text : undefined),
  isDualView: none,
  isModal: none,
  onClose: none,
  // Otherwise a link could show its author's words as the club's.
  pageTitle: none,
  podEpId: none,
  modalType: none,
  modalMessage: none,
  yrvnVote: none,
  useDefaultPayment: none,
  // These would open another screen.
  screen: none,
  params: none,
};

/** The parameters that a link may give to its screen, as the screen takes them. */
export const linkParams = (params: object = {}): Record<string, unknown> | undefined => {
  const read = Object.entries(params).flatMap(([name, value]) => {
    const text: unknown = Array.isArray(value) ? value[0] : value;
    const checked = typeof text === "string" && Object.hasOwn(readers, name) ? readers[name]?.(text) : text;
    return checked === undefined || checked === null ? [] : [[name, checked]];
  });
  return read.length > 0 ? Object.fromEntries(read) : undefined;
};
