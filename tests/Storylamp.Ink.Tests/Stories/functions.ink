// Functions: values, references, recursion, and functions of the game that the story replaces.
EXTERNAL weather(day)
VAR gold = 10
VAR silver = 1
~ temp purse = 5
~ add(gold, 1)
~ add(purse, 2)
{gold} {purse}
~ swap(gold, purse)
{gold} {purse} {factorial(5)}
It is {weather(2)}.
-> spend(silver)
=== spend(ref coins)
~ coins = coins + 1
+ [Give] You give.
  ~ coins--
+ [Find] You find.
  ~ add(coins, 10)
- {coins} {silver}
-> END
=== function add(ref sum, amount)
~ sum = sum + amount
=== function swap(ref left, ref right)
~ temp kept = left
~ left = right
~ right = kept
=== function factorial(n)
{ n <= 1:
    ~ return 1
}
~ return n * factorial(n - 1)
=== function weather(day)
~ return "weather {day}"
