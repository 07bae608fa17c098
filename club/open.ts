/*
 * Starts the club's server with settings from the environment, then prints its address and the
 * accounts that can sign in. The port, the folder of the built app and the day each have a
 * fallback. A failure on the way prints its message and ends the process with code 1.
 */
import { DEVELOPMENT_PASSWORD } from "./seed/members";
import { standings } from "./seed/standings";
import { todaysClub } from "./seed/today";
import { startClub } from "./server";

const { PORT, DIST, TODAY } = process.env;

interface OpenOptions {
  /** The bundler serves the app, and prints its own address. */
  isAppElsewhere?: boolean;
  host?: string;
}

/** Starts the club and prints its address. */
export const openClub = async ({ isAppElsewhere = false, host }: OpenOptions = {}) => {
  // `||` makes an empty variable count as unset, as with `PORT` below.
  const dist = isAppElsewhere ? undefined : DIST || "dist";
  try {
    const state = TODAY ? { ...todaysClub, today: TODAY } : todaysClub;
    const { url } = await startClub({ port: Number(PORT || 4000), host, dist, state });
    // The longest email sets the column width, so the descriptions line up.
    const width = Math.max(...standings.map(({ email }) => email.length));
    const signIns = standings.map(({ email, who, shows }) => `  ${email.padEnd(width)}  ${who}: ${shows}`);
    const place = isAppElsewhere
      ? `The club answers at ${url}; the app follows below.`
      : `Readvane is open at ${url}`;
    console.log(
      [place, "", `Sign in with the password ${DEVELOPMENT_PASSWORD} as`, ...signIns, ""].join("\n"),
    );
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
};
