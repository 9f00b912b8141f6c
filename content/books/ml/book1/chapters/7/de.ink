// Mooring Lights, chapter 7: Four Evenings a Week

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR organ = 0
VAR saved_coal = 0
VAR told_ansel = 0
VAR sat_with_tilda = 0  // she stayed on the step instead of finding the right words
VAR continental = 0     // she was at the ball in the Lisle house
VAR ball_outfit = "of2_knit"
VAR apple = 0
VAR foot = 0         // the piano's old foot of driftwood: 1 in her coat, 2 back in the sea

-> jacket

=== jacket ===
CMD FadeToBG moment_signature
CMD PlayMusic lantern_mystery
Narrator: Ein Uhr morgens. Auf deinem Tisch liegen zwei Rechnungsbücher, die sich einig sind, und drum herum sitzen drei Leute, die nichts verstehen. # corvin fe_reads # player fe_reads # ansel fe_reads
Corvin: Geld kommt nicht aus dem Nichts. Ich habe es versucht. # fe_neutral
Ansel: Er war ein kleiner Angestellter. Sonntags gab es Hammel. Montags gab es ihn noch einmal. Vier Renten konnte er nicht verdienen. # fe_neutral # player fe_happy
Player: Und abends? Wenn er ausging? # fe_neutral # ansel fe_shy
Narrator: Ansel sieht seinen Koffer an. Er sieht ihn an, wie man einen Hund ansieht, von dem es heißt, er tut nichts. # ansel fe_shy # player fe_neutral # FadeToBG cottage_suitcase
Ansel: Ich habe den Anzug mitgebracht. Ich dachte, falls ich sie finde, erkennt sie ihn vielleicht. # fe_shy # corvin fe_neutral # player fe_neutral # FadeToBG moment_signature
Narrator: Es ist ein Smoking. Er ist alt und jede Woche seines Lebens gebürstet worden. Die Ellbogen glänzen. # FadeToBG moment_jacket
Player: An den Manschetten ist er durchgescheuert. Unten. Auf beiden Seiten gleich. # fe_reads # ansel fe_neutral
Ansel: Vom Tisch, nehme ich an. Vom Aufstützen. Beim Abendessen. Mit ihr. # fe_shy # player fe_sad
Narrator: Corvin nimmt den Ärmel. Mit Manschetten kennt er sich aus. Er dreht ihn zur Lampe und legt das eigene Handgelenk an die Tischkante, als wäre sie etwas anderes.
Corvin: Das kommt nicht vom Tisch. Beim Essen scheuert man sich keine Manschette durch. Man müsste gleiten. # fe_neutral # player fe_surprised # ansel fe_neutral
Narrator: Er bewegt die Hände. Links, rechts. Hinauf und wieder herunter. # FadeToBG moment_slides
Narrator: Niemand sagt etwas. Der Wind hat das Schlüsselloch gefunden und bläst einen Ton darauf. # FadeToBG cottage_keyhole
Ansel: Nein. Das hatte er aufgegeben. Er hat unser Klavier verkauft. Er hat mir gesagt, davon kann man nicht leben. # fe_angry # corvin fe_sad # FadeToBG moment_jacket # player fe_neutral
Narrator: Du fasst in die Innentasche. Darin steckt ein Zettel, der mitgewaschen und mitgebügelt wurde. # player fe_reads # FadeToBG moment_inside
Narrator: [i]„Hotel Continental. Pianist, Speisesaal und Bar. Dienstag, Donnerstag, Freitag, Samstag, acht bis eins. Eigener Smoking.“[/i] # player fe_reads # ansel fe_reads
Player: Vier Abende die Woche. # fe_surprised # holds page # FadeToBG moment_private # ansel fe_neutral
Player: Vier Familien. # fe_neutral # holds page # corvin fe_surprised # ansel fe_surprised
Narrator: Ansel steht auf. Er geht zum Fenster, in dem es nichts zu sehen gibt als ihn selbst. # FadeToBG moment_night_pane
Ansel: Meine Mutter hat das Hemd gebügelt. Den Kragen zweimal. Sie dachte, wenn er schon gehen muss, soll er wenigstens gut aussehen. # fe_shy # player fe_sad
-> grey_tape

=== grey_tape ===
CMD PlayMusic cottage_clock
-> drawer

