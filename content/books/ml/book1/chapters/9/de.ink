// Mooring Lights, chapter 9: What the Furniture Was For

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR caught_rope = 0
VAR kept_offer = 0
VAR danced = "elias"
VAR saved_coal = 0
VAR teeth = 0
VAR mirrors = 0         // she fetched the mirrors from the Lisle house
VAR called = "both"     // whose name she shouted into the fog: elias, ansel or both
VAR first = "elias"     // whom she pulled out of the boat first: elias or ansel
VAR seat = 0
VAR foot = 0
VAR home = 0
VAR hat = 0          // the small girl's hat: 1 burned, 2 back on her head

-> dark

=== dark ===
CMD FadeToBG lantern_dark_fog
CMD PlayMusic fog
Narrator: Es ist so dunkel, dass du dir die Hand vor Augen hältst und deine Nase triffst. # with player # player fe_surprised
Tilda: Nicht rennen. Die Leute rennen, und dann liegen sie auf der vierzig. # fe_angry # FadeToBG moment_dark
Player: Gibt es Öl? Für den alten Brenner? Tilda? # fe_surprised
Tilda: Das Öl hat sie verkauft, in dem Winter, als eure Briefe aufhörten. # fe_sad # player fe_shy
Narrator: Das Glas tickt beim Abkühlen. Das hast du noch nie gehört. Es klingt, als ginge jemand in dünnen Schuhen davon.
Tilda: Die rudern nach dem Lichtstrahl. Den hatte er über der linken Schulter. Jetzt hat er keine Schulter mehr. # fe_sad # player fe_surprised
CMD TimerStart 8 1
Player: Wir brauchen was, das brennt. # fe_angry
* [FREE c9_down Hinunter, und zwar schnell]
    Narrator: Du gehst hinunter, eine Hand an der Wand. Du zählst. So schnell hat noch nie jemand gezählt. # FadeToBG tower_matches # with player # player fe_reads
* [FREE c9_with Tilda unterhaken, zusammen hinunter]
    Narrator: Sie geht voran. Sie hat diesen Turm in den Füßen. Du hältst dich an ihrem Ölzeug fest und hörst auf jeder zweiten Stufe ihr Knie knacken. # FadeToBG tower_matches # with player tilda # player fe_reads # tilda fe_reads
- Narrator: Dreiundsechzig. Dein Stiefel stößt an etwas, das klappert. Du tastest danach, auf dem kalten Stein. # player fe_reads
Narrator: Es ist eine Schachtel Streichhölzer. Er hat sie Montagnacht liegen lassen, auf der zweiundsechzig, parallel zur Kante. Du musst sie nicht zählen. Es sind fünf. # player fe_surprised # aside # FadeToBG tower_matchbox
CMD ShowItem matchbox
Player: Oh, du guter Mensch. # fe_shy # FadeToBG tower_matches
Narrator: Einundsechzig. Und dann, weil da ein Zettel liegt, auf dem es steht, steigst du über die sechzig. # player fe_reads
-> shore

=== shore ===
CMD PlayMusic night_water
-> candles

=== candles ===
CMD FadeToBG quay_fog
Narrator: Du siehst den Kai nicht. Du siehst nur, dass er voll ist. Im Nebel stehen vierhundert Kerzen, und über jeder hängt ein Stück Gesicht.
Jonah: Grünes Boot, grünes Boot, hier ist der Hafenfunk. # fe_sad # with player # player fe_sad # FadeToBG moment_calling
Narrator: Er ruft es ins Dunkel, die Hände um den Mund. Das grüne Boot hat keinen Funk. Das weiß er. Er hat die Liste gemacht.
Mira: Wir sind alle runtergekommen. Wir haben jede Kerze aus dem Laden. Kann er uns sehen? Er muss uns doch sehen! # fe_surprised # holds candle # jonah fe_sad # FadeToBG moment_candles # player fe_neutral
Narrator: Der Zahlmeister war am Ende der Mole, um nachzusehen. # without jonah # with player purser # purser fe_sad # FadeToBG quay_fog
Purser: Nein. Auf fünfzig Meter seid ihr eine Geburtstagstorte. Auf hundert seid ihr ein Gerücht. # fe_neutral # mira fe_sad
Tilda: Und wenn er ein Licht sieht, weiß er nicht, welches. Er hält drauf zu, und da sind die Zähne. Es muss eins sein. Und es muss was sagen. # fe_angry # player fe_sad # alone # with player
Player: Lang, lang, kurz. # fe_angry # FadeToBG moment_candles
Jonah: Dafür braucht man eine Blende. Man braucht ein Feuer, so groß wie ein Karren, und eine Tür davor. # fe_neutral # alone # player fe_neutral
Narrator: Es ist still. Vierhundert Leute versuchen, auf ein Feuer mit einer Tür zu kommen. # aside # FadeToBG quay_fog
Narrator: Mira ist es, die anfängt zu lachen. Es ist ein furchtbarer kleiner Laut. # without tilda # with mira # mira fe_happy # player fe_surprised # jonah fe_surprised # FadeToBG moment_laughs
Mira: Er steht falsch herum. # fe_happy
Player: Wer? # fe_surprised
Mira: Der Ofen! Mama hat ihn mit der Tür zum Fenster einbauen lassen! Alle haben gesagt, das geht nicht, du backst die Straße! Keinen Zoll hat sie ihn gerückt! # fe_happy # player fe_surprised # jonah fe_surprised
Narrator: Du drehst dich um. Hinter dem Kai ist das Café mit dem großen Fenster, die Läden sind zu. Es sieht geradewegs durch die Hafeneinfahrt hinaus. # aside # FadeToBG cafe_gilded
Mira: Zwanzig Jahre lang ist mir links alles verbrannt. Ich dachte, sie hatte bloß keine Ahnung von Öfen. # fe_shy # with player # player fe_happy # FadeToBG cafe_letters
-> window

