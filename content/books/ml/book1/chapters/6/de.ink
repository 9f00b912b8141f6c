// Mooring Lights, chapter 6: One of Four

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR honest = 0
VAR kissed = 0
VAR saved_boat = 0
VAR moved_piece = 0
VAR told_ansel = 0      // she told him herself what the money had been for
VAR saved_coal = 0      // the lamp went dark every other hour, to save coal
VAR organ = 0           // she pumped the organ for him at midnight
VAR phones = 0
VAR apple = 0        // who got Tilda's baked apple: 1 Elias, 2 Corvin

-> sixty_one

=== sixty_one ===
CMD FadeToBG moment_match
CMD PlayMusic lantern_mystery
Narrator: Er hat noch zwölf Streichhölzer. Das sagt er dir zuerst, damit du weißt, wie lange es dauert.
Ansel: Mein Vater hieß Henry. Er war der Mann, der mit den Papieren kam. Ich nehme an, man erinnert sich an ihn. # fe_shy # player fe_neutral
Player: Den Namen haben sie nie gesagt. Sie sagen immer nur „der Mann von der Versicherung“. # fe_neutral
Ansel: Das hätte ihm gefallen. Er war sehr schüchtern. # fe_happy # player fe_shy
Narrator: Ihr habt euch auf die Treppe gesetzt, er auf die einundsechzig, du auf die dreiundsechzig. Auf der zweiundsechzig liegen Streichhölzer, Quittungen und sein Hut. # FadeToBG moment_sixty
Ansel: Er ist vor sechs Jahren gestorben. Ich habe seinen Schreibtisch ausgeräumt. Von denen hier waren es hundertachtundsechzig. # fe_neutral # holds ticket # player fe_surprised
Narrator: Es ist eine Quittung von der Post, für eine Geldanweisung. Nach Saltmere. Für jeden Monat sind es vier, mit einer Nadel zusammengesteckt. # player fe_reads # aside # FadeToBG tower_receipts
Ansel: Vier Frauen. Jeden Monat dieselben vier, vierzehn Jahre lang. Er hat es von seinem eigenen Sparbuch bezahlt. # fe_neutral # holds ticket # player fe_surprised # FadeToBG moment_sixty
Narrator: Du kennst dieses Geld. Du hast das Kassenbuch gesehen, in dem es angekommen ist. Du hältst dir die Hand vor den Mund, als müsstest du husten. # player fe_surprised
Player: Was glauben Sie, wofür es war? # fe_neutral # ansel fe_reads
Ansel: An vier Abenden die Woche ging er aus. Er zog einen guten Anzug an. Um zwei Uhr morgens kam er heim und roch nach den Zigaretten anderer Leute. # fe_shy # player fe_neutral
Ansel: Meine Mutter hat nie gefragt. Sie hat ihm das Hemd gebügelt. # fe_sad # player fe_sad
Narrator: Das Streichholz geht aus. Im Dunkeln bringt er den nächsten Satz ziemlich schnell heraus. # FadeToBG moment_sister
Ansel: Ich glaube, dass ich möglicherweise eine Schwester habe. # fe_shy # player fe_surprised
Player: … In Saltmere? # fe_surprised
Ansel: Oder vier. # fe_neutral # player fe_surprised
Narrator: Du brauchst einen Moment, bis das nächste Streichholz brennt. Er hat eine Liste in der Hand, mit Spalten. „Haddad, M. Alter passt. Ohren: unklar.“ # FadeToBG moment_columns # player fe_reads
Player: Deshalb haben Sie nach Miras Ohren gefragt! # fe_surprised
Ansel: Ich habe die von meinem Vater. Oben stehen sie ab. Ich mochte niemanden bitten, die Mütze abzunehmen. # fe_shy # holds list # player fe_happy
Narrator: Du darfst nicht lachen. Du hältst dich an der Wand fest. Seit sechs Jahren sucht er sie, und für ihre Ohren hat er eine Spalte gezogen. # player fe_happy
Ansel: Darf ich fragen, ob Ihre Mutter je eine Postanweisung bekommen hat? # fe_neutral # player fe_neutral # holds list
Player: Meine Mutter hat nie von irgendwem einen Penny genommen. Sie hätte ihn zurückgeschickt. # fe_neutral
Ansel: Ja. Sie steht auf keiner der Quittungen. Nach dem zweiten Walzer habe ich noch einmal nachgesehen. Ich wollte es nur hören. # fe_shy
Player: Sind Sie enttäuscht? # fe_happy
Narrator: Er sieht das Streichholz an. # ansel fe_reads
Ansel: Nein. Ich war außerordentlich erleichtert. # fe_happy # player fe_shy
Narrator: Es geht aus. Eine Weile zündet keiner von euch ein neues an. # player fe_shy # FadeToBG moment_sister
-> in_the_dark