=== drawer ===
Narrator: Ganz unten im Koffer liegt eine Mappe, mit grauem Band verschnürt. „Privat“ steht darauf, in dieser klaren, schüchternen Schrift. # FadeToBG moment_folder
Ansel: Die habe ich nie aufgemacht. Da steht „Privat“. # fe_shy
Corvin: Mr Moon. Er ist seit sechs Jahren tot. # fe_neutral
Ansel: Ja. Aber es steht immer noch da. # fe_neutral
Narrator: Er schiebt sie dir über den Tisch und sieht den Ofen an. Also bist du es, die die Schleife aufzieht. # player fe_reads # ansel fe_shy
Narrator: Von diesem Blatt Papier hörst du, seit du hier bist. Es ist dünner, als du gedacht hast. # player fe_reads # FadeToBG moment_private
CMD ShowItem paper_two
Narrator: [i]„Ich, Hester Pell, Wärterin, bin in der Nacht des 9. eingeschlafen, und das Licht ging aus.“[/i] # player fe_reads # FadeToBG moment_private
Narrator: Hinter ihre Unterschrift hat sie einen Punkt gesetzt. Auf Geburtstagskarten hat sie das nie getan. # player fe_shy
Player: Das ist das Original. Warum liegt das nicht bei der Versicherung? # fe_angry # holds page # ansel fe_reads
Ansel: Da müsste es liegen. Er hätte es abgeben müssen. Ist noch etwas dahinter? # fe_neutral
Narrator: Ja. Ein Durchschlag, mit Schwan. [i]„Dampfer Constance. Wir bedauern: Nach der Besichtigung kam keine Prämie. Der Versicherungsschutz hat nie begonnen.“[/i] # player fe_surprised # ansel fe_surprised # FadeToBG cottage_carbon
Corvin: Mein Vater. # fe_shy # player fe_surprised # FadeToBG moment_private
Narrator: Er sagt es ganz leichthin. Seine Hand liegt um die Tischkante.
Corvin: Er hat an allem gespart. An den Bolzen. Am Rettungsboot. Ich hatte gedacht, wenigstens vor dem Porto hätte er haltgemacht. # fe_shy # player fe_neutral # ansel fe_surprised
Player: Dann war sie überhaupt nicht versichert. Und das kam erst heraus… # fe_neutral # holds page
Ansel: Nachdem sie unterschrieben hatte. Sehen Sie aufs Datum. Er kam zurück, das Papier in der Tasche, um ihnen ihr Geld zu besorgen. Und es gab keins. # fe_reads # holds page # player fe_surprised # corvin fe_reads
Narrator: Du siehst ihn vor dir. Er sitzt auf der Fähre, im Regen, ein schüchterner Mann mit Hut. Er hat vier Witwen gesagt, dass für sie gesorgt ist. # FadeToBG moment_passenger
Narrator: Er hat eine Frau dafür ihren Namen hergeben lassen, und ihre Tochter, und eine Achtjährige mit einem Hasen.
Ansel: Er hätte ihnen schreiben können. Ein Brief. „Wir bedauern.“ Dafür haben wir ein Formular. # fe_angry # FadeToBG moment_private # player fe_neutral
Player: Aber dann wäre alles umsonst gewesen. # fe_neutral # ansel fe_reads
Ansel: Ja. # fe_sad # player fe_shy
Narrator: Er legt sich die Smokingjacke über den Arm. Er streicht den Ärmel glatt, einmal, zweimal. # FadeToBG moment_strokes
Ansel: Also ging er hin und lernte „Flieder um neun“. In allen Tonarten. # fe_shy # player fe_sad
Narrator: Hinter dir zieht es. Diesen Luftzug kennst du inzwischen. # ansel fe_surprised
Narrator: Die Tür steht offen. Niemand ist da. Auf der Schwelle liegt ein halber Apfel. # ansel fe_surprised # corvin fe_surprised # aside # FadeToBG cottage_threshold
-> step

