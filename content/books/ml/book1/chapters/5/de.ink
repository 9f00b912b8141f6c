// Mooring Lights, chapter 5: Four Hundred Liars

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR ending = "read"
VAR kissed = 0
VAR danced = "elias"
VAR honest = 0          // she told Ansel on the stairs that Hester hadn't slept
VAR saved_boat = 0      // she was on the quay with Elias in the gale
VAR gale_outfit = "of5_oilskin"
VAR gift = 0         // what she laid on the grave: 1 bread, 2 the crab's claw

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_asleep
CMD PlayMusic cottage_clock
Narrator: Um halb sechs morgens schleichst du durch deine eigene Küche, die Stiefel in der Hand. # with player
Narrator: Ansel Moon schläft auf der Bank, auf dem Rücken, mit gefalteten Händen. Seine Socken hat er der Größe nach aufgehängt. # aside
Narrator: Es stürmt so, dass der Kessel schaukelt. Am Haken neben der Tür hängt eine Auswahl an Dingen, in denen man trocken bleiben könnte.
CMD OpenCloset gale of5_oilskin gale_outfit
{ gale_outfit == "of5_oilskin":
    Narrator: Das Ölzeug knarrt wie ein Schiff. Du hältst die Luft an. Er dreht sich um und sagt im Schlaf: „Seite.“ # with player # player fe_surprised
- else:
    Narrator: Helfen wird es nicht. Aber du wirst aussehen wie jemand, der etwas anderes vorhatte. # with player # player fe_shy
}
Narrator: Du bist fast aus der Tür, da macht etwas unter deinem Fuß „knack“. Es ist eine Krabbenschere. Sie war lieb gemeint. # player fe_surprised # aside # FadeToBG cottage_crunch
Ansel: Guten Morgen. Kann ich irgendetwas tun? # fe_neutral # FadeToBG cottage_gale # with player # player fe_surprised
Player: Nein! Ich gehe spazieren. # fe_shy
Narrator: Am Fenster fliegt ein Dachziegel vorbei. # player fe_happy # aside # FadeToBG cottage_tile
Ansel: Ich verstehe. # fe_neutral # FadeToBG cottage_gale # with player
-> council