=== window ===
CMD FadeToBG cafe_letters
Narrator: Das Fenster ist zu klein und beschlagen, und es stehen goldene Buchstaben darauf. Einen Monat hat sie dafür gebraucht. „KUCHEN“, steht da, „UND SO WEITER“.
Mira: Also gut. # fe_angry # with player # FadeToBG moment_pin # player fe_surprised
Narrator: Sie nimmt das Nudelholz. Einen Moment lang sieht sie das K an. Dann ist alles draußen, und der Nebel kommt herein und setzt sich an die Tische. # FadeToBG moment_smashed
CMD FadeToBG oven_burning
Mira: Holz haben wir für eine halbe Stunde. Und zwei Eimer Kohle, von denen ich Corvin gesagt hab, dass ich sie nicht hab. # fe_shy # with player # player fe_happy
Corvin: Die habe ich am Montag gezählt. Ich war so stolz auf Sie. # fe_happy # mira fe_shy
Narrator: Er trägt etwas auf dem Rücken. Er kommt seitlich herein, stellt es ab und zupft sich die Manschetten gerade. Es ist ein Stuhl. # player fe_surprised # mira fe_surprised # corvin fe_reads # FadeToBG moment_company
Corvin: Aus meinem Speisezimmer. Ich esse seit Juni im Stehen, man gewöhnt sich daran. Wo möchten Sie ihn haben? # fe_shy
Player: Corvin, das ist Ihr letzter. # fe_shy
Corvin: Dann wird er Gesellschaft brauchen. # fe_happy
Narrator: Er bricht ihn überm Knie. Er braucht drei Anläufe. Der letzte scheint ihm richtig gutzutun. # corvin fe_happy # player fe_happy # mira fe_happy # FadeToBG moment_halves
CMD PlayMusic cafe_oven
{ danced == "frost":
    Narrator: „Ich hab doch gesagt, wenn du was brauchst“, sagt Mrs Frost hinter dir. „Einen Stuhl oder so.“ Es sind zwei. Der Zahlmeister trägt sie, an jedem Arm einen. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
- else:
    Narrator: Dann kommt die alte Mrs Frost herein, an ihren Stöcken. Hinter ihr geht der Zahlmeister, an jedem Arm einen Stuhl. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
}
Narrator: Es sind Jungenstühle. In den einen hat jemand ein W geschnitzt, in den anderen ein P und ein unanständiges Wort. # FadeToBG moment_boys # player fe_shy
Narrator: „Zwanzig Jahre hab ich die jeden Tag abgestaubt“, sagt sie. „Weniger leer sind sie davon nicht geworden.“ # frost fe_sad # purser fe_reads
Narrator: Sie legt sie selbst ins Feuer. Das P hält sie noch einmal kurz zurück und liest das Wort. Sie muss lächeln. # frost fe_happy
Narrator: Danach gibt es eine Schlange. Sie geht zur Tür hinaus, den Kai entlang und den Berg hinauf. Niemand hat dazu aufgerufen. # without frost purser # with mira corvin # player fe_surprised # mira fe_surprised # corvin fe_surprised # FadeToBG moment_queue
Narrator: Der Metzger bringt seinen Tisch. Die zweite Klasse bringt ihre Pulte. Der Pfarrer bringt die Kanzeltreppe. „Ich bin immer nur runtergefallen“, sagt er.
Narrator: Man hatte dir gesagt, diese Seite könnte sie ihre Möbel kosten. Du hast deswegen wach gelegen. Du siehst dir die Schlange an. # player fe_shy # FadeToBG oven_burning # with player mira corvin # corvin fe_happy # mira fe_happy
Player: Ich bin in fünf Minuten wieder da! # fe_happy
-> good_bench

