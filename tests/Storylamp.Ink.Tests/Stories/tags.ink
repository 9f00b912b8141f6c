// Tags: of the story, of lines, above lines, computed, and on choices.
# title: Tags
First line # one # two
# above
Second # {1 + 1} sides
{true: Third # of three}
* Open # both [the door # only shown] at once # only after
* [Knock # {3 * 2}]
  # below
  You knock.
- The end # last
-> END