=== council ===
CMD FadeToBG cafe_council
CMD PlayMusic cafe_oven
Narrator: Die Läden sind zu. Eine Kerze brennt. In Miras Café sitzen alle in Saltmere, die ein Geheimnis für sich behalten können, und alle anderen auch.
Corvin: Danke, dass Sie gekommen sind. Es geht ums Lügen. # fe_neutral # FadeToBG moment_liars
Narrator: Er steht auf einer Mehlkiste. Er hat noch weniger geschlafen als du, und es steht ihm.
Corvin: Mr Moon wird fragen, warum die Constance gesunken ist. War sie morsch, dann waren die Zahlungen Betrug, und man will sie zurück. Alle zwanzig Jahre. # fe_angry # player fe_sad
Mira: Ich hab’s ausgerechnet. Ich schulde denen dann den Ofen und noch neun Öfen. # fe_sad # player fe_surprised
{ ending:
- "lamp":
    Jonah: Da ist noch das Logbuch. Im Turm. Da steht drin, was passiert ist, und dann haben wir alle unterschrieben. # fe_shy # mira fe_sad
    Corvin: Vierhundert Unterschriften. Mit [i]Adresse.[/i] # fe_angry # jonah fe_shy
    Tilda: Das liegt unter meiner Matratze. Soll er mal versuchen. # fe_angry
- "shared":
    Jonah: Wenigstens ist die Seite weg. Wir haben sie verbrannt. # fe_neutral
    Narrator: Auf dem Tresen steht ein Marmeladenglas mit einer Prise Asche. Die alte Mrs Frost hat ein Band darumgebunden. Sie schiebt es hinter den Zucker. # aside # FadeToBG cafe_ash
- else:
    Jonah: Da ist noch die Seite. Wo ist die Seite? # fe_surprised
    Player: In meinem Stiefel. # fe_shy
    Narrator: Vierhundert Leute sehen auf deinen Stiefel. Du stündest jetzt gern auf dem anderen Bein. # player fe_shy # mira fe_reads # jonah fe_reads # aside # FadeToBG cafe_boot
}
Corvin: Die meisten lügen zu viel. Eine gute Lüge ist kurz, langweilig und beinahe wahr. Sie muss so sein, dass sich das Erfinden gar nicht lohnt. # fe_neutral # FadeToBG moment_liars
Corvin: Mira. Was ist am neunten November passiert? # fe_angry
Mira: Nichts! # fe_happy
Narrator: Dann bekommt sie Schluckauf. # mira fe_surprised
Corvin: Jonah? # fe_neutral
Jonah: Ich könnte es leise sagen. # fe_shy
Corvin: Elias. # fe_neutral
Narrator: Elias sieht ihn an. Die Kerze brennt ein Stück herunter. # FadeToBG cafe_council # with corvin elias
Corvin: Das war sehr gut. Bleiben Sie dabei. # fe_happy
Frost_scarf: Ich bin einundachtzig. Ich frag ihn, wer er ist. Und dann frag ich weiter. # fe_happy # alone
Corvin: Für alle Übrigen ein einziger Satz. „Es war eine schlimme Nacht, und wir reden nicht gern darüber.“ # fe_neutral
Player: Das stimmt doch aber. # fe_shy # frost fe_sad
Corvin: Ja. Deshalb werden Sie es sagen können. # fe_neutral
Narrator: Sie sprechen es ihm nach, leise, alle zusammen. Es klingt wie Leute in der Kirche. Und dann klopft ganz in der Nähe jemand an die Läden. # player fe_surprised # corvin fe_surprised # frost fe_surprised
Ansel: Guten Morgen. Verzeihung. Ich habe Licht gesehen. Ist das die Schlange für Brot? # fe_neutral # alone # FadeToBG lane_early
Narrator: Mira bläst die Kerze aus. # alone # with player mira # player fe_surprised # mira fe_surprised # FadeToBG cafe_blown
Mira: Wir haben zu! Hick. # fe_surprised
-> coal

=== coal ===
CMD FadeToBG harbor_yard
CMD PlayMusic night_water
Narrator: Sie gehen hinten hinaus, einer nach dem anderen, jeder mit einem Brot zur Tarnung. Corvin hält dich im Hof zurück, unter der Dachrinne. # FadeToBG moment_gutter
Corvin: Ich habe noch eine zweite schlechte Nachricht. Ich dachte, ich verteile sie ein wenig. # fe_neutral
Player: Noch eine? # fe_angry
Corvin: Die Kohle wäre heute mit der Fähre gekommen. Was da ist, reicht der Maschine bis Freitagnacht, sofern niemand eitel wird. # fe_neutral # player fe_surprised
Narrator: Das Maschinenhaus steht hinter dem Kai und gehört der Gesellschaft. Es macht das Licht für ganz Saltmere. Du hast nie darüber nachgedacht. Das tut man nicht. # aside # FadeToBG engine_house
Player: Und die Lampe? # fe_neutral # FadeToBG moment_gutter
Corvin: Die Lampe frisst so viel wie vierzig Häuser. Ich habe es niemandem gesagt. Sie freuen sich alle so über sie. # fe_sad # player fe_sad
Narrator: Über die Dächer zieht der Lichtstrahl. Im Hof nebenan hört jemand auf zu fegen, bis er vorbei ist. # aside # FadeToBG harbor_yard
Player: Hätten Sie nicht mehr kaufen können? Im Sommer? # fe_angry # FadeToBG moment_gutter
Corvin: Im Sommer habe ich einen Holländer verkauft und dafür gekauft, was da war. Ich habe keine Holländer mehr. # fe_neutral
Narrator: Aus seiner Tasche ragt ein Brief, ein dicker, mit einer fremden Marke und einem Daumenabdruck in blauer Farbe. Er schiebt ihn tiefer hinein. # player fe_happy # corvin fe_shy # corvin holds envelope # aside # FadeToBG pocket_letter
Player: Wer schreibt Ihnen denn aus dem Ausland? # fe_happy # FadeToBG moment_gutter
Corvin: Niemand. Eine Person. Sie malt eine Decke aus. # fe_shy
Player: Corvin, das war sehr schlecht gelogen. # fe_happy
Corvin: Das schreibt man mir mit jeder Post. # fe_happy
Narrator: Er schlägt den Kragen hoch. Im Lichtstrahl sieht er gefährlich aus. Dann ist es dunkel, und er sieht aus wie ein Mann, der einen Handschuh gestopft hat.
Corvin: Nehmen Sie sich vor Mr Moon in Acht. Mit einem Mann, der Geld will, komme ich zurecht. Was der hier will, weiß ich nicht. # fe_neutral # player fe_reads
-> rounds