=== in_the_dark ===
CMD PlayMusic hush
-> decide

=== decide ===
Narrator: Auf all das gibt es eine einfache Antwort. Es waren Witwen. Er hatte ihnen ein Papier gebracht, und das Papier brachte ihnen Geld. # player fe_reads
Narrator: Aber wenn Ansel das hört, wird er fragen, was darauf stand. Und er ist von der Gegenseitigen, auch wenn die Gegenseitige denkt, er fährt Ski.
Ansel: Sie sind sehr still geworden. # fe_neutral # player fe_shy
{ honest:
    Ansel: Ein paar Stufen weiter unten haben Sie mir die Wahrheit gesagt. Dafür habe ich Ihnen nicht genug gedankt. Um mehr bitte ich nicht. # fe_shy
}
* [FREE c6_tell „Das sind nicht die Frauen Ihres Vaters.“]
    ~ told_ansel = 1
    ~ ansel += 1
    Player: Das sind nicht die Frauen Ihres Vaters. Das sind die Witwen. Von der Constance. # fe_neutral
    Narrator: Du hörst, wie er die Liste hinlegt. # ansel fe_surprised # FadeToBG moment_her_ears
    Ansel: Alle vier. # fe_surprised
    Player: Es war für die Männer. Es kam von der Versicherung. Er hat es nur abgeschickt. # fe_neutral
    Ansel: Von einem Sparbuch? # fe_angry # player fe_shy
    Player: Vielleicht ging das schneller. # fe_shy
    Ansel: Bei der Gegenseitigen geht nie etwas schneller. # fe_neutral # player fe_neutral
    Ansel: Ich verstehe. Dann habe ich gar keine… Ich verstehe. # fe_sad # player fe_sad
    Narrator: Er schweigt so lange, dass du denkst, er zählt. Als er wieder spricht, spricht er zur zweiundsechzig. # ansel fe_reads
    Ansel: Ich hatte mich recht an sie gewöhnt. An die mit den Ohren. # fe_shy # player fe_sad
* [FREE c6_keep Ihn die Schwester suchen lassen]
    Player: Da könnte ich nur raten. # fe_reads # FadeToBG moment_sister
    Ansel: Natürlich. # fe_neutral
    Ansel: Ich habe ihr etwas mitgebracht. Ist das albern? Man kann nicht mit leeren Händen kommen, nach zwanzig Jahren. Es ist ein Barometer. # fe_shy # player fe_reads
    Narrator: Du sagst, dass es nicht albern ist. Es ist das Erste, was du heute gesagt hast, das du dir nicht merken musst.
- Narrator: Über euch summt die Lampe. Er zündet ein Streichholz an und zählt die übrigen. Es sind noch fünf. Er scheint ein Mann zu sein, der das wissen will. # FadeToBG moment_match # ansel fe_reads
-> bad_nights

=== bad_nights ===
{ honest:
    Narrator: Das Streichholz brennt noch. Er schlägt sein eigenes Notizbuch auf. „Es war eine schlimme Nacht“, die ganze Seite hinunter, immer mit Uhrzeit. # ansel fe_reads # player fe_shy # aside # FadeToBG tower_sentences
    Ansel: Für einen Bericht bräuchte ich diese Seite. # fe_neutral # holds notebook # FadeToBG moment_match
    Player: Und schreiben Sie einen? # fe_neutral
    Ansel: Heute hat mir jemand etwas Wahres gesagt. Das kann ich nicht dazu abheften. # fe_happy # holds notebook # player fe_shy
    Narrator: Er hält die Seite ans Streichholz. So steigt ihr die letzten fünfzig Stufen hinauf, beim Licht all dieser schlimmen Nächte. # ansel fe_reads
}
-> top

