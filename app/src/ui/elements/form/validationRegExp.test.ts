/*
 * Runs each listed pattern against texts it must accept and texts it must refuse, then checks the
 * flags of the whole table. The cases record exact limits, such as a Canadian postal code being
 * accepted only without its space.
 */
import { type ValidationName, validationRegExp } from "./validationRegExp";

const cases: [ValidationName, string[], string[]][] = [
  ["name", ["Jo", "Jean-Luc", "Mary Ann", "Zoë"], ["J", "Al B", "O'Brien", " Jo", "Mary  Ann"]],
  ["street1", ["1 Main St", "PO Box 5"], ["Main St", "123", ""]],
  ["city", ["New York"], ["Saint-Denis", ""]],
  ["state", ["ny", "NY"], ["NYC", "XNY", "Alaska"]],
  ["province", ["qc"], ["QCX", "NY"]],
  ["countryCode", ["us", "CA"], ["USA"]],
  ["zip", ["12345", "12345-6789", "12345 6789"], ["123456789", "1234"]],
  ["zipCa", ["K1A0B1", "k1a0b1"], ["K1A 0B1", "D1A0B1"]],
  [
    "email",
    ["a@b.co", "first.last@sub.example.com", '"odd one"@b.co'],
    ["a@b", "a..b@c.co", "a.@c.co", "a@b.co."],
  ],
  ["password", ["abcd", "pässwörd"], ["abc", "with space", "é".repeat(41)]],
  ["month", ["", "13", "x"], []],
  ["atLeast1SpecialChar", ["pass!"], ["pass1"]],
];

test.each(cases)("%s accepts and refuses", (name, accepted, refused) => {
  // Collects the texts with the wrong result and compares them with an empty list, so a failure
  // names each of them.
  expect(accepted.filter((text) => !validationRegExp[name].test(text))).toEqual([]);
  expect(refused.filter((text) => validationRegExp[name].test(text))).toEqual([]);
});

// The sticky flag keeps a `lastIndex` between calls just as the global one does.
test("no pattern remembers its last match", () => {
  expect(Object.values(validationRegExp).filter(({ global, sticky }) => global || sticky)).toEqual([]);
});
