// Tunnels: with arguments, nested, with choices inside, and left for another place.
VAR depth = 0
-> dive(1) -> rest ->
Back at depth {depth}.
-> dive(2) -> dive(3) ->
Deep: {depth}.
-> leave(-> surface) ->
Nobody reads this.
=== dive(metres)
~ depth += metres
You dive {metres}.
->->
=== rest
* [Breathe] You breathe.
  -> dive(10) ->
* [Look up] The light is green.
- You rested.
->->
=== leave(-> to)
+ [Wait] You wait.
+ [Swim] You swim.
- ->-> to
=== surface
Air, at last. {depth}
* [On] -> END