=== top ===
CMD FadeToBG lantern_room_mugs
CMD PlayMusic lantern_room
Narrator: Hier oben ist das Licht so hell, dass ihr beide auf eure Füße seht. Als ihr wieder etwas erkennt, stehen auf dem Hocker zwei Becher. # with player ansel # player fe_reads # ansel fe_reads
Narrator: Auf dem einen steht ein H. Auf den anderen ist ein A gemalt, in Emaille, ein bisschen schief. Am Henkel hängt ein Gepäckanhänger. # aside # FadeToBG lantern_initials
CMD ShowItem enamel_mug
Narrator: [i]„Mr Moon. Ihr Vater stand hier eine Stunde lang und wusste nicht, was er sagen soll. Da hat er die Ringe im Glas gezählt. H.“[/i] # with player ansel # ansel holds mug # FadeToBG lantern_room_mugs # ansel fe_reads # player fe_reads
Ansel: Wie viele sind es? # fe_surprised # holds mug
Player: Ich weiß nicht. Das steht da nicht. # fe_neutral
Narrator: Er geht um die Lampe herum, einen Finger in der Luft. Du machst ihm Platz. Er geht zweimal herum. Beim dritten Mal zählt er nicht mehr. # player fe_happy # ansel fe_neutral # ansel holds nothing
Ansel: Einunddreißig. # fe_surprised # player fe_neutral
Narrator: Er schlägt das schwarze Notizbuch auf. Er sucht die Seite und hält sie ins Licht, damit du sie siehst. Es steht nur eine Zahl darauf. Einunddreißig. # aside # FadeToBG lantern_number
Ansel: Ich dachte, es wäre ein Geldbetrag. # fe_shy # holds diary # FadeToBG lantern_room_mugs # with player # player fe_neutral
Player: Und was steht sonst noch drin? # fe_neutral
Ansel: Ich kann nicht alles lesen. Es ist nass geworden. Vorne kleben ein paar Seiten zusammen. # fe_neutral # holds diary
Narrator: Als ihr hinuntergeht, nimmt er den Becher mit. Er trägt ihn aufrecht am Henkel, obwohl nichts darin ist. # ansel holds mug # player fe_shy # ansel fe_reads
-> dry_clothes

=== dry_clothes ===
CMD ForceWearOutfit of2_knit
-> mira

=== mira ===
CMD FadeToBG cafe_parcel
CMD PlayMusic cafe_oven
Narrator: Dienstag. Jetzt stürmt es von der Seite. Mira hat ihr Schild festgenagelt und gibt jedem Suppe, der es bis zur Tür schafft. # with player mira
{ told_ansel:
    -> mira_knows
- else:
    -> mira_sister
}

=== mira_sister ===
Narrator: Ansel hat eine Krawatte umgebunden. Er trägt ein Päckchen mit einer Schleife. Ob er Miss Haddad sprechen könne, fragt er, irgendwo, wo es ruhig ist. # ansel fe_shy # player fe_surprised # FadeToBG moment_brother
Mira: Geht’s um den Essig? # fe_happy # player fe_shy
Ansel: Es geht um Ihre Mutter. Hat sie je einen Herrn vom Festland erwähnt? # fe_neutral
Mira: Welche Mutter? Meine? # fe_surprised
Ansel: Er hatte solche Ohren. # fe_shy # mira fe_surprised
Narrator: Du stehst am Tresen, den Löffel im Mund. Du könntest es aufhalten. Es bräuchte nur vier Wörter. Du zählst sie. # player fe_reads
Ansel: Miss Haddad, ich glaube, ich bin Ihr Bruder. # fe_shy
Narrator: Hinter ihm bleibt ein Suppenteller in der Luft stehen. # player fe_surprised # mira fe_surprised
Narrator: Und Miras Gesicht, das sonst neun Dinge auf einmal macht, macht nur eins. Es geht auf. Du wusstest nicht, dass sie all die Jahre auf jemanden gewartet hat. # mira fe_shy # player fe_sad
Mira: Ich wollte immer… Früher hab ich für ihn mitgedeckt. Ein Teller mehr. Ich hab gesagt, er ist auf See. # fe_shy # ansel fe_happy
Mira: Aber Papa… Moment. Was sagst du da eigentlich über meine Mutter? # fe_angry # ansel fe_surprised
Player: Mira. Er irrt sich. Er denkt, das Geld war… Ansel, ihr Vater ist auf dem Schiff geblieben. Das sind alles Witwen. Alle vier. # fe_sad # mira fe_surprised # ansel fe_surprised
Narrator: Er wird rot, vom Kragen aufwärts. Er stellt das Päckchen auf den Tresen und dreht es so, dass die Schleife zu ihr zeigt. # ansel fe_shy # mira fe_surprised # player fe_sad # FadeToBG moment_brother
Ansel: Ich habe Ihre Eltern beleidigt. Alle beide. Es tut mir unendlich leid. Es ist ein Barometer. # fe_shy # mira fe_sad # player fe_reads
Narrator: Mira sieht es an. Dann sieht sie dich an, ein gutes Stück länger. # mira fe_angry # FadeToBG cafe_parcel # with player mira # player fe_shy
Mira: Du hast es gewusst. Und du lässt ihn eine [i]Krawatte[/i] umbinden. # fe_angry # player fe_shy # ansel fe_sad
-> mira_after