=== rounds ===
CMD FadeToBG lane_day
CMD PlayMusic harbor_rain
Narrator: Jemand muss mit ihm herumgehen und ihm zeigen, wer wo wohnt. Du machst es, weil du nichts weißt. Es wird jeden Tag schwieriger. # FadeToBG moment_umbrella
Narrator: An jeder Tür putzt er sich die Schuhe ab. Er fragt nach den Dächern. Dann holt er den Bleistift heraus und sagt, es habe da einmal ein Schiff gegeben.
Narrator: „Es war eine schlimme Nacht“, sagt der Metzger, „und wir reden nicht gern darüber.“ # ansel fe_reads
Narrator: „Es war eine schlimme Nacht“, sagt die Frau vom Metzger, „und wir reden nicht gern darüber.“ # player fe_shy
Narrator: „Es war eine schlimme Nacht, und wir reden nicht gern darüber“, sagt der Lehrer. Hinter ihm bewegt die ganze zweite Klasse die Lippen.
Ansel: Bemerkenswert. Das waren einunddreißig. # fe_surprised # holds notebook
Player: Es muss eine schlimme Nacht gewesen sein. # fe_neutral
Ansel: Den letzten Herrn hatte ich nur gefragt, wo es zur Post geht. # fe_neutral # holds notebook # player fe_shy
Narrator: Er ist nicht böse. Er schreibt es auf, jedes Mal, im vollen Wortlaut, mit Uhrzeit. Inzwischen hältst du ihm den Schirm. # ansel fe_reads # player fe_shy # aside # FadeToBG notebook_sentences
Narrator: Auf der Hafenmauer sitzt das kleine Mädchen mit dem großen Hut. Heute ist er mit Schnur festgebunden. # aside # FadeToBG moment_secret
Narrator: „Ich darf dir nichts sagen“, sagt sie zu ihm. # player fe_surprised # ansel holds nothing # aside
Ansel: Dann darfst du auch nicht. # fe_neutral # with player
Narrator: „Ich weiß aber alles.“ # player fe_shy # aside
Ansel: Das muss sehr schwer sein. # fe_shy # with player
Narrator: Sie überlegt. Sie nickt. Er sucht in seinen Taschen, findet einen zweiten Bleistift, neu, mit dem Namen der Versicherung in Gold, und schenkt ihn ihr. # aside # FadeToBG moment_pencil # ansel fe_reads
Ansel: Für den Fall, dass du es aufschreiben und behalten möchtest. Mir hilft das. # fe_neutral # player fe_shy # with player
{ danced == "ansel":
    Narrator: Gestern hast du ihm Seiten umgeblättert, und da wollte er auch nichts. Wenn er wenigstens ein Ekel wäre. Der Tag wäre so viel kürzer. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
- else:
    Narrator: Wenn er wenigstens ein Ekel wäre. Der Tag wäre so viel kürzer. # player fe_sad # FadeToBG moment_umbrella # ansel fe_reads
}
Player: Arbeiten Sie immer so? # fe_neutral
Ansel: Ich bin nicht besonders gut. Meine Kollegen sehen sich die Papiere an. Ich will immer wissen, was es zum Abendessen gab. # fe_shy # player fe_happy
Player: Warum? # fe_neutral
Ansel: Ans Abendessen erinnern sich die Leute. Und dann erinnern sie sich, wer nicht da war. # fe_sad # player fe_sad
-> visits

