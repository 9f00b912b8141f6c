// Mooring Lights, chapter 1: The Evening Boat

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

// Remembered in later chapters
VAR told_elias = 0      // she told him on the ferry that she came to sell
VAR caught_rope = 0
VAR saw_ladder = 0      // she saw the iron ladder from the water
VAR hid_key = 0         // she did not show Corvin the key
VAR elias = 0           // how warm things are between them
VAR tower_outfit = "of2_knit"
VAR moved_piece = 0     // she made a move in Gran's unfinished game
VAR climbed = 0         // she tried the iron ladder
VAR sheep = 0        // the sheep that she named: 1 Monday, 2 Duchess

-> ferry

=== ferry ===
CMD FadeToBG ferry_cargo
CMD PlayMusic harbor_theme
Narrator: Die letzte Fähre nach Saltmere hat elf Schafe an Bord, ein Klavier und dich.
Narrator: Nur das Klavier hat eine Rückfahrkarte. # FadeToBG ferry_ticket
Narrator: Du hast eine Ecke ohne Wind gefunden, an einem dunklen Fenster. Ein Gesicht hängt darin und sieht dich an. # FadeToBG ferry_cargo
CMD OpenFaceCloset
Player: Na, du. Eine von uns ist seit fünf auf den Beinen. # fe_neutral
Narrator: Der Zahlmeister kommt mit einem nassen Bleistift vorbei. Er braucht einen Namen für seine Liste. # purser holds list # FadeToBG moment_list
Player: Wofür denn? # fe_neutral
Purser: Für den Fall. # fe_neutral # holds list # shrugs
CMD EnterName player_name Was soll er schreiben?
Player: {player_name}. {player_name} Pell. # fe_neutral # purser holds list
Narrator: Bei „Pell“ bleibt der Bleistift stehen. Dann schreibt er es sehr klein, als müsste er Papier sparen. # purser fe_reads
Narrator: Den Schafen hat er eine gute Überfahrt gewünscht. Dir wünscht er keine. # purser fe_neutral # player fe_surprised
Player: Na schön. Einmal ums Deck. # fe_angry # alone # FadeToBG ferry_cargo
Narrator: Hinter der Ecke zerlegt der Wind in vier Sekunden, wofür du heute Morgen zehn Minuten gebraucht hast.
CMD OpenHairCloset ferry hr1_loose
Player: So. Jetzt versuch’s noch mal. # fe_happy # alone
Elias: Sie lehnen an meinem Klavier. # fe_angry # player fe_surprised # FadeToBG moment_piano
Player: Verzeihung. Ist das Ihres? # fe_shy
Elias: Bis Montag. Gemietet, für eine Hochzeit. # fe_neutral
Player: Und Sie spielen? # fe_happy
Elias: Ich trage. # fe_neutral # player fe_happy
Narrator: Er zieht einen Knoten fest, der schon fest war. Seine Ärmel sind hochgekrempelt. Es ist November. # elias fe_reads # FadeToBG moment_piano
Elias: Im November kommt keiner rüber. # fe_neutral # denies
Elias: Also haben Sie sich verfahren, oder Sie sind vom Finanzamt. # fe_happy
Player: Sehe ich aus wie das Finanzamt? # fe_happy # FadeToBG moment_tax
Elias: Die Netten schicken sie zuerst. # fe_neutral
* [FREE c1_truth „Ich will einen Leuchtturm verkaufen.“]
    ~ told_elias = 1
    ~ elias += 1
    Player: Ich will einen Leuchtturm verkaufen. Kennen Sie jemanden, der einen braucht? # fe_happy
    Narrator: Das Seil in seinen Händen bleibt stehen. # elias fe_surprised # FadeToBG moment_hesters_girl
    Elias: Du bist Hesters Kleine. # fe_surprised
    Player: Die Kleine von ihrer Tochter. Ich war acht, als wir weggegangen sind. # fe_neutral
    Elias: Ich war zehn. Ich hab die Gangway gehalten. # fe_neutral
    Elias: Du hast dich auf meine Stiefel übergeben. # fe_happy # player fe_shy # chuckles
    Player: Das muss der Käufer nicht wissen. # fe_happy
* [FREE c1_holiday „Urlaub. Ich mag Regen.“]
    Player: Ich mache Urlaub. Ich mag Regen. # fe_happy
    Elias: Da haben Sie die Auswahl. Wir führen vier Sorten. # fe_happy
    Player: Und welche ist das hier? # fe_neutral
    Elias: Das hier ist ein trockener Abend. # fe_neutral # looks_up
    Narrator: Er sieht auf das Schild an deinem Koffer. PELL steht da, in den Großbuchstaben deiner Mutter. # FadeToBG moment_hesters_girl
    Narrator: Er liest es und lässt dir deinen Urlaub. # player fe_shy