=== mira_knows ===
Narrator: Ansel nimmt den Hut ab und bleibt an der Tür stehen. Er war die ganze Nacht auf. Er fragt, ob er noch einmal Guten Morgen sagen dürfe, richtig diesmal. # alone # with ansel_hat # ansel fe_shy
Mira: Das hast du gestern schon gesagt. Es war sehr gut. # fe_surprised # with player
Ansel_hat: Gestern wusste ich nicht, zu wem ich es sage. Mein Vater kam mit einem Papier hierher. Ich glaube, es ging um Ihren. # fe_neutral # mira fe_surprised # player fe_neutral
Narrator: Du hattest ihr gesagt, dass er kommt. Du hattest ihr nicht gesagt, wohin mit den Händen. Sie zieht die Schürze aus und wieder an. # mira fe_reads
Mira: Der hängt da drüben. # fe_shy
Narrator: Neben dem Ofen hängt ein Bild, das du nie genau angesehen hast. Ein Mann mit sehr vielen Zähnen hält ein sehr kleines Mädchen an den Trägern wie eine Tasche. # mira fe_shy # player fe_neutral # aside # FadeToBG cafe_father
Ansel_hat: Wie war er? # fe_shy # FadeToBG moment_family
Mira: Laut. Er konnte nicht flüstern. Einmal hat er die ganze Straße geweckt, um mir zu sagen, dass es schneit. # fe_happy # ansel fe_happy # player fe_happy
Mira: Die Leute fragen, ob ich mich an ihn erinnere. Du fragst, wie er war. Das ist nicht dasselbe. # fe_shy # ansel fe_neutral # player fe_happy
Narrator: Ansel stellt ein Päckchen auf den Tresen. Er habe es für jemand anderen gekauft, sagt er, und dann habe es sie nicht gegeben. Es ist ein Barometer. # ansel fe_shy # FadeToBG moment_brother # mira fe_reads
Mira: Und was sagt es? # fe_reads # FadeToBG moment_family
Ansel: „Sturm“. # fe_reads # player fe_happy
Mira: Na. Ehrlich ist es ja. # fe_happy
-> mira_after

=== mira_after ===
Narrator: Sie hängt es neben ihren Vater. Sie klopft ans Glas, wie man das tut. Der Zeiger rührt sich nicht. # aside # FadeToBG cafe_barometer
Mira: Wie lange hast du gedacht, du hast eine? Eine Schwester? # fe_neutral # FadeToBG moment_family
Ansel: Sechs Jahre. # fe_neutral # player fe_sad # mira fe_surprised
Mira: Und dann hörst du einfach auf? Zwischen zwei Tellern Suppe? # fe_angry
Narrator: Darauf fällt ihm nichts ein. Sie holt von hinten einen Hocker und stellt ihn ans Ende vom Tresen, wo die Familie sitzt. # ansel fe_shy
Mira: Verwandt musst du dafür nicht sein. Nur abtrocknen. # fe_happy # ansel fe_surprised # player fe_happy
Narrator: Sie wirft ihm ein Geschirrtuch zu. Er fängt es und faltet es, und dann versteht er, wofür es ist. # FadeToBG moment_towel # ansel fe_surprised
-> store_room

=== store_room ===
CMD FadeToBG cafe_store
CMD PlayMusic warm_evening
-> flour

=== flour ===
Narrator: Später zieht sie dich am Gürtel in die Vorratskammer und macht die Tür zu. Es ist dunkel, und es gibt sehr viel Mehl. # FadeToBG moment_sacks # mira fe_happy # player fe_surprised
Mira: Da draußen sitzen zwei Männer. In meiner Suppe. Der eine guckt die Tür an, ob du wiederkommst. Der andere trocknet sie ab. # fe_happy
Player: So ist das nicht. # fe_shy
Mira: So ist das seit Sonntag! Ich hab Augen im Kopf! Es ist Mehl drin, aber ich hab welche! # fe_happy # player fe_shy
{ told_ansel == 0:
    Narrator: Dann hört sie auf. Zwischen den Säcken ist es still. # mira fe_sad # player fe_shy
    Mira: Du hättest mir das sagen können, mit der Schwester. Nicht wegen der Stadt. Wegen mir. # fe_angry # player fe_sad
    Player: Ich weiß. Ich dachte, es ist sicherer, wenn er weitersucht. Ich hab nicht daran gedacht, dass er dich findet. # fe_shy
    Mira: Einen Teller Suppe lang hatte ich wen. # fe_sad # player fe_sad
- else:
    Narrator: Dann hört sie auf. Zwischen den Säcken ist es still. # mira fe_sad # player fe_neutral
    Mira: Er hat gefragt, wie Papa war. Ich sag’s mir seitdem immer wieder vor, damit ich nicht vergesse, was ich gesagt hab. # fe_shy # player fe_happy
}
* [FREE c6_bike „Ich hab dein Rad geklaut. Mich wirst du nicht los.“]
    Player: Ich hab dein Fahrrad geklaut. Jemanden, der dein Fahrrad geklaut hat, wirst du nicht mehr los. # fe_shy
    Mira: Steht das in der Bibel? # fe_happy # player fe_happy
    Player: Ziemlich weit hinten. # fe_happy
