// Places held in variables, passed on and compared.
VAR next = -> hall
VAR steps = 0
-> next
=== hall
The hall. {next == -> hall: It was where you wanted to go.|You came by chance.}
~ next = -> tower
~ steps++
{steps > 3: -> count}
+ [Go on] -> next
+ [Stay] -> hall
+ [Be led] -> led(-> hall)
=== tower
The tower.
~ next = -> hall
-> led(-> hall)
=== led(-> to)
You are led.
-> to
=== count
{hall} {tower} {READ_COUNT(-> led)} {TURNS_SINCE(-> tower)} {TURNS_SINCE(-> count)} {TURNS()}
-> END