=== step ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: Du findest sie auf der Turmstufe, als es hell wird. Sie isst nichts. # aside
Tilda: Ich hab’s gehört. Ich muss aufhören, an Türen zu lauschen. Das hab ich vom Turm. # fe_reads # FadeToBG moment_found # player fe_neutral
Player: Komm rein, Tilda. Du bist klatschnass. # fe_neutral # tilda fe_reads
Tilda: Es gab kein Geld. Also hätte sie nicht unterschreiben müssen. Also hätte ich nicht fragen müssen. # fe_neutral # player fe_sad
Narrator: Der Regen läuft ihr übers Gesicht, und sie lässt ihn. Ihre Hände liegen im Schoß und haben nichts zu schälen.
Tilda: Ich hab einer Frau das ganze Leben weggenommen, für ein Formular. Und das kam in eine Schublade. # fe_sad # player fe_sad
Tilda: Sag was. Du warst doch auf der Schule. # fe_angry # player fe_surprised
* [FREE c7_words „Er zahlte, weil sie unterschrieb.“]
    Player: Er hat gezahlt, weil sie unterschrieben hat. Er hat gesehen, was es sie kostet. Danach konnte er nicht heimgehen und „Wir bedauern“ schreiben. # fe_neutral # tilda fe_reads
    Player: Hätte sie Nein gesagt, hätte es ihm leidgetan, und er wär heim zum Abendessen. Und Mira hätte keinen Ofen. # fe_neutral # tilda fe_sad
    Tilda: Das denkst du dir aus, um nett zu sein. # fe_angry # player fe_shy
    Player: Ich bin nicht nett. Frag, wen du willst. Ich hab ein Fahrrad geklaut. # fe_neutral # tilda fe_reads
    Narrator: Sie denkt es durch, langsam, wie jemand, der auf eine Münze beißt. # tilda fe_reads # player fe_shy
* [FREE c7_sit Dich neben sie setzen]
    ~ sat_with_tilda = 1
    Narrator: Dir fällt nichts ein. Also setzt du dich. Die Stufe ist kalt, und sie hat eine Mulde, und neben der Mulde ist noch eine. # FadeToBG moment_beside # tilda fe_reads # player fe_shy
    Narrator: Du sitzt in der von deiner Großmutter. Sie passt. # player fe_shy
    Narrator: Ihr bleibt so lange, wie man braucht, um bis zu den Ellbogen nass zu werden. Dein Knie berührt ihres. Es ist ein sehr kleines Knie.
    Tilda: Das hat sie auch gemacht. Als meine Schwester gestorben ist. Von Montag bis Donnerstag hat sie da gesessen. # fe_shy # player fe_neutral
- Tilda: Hat sie’s gewusst, meinst du? Hester? Das mit dem Klavierspieler? # fe_neutral # player fe_shy
Player: Sie hat seinem Sohn einen Becher bemalt. # fe_shy # tilda fe_surprised
Narrator: Tilda sieht zur Lampe hinauf. Tagsüber ist sie aus. Da ist sie nur eine Menge Glas mit Wetter drin. # FadeToBG lighthouse_rain_foot # aside
Tilda: Im September kam ein Brief. Sie hat ihn dreimal gelesen, und dann ist sie los und hat einen Becher bemalt. Ich hab gefragt, was drinsteht. # fe_neutral # player fe_surprised # FadeToBG moment_beside
Player: Und was hat sie gesagt? # fe_neutral
Tilda: „Wetter.“ # fe_angry # player fe_happy
Tilda: Sie hat erfahren, dass alles umsonst war. Und lässt mich hier sitzen, und ich weiß von nichts. Das alte [i]Biest.[/i] # fe_angry # player fe_neutral
CMD FadeToBG moment_step
Narrator: Und dann lacht Tilda. Es klingt wie ein Tor. Es geht sehr lange. Am Ende ist es kein Lachen mehr, und du hältst sie am Ölzeug fest, bis es vorbei ist.
CMD FadeToBG lighthouse_rain
Tilda: So. Es ist Mittwoch. Mittwochs ist das Glas dran. # fe_neutral # with player # player fe_shy
-> saucer

=== saucer ===
{ apple:
    Narrator: Auf dem Fensterbrett vom Wärterhaus steht eine Untertasse. Tilda ist schon vorbei, da bleibt sie stehen. # tilda fe_surprised
    { apple == 1:
        Narrator: Seit dem Krieg fehlte ihr eine Ecke. Jetzt sitzt da ein Stückchen Zeder, so genau eingepasst, dass man es nur mit dem Daumennagel findet. # tilda fe_surprised # player fe_surprised # aside # FadeToBG cottage_saucer
    - else:
        Narrator: Sie ist poliert. Darauf liegt ein Ei, in einer Serviette, die jemand zum Schwan gefaltet hat. Es ist ein etwas besorgter Schwan. # tilda fe_shy # player fe_happy # aside # FadeToBG cottage_swan
    }
    Tilda: Jetzt kann ich da keine Kerne mehr drauftun. Jetzt ist das eine [i]gute[/i] Untertasse. # fe_angry # player fe_happy # FadeToBG lighthouse_rain # with player
}
-> carry

