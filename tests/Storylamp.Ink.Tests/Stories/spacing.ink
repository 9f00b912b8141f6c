// Glue, white space and line breaks, also of functions and texts that hold some.
VAR padded = "  a  b  "
VAR empty = ""
Joined <>
to this <>
-> elsewhere
=== elsewhere
and to that.
Padded: {padded}; empty: {empty};   x     y
{empty}
{true: first}<>
 tail of the first
We saw {crowd()}.
{crowd()} <> came.
{silent()}Nothing was said.
Before {silent()} after.
{lines()}
~ temp kept = "{lines()}"
Kept: {kept}!
-> END
=== function crowd
  a crowd
=== function silent
~ return
=== function lines
one line
another line