=== good_bench ===
{ seat:
    Narrator: In der Tür musst du warten. Die zwei alten Männer kommen herein, die Bank zwischen sich. # without corvin mira # player fe_surprised # FadeToBG moment_good_bench
    Narrator: „War eine gute Bank“, sagt der eine. „Hat sich gut gehalten“, sagt der andere. # player fe_shy
    { seat == 1:
        Narrator: Sie stellen sie vors Feuer und setzen sich noch einmal darauf, der eine links, der andere rechts. # FadeToBG moment_once_more
        Narrator: Deine Lücke haben sie dir gelassen. Du setzt dich hinein, einen Atemzug lang. # player fe_shy
    - else:
        Narrator: Ein Brett haben sie vorher herausgesägt, das mit den Namen. Er schiebt es dir unter den Arm. „Das ist kein Holz“, sagt er. „Das sind Leute.“ # player fe_shy
    }
}
-> own_kitchen

=== own_kitchen ===
CMD PlayMusic cottage_clock
-> give

=== give ===
CMD FadeToBG cottage_dark
Narrator: Deine Küche, im Licht des vierten Streichholzes. Viel ist nicht darin. Du siehst dir alles an, wie ein Feuer es täte. # with player
Player: Tut mir leid, Oma. Ich brauch was Großes. # fe_sad
* [FREE c9_table Der Tisch]
    Narrator: Darunter hattest du ein Haus. Du kriechst noch einmal hinein, mit dem Streichholz, um dich zu verabschieden. An der Unterseite ist ein Hase, mit Wachsstift. # FadeToBG moment_under
    Narrator: Unter dem Hasen steht, mit Bleistift und sehr viel später: [i]„Noch da. H.“[/i] # player fe_shy # FadeToBG moment_still_here
    Narrator: Das Stück Brett brichst du heraus und steckst es in den Mantel. Den Rest nimmst du auf den Rücken wie eine Schildkröte. # FadeToBG moment_turtle
* [FREE c9_chair Ihr Stuhl]
    Narrator: Du hast nie darin gesessen. Niemand hatte es dir verboten. Jetzt tust du es, einen Atemzug lang. Er ist niedriger, als du dachtest, und er schaut zur Tür. # FadeToBG moment_arm
    Narrator: An der linken Armlehne ist der Lack abgewetzt. Du legst deine Finger dorthin. Es ist genau die Stelle, an der eine Hand wartet. # player fe_shy
    Narrator: Du nimmst das Kissen ab und steckst es in den Mantel. Dann hebst du den Stuhl hoch. # FadeToBG cottage_dark # with player
- { kept_offer:
    Narrator: In der Schublade liegt ein dicker Umschlag. Du hast ihn behalten, weil dir nie wieder jemand so viel bietet. Du nimmst ihn mit. Das Papier ist vorzüglich. # player fe_happy # with player # player holds envelope # FadeToBG cottage_dark
}
CMD FadeToBG cape_road_fog
CMD PlayMusic fog
Narrator: Auf halber Höhe steht jemand im Nebel, mit einer Kerze. Es ist Corvin. Er hat ein rußiges Gesicht und keinen Mantel. # with player # player fe_surprised
Corvin_sleeves: Es brennt. Es ist ein prächtiges Feuer. Es erleuchtet den ganzen Nebel, und das war es dann. Es glüht. Es [i]zielt[/i] nicht. # fe_sad # holds candle # FadeToBG moment_soot # player fe_neutral
Player: Dann muss was dahinter. Was, das spiegelt. # fe_surprised
Corvin_sleeves: Mira hat neun Backbleche. Sie sind schwarz. Ich könnte sie scheuern. Ein Hemd habe ich noch. # fe_shy # holds candle # player fe_surprised
Narrator: Er zögert. Er sieht den Berg hinauf, dahin, wo sein eigenes Haus sein muss. # corvin fe_reads
* [FREE c9_trays „Scheuern wir die Bleche. Ich helfe.“]
    -> trays
* [PRICE_TIER 2 ID c9_mirrors „Sie haben einen Ballsaal, Corvin.“]
    ~ mirrors = 1
    -> ballroom

