// The story of the tests' own book. After a change: inkjs-compiler -o probe.json probe.ink
VAR player_name = "Nora"
VAR phenotype = "face_a"
VAR outfit = "of1_plain"
VAR haircut = "hr1_short"
VAR somePreviousOutfit = "of1_plain"
VAR somePreviousHaircut = "hr1_short"
VAR isPremiumOutfitOn = false
VAR points = 0
VAR is_brave = false
VAR picked = ""
VAR nothing = 0

CMD FadeToBG room
Mira: Hello.
-> scoring

=== scoring ===
~ points += 1
~ is_brave = true
Mira: {points} point.
Mira: Still {points}.
Mira: Last.
-> END

=== command_before_choices ===
CMD Breadcrumb 7
* [FREE c_yes Yes]
    Mira: You said yes.
* [FREE c_no No]
    Mira: You said no.
- -> END

=== way_out ===
Mira: Shall we go?
* [FREE c_go Go]
    CMD FadeToBG yard
    Mira: What air!
- -> END

=== marked_way_out ===
Mira: Shall we go?
* [FREE c_go_out Go]
    Mira: What air! # FadeToBG yard
- Mira: And what light!
-> END

=== premium_choice ===
CMD TimerStart 8 2
Mira: Choose.
* [PRICE_TIER 1 ID c_dear The dear one]
    Mira: How dear.
* [free]
    Mira: How free.
- -> premium_choice_again

=== premium_choice_again ===
Mira: Again.
+ [PRICE_TIER 1 ID c_dear The dear one]
    Mira: Thank you.
+ [FREE c_cheap The cheap one]
    Mira: Well.
- -> END

=== closet ===
CMD OpenCloset nowhere of1_plain
CMD OpenCloset party of1_plain picked
Mira: You wear {picked}.
CMD OpenCloset party of1_plain
Mira: Again {isPremiumOutfitOn:something precious|something plain}.
-> END

=== forced_looks ===
CMD ForceWearOutfit of2_silk
CMD ForceWearOutfit of3_cape
CMD ForceWearFormerOutfit
Mira: You wear {outfit}.
CMD UnlockCloset
Mira: The closet is open.
-> END

=== name ===
CMD EnterName player_name Who are you?
Player: I am {player_name}.
-> END

=== questions ===
Mira: Who's there?
CMD OpenFaceCloset
CMD EnterName player_name Who are you?
CMD OpenFaceCloset
Player: It's me.
-> END

=== things ===
CMD ShowItem unicorn
CMD ShowItem lamp
CMD AudioCall Bundle nobody CharacterName Mira PriceTier 1
CMD StartChooseItem Nothing to choose
CMD Dance
CMD RandomReward gift Diamonds 3
CMD RandomReward gift Diamonds 3
Mira: Enough.
-> END

=== coat ===
Mira: It rains.
CMD ForceWearOutfit of3_cape
Mira: Take my coat.
CMD ForceWearFormerOutfit
Mira: You wear {outfit}.
-> END

=== broken ===
Mira: Careful.
Mira: This is broken {1 / nothing}.
-> END
