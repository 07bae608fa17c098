import { type CSSProperties, type SyntheticEvent, useEffect, useLayoutEffect, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { addLayer } from "./layers";
import type { OverlayProps } from "./types";
import { SLIDE_MS, useSlidingLinger } from "./useLinger";

export type { OverlayProps } from "./types";

const rise = [{ transform: "translateY(100%)" }, { transform: "none" }];

export const Overlay = (props: OverlayProps) => {
  const isDrawn = useSlidingLinger(props);
  return isDrawn && <Layer {...props} />;
};

/** Events in a portal bubble to its React parent. A card, for example, would take the click as its own. */
const keep = (event: SyntheticEvent) => event.stopPropagation();

const Layer = ({ visible, slides, accessibilityLabel, children, ...handlers }: OverlayProps) => {
  const dialog = useRef<HTMLDivElement>(null);
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  const latest = useRef(handlers);
  useEffect(() => {
    latest.current = handlers;
  });

  useLayoutEffect(() => {
    if (!slides) return;
    dialog.current?.animate(rise, {
      duration: SLIDE_MS,
      easing: "cubic-bezier(0.215, 0.61, 0.355, 1)",
      direction: visible ? "normal" : "reverse",
      fill: "both",
    });
  }, [visible, slides]);

  useEffect(() => {
    const element = dialog.current;
    if (!visible || !element) return;
    const remove = addLayer({
      element,
      onBack: () => latest.current.onBack?.(),
      onEscape: () => latest.current.onEscape?.(),
    });
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    const heading = element.querySelector("h1, h2, h3, h4, h5, h6, [role=heading]");
    if (!element.ariaLabel && heading) element.ariaLabel = heading.textContent;
    latest.current.onShow?.();
    return () => {
      const { activeElement } = document;
      remove();
      // Whatever has taken the focus meanwhile, such as the next screen, keeps it.
      if (activeElement === document.body || element.contains(activeElement)) {
        opener?.focus({ preventScroll: true });
      }
    };
  }, [visible, opener]);

  return createPortal(
    <>
      <div
        ref={dialog}
        data-layer=""
        role="dialog"
        aria-modal
        aria-label={accessibilityLabel}
        tabIndex={-1}
        onClick={keep}
        onKeyDown={keep}
        onKeyUp={keep}
        onContextMenu={keep}
        style={look}
      >
        {children}
      </div>
      {!visible && <div style={cover} />}
    </>,
    document.body,
  );
};

/** A layer that is leaving takes no clicks. The second one of a double click must not fall through to the page. */
const cover: CSSProperties = { position: "fixed", inset: 0, zIndex: 9999 };

const look: CSSProperties = {
  position: "fixed",
  inset: 0,
  zIndex: 9999,
  display: "flex",
  flexDirection: "column",
  overflow: "clip",
  outline: "none",
};
