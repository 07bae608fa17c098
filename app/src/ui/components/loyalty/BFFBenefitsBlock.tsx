/*
 * Supplies BenefitList with a fixed set of benefits, leaving the pictures' addresses, sizes and
 * layout to it.
 */
import { type Benefit, BenefitList } from "./BenefitList";

/**
 * The tuple type rules out an empty list, because the first picture sets the shape of all. Image
 * names enter the address unchanged.
 */
const benefits: [Benefit, ...Benefit[]] = [
  {
    image: "benefit2",
    title: "Birthday gift",
    text: "We love a BFF b-day. Get a free add-on during your birthday month and treat yourself.",
  },
  {
    image: "benefit3",
    title: "The best of the best",
    text: "Every winter when we announce the five Yearvane Finalists, you'll get to choose the one you want for free.",
  },
  {
    image: "Benefit4",
    title: "A private line",
    text: "If it's important to you, it's important to us. That's why BFF members get exclusive customer service access.",
  },
];

/** The benefits of a BFF, for members who rejoin as one. */
export const BFFBenefitsBlock = () => <BenefitList benefits={benefits} />;
