import { DEVELOPMENT_PASSWORD, standings } from "./seed/members";
import { startClub } from "./server";

const { PORT, DIST, TODAY } = process.env;

/** Opens the club and says where to look. `isAppElsewhere`: the bundler hands out the app and names its own address. */
export const openClub = async ({ isAppElsewhere = false } = {}) => {
  const dist = isAppElsewhere ? undefined : DIST || "dist";
  try {
    const { url } = await startClub({ port: Number(PORT || 4000), dist, today: TODAY });
    const width = Math.max(...standings.map(({ email }) => email.length));
    const signIns = standings.map(({ email, label }) => `  ${email.padEnd(width)}  ${label}`);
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
