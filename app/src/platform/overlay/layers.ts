interface Layer {
  element: HTMLElement;
  onBack: () => void;
  onEscape: () => void;
}

/** The open overlays of a browser, such as sheets. The one in front is the last. */
const layers: Layer[] = [];

/** Only the layer in front, or else the page, can be reached by mouse, keyboard and screen reader. */
const settle = () => {
  const front = layers.at(-1)?.element;
  for (const element of document.body.children) {
    // Alerts are `dialog` elements, for which the browser itself makes the page inert.
    if (!(element instanceof HTMLElement) || element.localName === "dialog") continue;
    const isOnPage = element.dataset.layer === undefined;
    element.inert = front ? element !== front : !isOnPage;
  }
};

document.addEventListener(
  "keyup",
  (event) => {
    const front = layers.at(-1);
    if (!front || event.key !== "Escape") return;
    event.stopPropagation();
    front.onEscape();
  },
  true,
);

/** Puts a layer in front. Returns the function that removes it. */
export const addLayer = (layer: Layer) => {
  layers.push(layer);
  settle();
  return () => {
    layers.splice(layers.indexOf(layer), 1);
    settle();
  };
};

export const hasLayer = () => layers.length > 0;

/** Tells the layer in front that the browser's Back was pressed. */
export const pressBackOnLayer = () => layers.at(-1)?.onBack();
