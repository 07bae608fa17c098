/**
 * Supplies the words of the membership page. Two of the three lists are functions, because a
 * phrase in each depends on the visitor: here the price sentence becomes the text of the last
 * entry, and in steps the book count goes into the first. The page uses image and question as
 * React keys, so these must stay unique within their list.
 */
export const reasons = (price: string) => [
  {
    image: "readmore.jpg",
    hed: "Read more.",
    dek: "You’ll be surprised by your newfound motivation.",
  },
  {
    image: "researchless.jpg",
    hed: "Research less.",
    dek: "Choose from stories vetted by cool people with great taste.",
  },
  { image: "savemoney.jpg", hed: "Save moolah.", dek: price },
];

/**
 * The count is a phrase, not a number: "5-7" gives "We feature 5-7 wow-worthy reads." The page
 * numbers the steps by position, so moving one changes its label.
 */
export const steps = (bookCount: string) => [
  { image: "Icon_WellKnown.svg", text: `We feature ${bookCount} wow-worthy reads.` },
  { image: "Icons_Series.svg", text: "You decide if you want one (or more)." },
  { image: "Icon_Happy.svg", text: "Then you read, review, and repeat." },
];

/**
 * The order here is the order on the page.
 */
export const questions = [
  {
    question: "Why subscribe? I can buy books one at a time.",
    answer:
      "You can. But here you get great books early, some of them before anybody else has them. Every one has been read and argued over by people we trust, and costs less than it would in a store. And a box on the doorstep is the best reason to read more that we know.",
  },
  {
    question: "How do I know I’ll like the books?",
    answer:
      "We’ve been choosing them for years, and our members keep telling us which ones they loved. If it turns out that we aren’t for you, you can cancel at any time, so there’s no risk in giving it a try.",
  },
  {
    question: "What if I don’t read a book every month?",
    answer: "Then don’t. Each month you either choose a book or skip, whichever suits you.",
  },
  {
    question: "What are add-ons?",
    answer:
      "Extra books that travel along in your monthly box. Take them from this month’s selections or from the best of the months before: up to two a month as a New Member, and up to four once you’re a Friend.",
  },
  {
    question: "Is it hard to cancel?",
    answer: "Not at all. There’s no commitment: skip when you like, and cancel at any time with one call.",
  },
];
