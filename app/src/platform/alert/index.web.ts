/*
 * Shows an alert in the browser by building a modal dialog from plain DOM nodes with inline
 * styles. Whichever way the dialog closes, its close handler removes it and then runs the chosen
 * button's `onPress`.
 */
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { AlertButton, ShowAlert } from "./types";

export type { AlertButton } from "./types";

const element = <T extends keyof HTMLElementTagNameMap>(tag: T, style: string, text?: string) => {
  const node = document.createElement(tag);
  node.style.cssText = style;
  // Set as text, so markup in a title or message is shown literally.
  if (text) node.textContent = text;
  return node;
};

const font = (face: string, size: number) => `font:${size}px "FoldGrotesquePro-${face}",sans-serif;`;

/** The browser's own dialog element brings the backdrop, the focus and the escape key. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: "OK" }]) => {
  const dialog = element("dialog", "border:0;border-radius:14px;padding:20px;max-width:270px;");
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-label", title);
  dialog.append(element("p", `margin:0 0 8px;text-align:center;${font("Bold", 17)}`, title));
  if (message) dialog.append(element("p", `margin:0;text-align:center;${font("Regular", 14)}`, message));
  const row = element("div", "display:flex;flex-wrap:wrap;justify-content:center;gap:8px;margin-top:16px;");
  // Escape closes the dialog without a click, which then counts as the cancel button. With no such
  // button, as with the default "OK", Escape runs no handler.
  let pressed: AlertButton | undefined = buttons.find((button) => button.style === "cancel");
  for (const button of buttons) {
    const color = button.style === "destructive" ? ColorPalette.error6 : ColorPalette.primary5;
    const box = "border:0;border-radius:8px;min-height:44px;min-width:88px;padding:0 16px;cursor:pointer;";
    const look = `background:none;color:${color};${font(button.style === "cancel" ? "Regular" : "Medium", 16)}`;
    const node = element("button", box + look, button.text);
    node.onclick = () => {
      pressed = button;
      dialog.close();
    };
    row.append(node);
  }
  dialog.append(row);
  dialog.onclose = () => {
    // Removed first, so an alert opened by `onPress` doesn't share the page with this one.
    dialog.remove();
    pressed?.onPress?.();
  };
  // `showModal` throws for a dialog that isn't in the document, so it's appended first.
  document.body.append(dialog);
  dialog.showModal();
};
