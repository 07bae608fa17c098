import { runWithClub } from "./localClub";

void runWithClub("start", "--web");