* [FREE c6_quiet Sie festhalten]
    CMD FadeToBG moment_flour
    Narrator: Du legst die Arme um sie. Sie ist klein und sehr stark, und sie hält die Luft an. Dann lässt sie sie heraus, dir in den Nacken.
    CMD FadeToBG moment_sacks
    Mira: Jetzt bist du voll Mehl. Die denken noch, ich hab dich paniert. # fe_happy # player fe_shy
- Mira: Wie auch immer. Welcher denn nun? # fe_happy # player fe_surprised
Player: Mira! # fe_shy
Mira: Ich frag nur wegen der Portionen. # fe_happy # player fe_shy
-> lamp

=== lamp ===
CMD FadeToBG lighthouse_rain
CMD PlayMusic harbor_rain
Narrator: Um vier kommt Corvin den Berg herauf und hält sich am Zaun fest. Er hat das Kohlenbuch dabei. Er zeigt dir die letzte Seite, unter seinem Mantel. # with player corvin # corvin holds ledger # player fe_reads
Corvin: Freitagnacht, wie ich sagte. Es sei denn, die Lampe schläft jede zweite Stunde. Dann reicht es bis Samstag, und wir kommen womöglich gerade so nach Hause. # fe_neutral # holds ledger # player fe_surprised
Elias: Die Lampe bleibt an. # fe_angry # alone # PanToBG cottage_roof
Narrator: Er ist oben auf dem Dach vom Wärterhaus, im Sturm, und macht die Dachrinnen. Dabei ist nicht einmal Donnerstag.
Corvin: Da draußen ist nichts, Elias. Alle Boote sind im Hafen. Wir leuchten den Heringen. # fe_neutral # alone # with player # PanToBG lighthouse_rain
Elias: Um zehn vor zehn ist da jemand. # fe_angry # alone # PanToBG cottage_roof
Narrator: Jetzt ist es also gesagt, und das vor einem Lisle. Der Wind nimmt es mit, über die Mauer und fort.
Corvin: Ich weiß. Ich habe auch ein Fenster. # fe_shy # alone # with player # PanToBG lighthouse_rain # player fe_surprised
Tilda: Sie hat die Lampe zwanzig Jahre dunkel gehalten und jeden Tag abgestaubt. Also erzählt [i]mir[/i] keiner was von an und aus. # fe_angry # player fe_neutral
Narrator: Sie sehen alle dich an. Es ist dein Turm. Du vergisst es immer wieder, und immer ist da jemand, der dich mit den Augenbrauen daran erinnert. # player fe_surprised
* [FREE c6_burn „Sie bleibt an. Die ganze Nacht.“]
    ~ elias += 1
    Player: Sie bleibt an. Wenn da draußen jemand ist, soll er sehen, dass wir da sind. # fe_angry
    Narrator: Elias sagt nicht Danke. Er schlägt einen Nagel ein, und der geht gerade hinein. # alone # with elias # PanToBG cottage_roof # elias fe_reads
    Corvin: Dann also Freitag. Ich sage den Leuten, sie sollen Kerzen kaufen, und behaupte, es sei wegen der Stimmung. # fe_neutral # without elias # with player # PanToBG lighthouse_rain
* [FREE c6_save „Jede zweite Stunde. Wir sparen.“]
    ~ saved_coal = 1
    Player: Jede zweite Stunde. Aber um zehn vor zehn ist sie an. # fe_neutral
    Corvin: Das ist vernünftig. Es tut mir so leid. # fe_shy # player fe_neutral
    Elias: Um zehn vor zehn. # fe_neutral # alone # PanToBG cottage_roof
    Narrator: Er nickt, da oben. Er ist ein Mann, der Boote baut. Er weiß, wie man an Holz spart, und wo man es nicht tut.
- Tilda: Gut. Es hat wer entschieden. Ich geh rein, ich hab einen Apfel im Ofen. # fe_neutral # without elias # with player corvin # PanToBG lighthouse_rain
-> baked_apple

=== baked_apple ===
Narrator: Wenig später kommt Tilda wieder heraus, den Apfel auf einer Untertasse. Er dampft. Es regnet hinein. # aside # FadeToBG moment_apple
Tilda: Es gibt bloß den einen. Den gibt jetzt irgendwer irgendwem. Ich halt keine Reden. # fe_angry # player fe_happy # without corvin
* [FREE c6_roof Ihn Elias hinaufreichen]
    ~ apple = 1
    Narrator: Du steigst vier Sprossen hoch. Er isst ihn auf dem First, einen Nagel im Mundwinkel. Solange er isst, sieht er kein einziges Mal aufs Meer. # alone # FadeToBG moment_ridge