=== trays ===
CMD FadeToBG moment_scrub
CMD PlayMusic warm_evening
Narrator: Also kniest du um Mitternacht auf dem Boden eines Cafés, zusammen mit dem letzten Lisle, und scheuerst zwanzig Jahre Pflaumenkuchen von einem Blech. # with player corvin_sleeves # player fe_reads # FadeToBG moment_scrub # corvin fe_reads
Corvin_sleeves: Erst Sand. Dann Essig. Dann haucht man darauf und denkt an jemanden. # fe_neutral
Player: Wo haben Sie das gelernt? # fe_happy
Corvin_sleeves: Man entlässt das Dienstmädchen. Und dann ist da immer noch das Silber. Und dann ist es nicht mehr da, und man stellt fest, dass es einem fehlt. # fe_shy # player fe_neutral
Narrator: Er nimmt dafür sein Hemd, unten, wo es lang ist. Es ist das gute. Es hatte drei Stopfstellen, und jede war besser als die davor. # corvin fe_reads
Mira: Das ist die verbrannte Ecke von damals, als ich sechzehn war! Das ist meine erste Hochzeitstorte! Ihr scheuert meine ganze Karriere ab! # fe_happy # player fe_happy # corvin fe_surprised
Narrator: Am stärksten scheuert sie selbst. Im vierten Blech siehst du ein Auge, dann einen Mund. Du hast Ruß bis in die Haare. Du siehst aus wie jemand, der hier wohnt. # corvin fe_happy # player fe_reads
CMD FadeToBG oven_open
Narrator: Sie halten die Bleche hinter den Ofen, im Halbkreis, die Haddad-Vettern, der Metzger, die ganze zweite Klasse. Mira biegt sie mit dem Knie zurecht.
Narrator: Das Glühen zieht sich zusammen. Es bekommt eine Kante. Durch das zerbrochene Fenster geht es über den Kai hinaus, dick wie ein Mann und gelb wie Butter.
Corvin_sleeves: Hol mich der Teufel. Es zielt. # fe_happy # with player # player fe_happy
-> large_hat

=== ballroom ===
Corvin_sleeves: Darin hängen zwölf Spiegel. Das Einzige, was ich nie verkaufen konnte. Sie sind an der Wand befestigt, und meine Mutter sagt ihnen Gute Nacht. # fe_neutral # player fe_surprised
Player: Dann fragen wir sie besser. # fe_happy
CMD FadeToBG ballroom_piano
CMD PlayMusic lisle_waltz
Narrator: Sie sitzt im Rollstuhl am Fuß der Treppe und hat einen Hut auf. Sie muss schon eine Weile da sein. Auf ihren Knien liegt ein Schraubenzieher. # with player corvin_sleeves lisle # corvin fe_surprised # player fe_surprised
Lisle: Ihr habt euch Zeit gelassen. Ich hab bis ans Fenster gehört, dass sie schon bei der Kanzel sind. # fe_happy # FadeToBG moment_copies
Corvin_sleeves: Mutter, ich muss dir vorher etwas sagen. Es geht um das Haus. Es könnte sein, dass das eine oder andere Bild… # fe_shy # player fe_neutral
Lisle: Das sind Kopien, mein Lieber. Seit dem Sommer sind das Kopien. # fe_happy # corvin fe_surprised # player fe_surprised
Narrator: Du hast Corvin ohne Geld gesehen und ohne Schirm. Ohne Gesicht hast du ihn noch nie gesehen. # corvin fe_surprised
Corvin_sleeves: Du hast gesagt, man hätte sie gereinigt. # fe_surprised
Narrator: „Ich hab gesagt, er sieht glücklicher aus. Das würdest du auch, wenn sie dich gemalt hätte. Sie ist besser als der Holländer. Ich hoffe, du schreibst ihr.“ # corvin fe_shy # lisle fe_happy # player fe_happy
Corvin_sleeves: Jeden Tag. # fe_shy
Narrator: „Und du machst ein sehr gutes Pferd, wenn du mich dran vorbeischiebst“, sagt sie. „Aber ich weiß es seit Ostern. Ein Pferd entschuldigt sich nicht in Kurven.“ # corvin fe_surprised # lisle fe_happy
Narrator: Er kniet sich hin und legt ihr das rußige Gesicht in den Schoß. Sie gönnt ihm einen Moment. Dann gibt sie ihm den Schraubenzieher. # corvin fe_sad # lisle fe_shy # FadeToBG moment_lap # player fe_happy
Narrator: Sie kommen von der Wand, einer nach dem anderen, jeder so hoch wie eine Tür. Dahinter ist die Tapete rot wie beim letzten Ball. # FadeToBG ballroom_bare
Narrator: Und dann gehen sie den Berg hinunter: zwölf Spiegel im Nebel, um Mitternacht, jeder mit vier Beinen. # FadeToBG cape_road_mirrors
Narrator: Du trägst einen mit Jonah. Darin ist eine Kerze und eine Straße und eine Frau, die dir entgegenkommt, mit Ruß auf der Nase. Du nickst ihr zu. # player fe_happy # FadeToBG moment_nods
CMD FadeToBG oven_mirrors
Narrator: Sie stellen sie hinter dem Ofen auf, im Halbkreis. „Weiter nach links“, sagt die alte Mrs Lisle, die nichts sieht. Mit erhobener Hand fühlt sie, wo es warm ist. # with player lisle # lisle fe_happy
Narrator: „Da“, sagt sie. Und das ganze Feuer springt zum Fenster hinaus, über den Kai, in einem einzigen weißen Balken, an dem man Wäsche aufhängen könnte. # player fe_surprised
-> large_hat

