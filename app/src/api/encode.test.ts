/*
 * Checks that encoded values contain no character that could end a path segment or begin a query,
 * that they decode to the same text, and that dot segments throw.
 */
import { pathSegment, queryValue, valueList } from "@/api/encode";

test("an encoded value can't change the URL's path, and decodes to the same text", () => {
  for (const value of ["a/b?c", "../x", "a+b@x.com", "New Gift", "members’-most-loved", "..%2f"]) {
    expect(pathSegment(value)).not.toMatch(/[/?#&+ ]/);
    expect(decodeURIComponent(pathSegment(value))).toBe(value);
    expect(decodeURIComponent(queryValue(value))).toBe(value);
  }
  expect(valueList(["a,b", "c"])).toBe("a%2Cb,c");
  expect(pathSegment("")).toBe("");
  for (const value of [".", ".."]) expect(() => pathSegment(value)).toThrow();
});
