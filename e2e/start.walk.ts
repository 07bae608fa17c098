import { walk } from "./harness/walk";

walk("a visitor sees the first page", async ({ open, see }) => {
  await open();
  await see("Get started");
});