=== large_hat ===
Narrator: Jemand zieht dich am Ärmel. Da steht das kleine Mädchen und hält mit beiden Händen ihren großen Hut vor sich. # alone # with player # player fe_surprised # FadeToBG moment_large_hat
Narrator: „Ich hab keine Möbel“, sagt sie. „Aber er ist fast so groß wie ein Stuhl.“ # player fe_shy
* [FREE c9_hat Sie damit zum Feuer hochheben]
    ~ hat = 1
    Narrator: Sie schiebt ihn hinein, wie man einen Brief einwirft. Einen Moment lang liegt im Ofen ein Hut aus purem Gold. # aside # FadeToBG moment_gold_hat
    Narrator: Dann ist er weg, und auf deinem Arm sitzt ein sehr kleines Mädchen mit Haaren wie eine Pusteblume. # aside # FadeToBG moment_dandelion
* [FREE c9_keep Ihn ihr wieder aufsetzen]
    ~ hat = 2
    Player: Den lässt du auf. Hier muss doch einer stehen, den sie wiedererkennen. # fe_happy
    Narrator: Sie denkt darüber nach. Dann klettert sie auf einen Poller, bindet die Schnur unterm Kinn zu und fängt an, erkannt zu werden. # player fe_happy # FadeToBG moment_bollard
- -> blue_fire

=== blue_fire ===
{ foot == 1:
    Narrator: In deinem Mantel stößt etwas gegen den Ofen. Es ist der alte Fuß vom Klavier. Er will immer noch wissen, wohin es geht. # with player # FadeToBG oven_burning # player fe_reads
    Narrator: Du legst ihn obendrauf. Und einen Atemzug lang ist das ganze Feuer blau. # FadeToBG oven_foot # aside
    Mira: Das ist das Salz! Der ist zur See gefahren! # fe_surprised # player fe_surprised # with player # FadeToBG oven_blue
}
-> door

=== door ===
CMD PlayMusic fog
{ kept_offer:
    Narrator: Du wirfst den Umschlag hinein. Er brennt grün und bemerkenswert lange. „Ich sagte doch, es ist gut“, sagt Corvin. # with player corvin_sleeves # corvin fe_happy # player fe_happy # FadeToBG oven_green
}
Narrator: Der Ofen hat eine Eisentür mit einem Griff wie an einer Pumpe. Mira hat ihn links, du hast ihn rechts. Um die Hände habt ihr Geschirrtücher gewickelt. # alone # with player mira # FadeToBG moment_towels
Mira: Ich dachte früher, er wohnt da drin. Hab ich dir das erzählt? # fe_shy # player fe_sad
Player: Ja. # fe_neutral
Mira: Also los, Papa. Schön laut. # fe_angry
Narrator: Auf. Es schlägt dir ins Gesicht. Du zählst: eins, zwei, drei. Zu. Und es ist Nacht. # player fe_surprised # mira fe_surprised # FadeToBG moment_door
Narrator: Auf. Eins, zwei, drei. Zu. # FadeToBG moment_shut
Narrator: Auf, zu. # FadeToBG moment_door
Narrator: Vierhundert Leute stehen am Kai und atmen nicht. Der Nebel hat es verschluckt. Er sieht nicht einmal aus, als hätte es ihm geschmeckt. # mira fe_sad # FadeToBG moment_shut # player fe_reads
Mira: Noch mal. # fe_angry
Narrator: Noch mal. Du hast eine Augenbraue verloren. Jetzt brennen die Pulte. Es riecht nach Tinte und Kaugummi. Noch mal. # FadeToBG moment_door # mira fe_angry
Narrator: Um halb eins machen deine Arme nicht mehr mit. Einer der Vettern übernimmt den Griff. Mira und du, ihr steht in dem Loch, wo das Fenster war, und dampft. # FadeToBG moment_steaming
Mira: Ruf was. Eine Stimme hört man auch, wenn man die Hand vor Augen nicht sieht. Hat Papa immer gesagt. Der wär längst da, allein vom Lärm. # fe_sad # player fe_neutral
Player: Was soll ich denn rufen? # fe_neutral
Mira: Was rauswill. Die Luft reicht sowieso nur für eins. # fe_shy # player fe_sad
* [FREE c9_shout_elias „Elias!“]
    ~ called = "elias"
    Player: Elias! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_ansel „Ansel!“]
    ~ called = "ansel"
    Player: Ansel! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_both „Suppe!“]
    Player: Suppe! Es gibt SUPPE! # fe_surprised # FadeToBG moment_shout