=== visits ===
Narrator: Jonah sieht dich kommen und setzt die Kopfhörer auf. Jedes Mal, wenn Ansel den Mund aufmacht, hebt Jonah einen Finger, als wäre da ein Schiff. # jonah fe_surprised # FadeToBG moment_finger
Ansel: Dürfte ich Sie nur kurz… # fe_neutral
Jonah: Einen Moment. # fe_neutral
Narrator: Ihr steht zehn Minuten auf der Leiter seiner Hütte. Die Kopfhörer sind nicht eingesteckt. Du siehst das Ende vom Kabel, und Ansel sieht es auch. # player fe_shy # aside # FadeToBG hut_plug
Ansel: Ich komme wieder, wenn es ruhiger ist. # fe_neutral # FadeToBG moment_finger
Jonah: Danke. Es ist nie ruhiger. # fe_shy # ansel fe_neutral # player fe_sad
Narrator: Bei den Frosts riecht es nach Farbe. Der Zahlmeister zieht ein. Er besitzt eine Hängematte, einen Sextanten und sieben Bleistifte. # without jonah # player fe_neutral # FadeToBG frost_parlour # aside
Frost_scarf: Wer sind Sie? # fe_neutral # with player ansel
Ansel: Ansel Moon, Mrs Frost. Ich habe auf Ihrer Hochzeit gespielt. # fe_neutral
Frost_scarf: Hab ich geheiratet? # fe_surprised # ansel fe_surprised # player fe_happy
Narrator: Hinter ihr sieht der Zahlmeister auf seine Liste hinunter. # with frost_scarf purser # purser holds list # purser fe_reads # alone
Ansel: Gestern. Den ganzen zweiten Walzer lang haben Sie gelacht. Ich habe selten jemanden so glücklich gesehen. # fe_happy
Narrator: Sie hatte den Mund schon offen für das nächste „Wer sind Sie?“. Er bleibt offen. Dann greift sie hinauf und macht ihm den obersten Mantelknopf zu. # frost fe_shy # ansel fe_surprised # FadeToBG moment_button
Narrator: „Du holst dir noch den Tod“, sagt sie. „Bartle, gib dem Jungen einen Gin, und dann wirf ihn raus.“
-> lee_side

=== lee_side ===
CMD PlayMusic hush
-> grave

=== grave ===
CMD FadeToBG churchyard
Narrator: Mittags fragt er, ob er deiner Großmutter einen Besuch machen dürfe. # with player ansel # player fe_surprised
Narrator: Der Friedhof liegt auf der Leeseite vom Kap, hinter einer Mauer. Hier drin ist der Wind nur ein Geräusch. Du warst noch nicht hier. Du hattest Gründe. # player fe_reads
Player: Das da ist es. Es hat keinen Stein. # fe_sad # FadeToBG moment_cabbage
Narrator: Es hat einen Kohlkopf. Es hat ein Glas Honig, ein halbes Dutzend Eier, ein Knäuel grüne Wolle und einen Damestein. Er ist weiß. # player fe_surprised # aside # FadeToBG churchyard_gifts
Ansel: Haben die Leute das zur Beerdigung mitgebracht? # fe_neutral # FadeToBG moment_cabbage
Player: Nein. Die Eier sind von heute. # fe_surprised
Narrator: Sie kommen alle her, denkst du. Einer nach dem anderen, durchs hintere Tor. Und jeder glaubt, der Kohlkopf sei von jemand anderem. # player fe_shy
Ansel: Sie hat mich gebeten, etwas zum Sitzen mitzubringen. In dem Brief. Ich dachte, es ginge um das Haus. # fe_shy # player fe_neutral
Narrator: Er macht den Koffer auf, den er durch die ganze Stadt getragen hat. Darin ist ein Klapphocker, neu, das Preisschild ist noch dran. # FadeToBG moment_case
Narrator: Er stellt ihn ins Gras. Er prüft mit der Hand, ob er fest steht. Dann sieht er dich an und wartet. # FadeToBG moment_stool # player fe_shy
* [FREE c5_sit Dich hinsetzen]
    Narrator: Also setzt du dich zu deiner Großmutter. Es dauert eine Weile, bis du weißt, wohin mit den Händen. # FadeToBG moment_visit # player fe_reads
    Player: Ich hatte die Windpocken, als sie… Nein. Ich war nicht krank. Mir hat’s nur keiner gesagt. Ich weiß nicht, warum ich sie anlüge. # fe_sad
    Ansel: Ich habe meiner erzählt, ich sei befördert worden. # fe_shy
    Narrator: Er steht hinter dir, aus dem Weg, und hält den Hut so, dass dir der Regen nicht in den Nacken fällt.
