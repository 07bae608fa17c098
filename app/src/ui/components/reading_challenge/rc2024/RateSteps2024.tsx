/*
 * Runs the shared rating steps with the 2024 form and rating display.
 */
import { RateSteps } from "../rating/RateSteps";
import { MyBookRating } from "./MyBookRating";
import { RateBook } from "./RateBook";

export const RateSteps2024 = () => <RateSteps RateBook={RateBook} MyBookRating={MyBookRating} />;