=== carry ===
CMD FadeToBG boathouse_piano
CMD PlayMusic boathouse_plane
Narrator: Bis Mittag wissen es alle. Du hast es niemandem erzählt. In Saltmere kommen Neuigkeiten durch den Fußboden. # with player # player fe_neutral
Narrator: Das Bootshaus hat keine Türen mehr. Das Klavier soll hinauf ins Haus der Lisles. Da gibt es einen Ballsaal und keine Möbel, die eifersüchtig werden könnten. # aside
Narrator: Als Ansel hereinkommt, um zu helfen, wird es still. Die Haddad-Vettern setzen ihr Ende ab. Einer nimmt die Mütze vom Kopf. # with ansel # ansel fe_shy # player fe_neutral
Ansel: Bitte nicht. Ich weiß es ja selbst erst seit heute Nacht. # fe_neutral
Narrator: Elias kommt ums Klavier herum. Er wischt sich die Hände an der Hose ab, vorn und hinten, dann sieht er sie an und wischt noch einmal. # with elias # elias fe_reads
Elias: Meine Mutter hatte Rheuma. Netze flicken ging nicht mehr. In dem Winter hätten wir das Haus verloren. # fe_neutral # ansel fe_sad # player fe_neutral
Ansel: Sie müssen nicht… # fe_shy
Elias: Ich durfte den Schuppen behalten. Ich war zehn. Alles, was ich kann, hab ich in dem Schuppen gelernt. # fe_neutral # ansel fe_shy # player fe_neutral
Elias: Am Montag hab ich was über Ihre Hände gesagt. # fe_shy # ansel fe_surprised # player fe_neutral
CMD FadeToBG moment_clasp
Narrator: Er hält ihm seine hin. Ansel gibt ihm die eigene, vorsichtig, als wäre sie geliehen. Sie schütteln sie nicht. Sie halten nur fest, wie man ein Seil prüft. # elias fe_reads # ansel fe_reads
CMD FadeToBG moment_trust
Elias: Er muss ein guter Mann gewesen sein. # fe_neutral # player fe_shy # ansel fe_reads
Ansel: Ich dachte immer, er wäre einfach nicht so gern zu Hause. # fe_shy # elias fe_neutral
Narrator: Elias nickt. Er geht zur Werkbank und kommt mit etwas Kleinem aus Nussbaum zurück. Es ist ein Fuß für das Klavier, passend zu den anderen gedrechselt. # with player ansel elias # elias fe_reads # FadeToBG moment_walnut
Elias: Es hinkt. Ich dachte, wenn er drauf spielen soll, soll’s gerade stehen. # fe_shy # ansel fe_surprised # player fe_happy
Narrator: Vier Männer heben an. Ansel ist der fünfte. Sie gehen im Regen den Berg hinauf, sehr langsam, ein Klavier zwischen sich, und reden über ihre Mütter. # FadeToBG moment_uphill
-> driftwood

=== driftwood ===
Narrator: Du gehst als Letzte hinaus. Auf dem Boden liegt der alte Fuß, der aus Treibholz. # FadeToBG boathouse_open # with player # player fe_reads
Narrator: Er hat ein Klavier durch eine Hochzeit und einen Sturm getragen, und keiner hat Danke gesagt. # FadeToBG moment_driftwood # player fe_shy
* [FREE c7_foot Ihn in den Mantel stecken]
    ~ foot = 1
    Narrator: Er ist salzig und schwerer, als er aussieht. Den ganzen Berg hinauf klopft er dir an die Hüfte, als wollte er wissen, wohin es geht. # player fe_happy # FadeToBG moment_hip
* [FREE c7_sea Ihn dem Meer zurückgeben]
    ~ foot = 2
    Narrator: Du wirfst ihn von der Rampe, so weit du kannst. Er geht unter, kommt hoch und schaut sich einmal um, wer das war. Dann macht er sich auf den Weg zu den Zähnen. # FadeToBG boathouse_open # with player # player fe_happy
- -> resting

