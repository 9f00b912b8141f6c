// How often and how long ago places were seen.
- (menu)
* (tea) Tea
* (cake) {tea} Cake
+ (water) Water {water}
- (served) {tea} {cake} {water} {menu} {served}
{served < 4: -> menu}
{TURNS_SINCE(-> tea)} {TURNS_SINCE(-> cake)} {TURNS_SINCE(-> menu)}
-> room.corner
=== room
-> corner
= corner
Corner {room} {room.corner}
{corner < 3: -> elsewhere}
-> END
=== elsewhere
-> room.corner
