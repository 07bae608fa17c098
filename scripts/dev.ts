import { localClub } from "./localClub";
import { run } from "./processes";

void run("expo", ["start", "--web"], { env: localClub, show: true }).then(() => process.exit());