* [FREE c5_you „Setzen Sie sich. Sie sind eingeladen.“]
    Player: Setzen Sie sich. Eingeladen hat sie ja Sie. # fe_neutral
    Narrator: Er setzt sich, die Knie zusammen. „Guten Tag, Mrs Pell“, sagt er. „Ich habe gut hergefunden. Danke. Das mit dem Handtuch war sehr aufmerksam.“ # ansel fe_shy # player fe_shy # FadeToBG moment_calls
    Narrator: Er erzählt ihr von der Überfahrt. Er ist bei den Zwiebeln, da musst du dir dringend die Mauer ansehen. # player fe_sad
- Narrator: Beim Gehen klappt er den Hocker zusammen. Er kommt bis zum Tor. Dann geht er zurück, klappt ihn auf und lässt ihn stehen. # player fe_surprised # FadeToBG churchyard_stool # aside
Ansel: Vielleicht braucht ihn jemand. # fe_neutral # player fe_shy # with player
-> pockets

=== pockets ===
Narrator: Dann gehst du noch einmal zurück. Du bist mit leeren Händen gekommen. Da liegt ein Kohlkopf, der hält davon nicht viel. # without ansel # player fe_reads
Narrator: In deinem Mantel sind das Ende vom Brot von heute früh und der Rest einer Krabbenschere.
* [FREE c5_bread Ihr das Brot geben]
    ~ gift = 1
    Narrator: Du legst es zwischen den Honig und die Eier. Es sieht aus, als wäre sie nur kurz die Butter holen. # player fe_shy # aside # FadeToBG churchyard_bread
* [FREE c5_claw Ihr die Schere geben]
    ~ gift = 2
    Narrator: Du legst sie neben den weißen Damestein, mit der Spitze zu ihm. Jetzt sieht es aus, als wäre die Krabbe am Zug. # player fe_happy # aside # FadeToBG churchyard_claw
- -> into_town

=== into_town ===
CMD PlayMusic harbor_rain
-> alarm

=== alarm ===
CMD FadeToBG harbor_gust
Narrator: Kaum seid ihr wieder in der Stadt, holt eine Bö den Regenschirm. Ihr seht ihm beide nach, über die Dächer und aufs Meer hinaus. # with player ansel # player fe_surprised # ansel fe_surprised
Elias: {player_name}! # fe_surprised # player fe_surprised # alone # FadeToBG moment_runs
Narrator: Er rennt. Du hast Elias noch nie rennen sehen. Er rennt wie ein Mann, der ein langes Brett trägt.
Elias: Das Meer ist im Bootshaus. Die Türen hat’s schon. Ich brauch Hände. # fe_angry # instant_emotion # player fe_surprised # ansel fe_surprised
Ansel: Ich habe zwei. # fe_happy # FadeToBG moment_both_hands
Elias: Ihre nicht. # fe_angry # player fe_surprised # ansel fe_sad
Narrator: Es ist heraus, bevor er es sich angesehen hat. Ansel steckt die Hände wieder in die Taschen. # player fe_sad # FadeToBG harbor_rain # with player elias ansel # elias fe_shy # ansel fe_reads
* [FREE c5_tea Die Vettern schicken, Ansel ins Trockene bringen]
    ~ ansel += 1
    -> tea
* [PRICE_TIER 1 ID c5_quay Mit Elias rennen]
    ~ elias += 2
    ~ saved_boat = 1
    -> quay

