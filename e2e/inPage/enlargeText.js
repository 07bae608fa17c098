// Multiplies every font size and line height of the page by `textFactor`, as a phone's text setting does.
const scale = (value) => `${Number.parseFloat(value) * window.textFactor}px`;
/**
 * The same camelCase names index both `element.style` and the record of past writes.
 */
const sizes = ["fontSize", "lineHeight"];

const insertRule = CSSStyleSheet.prototype.insertRule;
// Replaces the method for every sheet. At factor 2, `font-size:16px` goes in as `font-size:32px`;
// other units don't match and pass unchanged.
CSSStyleSheet.prototype.insertRule = function (rule, position) {
  const larger = rule.replace(
    /(font-size|line-height):([\d.]+)px/g,
    (_, name, size) => `${name}:${scale(size)}`,
  );
  return insertRule.call(this, larger, position);
};

/**
 * Remembers the values written here. Each write fires the observer again, and without this record
 * 16px at factor 2 would become 32px, then 64px, and so on.
 */
const done = new WeakMap();
const enlarge = (element) => {
  const { style } = element;
  const known = done.get(element) ?? {};
  for (const name of sizes) {
    if (!style?.[name]?.endsWith("px") || style[name] === known[name]) continue;
    style[name] = scale(style[name]);
    known[name] = style[name];
  }
  done.set(element, known);
};

new MutationObserver((changes) => {
  for (const { type, target, addedNodes } of changes) {
    if (type === "attributes") enlarge(target);
    for (const node of addedNodes) {
      if (node instanceof Element)
        for (const one of [node, ...node.querySelectorAll("[style]")]) enlarge(one);
    }
  }
}).observe(document, { subtree: true, childList: true, attributes: true, attributeFilter: ["style"] });
