/*
 * Renders the phone's and the browser's version of the same component and inspects the elements
 * that come out. The browser test looks at the image element and the frame's size, while the phone
 * test stubs `fetch` and swaps the address after a failure.
 */
import { render, screen, waitFor } from "@testing-library/react-native";
import { RemoteSvg as RemoteSvgOnPhones } from "./index";
import { RemoteSvg } from "./index.web";

test("a browser shows the document as an image element, which runs none of its scripts", () => {
  render(<RemoteSvg uri="https://static.test/badge.svg" width="56px" height="80" />);
  const images = screen.root.findAll((element) => element.type === ("img" as never));
  expect(images.map(({ props }) => props.src)).toEqual(["https://static.test/badge.svg"]);
  // Both given forms end as plain numbers: "56px" is parsed to 56 and "80" to 80.
  expect(screen.root).toHaveStyle({ width: 56, height: 80 });
});

test("a phone shows the document that is chosen after one has failed", async () => {
  const documentAt = (name: string) => (
    <RemoteSvgOnPhones uri={`https://static.test/${name}`} width={56} height={80} />
  );
  global.fetch = jest.fn(async (url: string) => {
    if (url.endsWith("missing.svg")) throw new Error("Not found");
    return new Response('<svg viewBox="0 0 1 1"><path d="M0 0h1" /></svg>');
  }) as never;
  const drawings = () => screen.root.findAll(({ type }) => type === ("RNSVGPath" as never));
  const { rerender } = render(documentAt("missing.svg"));
  // The first document has to be requested before the address changes, or no failure would come
  // before the second.
  await waitFor(() => expect(global.fetch).toHaveBeenCalled());
  rerender(documentAt("Happy.svg"));
  await waitFor(() => expect(drawings()).toHaveLength(1));
});