=== tea ===
Player: Die Vettern sind bei den Netzen! Die sind zu sechst! Ich bring ihn rein! # fe_angry
Narrator: Elias nickt. Er rennt schon wieder. Er sieht sich nicht um, und dann, an der Ecke, doch. # player fe_sad # ansel fe_sad # FadeToBG harbor_rain # with player ansel # without elias
CMD FadeToBG moment_pot
CMD PlayMusic cafe_oven
Narrator: Mira hat doch aufgemacht. Sie stellt Ansel eine Kanne hin und einen Teller und noch einen Teller, mit fest zugepressten Lippen. # with player mira ansel # mira fe_neutral # ansel fe_neutral
Ansel: Das ist viel zu viel. Danke. Möchten Sie mir vielleicht etwas über die… # fe_neutral
Mira: Hick. # fe_surprised # player fe_surprised
Ansel: Ich verstehe. Bitte bemühen Sie sich nicht. Haben Sie es schon mit einem Löffel Essig versucht? # fe_shy
Narrator: Sie versucht es mit einem Löffel Essig. Es hilft. Schlimmer hätte er es nicht machen können. Jetzt ist sie ihm dankbar. # mira fe_neutral # FadeToBG moment_vinegar
Mira: Das hat mein Papa immer gemacht. Bei Schluckauf. Das mit dem Essig. # fe_shy # player fe_sad # ansel fe_sad # FadeToBG moment_family
Narrator: Er hat den Bleistift schon gehoben. Du siehst, wie er ihn ansieht, und dann sie. Er legt ihn neben den Löffel, ganz parallel. # FadeToBG moment_parallel
Ansel: War es Malzessig? # fe_neutral # FadeToBG moment_family
Mira: Er hat gesagt, es muss Malz sein. Bei Weinessig wird der Schluckauf bloß französisch. # fe_happy # player fe_happy # ansel fe_happy
Narrator: Sie reden eine Viertelstunde lang über Essig. Keiner schreibt etwas auf. Draußen wirft sich das Meer gegen die Mauer wie ein Betrunkener gegen die Haustür.
Narrator: Um drei steckt ein Vetter den Kopf herein. Das Bootshaus steht. Das Klavier hängt unterm Dach. Elias hat eine Platzwunde und will sich nicht hinsetzen. # aside # FadeToBG boathouse_hoisted
Player: Geht es ihm gut? # fe_sad # FadeToBG cafe_gale # with player mira ansel # mira fe_surprised # ansel fe_surprised
Narrator: „Das hat er auch gefragt“, sagt der Vetter. „Nach dir.“ # player fe_shy # mira fe_happy # ansel fe_neutral
-> dusk

