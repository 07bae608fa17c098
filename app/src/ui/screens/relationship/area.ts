/** Relationship Status and the older page of the BFFs, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { LoyaltyOverview } from "./overview/LoyaltyOverview";
export { RelationshipStatusLandingComponent } from "./RelationshipStatusLandingComponent";