=== resting ===
{ organ:
    CMD FadeToBG harbor_rain
    CMD PlayMusic harbor_rain
    Narrator: An der Ecke vom Kai setzen sie es zum Verschnaufen ab. Ansel kommt auf deine Seite und pustet sich auf die Finger. # with player ansel # ansel fe_neutral # player fe_shy
    Ansel: Ich war heute Morgen noch einmal in der Kirche und habe nachgemessen. Von der Orgel bis zum Blasebalg. # fe_neutral # player fe_surprised
    Player: Und? # fe_happy
    Ansel: Vier Schritte. Ich hätte gesagt, einer. # fe_shy # player fe_happy
}
-> house

=== house ===
CMD FadeToBG lisle_wallpaper
CMD PlayMusic lisle_waltz
Narrator: Im Haus der Lisles brennt in einem Zimmer Feuer. In den anderen zeigt einem die Tapete, wo die Bilder hingen. Corvin geht hindurch wie ein Museumsführer.
Corvin: Der Ballsaal. Platz für zweihundert. Zurzeit anwesend: eine Maus. # fe_happy # player fe_happy # FadeToBG ballroom_piano # with player
Corvin: Hinter der Tür dort ist das Arbeitszimmer meines Vaters. Ich war seit sechs Jahren nicht darin. Ich fürchtete, er rechnet noch. # fe_shy # player fe_neutral
Player: Suchen Sie die Police? # fe_neutral
Corvin: Ich suche einen Grund. Ein kleiner würde mir genügen. # fe_neutral # player fe_neutral
Narrator: Von oben kommt das Geräusch eines Stocks auf dem Fußboden. Dreimal. # player fe_surprised # corvin fe_surprised
Corvin: Das ist meine Mutter. Sie hat gehört, dass ein Klavier gekommen ist. Sie möchte wissen, wer tot ist. # fe_happy # player fe_happy
Narrator: Im Ballsaal hat Ansel den Deckel aufgeklappt. Er hat den Smoking angezogen. Er steht da wie ein Junge, den man zum Gutenachtsagen heruntergeschickt hat. # with ansel_jacket # ansel fe_shy # player fe_happy
Ansel_jacket: Ich dachte, ich finde heraus, wie das war. Acht bis eins. # fe_shy # player fe_happy
* [FREE c7_study Mit Corvin das Arbeitszimmer öffnen]
    -> study
* [PRICE_TIER 2 ID c7_ball „Dann fehlen noch Gäste.“]
    ~ continental = 1
    ~ ansel += 2
    -> ball

=== study ===
Player: Ich komme mit. Zu zweit rechnet es sich schneller. # fe_neutral
CMD FadeToBG lisle_study
Narrator: Die Tür klemmt und gibt nach. Es riecht nach Zigarren, die ausgegangen sind, bevor du lesen konntest.
Narrator: Da steht ein Schreibtisch, groß wie eine Fähre. Und da hängt das Porträt eines Mannes, der überlegt, was der Maler kostet.
Corvin: Guten Abend, Vater. # fe_neutral # player fe_neutral
Narrator: Er geht die Schubladen von unten nach oben durch, wie ein Einbrecher oder ein Sohn. Rechnungen. Rechnungen. Ein Schiff, von Kinderhand, in rotem Wachsstift. # FadeToBG moment_tonnage # corvin fe_reads
Corvin: Das ist von mir. Ich war sieben. Sehen Sie, er hat die Tonnage korrigiert. # fe_happy # player fe_happy
Player: Aber er hat es aufgehoben. # fe_shy # corvin fe_neutral
Corvin: Er hat alles aufgehoben. Das ist nicht dasselbe. Oder? # fe_angry # player fe_sad
Narrator: In der letzten Schublade liegt ein Bündel Briefe von der Gegenseitigen, mit Schwänen darauf. Es sind Mahnungen. Er hat keine einzige aufgemacht. # player fe_reads # FadeToBG moment_drawer # corvin fe_reads
Narrator: Du hattest einen Schurken erwartet. Dem hättest du etwas zu sagen gehabt. Da ist bloß ein Mann, der nicht gern Briefe öffnete. # player fe_shy
Corvin: Es gibt keinen Grund. Ich hatte ja gehofft, er wäre böse gewesen. Damit hätte ich etwas anfangen können. # fe_shy # player fe_neutral
CMD PlayMusic lilacs_at_nine
Narrator: Durch die Wand hörst du das Klavier. Jemand spielt „Flieder um neun“, langsam, und trifft jeden Ton. # corvin fe_surprised # player fe_neutral
Narrator: Dann kommt eine andere Melodie, eine langsamere. Sie steigt und sieht sich um und bleibt mitten im Schritt stehen. Oben klopft der Stock auf den Boden. Achtmal. # player fe_surprised # corvin fe_reads
Corvin: Meine Mutter sagt, er hat etwas ausgelassen. # fe_neutral # player fe_happy
Narrator: Corvin dreht das Porträt um. Hinten steht ein Preis. Er liest ihn und zieht eine Augenbraue hoch. # corvin fe_surprised # FadeToBG moment_price
Corvin: Das wären sieben Sack Kohle. # fe_happy # FadeToBG moment_price # with player
-> watch

