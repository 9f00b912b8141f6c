// Threads: several places offer their choices at once, each with its own variables.
VAR heard = 0
-> market
=== market
The market is loud. {CHOICE_COUNT()}
<- stall("fruit", 1)
<- stall("lamps", 2)
<- gossip
+ [Leave the market] -> gate
- You look around.
-> market
=== stall(goods, price)
A stall of {goods}.
<- haggle(goods)
+ [Buy {goods}] You pay {price} for {goods}.
  -> market
=== haggle(goods)
* [Haggle over {goods}] The {goods} grow cheaper.
  ~ heard++
  -> market
=== gossip
{heard > 5: Too much gossip.}
* {heard < 5} [Listen] Someone speaks of you.
  -> market
=== gate
~ temp hour = 1
<- bell
~ hour++
It is {hour} o'clock.
You heard {heard} things.
-> END
=== bell
The bell rings.
It rings again.
-> DONE