* [FREE c6_fence Ihn Corvin an den Zaun bringen]
    ~ apple = 2
    Narrator: Er dreht sich um und sieht nach, für wen der ist. Da ist nur der Zaun. # corvin fe_surprised # alone # with corvin # FadeToBG lighthouse_rain
    Corvin: Das kann ich unmöglich annehmen. Ist da Nelke dran? # fe_shy # player fe_happy # with player
- Tilda: Die Untertasse will ich wiederhaben. # fe_angry # without elias # FadeToBG lighthouse_rain
-> evening

=== evening ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: Am Abend ist deine Küche der einzige warme Raum auf dem Kap, und darin sitzen zwei Männer, die Rücksicht nehmen. # with player elias ansel
Narrator: Elias hat das Regal repariert. Ansel hat die Tasse gespült, die er schon gespült hatte. Sie haben übers Wetter geredet. Es ist fast aufgebraucht.
Elias: Ist zwar Dienstag. Aber ich könnte bleiben. Da steht ja das Brett. # fe_neutral
Ansel: Und ich wollte fragen, ob die Kirche nachts abgeschlossen ist. Ich habe eine Orgel gesehen. Es wäre nicht für lange. Man braucht nur jemanden für den Blasebalg. # fe_shy
Narrator: Sie sehen beide den Kessel an. # player fe_surprised # elias fe_reads # ansel fe_reads
* [FREE c6_draughts Mit Elias Dame spielen]
    ~ elias += 1
    -> draughts
* [PRICE_TIER 1 ID c6_organ Mit Ansel in die Kirche gehen]
    ~ organ = 1
    ~ ansel += 2
    -> church

=== draughts ===
Narrator: Ansel nimmt die Laterne und seinen Hut. Er mache einen Spaziergang, sagt er. Die Tür braucht zwei Anläufe, um ihn hinauszulassen. # ansel holds lantern # player fe_shy
Narrator: Elias stellt die Steine auf. Er gibt dir Weiß. Er überlegt und dreht das Brett um. Weiß gehört ihr. # elias fe_reads # player fe_neutral # FadeToBG moment_moves
{ moved_piece:
    Elias: Du bist die, die zwei schlägt und fünf verliert. # fe_happy
    Player: Ich wollte nett sein. # fe_happy
    Elias: Lass es. Man merkt’s. # fe_neutral
- else:
    Elias: Sie hat immer „Hm“ gesagt, und dann hab ich verloren. # fe_happy
    Player: Hm. # fe_happy
    Elias: Das muss von weiter unten kommen. # fe_happy
}
Narrator: Du spielst, wie du redest, zu schnell. Er spielt, wie er redet. Zwischen zwei Zügen hat man Zeit, dem ganzen Haus zuzuhören. # elias fe_reads # player fe_reads
{ saved_boat:
    Narrator: Die Wunde an seiner Stirn heilt. Er dreht dir immer diese Seite zu. Du glaubst nicht, dass er es weiß. # player fe_shy
}
Elias: Was machst du? Wenn die Fähre kommt? # fe_neutral # player fe_surprised
Player: Welchen würdest du ziehen? # fe_reads
Elias: Ich würd alle stehen lassen. # fe_shy # player fe_surprised
Narrator: Gut möglich, dass ihr noch vom Spiel redet. Er beugt sich vor, nimmt deine Hand mit dem Stein darin und setzt sie ein Feld weiter. # player fe_shy # FadeToBG moment_draughts # elias fe_happy
Elias: So. Jetzt kriegst du eine Dame. # fe_happy
Player: Aber dann verlierst du. # fe_neutral # FadeToBG moment_moves
Elias: Ich will mal sehen, wie das aussieht. Von der Seite. # fe_shy # player fe_happy
Narrator: Er zieht den Zettel unter dem Brett hervor. Neben H und E macht er eine dritte Spalte. Er überlegt, welcher Buchstabe hineinkommt, und nimmt den richtigen. # elias fe_reads # aside # FadeToBG cottage_third
-> mast