=== ball ===
Player: Speisesaal und Bar. So was spielt man nicht vor einer Maus. # fe_happy
Corvin: Miss Pell. In diesem Haus gab es keinen Ball mehr, seit ich neun war. # fe_surprised # ansel fe_surprised # player fe_happy
Player: Dann wissen Sie ja, wo die Kerzen sind. # fe_happy # ansel fe_happy
Narrator: Er sieht dich an, dann den Ballsaal. Langsam, wie einer, der in einen Fluss zurücksteigt, zieht er eine Serviette aus der Tasche und legt sie sich über den Arm. # corvin fe_happy
CMD OpenCloset ball of4_gala ball_outfit
CMD PlayMusic lilacs_at_nine
CMD FadeToBG ballroom_guests
{ ball_outfit == "of4_gala" or ball_outfit == "of6_lantern":
    Corvin: Madame haben reserviert. Madame haben seit zwanzig Jahren reserviert. # fe_happy # with player # player fe_happy
- else:
    Corvin: Madame kommen direkt von der Jacht. Im Continental ist man das gewohnt. # fe_happy # with player # player fe_happy
}
Narrator: Um sechs sind sechzig Leute im Ballsaal. Jeder hat seinen Stuhl mitgebracht. Sie haben sofort verstanden, worum es geht, und niemand hat es ihnen erklärt. # aside
Narrator: Mira ist eine Gräfin mit Katze um den Hals. Der Metzger ist zwei Herren aus der Schweiz. Tilda ist die Hausdetektivin und schält unterm Mantel eine Orange. # with mira tilda # mira fe_happy # tilda holds orange # alone
Mira: Garçon! In meiner Suppe zieht es! # fe_happy
Corvin: Das ist à la carte, Gräfin. # fe_happy
Narrator: Es gibt keine Suppe. Es gibt heißes Wasser, dem man eine Zwiebel gezeigt hat. Er serviert es von links.
Narrator: Und niemand hört dem Pianisten zu. So gehört sich das. Sie reden und lachen und klappern mit den Löffeln, und er spielt darunter her wie ein Teppich. # aside
Narrator: Nur du siehst ihm zu. Um sieben hat er die Schultern seines Vaters. Um acht sieht er nicht mehr auf die Tasten. # player fe_shy # FadeToBG moment_pianist
Ansel_concert: Er konnte sie sehen. Von hier aus sieht man alle Tische. Alle Familien. Sie denken, man ist ein Möbelstück. # fe_neutral # player fe_shy
Player: Traurig? # fe_neutral # ansel fe_reads
Ansel_concert: Ich dachte, er ist da draußen ohne uns glücklich. War er auch. Ein bisschen. Ich bin so froh. # fe_happy # player fe_shy
Narrator: Gegen neun fängt er das Langsame an, das sein Vater beim Rasieren gesummt hat. Es steigt und sieht sich um. Er nimmt die Hände weg. # ansel fe_reads
Player: Warum gerade da? # fe_neutral
Ansel_concert: Da hört es auf. Da war er immer am Kinn. # fe_shy
CMD PlayMusic lilacs_answered
Narrator: Es ist still. Und oben an der Treppe, im Dunkeln, summt jemand den Rest. # ansel fe_surprised # player fe_surprised
Narrator: Es ist eine alte Stimme und keine sehr sichere. Sie kommt acht Töne herunter, wie man in einem langen Kleid eine Treppe herunterkommt, und ist zu Hause. # ansel fe_shy # player fe_happy
Corvin: Mutter? # fe_surprised # alone # FadeToBG ballroom_concert
Lisle: Das kam immer als Letztes. Im Continental. Es heißt, man soll jetzt ins Bett gehen. # fe_shy # corvin fe_surprised
Narrator: Ansel spielt die acht Töne. Er spielt sie noch einmal. Beim dritten Mal weint Mira, samt Katze, und die beiden Herren aus der Schweiz halten sich an den Händen. # FadeToBG moment_pianist # ansel fe_shy
Narrator: Als die Kerzen aus sind, sitzt er immer noch da. Du setzt dich zu ihm, auf die Seite, wo er eine Lücke lässt. # FadeToBG moment_bench # player fe_neutral # ansel fe_reads
Ansel_concert: Er hat es jeden Morgen gesummt. Er hat uns gesagt, dass er Feierabend hat. # fe_shy # player fe_neutral
Narrator: Er legt den Kopf an deine Schulter. Der Smoking riecht nach den Zigaretten anderer Leute, ganz schwach, und nach Wäschestärke.
-> watch

