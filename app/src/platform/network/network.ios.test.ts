/*
 * Loads the network module with the connection already gone, then restores it, and checks that
 * neither state needed a request of its own.
 */
import { connection } from "@/testing/phoneNetwork";
import type { Network } from "./types";

test("an app that starts offline knows it at once, and sends no request to check for internet access", async () => {
  const ask = jest.spyOn(global, "fetch").mockRejectedValue(new Error("Offline"));
  connection.change("none");
  // Required only here, because the connection must be gone before the module first runs.
  const { network }: { network: Network } = require(".");
  expect((await network.fetch()).type).toBe("none");
  connection.change("wifi");
  expect((await network.fetch()).isConnected).toBe(true);
  expect(ask).not.toHaveBeenCalled();
});