=== church ===
Narrator: Elias nickt. Er kümmert sich um die Lampe, sagt er. Er legt dir einen zweiten Schal um, über den ersten, und sieht dabei niemanden an. # player fe_shy # elias fe_reads
CMD FadeToBG church_organ
CMD PlayMusic lantern_mystery
Narrator: Die Kirche ist kalt und hoch und riecht nach Wachs und nassem Hund. Von der Decke hängen Schiffe, eins für jedes, das heimgekommen ist. Sie schaukeln alle.
Ansel: An der Seite ist ein Hebel. Man darf nicht aufhören. Sonst stirbt sie mitten im Wort. # fe_happy # with player
Narrator: Du legst die Schals ab. Dann den Mantel. Der Blasebalg ist groß wie ein Bett, und jemand hat ins Holz geschnitzt: „Hier pumpte Sam H. und beklagte sich nicht.“ # player fe_reads
Player: Das ist Miras Vater! # fe_surprised
Ansel: Hat er sich beklagt? # fe_surprised # player fe_happy
Player: Es ist sehr tief geschnitzt. # fe_happy
CMD PlayMusic midnight_organ
Narrator: Der erste Ton kommt durch deine Stiefel herauf. Aus den Pfeifen fällt Staub, zwanzig Jahre Staub, wie Schnee im Haus. # without ansel # aside
Narrator: Du siehst ihn nicht. Du spürst nur am Hebel, wenn er mehr will. Er will mehr. Du drückst, lässt los, drückst. Er fängt an, nach deinem Atem zu spielen. # player fe_neutral # FadeToBG moment_pumps
Narrator: Oder du atmest inzwischen nach seinem Spiel. Wann das gewechselt hat, könntest du nicht sagen. Die kleinen Schiffe drehen sich alle in dieselbe Richtung.
Player: Ich spür meine Arme nicht mehr! # fe_happy
Ansel: Noch sechzehn Takte! # fe_happy # alone
Narrator: Du wusstest nicht, dass er rufen kann. Beim letzten Akkord hängst du mit dem ganzen Gewicht am Hebel, und er hält ihn, bis nur noch Luft da ist. # player fe_happy
Narrator: Es klingt noch eine Weile weiter, nachdem es aufgehört hat. Dann kommt er um die Ecke, die Haare zu Berge, Staub auf den Wimpern. # player fe_happy # ansel fe_surprised # FadeToBG moment_bellows
CMD PlayMusic warm_evening
Ansel: Ich habe nicht gezählt. Ich merke es eben erst. Die ganze Zeit über habe ich nichts gezählt. # fe_surprised
Narrator: Ihr steht ziemlich nah beieinander. Das liegt am Blasebalg. Neben einem Blasebalg ist wenig Platz. # player fe_shy # ansel fe_happy
Player: Wie viele Schritte sind es von da bis hier? # fe_happy
Ansel: Ich habe keine Ahnung. # fe_shy
CMD FadeToBG moment_organ
Narrator: Er küsst dich, wie er alles macht, mit großer Aufmerksamkeit. Eins der Schiffe fällt vom Faden, und keiner von euch sieht hin.
-> mast

=== mast ===
CMD FadeToBG lantern_room_rain
CMD PlayMusic lantern_room
Narrator: Um zwanzig vor zehn bist du im Turm. Jonah ist alle hundertzwölf Stufen heraufgekommen, einen Kasten auf dem Rücken. So weit war er noch nie von seinem Stuhl. # with player elias jonah
Jonah: Ich habe alle gefragt. Jedes Schiff von hier bis Norwegen. Niemand ist da draußen, und niemandem fehlt jemand. # fe_neutral # elias fe_sad
Jonah: Da dachte ich, vielleicht kann er nicht antworten. Das kommt vor. Es heißt nicht, dass er es nicht eingeschaltet hat. # fe_shy # elias fe_reads # player fe_neutral
Narrator: Er packt ein Mikrofon aus, groß wie ein Brot. Er pustet den Staub herunter und entschuldigt sich bei allen, die vielleicht gerade zuhören, für den Lärm. # FadeToBG moment_microphone # jonah fe_reads
Player: Was sag ich denn? # fe_shy
Jonah: Was man so sagt. Sie hat immer den Wind gemacht. # fe_happy
Elias: Ich bin auf der Treppe. # fe_shy # player fe_happy
Narrator: Er geht vier Stufen hinunter. Du siehst noch seinen Scheitel. Ein kleines rotes Lämpchen geht an. # without elias # FadeToBG lantern_listens
* [FREE c6_wind Ihm das Wetter durchgeben]
    Player: Leuchtfeuer Saltmere. West, acht. Regen. Bis Donnerstag klart es auf, wenn man die Geduld hat. # fe_neutral # FadeToBG moment_microphone
    Narrator: Es ist heraus, bevor du merkst, wessen Satz das ist. Jonah sieht sehr genau auf eine Skala. # player fe_surprised # jonah fe_reads
* [FREE c6_soup Ihm sagen, was es zu essen gab]
    Player: Leuchtfeuer Saltmere. Es gab Fischsuppe. Es ist noch was da. Sie steht hinten auf dem Herd. # fe_shy # FadeToBG moment_microphone
    Narrator: Das hattest du nicht vor zu sagen. Vier Stufen tiefer putzt sich jemand die Nase. # jonah fe_happy # player fe_surprised