=== quay ===
CMD FadeToBG quay_gale
CMD PlayMusic lantern_mystery
Narrator: Du siehst nicht, wo der Kai aufhört. Da ist etwas Weißes, das steht auf, sieht dich an und fällt um. Dann hast du es um die Knie. # aside # player fe_surprised
Elias: Seil! Erst um dich! Dann um den Poller! # fe_angry # player fe_surprised # FadeToBG moment_post
{ gale_outfit == "of5_oilskin":
    Narrator: Den ersten Brecher nimmt dir Omas Ölzeug ab. Dafür hat sie es also gekauft, denkst du. # aside # FadeToBG quay_gale
- else:
    Narrator: Du bist sofort nass, bis auf die Haut, und so vollständig, dass es keine Rolle mehr spielt. # aside # FadeToBG quay_gale
}
Narrator: Die Türen sind weg. Im dunklen Bootshaus klopft etwas an Holz, geduldig wie ein Gast. Es ist das grüne Boot. Es ist von den Böcken aufgeschwommen. # aside
Narrator: Er geht hinein, bis zur Brust. Du lehnst dich ins Seil und zählst, wie er es dir beigebracht hat. Du ziehst nicht. Du hörst nur nicht auf. # without elias # player fe_neutral # FadeToBG moment_wave
Narrator: Eine Welle lang ist da niemand. Das Seil summt in deinen Händen. Das kennst du. Es tut nur weh, wenn man’s richtig macht. # player fe_surprised # FadeToBG quay_gale # with player
Player: Elias! # fe_surprised
Narrator: Und dann ist er da, einen Arm über dem Bug des grünen Boots, Blut in den Augen, und er lacht. # FadeToBG moment_bow
Elias_wet: Das wollte ohne mich los! # fe_happy # player fe_happy
CMD FadeToBG moment_beams
CMD PlayMusic boathouse_plane
Narrator: Danach sitzt ihr unter den Dachbalken, neben dem Klavier, in dasselbe Großsegel gewickelt. Sonst ist im ganzen Haus nichts trocken.
Narrator: Du wäschst ihm die Wunde an der Stirn mit Hochzeitsgin aus. Er hält ganz still. Er riecht nach Teer und Hochzeit. # FadeToBG moment_gin
Elias_wet: Ich hab da was zu ihm gesagt. Wegen seiner Hände. # fe_shy # player fe_neutral
Player: Ich hab’s gehört. # fe_neutral
Elias_wet: Er fragt ja bloß, was ich auch fragen würde. # fe_reads
Elias_wet: Es war wieder da, letzte Nacht. Zehn vor zehn. Wie vorher. Ich hab gesagt, dann denk ich mir was dabei. # fe_neutral # player fe_surprised # FadeToBG moment_beams
Player: Und? # fe_neutral
Narrator: Das Meer hat den Amboss gefunden. Es schlägt ihn einmal an und geht wieder hinaus, um nachzudenken.
Elias_wet: Wenn er leben würde, wär er heimgekommen. Also ist er’s nicht. Es ist bloß ein Licht, und ich muss keinem böse sein. # fe_sad # player fe_sad
Narrator: Du drehst sein Gesicht zur Laterne, um zu sehen, ob die Wunde zu ist. Sie ist zu. Du siehst weiter hin. # player fe_shy # FadeToBG moment_gin
CMD FadeToBG moment_sail
Narrator: Er ist es, der sich vorbeugt. Es ist nur seine Stirn an deiner und Salzwasser, das dazwischen herunterläuft. Dann ist es ein bisschen mehr.
CMD FadeToBG moment_beams
Elias_wet: Ich blute dich voll. # fe_shy # player fe_shy
Player: Du blutest das Segel voll. Ich bin nur zufällig drin. # fe_happy
-> dusk

=== dusk ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: In der Dämmerung steht Ansel am Fuß des Turms, den Hut in beiden Händen. Er hat auf dich gewartet. Hineingegangen ist er nicht. # FadeToBG moment_chestnuts
Narrator: Tilda sitzt auf der Stufe. Sie hat Kastanien und ein Messer. Seit vierzig Minuten sagt sie ihm nichts. # tilda fe_reads
Ansel_hat: Die Dame war sehr geduldig mit mir. # fe_neutral # tilda fe_reads
Tilda: Hm. # fe_reads
Ansel_hat: Ich habe sie gefragt, ob sie meinen Vater kannte. Aber vielleicht hört sie nicht so gut. # fe_neutral # player fe_happy
Narrator: Das Messer rutscht ab. Tilda steckt den Daumen in den Mund und sieht ihn darüber an, von den Haaren bis zu den Schuhen. Zum ersten Mal. # tilda fe_surprised # player fe_surprised # FadeToBG moment_thumb
Player: Ihren Vater? War der mal in Saltmere? # fe_neutral # FadeToBG moment_chestnuts
Ansel_hat: Ich würde gern die Lampe sehen, wenn ich darf. # fe_neutral
Tilda: Er hat das Kinn. # fe_shy # ansel fe_surprised # player fe_neutral
Player: Wer? # fe_surprised
Tilda: Keiner. Passt auf, wo ihr hintretet. # fe_angry
-> stairs