- Narrator: Es geht hinaus ins Weiße und kommt nicht zurück. Du hast nicht gewusst, dass du so laut sein kannst. Am Kai haben sich Leute umgedreht. # player fe_surprised # mira fe_sad
Mira: So. Dann wissen wir das jetzt. # fe_happy # player fe_shy # FadeToBG moment_steaming
Narrator: Sie hakt sich bei dir ein. Sie zittert am ganzen Körper, wie ein Kessel kurz davor. Dann bist du wieder dran mit der Tür. # mira fe_sad # player fe_shy
{ saved_coal:
    Narrator: „Jetzt?“, fragt Corvin. Das hattest du vergessen. Er hat noch einen Sack, aus all den dunklen Stunden. Das sind zehn Minuten Lampe. # with player mira corvin_sleeves # corvin fe_surprised # player fe_surprised # FadeToBG oven_burning
    Player: Jetzt! # fe_surprised
    Narrator: Er rennt. Und hoch über den Dächern, mitten im Nirgendwo, ist ein Draht. Er ist braun. Er ist gelb. Der Lichtstrahl steht im Nebel auf und geht los. # without corvin # player fe_surprised # mira fe_surprised # FadeToBG lamp_over_roofs
    Narrator: Zehn Minuten. Ein Mast aus Licht auf dem Berg und eine Tür aus Licht am Kai. Wer beide sieht, weiß, wo er ist.
- else:
    Narrator: Hoch über den Dächern bewegt sich etwas Kleines. Es ist Tilda. Sie steht auf der Galerie vom Turm, mit einem brennenden Besen, und schreibt damit. # player fe_surprised # mira fe_surprised # FadeToBG moment_broom
    Narrator: Lang. Lang. Kurz. Man sieht, dass er ihr schwer wird. Bei jedem Zeichen sinkt er tiefer und geht wieder hoch.
}
Narrator: Ein Uhr. Der Tisch vom Metzger fällt in sich zusammen. Die Schlange ist zu Ende. Jemand hat angefangen, den Tresen abzuschrauben. # mira fe_sad # FadeToBG oven_table # player fe_angry
Jonah: Seid still. Bitte. # fe_neutral # player fe_surprised # FadeToBG moment_quiet
CMD PlayMusic hush
Narrator: Er hat es nicht laut gesagt. Deshalb hören es alle. Er steht ganz vorn an der Kante, die Augen geschlossen, den Kopf schief. # player fe_neutral
Narrator: Da ist das Tropfen der Dachrinnen. Da ist das Feuer. Dahinter ist nichts, und Jonah hört ihm zu. # aside # FadeToBG quay_drop
Narrator: Dann siehst du es auch. Es ist viel weiter links, als du gesucht hast. Es ist nicht größer als ein Stecknadelkopf. # player fe_surprised # jonah fe_surprised # FadeToBG moment_spark
Narrator: Lang.
Narrator: Lang.
Mira: Los. Los, los, los, los! # fe_surprised
Narrator: Kurz.
Narrator: Niemand gibt einen Laut von sich. Was das heißt, wisst ihr alle seit einer Woche. Es war nur noch nie jemand auf dieser Seite davon. # mira fe_surprised
Jonah: „Fast zu Hause“, heißt das. # fe_shy # FadeToBG moment_nearly_home # player fe_happy # mira fe_sad
Jonah: „Setz den Kessel auf.“ # fe_happy # player fe_shy # mira fe_surprised
CMD PlayMusic kettles
Mira: Den KESSEL! Wer hat einen [i]Kessel?[/i] Setzt den verdammten Kessel [i]auf![/i] # fe_happy # player fe_happy # jonah fe_happy # FadeToBG moment_kettle
-> rope

=== rope ===
CMD FadeToBG quay_kettles
Narrator: Zuerst kommen die Riemen, aus dem Takt. Dann eine Stimme, die zählt. Dann kommt der grüne Bug aus dem Nebel, als würde ihn jemand zeichnen.
Narrator: Diesmal dreht keiner dem Boot den Rücken zu. Aber alle haben die Hände voller Kessel. # FadeToBG moment_hands_full
Elias_soaked: Du! Leuchtturm! # fe_happy # with player # player fe_surprised # FadeToBG moment_boat
CMD TimerStart 8 1
Elias_soaked: Fang! # fe_happy # player fe_happy
* [FREE c9_catch Fangen]
    { caught_rope:
        Narrator: Es trifft dich wie ein nasser Hund. Den würdest du überall erkennen. Um den Poller, und andersrum. # player fe_surprised # FadeToBG moment_catch
    - else:
        Narrator: Es trifft dich wie ein nasser Hund. Das hast du nicht gewusst. Du hast es bisher nur vorbeifliegen hören. Du hältst fest, mit allem, was du hast. # player fe_surprised # FadeToBG moment_catch
    }
* [FREE c9_dive Hinterher, die Stufen hinunter]
    Narrator: Es fällt zu kurz. Also gehst du hinterher, bis zum Gürtel, und kriegst es am Schwanz. Die Kälte nimmt dir den Atem und gibt ihn als Schrei zurück. # player fe_surprised # FadeToBG moment_dive