- Narrator: Du steckst die Hand in die Tasche. Er ist noch da, schwerer, als ein Schlüssel sein müsste. # player fe_neutral
CMD ShowItem brass_key
Narrator: Der Notar hat ihn in einem Marmeladenglas geschickt. „Ihre Großmutter bestand auf dem Glas“, schrieb er. # aside # FadeToBG ferry_jar
Player: Ist das der Leuchtturm? Da oben auf dem Kap? # fe_neutral # holds key # FadeToBG moment_key
Elias: Das ist er. # fe_neutral # nods
Elias: War er. Der ist seit zwanzig Jahren aus. # fe_reads # player fe_sad # FadeToBG moment_hesters_girl
Player: Ich weiß, wie lange. # fe_angry # holds key
Narrator: Die Fähre legt sich in die Kurve. Das Klavier summt einen tiefen Ton vor sich hin.
CMD PlayMusic lantern_mystery
CMD FadeToBG moment_blaze
Narrator: Und das ganze Meer wird weiß. # fe_surprised # instant_emotion
Narrator: Das Weiß gleitet übers Deck: Schafe, Seile, sein Gesicht, deine Hände. Dann ist es dunkel. Dann kommt es wieder. # player fe_surprised # elias fe_surprised # FadeToBG moment_white
Player: Du hast gesagt, er ist aus. # fe_angry
Narrator: Elias sieht nicht zum Licht. Er sieht auf die Uhr. # elias fe_reads
Elias: Zwanzig vor elf. # fe_reads
Player: Du guckst auf die Uhr? [i]Jetzt?[/i] # fe_surprised
Elias: Morgen fragen alle. Und sonst weiß es keiner. # fe_neutral # player fe_neutral
Narrator: Oben auf der Brücke hat jemand die Mütze abgenommen. # aside # FadeToBG moment_bridge
Player: Wer hat einen Schlüssel zu diesem Turm? # fe_angry # FadeToBG moment_white
Narrator: Er sieht auf deine Faust und auf das Stück Messing, das herausguckt. # player holds key # elias fe_reads # FadeToBG moment_your_fist
Elias: Du. # fe_neutral # player fe_surprised # nods
-> a_mile

=== a_mile ===
CMD PlayMusic night_water
-> last_mile

=== last_mile ===
Narrator: Es bleibt noch eine Meile Wasser. Niemand an Bord verbringt sie unter Deck. # player fe_neutral # FadeToBG moment_mile
Narrator: Der Zahlmeister ist herausgekommen, die Liste noch in der Hand. Die Gischt macht sich an die Namen. # purser holds list # FadeToBG moment_spray
Purser: Ich hab Ihren Koffer an Bord getragen. Vor zwanzig Jahren. Den kleinen mit dem Hasen drauf. # fe_shy # holds list # player fe_surprised
Player: Der Hase war drin. Auf den Deckel hab ich ihn nur gemalt, damit er weiß, welcher seiner ist. # fe_happy
Purser: Sie standen die ganze Überfahrt am Heck. Ich hab Ihnen gesagt, es gibt Suppe. # fe_sad # holds list # player fe_reads
Player: Ich hab gewartet, dass Oma das Licht anmacht. # fe_sad
Narrator: Du hattest gedacht, wenn du blinzelst, verpasst du es. Du warst acht. Du hast erst auf dem Festland wieder geblinzelt.
Narrator: Der Zahlmeister sieht auf den Lichtstrahl und dann auf seine Schuhe. # purser fe_shy # purser looks_up
Purser: Tja. Da ist es. # fe_shy # holds list # player fe_shy
Narrator: Er leckt den Bleistift an. Er findet dich auf der Liste, zwischen dem Klavier und den Schafen, und schreibt deinen Namen noch einmal nach. Größer. # player fe_shy # elias fe_surprised # purser fe_reads # FadeToBG moment_crossing
Elias: Das hat er noch nie gemacht. # fe_surprised # FadeToBG moment_alps # denies
Player: Was, geschrieben? # fe_happy
Elias: Es sich anders überlegt. # fe_neutral
Narrator: Der Hafen öffnet sich zwischen zwei schwarzen Mauern. Deine Mutter hat ein Wort für diese Stadt. Es heißt „dort“. Du sollst nie wieder „dort“ hin. # player fe_angry
Player: Meine Mutter denkt, ich bin in den Alpen. # fe_shy # FadeToBG moment_snow
Elias: Im November? # fe_surprised
Player: Sie hat sich so über die Alpen gefreut, dass sie nicht gefragt hat. # fe_reads
Elias: Auf dem Kap liegt manchmal Schnee. Du könntest dich davorstellen. # fe_happy # shrugs
Narrator: Es dauert einen Moment, bis du merkst, dass er dir helfen will, deine Mutter anzulügen. # player fe_happy
-> ditto

