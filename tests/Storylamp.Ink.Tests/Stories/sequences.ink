// Texts that change each time: in order, round and round, once, shuffled.
VAR night = 1
~ SEED_RANDOM(3)
- (top)
{one|two|three} {&heads|tails} {!only once|and this} {~north|east|south|west}
{stopping:
- The first night.
- The second night.
- Another night.
}
{cycle:
- Rain.
- Sun, <>
  and wind.
}
{shuffle once:
- A fox.
- An owl.
}
{shuffle stopping:
- Quiet.
- Noise.
- The end of it.
}
~ night++
{night < 6: -> top}
Dice: {RANDOM(1, 6)} {RANDOM(1, 6)} {RANDOM(-5, 5)}
-> END
