import { resolve } from "node:path";
import { createAdaptorServer } from "@hono/node-server";
import { type ClubOptions, createApp } from "./app";

export interface StartOptions extends ClubOptions {
  /** 0 takes any free port. */
  port: number;
  /** This machine's IP address, if other devices in its network have to reach the club. */
  host?: string;
}

/** Serves the club, by default to this machine only, and yields its address. */
export const startClub = async ({ port, host, dist, ...options }: StartOptions) => {
  const { app, club } = createApp({ dist: dist && resolve(dist), ...options });
  const server = createAdaptorServer({ fetch: app.fetch });

  await new Promise<void>((listening, failed) => {
    server.once("error", (error: NodeJS.ErrnoException) =>
      failed(
        error.code === "EADDRINUSE"
          ? new Error(
              `Port ${port} is taken. Stop what runs there, or choose another one, such as PORT=${port + 1}.`,
            )
          : error,
      ),
    );
    server.listen(port, host ?? "127.0.0.1", listening);
  });

  const address = server.address();
  const taken = typeof address === "object" && address ? address.port : port;
  return {
    url: `http://${host ?? "localhost"}:${taken}/`,
    port: taken,
    club,
    close: () =>
      new Promise<void>((closed) => {
        server.close(() => closed());
        if ("closeAllConnections" in server) server.closeAllConnections();
      }),
  };
};