=== ditto ===
Narrator: Etwas Warmes lehnt sich gegen deine Kniekehlen. Es hat vier Beine und frisst das Schildchen von deinem Koffer. # player fe_surprised # FadeToBG moment_ditto
Purser: Das ist Nummer elf. In meiner Liste steht bei ihr nur „dito“. Ich bring ungern ein Dito an Land. # fe_shy # holds list # player fe_happy # FadeToBG moment_named
Narrator: Das Schaf sieht dich an, als wärst du ihm empfohlen worden. # player fe_reads
* [FREE c1_monday „Schreiben Sie: Montag.“]
    ~ sheep = 1
    Player: Montag. Da bin ich nämlich wieder weg. # fe_happy # FadeToBG moment_named
    Narrator: Er schreibt es auf. Montag kaut weiter. Sie sieht nicht aus, als hätte sie vor, irgendwohin zu gehen. # purser fe_reads
* [FREE c1_duchess „Schreiben Sie: Herzogin.“]
    ~ sheep = 2
    Player: Herzogin. Wer reist denn sonst mit Klavier? # fe_happy # FadeToBG moment_named
    Narrator: Er schreibt es besonders schön. Das Schaf hebt das Kinn. Es hatte sich schon gefragt, wann das mal jemand merkt. # purser fe_reads
- Elias: Jetzt gehört sie dir. Auf der Insel gibt man ihnen keine Namen. Sonst bilden sie sich was ein. # fe_neutral # player fe_happy # FadeToBG moment_alps # denies
-> quay

=== quay ===
CMD FadeToBG quay_backs
Narrator: Die ganze Stadt steht am Kai, in Mänteln und Nachthemden. Niemand winkt.
Narrator: Alle haben dem Schiff den Rücken zugedreht und sehen den Berg hinauf.
Narrator: Also ist keiner da, der die Leine nimmt. Elias flucht höflich und sucht nach Händen. # with player elias # elias fe_angry # FadeToBG moment_throw
CMD TimerStart 8 2
Elias: Du. {told_elias:Leuchtturm|Urlaub}. Fang! # fe_angry # player fe_surprised
* [FREE c1_catch Fangen]
    ~ caught_rope = 1
    ~ elias += 1
    CMD FadeToBG moment_rope
    Narrator: Es trifft dich wie ein nasser Hund. Du hältst fest.
    CMD FadeToBG moment_round_the_post
    Elias: Um den Poller. Andersrum. Anders… ja. # fe_neutral # player fe_reads
    Player: Soll das wehtun? # fe_angry
    Elias: Nur wenn man’s richtig macht. # fe_happy # player fe_happy # FadeToBG moment_round_the_post # with player # chuckles
* [FREE c1_miss Ausweichen]
    Narrator: Du trittst zur Seite, nicht ohne Eleganz. Das Seil fliegt an dir vorbei in den Hafen. # player fe_surprised # FadeToBG quay_missed
    Elias: Das war das Ende, das wir gebraucht hätten. # fe_neutral # player fe_shy # FadeToBG moment_needed # sighs
    Player: Das hättest du sagen können. # fe_angry
    Elias: Ich hab „Fang“ gesagt. # fe_happy
