// Choices: once or again, conditional, nested, hidden in part, and the one taken when none is left.
VAR rounds = 0
-> ask
=== ask
{He asks|He asks again}.
* "Yes."
* {rounds > 0} "No[."]," you say.
+ [Say nothing] You say nothing.
* -> silence
- ~ rounds++
  Round {rounds}.
{rounds < 3: -> ask}
* -> silence
=== silence
It is still.
* Walk
  * * Left
  * * Right
    * * * Far
    * * * Near
    - - - There.
  - - Done.
- {ask} {silence}
-> END
