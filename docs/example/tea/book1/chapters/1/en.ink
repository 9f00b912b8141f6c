VAR player_name = "Nell"
VAR phenotype = "face_honey"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false
VAR picked = "of1_ferry"
VAR stayed = 0

CMD FadeToBG cafe_inside
CMD PlayMusic warm_evening
Narrator: The chairs are up on the tables. One isn't.
CMD OpenFaceCloset
CMD EnterName player_name What does she write on your cup?
Mira: {player_name}. We're shut. Sit down. # fe_happy
CMD OpenCloset cafe of1_ferry picked
Player: You've made two. # fe_surprised
Mira: I can't count after six. # fe_shy
* [FREE t1_stay Stay for the second cup]
    ~ stayed = 1
    Player: Then I'd better help. # fe_happy
* [PRICE_TIER 103 ID t1_roof Ask for it on the roof]
    Mira: There's a ladder. It has opinions. # fe_happy
    CMD ShowItem brass_key
    Narrator: The key to the roof is warm. She had it in her hand already.
- Narrator: Outside, somebody reads the sign and goes home.
-> END