- Narrator: Über den Dächern dreht sich der Lichtstrahl, Runde um Runde, als hätte er nie etwas anderes getan. # player fe_neutral # FadeToBG quay_backs # aside
Narrator: Vierhundert Köpfe drehen sich mit. # aside
CMD PlayMusic harbor_theme
Mira: Du schuldest mir ein Fahrrad. # fe_angry # player fe_surprised # FadeToBG moment_pedal
Player: Wie bitte? # fe_surprised
Mira: Rot. Ein Pedal. Du bist damit vom Kai gefahren, in dem Sommer, als wir sieben waren. # fe_angry # player fe_shy
Player: … Mira? # fe_surprised
Mira: Meiner Mutter hab ich erzählt, ein Matrose hat’s geklaut. Sie hat eine Woche lang auf allen Schiffen nachgefragt! # fe_happy # player fe_happy
CMD FadeToBG moment_hug
Narrator: Sie drückt dich an sich. Sie riecht nach Zimt. Ihre Hände zittern. Sie merkt, dass du es merkst.
CMD FadeToBG moment_hug
Mira: Das ist die Kälte. Und die Lampe von der Toten. Vor allem die Kälte. # fe_shy # player fe_sad # looks_away
Player: Oma hat sie nicht angezündet, Mira. # fe_sad # FadeToBG moment_cold
Mira: Nein. Die liegt seit sechs Wochen auf dem Friedhof. Ich hab die Schnittchen gemacht. # fe_sad
Mira: Also wer dann? Nein, sag nichts. Ich muss heute Nacht allein über einem Backofen schlafen. # fe_surprised # player fe_happy
Corvin: Miss Pell. Sie müssen völlig durchgefroren sein, und niemand hat den Anstand, es zu erwähnen. # fe_happy # player fe_surprised # mira fe_angry # FadeToBG moment_offer
CMD FadeToBG moment_offer
Narrator: Ein Regenschirm geht über dir auf. Noch regnet es gar nicht. Der Mann darunter hat die einzigen trockenen Schuhe in Saltmere, und das soll so bleiben. # corvin fe_happy
Corvin: Corvin Lisle, von der Hafengesellschaft. Ich hatte Ihre Großmutter so überaus gern. # fe_sad # player fe_neutral
Mira: Er hat einen Kranz geschickt. Mit dem Namen der Firma drauf. Zweimal. # fe_angry # player fe_happy
Corvin: Der Florist war gründlich. # fe_neutral # shrugs
Corvin: Wir haben Ihnen ein Angebot für den Turm gemacht. Ich war so frei, es zu verbessern. # fe_happy # player fe_neutral # mira fe_angry
Narrator: Er reicht dir einen Umschlag. Das Papier ist so dick, dass es sich nicht falten lässt. # player fe_reads # player holds envelope # FadeToBG moment_envelope
Player: Das ist viel Geld für eine Lampe, die seit zwanzig Jahren nicht geht. # fe_angry # holds envelope
Narrator: Die fragliche Lampe streicht über seinen Schirm. # mira fe_happy
Corvin: Es ist ein großzügiger Preis für eine Treppe. Mehr ist ja nicht drin. # fe_neutral # denies
Corvin: Den Schlüssel haben Sie doch bei sich? Es gibt nur den einen, wie ich höre. # fe_neutral # mira fe_angry # FadeToBG moment_offer
* [FREE c1_show Den Schlüssel hochhalten]
    Player: Hier. Er kam im Marmeladenglas. # fe_neutral # holds key # FadeToBG moment_jam_jar # with corvin
    Narrator: Er betrachtet den Schlüssel etwas länger, als man einen Schlüssel betrachtet. # corvin fe_reads
    Corvin: Das sieht ihr ähnlich. Passen Sie gut darauf auf. Besonders heute Nacht. # fe_happy
* [FREE c1_hide „Der liegt beim Notar.“]
    ~ hid_key = 1
    Player: Der liegt beim Notar. Auf dem Festland. # fe_neutral # looks_away
    Corvin: Sehr vernünftig. # fe_happy
    Narrator: Er sagt es zu deiner rechten Manteltasche. # player fe_shy
    Mira: Du lügst wie deine Oma. Die hat dabei auch nie geblinzelt. # fe_happy # player fe_happy # chuckles
- Narrator: Auf seinem Berg leuchtet der Turm weiter. Du wärst gern oben, bevor der, der da oben ist, nach Hause geht. # player fe_neutral # player holds nothing # FadeToBG quay_backs # aside
Mira: Da ist die Straße. Vierzig Minuten, und ich rede die ganze Zeit, wegen der Toten. # fe_happy # with player mira
Elias: Oder mein Boot. Zehn Minuten. Dann kommst du von unten. # fe_shy # FadeToBG moment_skiff
* [FREE c1_road Mit Mira die Straße nehmen]
    -> road
* [PRICE_TIER 103 ID c1_row Mit Elias unter die Klippe rudern]
    -> row

=== road ===
CMD FadeToBG moment_gate
Mira: Und da ist der Pfarrer reingefallen. Und da ist er noch mal reingefallen. # fe_happy # player fe_happy # FadeToBG moment_gate
Player: Mira. Was sagen die Leute hier über Oma? # fe_neutral
Narrator: Zum ersten Mal seit einer halben Stunde ist es still. # mira fe_reads # FadeToBG moment_fell_asleep
Mira: Dass sie eingeschlafen ist. # fe_sad # player fe_surprised # looks_away
Mira: Eine Nacht in fünfzig Jahren. Die Constance kam im Dunkeln heim, und es waren vier Männer drauf. # fe_sad # player fe_sad
Player: Meine Mutter hat gesagt, die Lampe war kaputt. # fe_angry
Mira: Deine Mutter war lieb. Meine auch. Die hat deiner Oma jeden Freitag ein Brot geschickt und kein einziges Mal Guten Tag gesagt. # fe_shy # player fe_sad
Narrator: Es fängt an zu regnen, unter lauter Sternen. Es ist die zweite Sorte, die von unten. # player fe_surprised # FadeToBG moment_gate_rain # player looks_up
Mira: So, hier dreh ich um. Ich bin sehr mutig, aber nur bis zu diesem Tor. # fe_happy # player fe_happy
Mira: Frühstück bei mir. Wenn du ermordet wirst, behalte ich das Fahrradgeld. # fe_happy
-> at_stone

=== at_stone ===
CMD FadeToBG cape_road_rain
CMD PlayMusic night_water
-> stone

