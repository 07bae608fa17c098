import { render, screen } from "@testing-library/react-native";
import { RemoteSvg } from "./index.web";

test("a browser shows the document as an image element, which runs none of its scripts", () => {
  render(<RemoteSvg uri="https://static.test/badge.svg" width="56px" height="80" />);
  const images = screen.root.findAll((element) => element.type === ("img" as never));
  expect(images.map(({ props }) => props.src)).toEqual(["https://static.test/badge.svg"]);
  expect(screen.root).toHaveStyle({ width: 56, height: 80 });
});