- Narrator: Das rote Lämpchen geht aus. Ihr seht alle zum Fenster. Zehn vor zehn. # aside # FadeToBG lantern_blinks
Narrator: Lang. Lang. Kurz. Es ist wie immer, auf die Sekunde. Dass das letzte ein wenig länger war, bildest du dir nur ein. # aside # FadeToBG lantern_blinks
Jonah: Ich lasse den Kasten hier. Dann können Sie ihm morgen sagen, was es gab. # fe_happy # player fe_shy # FadeToBG moment_microphone
-> in_case

=== in_case ===
{ phones:
    { phones == 1:
        Narrator: Oben an der Treppe bleibt Jonah stehen. Er nimmt die Kopfhörer ab und gibt sie dir. Du fasst sie am Bügel. Das hat er gesehen. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    - else:
        Narrator: Oben an der Treppe bleibt Jonah stehen. Er holt die Kopfhörer unter dem Schal hervor. Da trägt er sie seit dem Neunten. # player fe_shy # FadeToBG moment_by_the_bow # jonah fe_happy
    }
    Jonah_bare: Die bleiben heute Nacht besser hier oben. Ich warte auf Antwort. # fe_neutral # player fe_shy
}
-> ten

=== ten ===
CMD FadeToBG cottage_receipts
CMD PlayMusic cottage_clock
Narrator: Es ist fast Mitternacht. Das Licht auf dem Meer ist gekommen und gegangen, lang, lang, kurz. Du hast ihm den Kessel aufgesetzt. Es wird zur Gewohnheit. # with player ansel
Narrator: Ansel sortiert am Küchentisch seine Quittungen, nach Jahren. Danach schläft er besser, sagt er. Da klopft es. # ansel holds ticket
Corvin: Verzeihen Sie. Ich sah noch Licht. Ich habe Ihnen zwei Eier auf die… Gütiger Gott. # fe_surprised # instant_emotion # player fe_surprised # ansel fe_surprised
Narrator: Er sieht nicht dich an. Er sieht den Tisch an. # corvin fe_reads
Corvin: Woher haben Sie diese Unterschrift? # fe_angry # ansel fe_surprised
Ansel: Das ist die von meinem Vater. Er hat die Abschnitte abgezeichnet. # fe_neutral # holds ticket # corvin fe_surprised
Narrator: Corvin Lisle knöpft den Mantel auf. Darunter hat er das Kassenbuch. Er scheint es bei sich zu tragen wie andere Leute ein Foto. # corvin holds ledger # corvin fe_reads
Narrator: Er schlägt es vorn auf. Er legt es neben die Quittungen. Januar und Januar. März und März. Derselbe Tag, dieselbe Summe, viermal. # FadeToBG moment_signature # corvin fe_reads # player fe_reads # ansel fe_reads
Narrator: Und am Ende jeder Zeile dieselben zwei Buchstaben, mit demselben schüchternen Häkchen. H. M. # ansel fe_surprised # aside # FadeToBG cottage_hooks
Corvin: Das ist die Versicherung. So haben sie abgezeichnet. Ich dachte, es heißt… ich weiß nicht. „Hilfe, monatlich.“ # fe_surprised # holds ledger # FadeToBG moment_stamp
Ansel: Die Gegenseitige zeichnet nicht ab. Wir haben einen Stempel. Wir hatten immer einen Stempel. Mit einem Schwan. # fe_neutral # corvin fe_surprised # player fe_neutral
Player: Aber er hat doch das Geld der Firma weitergeschickt. Oder nicht? Er hat es nur abgeschickt. # fe_neutral # ansel fe_surprised
Narrator: Ansel hebt die Hand, um die Brille abzunehmen. Er trägt keine Brille. Es muss eine Geste von seinem Vater sein. # ansel fe_reads
Ansel: Bevor ich gefahren bin, habe ich die Constance in unseren Büchern nachgeschlagen. Ich wollte wissen, was wir gezahlt haben. # fe_neutral # player fe_neutral
Ansel: Es gibt keinen Schadensfall. Es gibt keine Akte, nicht einmal eine Nummer. Die Nordische Gegenseitige hat nie einen Penny nach Saltmere gezahlt. # fe_angry # instant_emotion # player fe_surprised # corvin fe_surprised
Narrator: Im Ofen rutscht etwas nach. Corvin hat sich auf die Kohlenkiste gesetzt. Sie ist leer und dröhnt. # FadeToBG cottage_receipts # with corvin # corvin fe_sad
Corvin: Und was habe ich dann übernommen? Als er leer war? # fe_sad # with ansel # player fe_neutral # ansel fe_shy
Ansel: Ich weiß es nicht. Aber einen Fonds hat es nie gegeben. # fe_neutral # player fe_surprised # corvin fe_sad
-> END