=== stone ===
Narrator: Ihre Taschenlampe wandert den Berg hinunter. Zweimal bleibt sie stehen. Du denkst, sie sieht sich um, also winkst du, im Dunkeln, niemandem. # with player # player fe_happy # FadeToBG moment_waving
Narrator: Hinter dem Tor steht ein Stein am Weg, so groß wie du. Man sieht ihn nur, wenn der Lichtstrahl vorbeikommt. # player fe_neutral # aside # FadeToBG cape_road_rain
Narrator: GEBLIEBEN, steht da. Dann ist es dunkel. # aside # FadeToBG cape_road_lost
Narrator: Du wartest auf den nächsten. CONSTANCE. Wieder dunkel. Du könntest weitergehen. Du stehst im Regen und liest, so schnell ein Leuchtturm eben liest. # aside # FadeToBG cape_road_ship
Narrator: NEUNTER NOVEMBER. # player fe_surprised # aside # FadeToBG cape_road_ninth
Player: Das ist übermorgen. # fe_neutral # FadeToBG cape_road_rain # with player
Narrator: Es sind vier Namen. Du schaffst zwei und einen halben. Unter dem letzten hat der Steinmetz Platz für eine weitere Zeile gelassen. # player fe_sad # aside # FadeToBG cape_road_names
Narrator: Jemand hat Blumen davorgelegt. Du bückst dich. Es sind Rosen, sehr blasse, und sie sind nicht nass. # player fe_surprised # FadeToBG moment_twenty
Narrator: Sie sind aus Holz. Jedes Blütenblatt ist ein Hobelspan, eingerollt und mit einem Splitter festgesteckt. # player fe_neutral
Player: Wer macht so was und lässt es dann im Regen liegen? # fe_sad
Narrator: Der Lichtstrahl kommt vorbei. Eine Rose ist gelb vor Alter. Eine ist grau. Die neueste riecht noch nach Zeder. # player fe_reads
Narrator: Es sind zwanzig. Du zählst zweimal, dafür muss die Lampe siebenmal herumkommen. # player fe_sad
Narrator: Oben am Wärterhaus ist ein Fenster. Du könntest schwören, dass dort gerade jemand zurückgetreten ist. # player fe_surprised # FadeToBG cape_road_rain # aside
Player: Hallo? # fe_surprised
Narrator: Der Regen macht weiter. Du auch, ein bisschen schneller.
-> cottage

=== row ===
~ saw_ladder = 1
~ elias += 2
CMD PlayMusic night_water
CMD FadeToBG cliff_afloat
Narrator: Das Boot ist klein, grün und so perfekt gebaut, dass du dich nicht traust, die Füße hineinzustellen. # player fe_shy
Player: Hast du das gebaut? # fe_happy # FadeToBG moment_rowed
Elias: Viermal. Dreimal war Übung. # fe_neutral # shrugs
Narrator: Er rudert, ohne sich umzusehen. Die Klippe wächst und nimmt die Sterne weg.
Player: Alle sind still geworden, als ich meinen Namen gesagt hab. Du auch. # fe_angry
Elias: Ich bin immer still. Die Leute mögen das. Sie denken, ich höre zu. # fe_happy
Player: Und, hörst du zu? # fe_neutral
Narrator: Zwei Ruderschläge. Drei. # elias fe_reads
Elias: Mein Vater war Steuermann auf der Constance. # fe_sad # player fe_surprised # FadeToBG moment_mate
Elias: Es heißt, deine Oma hat geschlafen, und die Lampe ging aus, und er ist nach Gefühl heimgefahren. # fe_sad # player fe_sad
Player: Und du ruderst mich vor ihre Tür. # fe_shy
Elias: Sie hat mir meine ersten Stechbeitel gekauft. Auf die Schwelle gelegt. Nie ein Wort gesagt. # fe_shy # player fe_surprised # denies
Elias: So was macht man nicht, wenn man geschlafen hat. Oder nur dann. Ich hatte zwanzig Jahre, mir eins davon auszusuchen. # fe_reads # player fe_shy
Narrator: Er zieht die Riemen ein. Hier unten ist es schwarz. Der Lichtstrahl zieht hoch oben vorbei und kümmert sich um andere Leute. # elias fe_reads
Narrator: Er hebt seine Laterne. # player fe_neutral # elias holds lantern # FadeToBG moment_lifts
Elias: Guck da. Nicht hinzeigen. # fe_neutral # holds lantern
Narrator: Eine Eisenleiter führt den Fels hinauf, geradewegs zum Turm. Sie hat hier nichts verloren. # player fe_surprised # FadeToBG moment_below
Narrator: Sie ist rot von zwanzig Jahren Rost. Bis auf die Sprossen. Die [b]glänzen[/b]. # FadeToBG cliff_shining # aside
Player: Jemand benutzt sie. # fe_surprised # FadeToBG moment_below
Elias: Jemand mit kleinen Füßen. Ich baue Sachen. Ich guck immer, was sich abnutzt. # fe_neutral # holds lantern
Narrator: Eine Welle schwappt über den Rand und dir in den Schoß. # player fe_surprised
Elias: Endstation. Vorsicht, Tang. # fe_happy # holds lantern
Narrator: Er reicht dir die Hand, um dir an Land zu helfen. Ihr braucht beide einen Moment, um die Hände zurückzugeben. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_ashore
-> landing

