import { DEVELOPMENT_PASSWORD, standings } from "./seed/members";
import { startClub } from "./server";

const port = Number(process.env.PORT || 4000);

startClub({ port, dist: process.env.DIST || "dist", today: process.env.TODAY })
  .then(({ url }) => {
    const width = Math.max(...standings.map(({ email }) => email.length));
    const signIns = standings.map(({ email, label }) => `  ${email.padEnd(width)}  ${label}`);
    console.log(
      [
        `Readvane is open at ${url}`,
        "",
        `Sign in with the password ${DEVELOPMENT_PASSWORD} as`,
        ...signIns,
        "",
      ].join("\n"),
    );
  })
  .catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
