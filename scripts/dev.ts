import { runWithClub } from "./localClub";

// Serves the sources only to this machine, not to its network.
void runWithClub(["start", "--web", "--localhost"]);