=== landing ===
Narrator: Neben der Leiter gibt es einen Pfad, wenn man eine Ziege ist. Elias macht das Boot an einem Ring fest und sieht vom einen zum anderen. # player fe_neutral # elias fe_neutral # FadeToBG moment_rungs
Elias: Pfad ist langsam. Leiter ist verboten. # fe_neutral
Player: Von wem? # fe_happy
Elias: Vom gesunden Menschenverstand. # fe_neutral # player fe_happy # shrugs
* [FREE c1_climb Die Leiter ausprobieren]
    ~ climbed = 1
    Player: Halt mal die Laterne. # fe_happy # elias holds lantern
    Narrator: Die Sprossen sind kalt und glatt wie Löffel. Jemand hat die Bolzen gefettet. Du steigst sechs hinauf, dann neun, und unter deinen Fersen redet das Meer. # elias fe_surprised # FadeToBG moment_climbed
    Elias: Reicht. Ich hab’s verstanden. # fe_angry # holds lantern
    Player: Hier oben hängt was. # fe_neutral
    Narrator: An einem Bolzen hängt ein Stofffetzen, groß wie eine Briefmarke. Er ist gelb und steif vom Wachs. Du steckst ihn in die Tasche, zum Schlüssel. # aside # FadeToBG cliff_scrap
    Narrator: Hinunter ist es schwerer. Die letzte Sprosse ist nicht da, wo du sie gelassen hast, und dann ist da ein Arm um deine Taille und Fels unter den Stiefeln. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_caught
    Elias: Ich hab gesagt, ich rudere nur. # fe_shy # looks_away
    Player: Das hast du nie gesagt. # fe_happy
    Elias: Ich wollte gerade. # fe_shy
    CMD FadeToBG lighthouse_hill
* [FREE c1_path Den Pfad nehmen]
    Player: Ich hab meiner Mutter versprochen, an etwas Langweiligem zu sterben. # fe_happy
    CMD FadeToBG lighthouse_hill
    Narrator: Er geht voran und hält die Laterne hinter sich, damit das Licht auf deine Füße fällt und er gegen alles rennt. # player fe_happy # FadeToBG moment_bush
    Player: Das war ein Busch. # fe_happy
    Elias: Der war schon immer da. # fe_neutral # holds lantern # shrugs
    Narrator: Auf halber Höhe wartet er auf dich. Unten stupst das grüne Boot den Felsen an. Von hier siehst du die ganze Stadt, wie sie im Nachthemd nach oben schaut. # FadeToBG lighthouse_nightshirts # aside
    Player: Wovor haben die Angst? # fe_neutral # FadeToBG moment_line
    Elias: Dass sie es ist. # fe_sad # holds lantern
    Elias: Und dass sie’s nicht ist. # fe_reads # holds lantern # player fe_sad
- Narrator: Oben bleibt er stehen, an einer Linie, die du nicht siehst. Dahinter ist Omas Gartentor. # player fe_neutral # FadeToBG moment_line
Elias: Ich sag dann mal Gute Nacht. # fe_neutral # holds lantern
Narrator: Du bedankst dich. Er nickt, auch dem Tor, und geht. # elias fe_shy # elias nods
-> cottage

=== cottage ===
CMD FadeToBG cottage_cold
CMD PlayMusic cottage_clock
Narrator: Das Wärterhaus ist nicht abgeschlossen. Auf dem Tisch steht eine einzige Tasse, umgedreht, gespült.
Narrator: Du bist nass bis auf die Knochen. Omas Schrank riecht nach Seife und Tauwerk, und alles darin passt dir. # player fe_sad # FadeToBG moment_drenched
CMD OpenCloset cottage of2_knit tower_outfit
{ tower_outfit == "of5_oilskin":
    Player: Ölzeug. Jetzt seh ich aus, als wüsste ich, was ich tue. # fe_happy # FadeToBG cottage_cold
- else:
    Player: So. Fast, als hätte man mich erwartet. # fe_happy # FadeToBG cottage_cold
}
Narrator: An der Wand hängt ein kleines Bild vom Turm bei Nacht, mit brennender Lampe. Die Farbe ist neu. # player fe_surprised # aside # FadeToBG cottage_painting
CMD UnlockCloset
Narrator: Auf dem Regal steht eine Keksdose, am Haken hängt ein alter Mantel. Du warst hier Kind. Du kennst die Regeln. # with player # player fe_happy # FadeToBG cottage_cold
Player: Erst die Kekse oder erst die Taschen, Oma? # fe_neutral
* [FREE c1_tin Die Keksdose]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: Keine Kekse. Ein paar Münzen und ein Zettel, mit Bleistift: „Für die Fähre zurück. Wenn es sein muss.“ # player fe_surprised # player holds letter # FadeToBG moment_note
* [FREE c1_coat Die Manteltaschen]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: Schnur, ein Pfefferminz und ein paar Münzen, in einen Zettel gewickelt: „Für die Fähre zurück. Wenn es sein muss.“ # player fe_surprised # player holds letter # FadeToBG moment_note
- Player: Du hast gewusst, dass ich komme. # fe_shy # holds letter
Player: Und du hast gewusst, dass ich da nachsehe. # fe_happy # holds letter
-> game

