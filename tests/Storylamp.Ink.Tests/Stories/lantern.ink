// Two nights at a lighthouse: lines, choices, variables, a tunnel and tags.
LIST Mood = calm, (uneasy), afraid
VAR oil = 3
VAR keeper = "Ada"
VAR trust = 0.5
-> evening

=== evening
The lamp hisses. # bg: lamp_room
{keeper} counts the oil: {oil} cans.
+ [Fill the lamp]
    ~ oil = oil - 1
    ~ Mood = calm
    The flame stands up. -> night
* Wait # slow
    ~ trust = trust + 0.25
    ~ Mood++
    It grows dark. -> night

=== night
{A ship calls.|A second ship calls.|Only the wind calls.}
-> listen ->
{evening < 3: -> evening}
{keeper} is {Mood}, trust {trust}.
-> END

=== listen
You listen{oil == 0:, without a light}.
->->

=== function cost(cans)
~ return cans * 4