=== stairs ===
CMD FadeToBG tower_stairs
CMD PlayMusic lantern_mystery
Narrator: Drinnen ist es dunkel und still wie in einer Flasche. Du gehst voran. Die Laterne wirft deinen Schatten vor dir her, immer im Kreis. # aside
Ansel: Darf ich Sie etwas auf der Treppe fragen? Da ist es den Leuten lieber. Sie müssen mich nicht ansehen. # fe_shy # FadeToBG moment_climb
Player: Nur zu. # fe_neutral # holds lantern
Ansel: Mrs Pell hatte in der Nacht Dienst. Auf der Fähre sagte man mir, sie habe geschlafen. # fe_neutral # player fe_sad
Narrator: Achtunddreißig. Neununddreißig. Hinter dir hörst du seine Hand an der Wand. # FadeToBG moment_stair_wall
Ansel: Sie haben ihre Briefe gelesen. Sie haben unter ihrem Dach geschlafen. Ich war erst eine Nacht da, und da lag ein Handtuch mit meinem Anfangsbuchstaben. # fe_shy
Ansel: Bestickt jemand für einen Fremden ein Handtuch und schläft dann, während ein Schiff einläuft? # fe_neutral # player fe_reads
Narrator: Es gibt einen Satz, den ihr alle dafür gelernt habt. Bei Kerzenlicht. Es ist ein guter Satz.
* [FREE c5_sentence „Es war eine schlimme Nacht. Wir reden nicht gern darüber.“]
    Player: Es war eine schlimme Nacht. Und wir reden nicht gern darüber. # fe_reads # holds lantern
    Narrator: Fünf Stufen lang sagt er nichts.
    Ansel: Das war heute das erste Mal, dass es klang, als täte es weh. # fe_sad # player fe_shy
* [FREE c5_honest „Nein. Sie hat nicht geschlafen.“]
    ~ honest = 1
    ~ ansel += 1
    Player: Nein. Sie hat nicht geschlafen. # fe_angry # holds lantern
    Narrator: In einem Turm ist das sehr laut. Es steigt bis ganz nach oben, sieht sich um und kommt wieder herunter. # player fe_surprised # ansel fe_surprised
    Ansel: Danke. # fe_shy # player fe_shy
    Player: Wollen Sie das nicht aufschreiben? # fe_happy # holds lantern
    Ansel: Ich habe die Hand an der Wand. # fe_neutral
- Narrator: Fünfzig. Einundfünfzig. Du solltest ihn bald warnen. Man vergisst es leicht, wenn man nachdenkt. Man muss es rechtzeitig sagen. # aside # FadeToBG tower_stairs
Narrator: Siebenundfünfzig. Du drehst dich mit der Laterne um, um ihm die Stelle zu zeigen. Die Flamme legt sich in den Luftzug und geht aus. # player fe_surprised # aside # FadeToBG tower_lantern
Player: Warten Sie. Bleiben Sie kurz stehen, da ist eine… # fe_neutral # FadeToBG tower_matches # with player ansel
Narrator: Achtundfünfzig, sagen seine Schuhe im Dunkeln. Neunundfünfzig. # FadeToBG tower_matches
Narrator: Sie steigen über die sechzig. # aside # FadeToBG tower_over
Narrator: Ihr steht beide auf der einundsechzig. Du hörst ihn atmen, ganz nah, und das Meer, und tief unten eine Kastanie, die auf Stein fällt. # with player ansel # player fe_surprised # FadeToBG tower_matches
Player: Woher wussten Sie das? # fe_angry
Ansel: Es tut mir leid. Ich hätte es gestern Abend sagen sollen. Die Firma hat mich nicht geschickt. Die denken, ich bin in den Alpen. # fe_shy # player fe_surprised
CMD FadeToBG moment_match
Narrator: Er reißt ein Streichholz an. In der anderen Hand hat er ein Notizbuch, aber nicht seins. Es ist schwarz, feucht gequollen und viel älter als sein Mantel.
Narrator: Auf der ersten Seite steht ein Datum. Es ist der zehnte November in dem Jahr, als ihr gegangen seid. # player fe_reads # ansel fe_reads
Narrator: [i]„Leuchtfeuer Saltmere. 112 Stufen. Die 60. ist locker. Sie gab mir Tee. Dann unterschrieb sie.“[/i]
Narrator: [i]„Ich habe heute etwas Schreckliches getan, und alle haben sich bei mir bedankt.“[/i]
CMD FadeToBG moment_match
Ansel: Das ist die Schrift meines Vaters. # fe_sad # instant_emotion # holds diary # player fe_surprised
Narrator: Das Streichholz brennt herunter bis an seine Finger. # player fe_sad
-> END