=== game ===
Narrator: Du solltest sofort zu dieser Lampe hinauf. Vorher hängst du deine nassen Sachen über einen Stuhl. Erstaunlich, wie lange man für einen Ärmel brauchen kann. # player fe_neutral # player holds nothing # FadeToBG cottage_hung # aside
Narrator: Du kennst dieses Zimmer von unten. Der Tisch war früher ein Dach. Darunter gab es eine Lampe, einen Hasen und eine Vorschrift über Kekse. # player fe_happy # aside # FadeToBG cottage_cold
Narrator: Auf dem Fensterbrett steht ein Damebrett, mitten in einer Partie. # player fe_neutral # FadeToBG moment_game
Player: Gegen wen hast du gespielt? Du konntest doch nicht verlieren. # fe_neutral
Narrator: Unter dem Brett liegt ein Zettel mit zwei Spalten. Unter H sind so viele Striche, dass ihr das Papier ausging und sie es umgedreht hat. # FadeToBG moment_tally
Narrator: Unter E sind drei. # player fe_happy
Player: Na, viel verloren hast du ja nicht. # fe_happy # chuckles
Narrator: Weiß gewinnt. Aber am Rand steht ein schwarzer Stein, der zwei schlagen könnte, wenn man ihn ließe. Und Schwarz ist am Zug.
Narrator: Schwarz ist seit sechs Wochen am Zug. # player fe_sad
* [FREE c1_move Den Zug für E machen]
    ~ moved_piece = 1
    Narrator: Klack. Klack. Du legst die beiden weißen Steine aufs Fensterbrett. Wo sie standen, bleiben zwei saubere Ringe im Staub. # FadeToBG moment_taken
    Player: Entschuldige, Oma. Du hättest es auch gemacht. # fe_happy
    Narrator: Das hätte sie. Du warst sechs. Sie sagte, das sei gut für den Charakter, und aß deinen Keks.
* [FREE c1_wait Alles stehen lassen]
    Narrator: Du nimmst die Hand wieder weg. Da überlegt noch jemand. Du pustest den Staub fort, ganz sacht, damit nichts verrutscht.
    Player: Lass dir Zeit, E. # fe_neutral
- Narrator: Du hältst die Finger an den Herd, aus Gewohnheit. Du nimmst sie weg. Dann legst du sie noch einmal hin, flach, an den Kessel. # player fe_neutral # FadeToBG moment_warm
Narrator: Er ist warm. # player fe_surprised
Player: Ich hab den Herd gar nicht angemacht. # fe_surprised # denies
Narrator: Die Tasse auf dem Tisch stand umgedreht da, gespült. Du drehst sie um. Innen ist ein Tropfen Wasser, der noch keine Zeit zum Trocknen hatte. # player fe_surprised # FadeToBG moment_upside_down
Narrator: Vor dem Fenster dreht sich der Lichtstrahl. Du nimmst den Schlüssel, deinen Mantel und, nach einigem Nachdenken, den Schürhaken. # player fe_neutral # FadeToBG cottage_cold # with player
-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> tower