=== watch ===
CMD FadeToBG lantern_sixty
CMD PlayMusic lantern_room
Narrator: Oben im Turm ist Licht auf der Treppe. Elias hat dir eine Laterne auf die sechzigste Stufe gestellt, und darunter liegt ein Zettel, auf dem „60“ steht. # aside # FadeToBG lantern_sixty
Narrator: Er steht an der Scheibe. Das Bleistiftkreuz hat Gesellschaft bekommen. Es sind jetzt fünf, in einer Reihe, so dicht, dass sie sich berühren. # FadeToBG moment_glass
Elias: Es bewegt sich nicht. Keine Handbreit. Ein Boot würde treiben, bei dem Seegang. # fe_neutral # player fe_neutral
Player: Also ist es kein Boot. # fe_neutral
Elias: Norrey ist es auch nicht. Es ist gar nichts. Es ist nur pünktlich. # fe_happy
Narrator: Er hat gute Laune. Du siehst es nicht gleich, weil er sie innen trägt. Er pfeift durch die Zähne, irgendwas mit Flieder. # elias fe_happy # player fe_happy
Elias: Jonah sagt, morgen lässt der Wind nach. Für eine Nacht. Dann kommt er von der anderen Seite wieder. # fe_neutral # player fe_neutral # FadeToBG moment_whole_back
Player: Und? # fe_neutral
Elias: Das grüne Boot ist trocken. # fe_neutral # player fe_surprised
* [FREE c7_dont „Tu’s nicht.“]
    Player: Tu’s nicht. # fe_angry # elias fe_shy
    Elias: Ich hab nichts gesagt. # fe_neutral # player fe_angry
    Player: Du hast es mit dem ganzen Rücken gesagt. # fe_sad # elias fe_shy
* [FREE c7_ask „Was würdest du ihm sagen?“]
    Player: Wenn du hinkommst. Was würdest du ihm sagen? # fe_neutral # elias fe_reads
    Narrator: Darüber hat er nachgedacht. Das merkst du daran, dass er sofort antwortet. # elias fe_shy
    Elias: „Wir sind da.“ # fe_shy # player fe_sad
- Narrator: Er haucht die Scheibe an und wischt mit dem Ärmel darüber. Durch die saubere Stelle sieht er zum Wärterhaus hinunter, wo eben jemand deinen Ofen angemacht hat. # elias fe_shy # FadeToBG moment_wiped # player fe_neutral
Elias: Die Klappe hat er bestimmt vergessen. Ich zeig’s ihm morgen früh. # fe_happy # player fe_happy
Elias: Ich mag ihn. Es ist lästig. # fe_shy # player fe_happy
-> kettle

=== kettle ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: Es ist nach elf, als du heimkommst. { saved_coal: Die Lampe hat gerade ihre dunkle Stunde. Du findest die Tür nach dem Rauchgeruch. Er hat die Klappe vergessen. | Über dem Dach brennt die Lampe und frisst ihre vierzig Häuser. } # with player ansel_jacket # player fe_neutral
Narrator: Ihr seid beide über die Müdigkeit hinaus. Du setzt den Kessel auf. Er legt das schwarze Notizbuch auf den Tisch und sieht es an, beinahe zärtlich. # with player ansel_jacket # ansel fe_reads
CMD ShowItem black_notebook
Ansel_jacket: Ich möchte es von vorn lesen, jetzt. Ich hatte immer ein wenig Angst vor ihm darin. # fe_shy # holds diary # player fe_neutral # FadeToBG moment_week
Player: Die ersten Seiten kleben doch zusammen. # fe_neutral # ansel fe_shy
Ansel_jacket: Ja. Es ist nur eine gewöhnliche Woche. Bevor er hierherkam. Aber die gewöhnliche Woche hätte ich gern. # fe_shy # player fe_happy # holds diary
* [FREE c7_steam Es über den Dampf halten]
    Narrator: Du hältst es in den Dampf, wie Tilda es mit der Post anderer Leute macht. Sie hat es dir beigebracht. Immer in Bewegung bleiben und nicht gierig werden. # aside # FadeToBG moment_steam
