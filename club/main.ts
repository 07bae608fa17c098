/*
 * Opens the club with default options; `openClub` reports its own failures.
 */
import { openClub } from "./open";

void openClub();