=== tower ===
CMD FadeToBG moment_orange
CMD PlayMusic lantern_mystery
Narrator: Auf der Stufe vor dem Turm sitzt eine alte Frau in gelbem Ölzeug. Sie schält eine Orange. # FadeToBG moment_orange # tilda fe_reads
Tilda: Du kommst zu spät. # fe_angry # holds orange
Player: Wozu? # fe_surprised
Tilda: Zur Beerdigung. # fe_neutral # instant_emotion # player fe_sad # holds orange
Player: Mir hat keiner was gesagt, bis sie vorbei war. # fe_sad
Tilda: Hm. Das war dann wohl ich. Ich mag keine Telefone. # fe_reads # holds orange # player fe_angry # shrugs
Tilda: Tilda. Dreißig Jahre lang haben deine Großmutter und ich dafür gesorgt, dass das Licht an ist. Und dann zwanzig, dass es aus ist. # fe_neutral # player fe_surprised # holds orange
Player: Jetzt ist es aber nicht aus. # fe_neutral # FadeToBG moment_above
Narrator: Vierzig Meter über ihrem Kopf streicht es aufs Meer hinaus. # player looks_up
Tilda: Ich hab Augen im Kopf. # fe_angry # player fe_surprised # holds orange
Player: Wer ist da oben? # fe_neutral
Tilda: Keiner. Ich sitz seit neun auf dieser Stufe. Keiner rein, keiner raus. # fe_neutral # holds orange # denies
Narrator: Neben ihren Stiefeln liegen die Schalen von drei Orangen. Das sind ungefähr zwei Stunden, schätzt du. # aside # FadeToBG lighthouse_peel
{ saw_ladder:
    Narrator: Es sind sehr kleine Stiefel. # player fe_surprised # aside
    Player: Du hast kleine Füße, Tilda. # fe_happy # FadeToBG moment_orange
    Tilda: An mir ist alles klein. Das spart Seife. # fe_neutral # holds orange # shrugs
    Narrator: Aber sie zieht die Stiefel unters Ölzeug. # tilda fe_shy
    { climbed:
        Narrator: Das Ölzeug hat am Saum ein Loch, groß wie eine Briefmarke. Du hältst ihr den gelben Fetzen hin. Sie nimmt ihn und steckt ihn ein. # tilda fe_shy
        Tilda: Ich hab mich schon gefragt, wo der abgeblieben ist. # fe_neutral # player fe_happy
    }
}
Narrator: Sie rutscht ein Stück, um dir Platz zu machen. Ihr linkes Knie knackt. # player fe_neutral # FadeToBG moment_half_orange
Tilda: Gehst du rauf, oder willst du eine halbe Orange? # fe_neutral # holds orange
* [FREE c1_up Hinaufgehen]
    Player: Ich geh rauf. # fe_angry
    Tilda: Hundertzwölf Stufen. Die sechzigste ist locker. Bedank dich nicht. # fe_neutral # holds orange
* [FREE c1_orange Erst die Orange]
    Narrator: Du setzt dich neben sie. Die Orange ist kalt und sehr süß. Niemand redet. # with player tilda # tilda holds orange # FadeToBG moment_sat
    Tilda: Das konnte sie. Sitzen. Die meisten können’s nicht. # fe_shy # holds orange # player fe_sad # nods
    Tilda: Hundertzwölf Stufen. Die sechzigste ist locker. Das sag ich nur Leuten, die ich mag. # fe_happy # player fe_happy # holds orange
- Narrator: Der Schlüssel dreht sich, als hätte gestern jemand das Schloss geölt. # alone # with player # player holds key # FadeToBG moment_oiled
Narrator: Du zählst. Achtundfünfzig. Neunundfünfzig. Du steigst über die sechzig. # FadeToBG tower_stairs # aside
CMD FadeToBG lantern_room
Narrator: Die Lampe ist größer als du: ein gläserner Bienenkorb aus lauter Ringen. Kein Staubkorn ist darauf. Sie summt.
Player: Hallo? # fe_surprised
Narrator: Niemand. Kein Schrank, keine Ecke. Es ist ein runder Raum. # aside
CMD PanToBG lantern_room_log
Narrator: Nur ein Hocker, und darauf ein Becher Tee.
Narrator: Er dampft noch. # aside # FadeToBG lantern_room_tea
Narrator: Daneben liegt das Logbuch, ein Bleistift steckt als Lesezeichen darin. # aside
Narrator: Du schlägst es auf. Du kennst diese Schrift. Sie steht auf jeder Geburtstagskarte, die du je bekommen hast. # player fe_reads # player holds ledger # FadeToBG moment_birthdays
Narrator: [i]„7. November. Lampe angezündet, zwanzig vor elf. {player_name} auf der Abendfähre.“[/i]
Player: Das ist heute. # fe_surprised # holds ledger
Player: Oma. Du bist seit sechs Wochen tot. # fe_sad # holds ledger
Narrator: Darunter steht noch eine Zeile. # player fe_reads
Narrator: [i]„Verkauf, an wen du willst, mein Herz. Aber lies vorher den neunten November in dem Jahr, als ihr gegangen seid.“[/i] # player fe_shy
Narrator: Du blätterst die Jahre zurück. Sie sind alle da, Nacht für Nacht: Wind, Regen, Schiffe. Der siebte. Der achte. # FadeToBG moment_log
Narrator: Der zehnte.
Narrator: Dazwischen steht ein schmaler Rand Papier. Jemand hat die Seite herausgeschnitten, mit einem sehr scharfen Messer. # player fe_surprised
Narrator: Tief unten fällt die Turmtür zu. Jemand kommt die Treppe herauf. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_think
Player: Tilda? # fe_surprised
Narrator: Keine Antwort. Tilda hat ein schlimmes Knie. Diese Füße nicht. # player fe_angry
Narrator: Achtundfünfzig. Neunundfünfzig. # aside # FadeToBG tower_stairs
Narrator: Sie steigen über die sechzig. # aside
-> END
