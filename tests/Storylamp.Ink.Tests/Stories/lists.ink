// Lists: their operators, functions, ranges and numbers.
LIST colour = (red), green = 5, (blue), ultra = 10
LIST tool = hammer, saw, (rope), lamp
VAR none = ()
VAR mixed = (red, rope)
{colour}; {tool}; {none}; {mixed}
{colour + tool}; {LIST_ALL(mixed)}; {LIST_INVERT(colour)}
~ colour += green
~ colour -= red
{colour}: {LIST_COUNT(colour)}, {LIST_MIN(colour)} to {LIST_MAX(colour)}, {LIST_VALUE(colour)}
{colour ? green} {colour !? green} {colour has (green, blue)} {colour hasnt red} {colour ^ (green, red)}
~ none = hammer
~ none++
{none}
~ none -= saw
[{none}] {LIST_ALL(none)}
{LIST_RANGE(LIST_ALL(colour), 2, 6)}; {LIST_RANGE(LIST_ALL(tool), saw, rope)}
{colour(5)} {tool(2)} {LIST_VALUE(ultra)}
{tool < lamp} {tool >= rope} {tool == rope} {(hammer, saw) < tool} {not none}
{first(mixed)} {first(mixed)} [{mixed}]
~ SEED_RANDOM(7)
{LIST_RANDOM(LIST_ALL(colour))} {LIST_RANDOM(LIST_ALL(tool))}
-> END
=== function first(ref items)
~ temp item = LIST_MIN(items)
~ items -= item
~ return item
