import { runWithClub } from "./localClub";

// The sources are for this machine alone, not for its network.
void runWithClub("start", "--web", "--localhost");
