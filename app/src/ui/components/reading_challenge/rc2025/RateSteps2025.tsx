/*
 * Plugs the 2025 form and rating view into the shared rating steps.
 */
import { RateSteps } from "../rating/RateSteps";
import { MyBookRating2025 } from "./MyBookRating2025";
import { RateBook2025 } from "./RateBook2025";

export const RateSteps2025 = () => <RateSteps RateBook={RateBook2025} MyBookRating={MyBookRating2025} />;