- Narrator: Das Boot dreht bei. Zwei Männer sind darin, grau wie Brotteig. Der eine hat beide Riemen. Der andere hat beide Becher und hält sie dir entgegen. # ansel holds mug # FadeToBG moment_two_men # player fe_shy # ansel fe_happy
Ansel_oilskin: Wir haben nichts verloren. Ich habe den ganzen Weg gezählt. # fe_happy # holds mug
CMD FadeToBG moment_hands
Narrator: Ihre Hände liegen auf der Kaikante. Vier Stück, nebeneinander. Du hast zwei.
CMD FadeToBG moment_hands
Player: Kommt her. # fe_shy
* [FREE c9_first_elias Zuerst Elias herausziehen]
    ~ first = "elias"
    ~ elias += 1
    Narrator: Er kommt über die Kante wie etwas Schweres, gut Gebautes. Er lässt deine Hand nicht los. Er hat vergessen, dass sie kein Riemen ist. # with elias_soaked # elias fe_shy # FadeToBG moment_oar # with player elias_soaked
    Elias_soaked: Ich hab dich gesehen. Schön und klar. # fe_shy # player fe_sad
    Narrator: Darauf kannst du nicht antworten. Du legst die Stirn an seinen Pullover, und der Hafen läuft heraus, dir in den Kragen. # FadeToBG moment_jersey # player fe_shy
    Narrator: Mira hat Ansel am Kragen und zieht. Er sagt zu jeder Stufe „danke“. # with mira ansel_oilskin # ansel fe_surprised # FadeToBG moment_collar
* [FREE c9_first_ansel Zuerst Ansel herausziehen]
    ~ first = "ansel"
    ~ ansel += 1
    Narrator: Er wiegt weniger, als du gedacht hast. Er fällt dir entgegen, mitsamt den Bechern. Seine Hände sind offen und wund. Sie sehen aus wie die eines anderen Mannes. # with ansel_oilskin # ansel fe_shy # FadeToBG moment_mugs # player fe_sad
    Ansel_oilskin: Ich bin gerudert. Ich bin wirklich gerudert. Er hat gesagt, ich werde langsamer schlechter. # fe_happy # holds mug # player fe_shy
    Narrator: Er lacht, und seine Zähne klappern, und er hält sich an dir fest, als wärst du das Letzte auf einer Liste.
    Narrator: Elias steigt allein heraus. Oben steht die alte Mrs Frost. Sie lässt beide Stöcke fallen, zieht ihm die Ohren lang und lässt sie dann nicht mehr los. # without player ansel # with elias_soaked frost_scarf # elias fe_surprised # frost fe_angry # FadeToBG moment_ears
- Narrator: Und dann kommen die Kessel. Es sind Dutzende. Du hättest nie gedacht, dass eine Stadt so viele hat, und alle kochen. # without frost # player fe_happy # elias fe_happy # FadeToBG quay_dozens
-> looking

=== looking ===
{ teeth:
    Narrator: Dann steht Elias vor dir, in jeder Hand einen Kessel, mit dem Rücken zum Meer. Er hat sich kein einziges Mal umgedreht. Du merkst es früher als er. # without ansel # with elias_soaked # player fe_shy # FadeToBG moment_kettles # elias fe_happy
    Player: Du guckst in die falsche Richtung. # fe_happy
    Elias_soaked: Nein. # fe_shy # player fe_happy
}
-> fetched

=== fetched ===
{ foot == 1:
    Elias_soaked: Dazwischen war mal was Blaues. Ich hab gesagt, das ist Treibholz. Das Stück kenn ich. Das hinkt. # fe_happy # player fe_happy # FadeToBG quay_moored # with player elias_soaked ansel_oilskin
}
{ foot == 2:
    Ansel_oilskin: Wir haben jemanden mitgebracht. Er kam uns entgegen, bei den Zähnen. # fe_shy # FadeToBG quay_moored # with player elias_soaked
    Narrator: Er holt ihn aus dem Ölzeug. Es ist der alte Fuß vom Klavier. # player fe_surprised # ansel fe_happy # FadeToBG moment_old_foot # elias fe_reads
    Elias_soaked: Er wollte ihn nicht dalassen. Er hat gesagt, sie hätten zusammen gespielt. # fe_happy # player fe_happy # ansel fe_shy
}
{ home == 1:
    Narrator: In deiner Tasche sind drei Löffel. Als du Holz holen kamst, war gedeckt, und du konntest sie nicht liegen lassen. # with elias_soaked ansel_oilskin # player holds spoon # FadeToBG quay_moored # with player elias_soaked ansel_oilskin # player fe_reads
    Narrator: Du gibst jedem einen und behältst einen. # elias fe_reads # ansel fe_reads # FadeToBG moment_spoons
    Ansel_oilskin: Drei. # fe_shy # elias fe_surprised # player fe_happy
    Narrator: Er zählt sie noch einmal. Ausnahmsweise scheint es nicht um die Zahl zu gehen. # ansel fe_reads
}
{ home == 2:
    Narrator: In deinem Mantel sind zwei Paar Socken. Du hast sie im Licht des vierten Streichholzes vom Ofen genommen. Sie sind noch ein bisschen warm. # with elias_soaked ansel_oilskin # player fe_shy # FadeToBG moment_dry # elias fe_reads # ansel fe_reads
    Narrator: Also setzen sie sich auf die Kaitreppe, vor vierhundert Leuten, und wechseln die Socken. Keiner denkt daran wegzusehen. # player fe_happy # elias fe_happy # ansel fe_happy
}
-> paint

