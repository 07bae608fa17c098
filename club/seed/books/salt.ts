import type { Title } from "./title";

/** The series, and the two books that stand beside it on the club's first shelf. */
export const salt: Title[] = [
  {
    title: "The Salt Road",
    author: "Imogen Farraday",
    genre: "Historical fiction",
    hook: "A widow, a stubborn mule and three hundred miles of contraband salt. In the winter of 1783, Agnes Corrow takes over her husband’s smuggling route and finds that every village along it owes him something, or is owed. Half adventure, half reckoning, this is a novel about what we carry for other people, and what happens when we finally set it down. You can almost taste the wind in it. Back in a new edition, for everybody who began with book two.",
    story:
      "When Tomas Corrow dies on the coast road, he leaves his wife a cottage, a ledger in a cipher she can’t read, and a promise to deliver forty sacks of untaxed salt before the passes close. Agnes has never been further than the next parish. With a runaway clerk to read the ledger and a mule that trusts neither of them, she sets out inland, one step ahead of the excise men and one step behind the truth about her marriage.",
    why: "I started this on a train and missed my stop. Agnes is funny, furious and forty-six, and I would follow her over any mountain. Farraday writes weather better than anyone I know, and the last thirty pages made me call my mother.",
    opening:
      "They brought Tomas home on his own cart, under his own salt, and the first thing Agnes thought was that he would have hated the waste of it.",
    themes: ["International", "Rural", "Slow_Build"],
    look: "hills",
    tone: "dusk",
    warning: "Mentions of war and the death of a spouse.",
  },
  {
    title: "Glass Hours",
    author: "Teodora Vance",
    genre: "Literary fiction",
    hook: "Two sisters inherit a failing glassworks and one unfinished window. Each remembers their father differently; the window remembers him exactly. A luminous, sly novel about craft, rivalry and the stories that families agree to tell.",
    story:
      "Lena stayed. Maren left. When their father’s last commission turns out to be a window for a chapel that was never built, the sisters have one summer to finish it and a lifetime of silence to get through first. As the panes take shape, so does the affair, the fire and the forgery that made the family’s name.",
    why: "It’s a quiet book that keeps setting off small explosions. I underlined so much of it that I had to buy a second copy to lend.",
    opening: "Glass is not a slow liquid. Our father told everyone that it was, and we let him.",
    themes: ["Siblings", "Family_Drama", "Nonlinear_Timeline"],
    look: "blocks",
    tone: "lagoon",
  },
  {
    title: "The Salt Gate",
    author: "Imogen Farraday",
    genre: "Historical fiction",
    hook: "Ten years after the road, Agnes Corrow keeps an inn where smugglers sleep sound. Then a girl arrives with Tomas’s ring on her finger. The second book of the Salt trilogy is warmer, darker and full of unlocked doors.",
    story:
      "The Salt Gate is the last inn before the border and the first place that anyone looks. When a girl claims to be the daughter of the man whose name hangs over the door, Agnes must decide whether to shelter her, and what her own good name has been built on.",
    why: "Sequels rarely earn their place on the shelf. This one moves in, lights the stove and makes you soup.",
    opening: "An inn is a house that has given up on being private.",
    themes: ["Family_Drama", "Slow_Build", "Rural"],
    look: "arches",
    tone: "ember",
  },
  {
    title: "Salt Winter",
    author: "Imogen Farraday",
    genre: "Historical fiction",
    hook: "The snow closes the passes and opens old accounts. Agnes’s last journey is the shortest and the hardest of them all: home. A quietly triumphant end to a trilogy about debts and kindness.",
    story:
      "In the coldest winter of the century, the border is drawn anew, straight through the inn’s kitchen. With soldiers at one table and smugglers at the other, Agnes has until the thaw to settle everything that the road ever lent her.",
    why: "I read the last chapter standing up. I don’t know why. It felt like the polite thing to do.",
    opening: "By November the wolves had better manners than the army.",
    themes: ["War", "Slow_Build", "Emotional"],
    look: "moons",
    tone: "frost",
  },
  {
    title: "Low Water",
    author: "Desmond Achterberg",
    genre: "Mystery",
    hook: "A drought uncovers a drowned village, and in its church a body that is far too recent. The only person who remembers the place is the surveyor who signed its flooding. A patient, pitch-perfect mystery with mud on its boots.",
    story:
      "For fifty years the reservoir has kept its secrets. In the driest August on record, retired surveyor Wim Aldous walks down a street he last saw from a boat and finds his own signature pinned to a dead man’s coat.",
    why: "No chases, no gunfights, and I still forgot to eat dinner.",
    opening: "The steeple came up on a Tuesday. By Friday you could read the clock.",
    themes: ["Murder", "Rural", "Slow_Build"],
    look: "waves",
    tone: "moss",
  },
];
