/*
 * Takes a member from the home page through picking a book to shipping the box in a wide window,
 * and measures on the way where controls stand. Positions are compared with the middle of the
 * window, so the size must be set before anything is measured.
 */
import assert from "node:assert/strict";
import { walk } from "./harness/walk";

walk("in a wide window a member picks and ships in one centred column", async (walker) => {
  const { page, club, signIn, open, see, until, press } = walker;
  /** Where the control begins and ends, counted from the middle of the window. */
  const place = async (name: string) => {
    const control = page.getByRole("button", { name }).filter({ visible: true }).first();
    // Waits until it stands still.
    await control.click({ trial: true });
    const box = await control.boundingBox();
    assert(box, `${name} is nowhere`);
    // 640 is half the window's width of 1280: a button from 420 to 860 gives -220 and 220, which
    // is a centred column 440 wide.
    return [box.x - 640, box.x + box.width - 640];
  };
  club.reset({ today: "2025-06-10" });
  await signIn("member@example.com");
  await open();
  await see("Make my RDVN");
  await page.setViewportSize({ width: 1280, height: 800 });
  await press("Make my RDVN");
  await see("June box preview");
  await open("/book/1403");
  await press("Add to box");
  await press("Check out");
  await see("Payment method");
  assert.deepEqual(await place("Ship My Box Button"), [-220, 220]);

  const [anchorLeft = 0, anchorRight = 0] = await place("More information");
  await press("More information");
  const explanation = page.getByText(/^Check this box if you prefer/);
  // The bubble has to reach beyond its anchor on both sides. The check repeats until it has taken
  // its place.
  await until(async () => {
    const bubble = await explanation.boundingBox();
    assert(bubble && bubble.x - 640 < anchorLeft && bubble.x + bubble.width - 640 > anchorRight);
  });
  await explanation.click();

  await press("Ship My Box Button");
  await see("We’ve got your order.");
});