=== paint ===
CMD FadeToBG cafe_floor_night
CMD PlayMusic warm_evening
Narrator: Zum Sitzen ist nichts mehr da. Ganz Saltmere hockt auf dem Boden, um einen Ofen, in einem Café ohne Fenster. Keiner will nach Hause.
Narrator: Elias hat eine Decke, und Ansel hat die andere Hälfte davon. Sie trinken aus derselben Tasse. Offenbar ist das da draußen geregelt worden. # player fe_happy # FadeToBG moment_cup
Corvin_sleeves: Und das Licht? Waren Sie dort? # fe_neutral # without player
Elias: Nein. Wir sind genau drauf zu gerudert, bis es ausging. Es kam nicht näher. # fe_neutral # holds cup
Ansel: Es ist wie mit der Rente. # fe_neutral # elias fe_surprised
Narrator: Es ist still. Dann fängt Elias an zu zittern. Du greifst nach der Decke. Aber er lacht. Du hast noch nie zwei so müde Menschen so lachen sehen. # elias fe_happy # ansel fe_happy # FadeToBG moment_howls
Elias: So Sachen sagt der seit den Zähnen. # fe_happy # ansel fe_happy # corvin fe_surprised # holds cup
{ called:
- "elias":
    Ansel: Wir haben dich gehört, weißt du. Woher, konnte man nicht sagen. Aber du hast „Elias“ gerufen, und danach ist er um einiges gerader gerudert. # fe_happy # without corvin # elias fe_shy # elias holds cup # FadeToBG moment_cup # player fe_happy
    Narrator: Elias liest den Boden der Tasse. Seine Ohren sind rot. Es könnte das Feuer sein. # elias fe_reads
- "ansel":
    Elias: Wir haben dich rufen hören. Da ist er aufgestanden, im Boot. Ich hatte ihm gesagt, er soll’s lassen. # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: Es war mein Name. Ich dachte, da steht man auf. # fe_neutral # elias fe_happy
- else:
    Elias: Da hat einer „Suppe“ gerufen. # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: Ich war nie im Leben so gerührt. # fe_neutral # elias fe_happy
}
Narrator: Das Feuer sackt zusammen. Irgendein Kind ist auf Corvin eingeschlafen. Er hält den Arm ganz still und sieht erschrocken aus. # corvin fe_neutral # FadeToBG moment_asleep
Player: Also war da draußen nichts. # fe_neutral # FadeToBG moment_rim
Narrator: Sie antworten nicht. Sie sehen einander an, über den Rand der Tasse. Ansel sieht als Erster weg. # elias fe_sad # elias holds cup # ansel fe_reads
Elias: Da war die andere Hälfte von ihr. Die liegt auf einer Sandbank. Bloß das Heck. Bei Ebbe guckt ein Meter davon raus. # fe_neutral # player fe_sad # holds cup # aside # FadeToBG sea_stern
Elias: Ich wollte die Hand drauflegen. Wie man das so macht. # fe_shy # holds cup # FadeToBG moment_rim
CMD PlayMusic lantern_mystery
Narrator: Er holt die rechte Hand unter der Decke hervor. Er hält sie ans Feuer und dreht sie um. # elias holds nothing # FadeToBG moment_palm # elias fe_reads # player fe_neutral
Narrator: Die Handfläche ist weiß. # ansel fe_neutral
Ansel: Es ist ihr Name. „Constance, Saltmere.“ Jemand hat ihn nachgemalt. Alle Buchstaben, sehr ordentlich. # fe_neutral # player fe_surprised # elias fe_reads # aside # FadeToBG sea_name
Mira: Aber die liegt da seit zwanzig Jahren. Wer malt denn… # fe_surprised # without ansel # player fe_neutral # elias fe_reads # FadeToBG moment_palm
Elias: Leinöl und Bleiweiß. Das braucht eine Woche zum Trocknen, im November. # fe_neutral
Narrator: Er legt einen Finger auf die Handfläche und nimmt ihn weg. Es bleibt ein Abdruck. # player fe_surprised # mira fe_surprised # FadeToBG moment_mark # elias fe_reads
Elias: Die Farbe ist noch nass. # fe_surprised # instant_emotion # player fe_surprised # mira fe_surprised
-> END
