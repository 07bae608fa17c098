import { nativeObject } from "./nativeObject";

type Props = Record<string, unknown>;

/** A view, a text or a native control, as React hands it over. A change makes a new one with the same tag. */
interface View {
  tag: number;
  kind: string;
  rootTag: number;
  props: Props;
  /** React's reference to the view, which its events need. */
  handle: unknown;
  children: View[];
}

/** There is no layout: every view reports this position and size. */
const place = [0, 0, 390, 100];
const measure = (_: View, tell: (...place: number[]) => void) => void setTimeout(tell, 0, ...place, 0, 0);

/** A fake of the native renderer. It keeps the tree of views, and can press them. */
export const createViews = () => {
  const roots = new Map<number, View[]>();
  let sendEvent = (_handle: unknown, _name: string, _event: object) => {};

  /** Each mounted view, followed by its ancestors. */
  const paths = () => {
    const found: [View, ...View[]][] = [];
    const follow = (view: View, around: View[]) => {
      found.push([view, ...around]);
      for (const child of view.children) follow(child, [view, ...around]);
    };
    for (const view of [...roots.values()].flat()) follow(view, []);
    return found;
  };

  const renderer = nativeObject({
    createNode: (tag: number, kind: string, rootTag: number, props: Props | null, handle: unknown): View => ({
      tag,
      kind,
      rootTag,
      props: { ...props },
      handle,
      children: [],
    }),
    cloneNode: (view: View): View => ({ ...view, children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: Props): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...view.children],
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...changes: [Props] | [View[], Props]): View => ({
      ...view,
      props: { ...view.props, ...changes.at(-1) },
      children: changes.length === 2 ? changes[0] : [],
    }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (rootTag: number, views: View[]) => void roots.set(rootTag, views),
    registerEventHandler: (handler: typeof sendEvent) => {
      sendEvent = handler;
    },
    measure,
    measureInWindow: measure,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_getCurrentEventPriority: () => 32,
  });

  /** The functions that the app calls on a view's ref. */
  const dom = nativeObject({
    isConnected: (view: View) => paths().some(([{ tag }]) => tag === view.tag),
    compareDocumentPosition: () => 0,
    getBoundingClientRect: () => place,
    measure,
    measureInWindow: measure,
  });

  const texts = () =>
    paths().flatMap(([{ kind, props }]) => (kind === "RCTRawText" ? [String(props.text)] : []));

  /** Presses the control with this text or label as a screen reader does. Says whether there is one. */
  const press = (words: string) => {
    const named = paths().find(([{ props }]) => props.text === words || props.accessibilityLabel === words);
    const control = named?.find(({ props }) => props.accessible);
    if (control) sendEvent(control.handle, "topClick", {});
    return control !== undefined;
  };

  return { renderer, dom, texts, press };
};