* [FREE c7_knife Ihm Omas dünnstes Messer geben]
    Narrator: Er schiebt die Klinge zwischen die Seiten, als läge da drin jemand und schliefe. Er hält die Luft an. Er macht das gut. # ansel holds diary # ansel fe_reads
- Narrator: Eine Ecke hebt sich. Dann löst sich eine ganze Seite, mit einem Geräusch wie ein Kuss. # ansel fe_surprised # player fe_happy # FadeToBG moment_week
Narrator: Die Tinte ist ein bisschen verlaufen. Aber er hatte eine klare Schrift, Henry Moon. Bei den Zahlen hat er fest aufgedrückt. # ansel fe_reads # player fe_neutral # FadeToBG cottage_figures
Ansel_jacket: „Montag. Regen. Neue Sohlen, 4,50.“ Das ist er. Das ist er, wie er leibt und lebt. # fe_happy # player fe_happy # holds diary # FadeToBG moment_week
Ansel_jacket: „Dienstag. A. hat bis neun geübt. Den langsamen Teil kann er.“ Das bin ich! Ich war neun. Ich hatte den Schumann. # fe_happy # holds diary # player fe_surprised
Narrator: So hast du ihn noch nie gesehen. Er liest mit dem Finger, und sein ganzes Gesicht ist neun Jahre alt.
Ansel_jacket: An dem Freitag hatte ich mein erstes richtiges Konzert. Im Rathaus. Ich war sicher, er kommt zu spät. Immer musste er noch los, irgendein Schiff ansehen. # fe_happy # holds diary # player fe_happy
Narrator: Etwas im Zimmer wird kälter. Du weißt noch nicht, was. Du siehst zum Ofen. # ansel fe_happy # player fe_neutral # FadeToBG moment_ships
Player: Schiffe ansehen? Ich dachte, er hat die Papiere gemacht. # fe_neutral
Ansel_jacket: Später. Zuerst war er Gutachter. Er kroch mit einem Hammer darin herum. Und dann kamen sie durch oder nicht. # fe_neutral # holds diary # player fe_sad
Narrator: Er blättert um. Die nächste Seite ist ganz sauber. Sie könnte von heute sein. # ansel fe_reads # player fe_reads
Narrator: Du liest sie verkehrt herum, über den Tisch. Du bist ein bisschen schneller als er. # player fe_surprised
Player: Ansel. Das hat Zeit bis morgen. # fe_sad # ansel fe_happy
Ansel_jacket: Es ist nur noch der Freitag. Es sind nur noch drei Zeilen. # fe_happy # player fe_sad # holds diary
CMD PlayMusic lantern_mystery
Ansel_jacket: „Freitag. Dampfer in Saltmere, zweites Gutachten. Rumpf in Ordnung.“ # fe_reads # holds diary # FadeToBG moment_friday
Narrator: Sein Finger geht weiter. Er ist schon auf der nächsten Zeile. Du siehst ihn dort ankommen, bevor Ansel so weit ist. # ansel fe_reads # player fe_surprised
Ansel_jacket: „Elf Minuten. Bodenbretter nicht angehoben.“ # fe_surprised # instant_emotion # player fe_sad # holds diary
Narrator: Der Kessel ist leer gekocht. Er tickt. Keiner von euch steht auf. # FadeToBG moment_hob
Ansel_jacket: „Vier-Uhr-Schiff noch erreicht. A.s Konzert um sieben.“ # fe_reads # holds diary # FadeToBG moment_friday # player fe_sad
Narrator: Er klappt das Notizbuch zu. Er legt es gerade hin, an der Tischkante entlang. Er legt beide Hände darauf, wie man einen Deckel zuhält. # ansel holds nothing # FadeToBG moment_lid
Ansel_jacket: Er war da. Ich habe ihn hereinkommen sehen, im langsamen Teil. Er war außer Atem. Ich war so glücklich. # fe_shy # player fe_sad
Narrator: Draußen kommt der Lichtstrahl vorbei, oder er kommt nicht. Du hättest es nicht gemerkt.
Ansel_jacket: Ich habe sehr gut gespielt an dem Abend. # fe_sad
-> END
