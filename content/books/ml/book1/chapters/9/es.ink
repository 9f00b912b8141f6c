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
Narrator: Está tan oscuro que levantas la mano para verla y te das en la nariz. # with player # player fe_surprised
Tilda: No corras. La gente corre, y luego está tirada en el cuarenta. # fe_angry # FadeToBG moment_dark
Player: ¿Hay aceite? ¿Para el quemador viejo? ¿Tilda? # fe_surprised
Tilda: El aceite lo vendió el invierno en que dejaron de llegar tus cartas. # fe_sad # player fe_shy
Narrator: El cristal cruje al enfriarse. Nunca se lo habías oído. Es como alguien que se aleja con zapatos finos.
Tilda: Se estarán guiando por el haz. Elias lo llevaría sobre el hombro izquierdo. Ahora no tiene hombro. # fe_sad # player fe_surprised
CMD TimerStart 8 1
Player: Necesitamos algo que arda. # fe_angry
* [FREE c9_down Bajar, y deprisa]
    Narrator: Bajas con una mano en la pared. Cuentas. Nadie ha contado nunca tan deprisa. # FadeToBG tower_matches # with player # player fe_reads
* [FREE c9_with Tomar del brazo a Tilda y bajar juntas]
    Narrator: Va delante. Tiene esta torre en los pies. Te agarras a su impermeable, y oyes crujir su rodilla cada dos escalones. # FadeToBG tower_matches # with player tilda # player fe_reads # tilda fe_reads
- Narrator: Sesenta y tres. Tu bota da con algo que suena. Lo buscas a tientas, en la piedra fría. # player fe_reads
Narrator: Es una caja de cerillas. La dejó en el sesenta y dos el lunes por la noche, alineada con el borde. No hace falta contarlas. Hay cinco. # player fe_surprised # aside # FadeToBG tower_matchbox
CMD ShowItem matchbox
Player: Ay, qué hombre más bueno. # fe_shy # FadeToBG tower_matches
Narrator: Sesenta y uno. Y entonces, porque hay un papelito que lo dice, te saltas el sesenta. # player fe_reads
-> shore

=== shore ===
CMD PlayMusic night_water
-> candles

=== candles ===
CMD FadeToBG quay_fog
Narrator: El muelle no se ve. Solo se ve que está lleno. Hay cuatrocientas velas de pie en la niebla, y sobre cada una flota un trozo de cara.
Jonah: Barca verde, barca verde, aquí radio del puerto. # fe_sad # with player # player fe_sad # FadeToBG moment_calling
Narrator: Lo grita hacia lo oscuro, con las manos en torno a la boca. La barca verde no tiene radio. Lo sabe. La lista la hizo él.
Mira: Hemos bajado todos. Con todas las velas de la tienda. ¿Nos ve? ¡Tiene que vernos! # fe_surprised # holds candle # jonah fe_sad # FadeToBG moment_candles # player fe_neutral
Narrator: El sobrecargo ha ido hasta la punta del espigón a mirar. # without jonah # with player purser # purser fe_sad # FadeToBG quay_fog
Purser: No. A cincuenta metros son un pastel de cumpleaños. A cien son un rumor. # fe_neutral # mira fe_sad
Tilda: Y si ve una luz, no sabrá cuál es. Remará hacia ella, y ahí están los Dientes. Tiene que ser una sola. Y tiene que decir algo. # fe_angry # player fe_sad # alone # with player
Player: Larga, larga, corta. # fe_angry # FadeToBG moment_candles
Jonah: Para eso hace falta un obturador. Hace falta un fuego grande como un carro, y con puerta. # fe_neutral # alone # player fe_neutral
Narrator: Hay silencio. Cuatrocientas personas intentan pensar en un fuego con puerta. # aside # FadeToBG quay_fog
Narrator: Es Mira la que se echa a reír. Es un ruidito terrible. # without tilda # with mira # mira fe_happy # player fe_surprised # jonah fe_surprised # FadeToBG moment_laughs
Mira: Está al revés. # fe_happy
Player: ¿El qué? # fe_surprised
Mira: ¡El horno! ¡Mamá lo hizo poner mirando a la ventana! ¡Todos le decían que no, que iba a asar la calle! ¡Y ella no lo movió ni un centímetro! # fe_happy # player fe_surprised # jonah fe_surprised
Narrator: Te vuelves. Detrás del muelle está el café, y la ventana grande, con los postigos cerrados. Da derecha a la boca del puerto. # aside # FadeToBG cafe_gilded
Mira: Veinte años se me ha quemado todo por la izquierda. Yo creía que a mamá no se le daban bien los hornos. # fe_shy # with player # player fe_happy # FadeToBG cafe_letters
-> window

=== window ===
CMD FadeToBG cafe_letters
Narrator: La ventana es pequeña, está empañada y lleva unas letras doradas que a Mira le costaron un mes. «DULCES», dicen. «Y DEMÁS.»
Mira: Muy bien. # fe_angry # with player # FadeToBG moment_pin # player fe_surprised
Narrator: Toma el rodillo. Contempla un momento la D. Y ya está todo fuera, y la niebla entra y se sienta a las mesas. # FadeToBG moment_smashed
CMD FadeToBG oven_burning
Mira: Hay leña para media hora. Y tengo dos cubos de carbón que a Corvin le dije que no tenía. # fe_shy # with player # player fe_happy
Corvin: Los conté el lunes. No sabe lo orgulloso que estoy de usted. # fe_happy # mira fe_shy
Narrator: Trae algo a la espalda. Entra de lado, lo deja en el suelo y se estira los puños. Es una silla. # player fe_surprised # mira fe_surprised # corvin fe_reads # FadeToBG moment_company
Corvin: Es de mi comedor. Como de pie desde junio, es cuestión de costumbre. ¿Dónde se la pongo? # fe_shy
Player: Corvin, es la última que le queda. # fe_shy
Corvin: Entonces agradecerá la compañía. # fe_happy
Narrator: La rompe contra la rodilla. Le cuesta tres intentos. El último parece que le sienta francamente bien. # corvin fe_happy # player fe_happy # mira fe_happy # FadeToBG moment_halves
CMD PlayMusic cafe_oven
{ danced == "frost":
    Narrator: «Te dije que bastaba con pedirla», dice detrás de ti la señora Frost. «Una silla, dije.» Tiene dos. El sobrecargo trae una en cada brazo. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
- else:
    Narrator: Entonces entra la anciana señora Frost con sus bastones. Detrás viene el sobrecargo, con una silla en cada brazo. # without corvin mira # with frost_scarf # player fe_surprised # FadeToBG moment_two_chairs
}
Narrator: Son sillas de niño. En una han tallado una W, y en la otra una P y una palabrota. # FadeToBG moment_boys # player fe_shy
Narrator: «Veinte años les he quitado el polvo todos los días», dice. «Y seguían igual de vacías.» # frost fe_sad # purser fe_reads
Narrator: Las echa al fuego ella misma. La de la P la retiene un segundo, y vuelve a leer la palabra. La hace sonreír. # frost fe_happy
Narrator: Después de eso hay cola. Sale por la puerta, sigue por el muelle y sube la colina. Nadie la ha llamado. # without frost purser # with mira corvin # player fe_surprised # mira fe_surprised # corvin fe_surprised # FadeToBG moment_queue
Narrator: El carnicero trae su mesa. Los de segundo traen sus pupitres. El párroco trae los escalones del púlpito. «Total, solo me caía de ellos», dice.
Narrator: Te dijeron que esta página podía costarles los muebles. Has pasado noches en vela por eso. Miras la cola. # player fe_shy # FadeToBG oven_burning # with player mira corvin # corvin fe_happy # mira fe_happy
Player: ¡Vuelvo en cinco minutos! # fe_happy
-> good_bench

=== good_bench ===
{ seat:
    Narrator: En la puerta tienes que esperar. Entran los dos viejos, con el banco entre los dos. # without corvin mira # player fe_surprised # FadeToBG moment_good_bench
    Narrator: «Era un buen banco», dice uno. «Ha aguantado bien», dice el otro. # player fe_shy
    { seat == 1:
        Narrator: Lo dejan delante del fuego y se sientan en él una vez más, uno a la izquierda y otro a la derecha. # FadeToBG moment_once_more
        Narrator: Te han dejado tu hueco. Te sientas en él lo que dura un suspiro. # player fe_shy
    - else:
        Narrator: Antes le han serrado una tabla, la de los nombres. Te la mete debajo del brazo. «Esto no es leña», dice. «Esto es gente.» # player fe_shy
    }
}
-> own_kitchen

=== own_kitchen ===
CMD PlayMusic cottage_clock
-> give

=== give ===
CMD FadeToBG cottage_dark
Narrator: Tu cocina, a la luz de la cuarta cerilla. No hay gran cosa. Lo miras todo como lo miraría un fuego. # with player
Player: Lo siento, abuela. Necesito algo grande. # fe_sad
* [FREE c9_table La mesa]
    Narrator: Ahí debajo tenías una casa. Te metes a gatas una vez más, con la cerilla, a despedirte. Por debajo del tablero hay un conejo, pintado con cera. # FadeToBG moment_under
    Narrator: Bajo el conejo, a lápiz y mucho más tarde: [i]«Sigue aquí. H.»[/i] # player fe_shy # FadeToBG moment_still_here
    Narrator: Arrancas ese trozo de tabla y te lo guardas en el abrigo. Lo demás va a tu espalda, como a una tortuga. # FadeToBG moment_turtle
* [FREE c9_chair Su silla]
    Narrator: Nunca te has sentado en ella. Nadie te lo prohibió. Lo haces ahora, lo que dura un aliento. Es más baja de lo que creías, y mira a la puerta. # FadeToBG moment_arm
    Narrator: En el brazo izquierdo se ha gastado el barniz. Pones ahí los dedos. Es justo donde una esperaría con la mano. # player fe_shy
    Narrator: Quitas el cojín y te lo metes en el abrigo. Luego levantas la silla. # FadeToBG cottage_dark # with player
- { kept_offer:
    Narrator: En el cajón hay un sobre grueso. Lo guardaste porque nadie volvería a ofrecerte tanto. Te lo llevas. El papel es excelente. # player fe_happy # with player # player holds envelope # FadeToBG cottage_dark
}
CMD FadeToBG cape_road_fog
CMD PlayMusic fog
Narrator: A media cuesta hay alguien en la niebla, con una vela. Es Corvin. Tiene la cara negra de hollín, y no lleva abrigo. # with player # player fe_surprised
Corvin_sleeves: Arde. Es un fuego espléndido. Ilumina toda la niebla, y no hace nada más. Resplandece. No [i]apunta.[/i] # fe_sad # holds candle # FadeToBG moment_soot # player fe_neutral
Player: Entonces hace falta algo detrás. Algo que brille. # fe_surprised
Corvin_sleeves: Mira tiene nueve bandejas de horno. Están negras. Podría fregarlas. Me queda una camisa. # fe_shy # holds candle # player fe_surprised
Narrator: Duda. Mira cuesta arriba, hacia donde debe de estar su casa. # corvin fe_reads
* [FREE c9_trays «Friegue las bandejas. Yo lo ayudo.»]
    -> trays
* [PRICE_TIER 2 ID c9_mirrors «Usted tiene un salón de baile, Corvin.»]
    ~ mirrors = 1
    -> ballroom

=== trays ===
CMD FadeToBG moment_scrub
CMD PlayMusic warm_evening
Narrator: Así que, a medianoche, estás de rodillas en el suelo de un café con el último de los Lisle, fregando veinte años de pastel de ciruela. # with player corvin_sleeves # player fe_reads # FadeToBG moment_scrub # corvin fe_reads
Corvin_sleeves: Primero, arena. Luego, vinagre. Luego se le echa el aliento y se piensa en alguien. # fe_neutral
Player: ¿Dónde ha aprendido eso? # fe_happy
Corvin_sleeves: Uno despide a la criada. Y la plata sigue ahí. Y luego ya no está, y uno descubre que la echa de menos. # fe_shy # player fe_neutral
Narrator: Usa los faldones de la camisa. Es la buena. Tenía tres zurcidos, cada uno mejor que el anterior. # corvin fe_reads
Mira: ¡Esa es la esquina que quemé a los dieciséis! ¡Esa es mi primera tarta de boda! ¡Me están borrando la carrera entera! # fe_happy # player fe_happy # corvin fe_surprised
Narrator: Es la que más fuerte friega. En la cuarta bandeja ves un ojo, luego una boca. Tienes hollín hasta el pelo. Pareces alguien que vive aquí. # corvin fe_happy # player fe_reads
CMD FadeToBG oven_open
Narrator: Las sostienen detrás del horno, en semicírculo: los primos Haddad, el carnicero, todo segundo. Mira dobla las chapas con la rodilla.
Narrator: El resplandor se recoge. Le sale un borde. Por la ventana rota cruza el muelle, ancho como un hombre y amarillo como la mantequilla.
Corvin_sleeves: Que me aspen. Apunta. # fe_happy # with player # player fe_happy
-> large_hat

=== ballroom ===
Corvin_sleeves: Tiene doce espejos. Es lo único que no he podido vender. Están atornillados a la pared, y mi madre les da las buenas noches. # fe_neutral # player fe_surprised
Player: Entonces habrá que pedírselo a ella. # fe_happy
CMD FadeToBG ballroom_piano
CMD PlayMusic lisle_waltz
Narrator: Está al pie de la escalera, en su silla de ruedas, con sombrero. Debe de llevar ahí un buen rato. En las rodillas tiene un destornillador. # with player corvin_sleeves lisle # corvin fe_surprised # player fe_surprised
Lisle: Cuánto has tardado. Desde la ventana se oía que ya iban por el púlpito. # fe_happy # FadeToBG moment_copies
Corvin_sleeves: Madre, antes tengo que decirle una cosa. Es sobre la casa. Quizá note que un par de cuadros... # fe_shy # player fe_neutral
Lisle: Son copias, cariño. Son copias desde el verano. # fe_happy # corvin fe_surprised # player fe_surprised
Narrator: Has visto a Corvin sin dinero, y sin paraguas. Nunca lo habías visto sin cara. # corvin fe_surprised
Corvin_sleeves: Dijo usted que los habían limpiado. # fe_surprised
Narrator: «Dije que el del retrato parecía más contento. Tú también, si te repintara ella. Es mejor que el holandés. Espero que le escribas.» # corvin fe_shy # lisle fe_happy # player fe_happy
Corvin_sleeves: Todos los días. # fe_shy
Narrator: «Y cuando me paseas por delante, el caballo te sale muy bien», dice su madre. «Pero lo sé desde Pascua. Un caballo no pide perdón en las curvas.» # corvin fe_surprised # lisle fe_happy
Narrator: Él se arrodilla y le pone la cara tiznada en el regazo. Ella le concede un momento. Luego le da el destornillador. # corvin fe_sad # lisle fe_shy # FadeToBG moment_lap # player fe_happy
Narrator: Van saliendo de la pared, uno tras otro, altos como puertas. Detrás, el papel sigue rojo, como en el último baile. # FadeToBG ballroom_bare
Narrator: Y luego bajan la cuesta: doce espejos, en la niebla, a medianoche, cada uno con cuatro piernas. # FadeToBG cape_road_mirrors
Narrator: Llevas uno con Jonah. Dentro hay una vela, y un camino, y una mujer que viene hacia ti con hollín en la nariz. La saludas con la cabeza. # player fe_happy # FadeToBG moment_nods
CMD FadeToBG oven_mirrors
Narrator: Los ponen tras el horno, en semicírculo. «Más a la izquierda», dice la anciana señora Lisle, que no ve. Alza la mano para notar dónde calienta. # with player lisle # lisle fe_happy
Narrator: «Ahí», dice. Y el fuego entero salta por la ventana y cruza el muelle, en una barra blanca en la que se podría tender la ropa. # player fe_surprised
-> large_hat

=== large_hat ===
Narrator: Alguien te tira de la manga. Es la niña pequeña. Sostiene delante, con las dos manos, su sombrero grande. # alone # with player # player fe_surprised # FadeToBG moment_large_hat
Narrator: «Yo no tengo muebles», dice. «Pero es casi tan grande como una silla.» # player fe_shy
* [FREE c9_hat Subirla con él hasta el fuego]
    ~ hat = 1
    Narrator: Lo mete como quien echa una carta. Por un momento hay en el horno un sombrero de oro puro. # aside # FadeToBG moment_gold_hat
    Narrator: Luego ya no está, y en tu brazo queda una niña muy pequeña, con el pelo como un diente de león. # aside # FadeToBG moment_dandelion
* [FREE c9_keep Volver a ponérselo]
    ~ hat = 2
    Player: Ese te lo dejas puesto. Aquí tiene que haber alguien a quien reconozcan. # fe_happy
    Narrator: Lo piensa. Luego se sube a un noray, se ata el cordel bajo la barbilla y empieza a dejarse reconocer. # player fe_happy # FadeToBG moment_bollard
- -> blue_fire

=== blue_fire ===
{ foot == 1:
    Narrator: Algo en tu abrigo golpea el horno. Es la vieja pata del piano. Sigue queriendo saber adónde van. # with player # FadeToBG oven_burning # player fe_reads
    Narrator: La pones encima. Y por un instante todo el fuego es azul. # FadeToBG oven_foot # aside
    Mira: ¡Es la sal! ¡Ha estado en el mar! # fe_surprised # player fe_surprised # with player # FadeToBG oven_blue
}
-> door

=== door ===
CMD PlayMusic fog
{ kept_offer:
    Narrator: Echas el sobre. Arde en verde, y durante muchísimo rato. «Ya le dije que era bueno», dice Corvin. # with player corvin_sleeves # corvin fe_happy # player fe_happy # FadeToBG oven_green
}
Narrator: El horno tiene una puerta de hierro, con un mango como de bomba de agua. Mira lo agarra por la izquierda, tú por la derecha, con trapos en las manos. # alone # with player mira # FadeToBG moment_towels
Mira: Yo creía que él vivía ahí dentro. ¿Te lo he contado? # fe_shy # player fe_sad
Player: Sí. # fe_neutral
Mira: Venga, papá. Bien fuerte. # fe_angry
Narrator: Abrir. Te da en toda la cara. Cuentas: uno, dos, tres. Cerrar. Y es de noche. # player fe_surprised # mira fe_surprised # FadeToBG moment_door
Narrator: Abrir. Uno, dos, tres. Cerrar. # FadeToBG moment_shut
Narrator: Abrir, cerrar. # FadeToBG moment_door
Narrator: En el muelle, cuatrocientas personas no respiran. La niebla se lo ha tragado. Ni siquiera parece que le haya gustado. # mira fe_sad # FadeToBG moment_shut # player fe_reads
Mira: Otra vez. # fe_angry
Narrator: Otra vez. Has perdido una ceja. Ahora arden los pupitres. Huele a tinta, y a chicle. Otra vez. # FadeToBG moment_door # mira fe_angry
Narrator: A las doce y media te fallan los brazos. Un primo toma el mango. Mira y tú se ponen en el hueco donde estaba la ventana, y echan humo. # FadeToBG moment_steaming
Mira: Grita algo. Una voz se oye cuando no se ve ni la mano. Lo decía papá. Él ya habría llegado, solo con el ruido. # fe_sad # player fe_neutral
Player: ¿Qué grito? # fe_neutral
Mira: Lo que tengas dentro. Solo te daría el aliento para uno. # fe_shy # player fe_sad
* [FREE c9_shout_elias «¡Elias!»]
    ~ called = "elias"
    Player: ¡Elias! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_ansel «¡Ansel!»]
    ~ called = "ansel"
    Player: ¡Ansel! # fe_surprised # FadeToBG moment_shout
* [FREE c9_shout_both «¡Sopa!»]
    Player: ¡Sopa! ¡Hay SOPA! # fe_surprised # FadeToBG moment_shout
- Narrator: Se va hacia lo blanco, y no vuelve. No sabías que pudieras gritar tanto. En el muelle, la gente se ha vuelto a mirar. # player fe_surprised # mira fe_sad
Mira: Muy bien. Ya lo sabemos. # fe_happy # player fe_shy # FadeToBG moment_steaming
Narrator: Se toma de tu brazo. Tiembla toda ella, como una tetera justo antes. Luego les toca otra vez la puerta. # mira fe_sad # player fe_shy
{ saved_coal:
    Narrator: «¿Ahora?», dice Corvin. Lo habías olvidado. Le queda un saco, de todas las horas oscuras. Son diez minutos de lámpara. # with player mira corvin_sleeves # corvin fe_surprised # player fe_surprised # FadeToBG oven_burning
    Player: ¡Ahora! # fe_surprised
    Narrator: Él corre. Y allá, sobre los tejados, en medio de la nada, hay un alambre. Es marrón. Es amarillo. El haz se levanta en la niebla y echa a andar. # without corvin # player fe_surprised # mira fe_surprised # FadeToBG lamp_over_roofs
    Narrator: Diez minutos. Hay un mástil de luz en la colina y una puerta de luz en el muelle. Quien pueda ver los dos sabe dónde está.
- else:
    Narrator: Muy arriba, sobre los tejados, se mueve algo pequeño. Es Tilda. Está en el balcón de la torre, con una escoba en llamas, y escribe con ella. # player fe_surprised # mira fe_surprised # FadeToBG moment_broom
    Narrator: Larga. Larga. Corta. Se ve que le pesa. Con cada letra baja un poco, y vuelve a subir.
}
Narrator: La una. La mesa del carnicero se hunde en sí misma. La cola se ha terminado. Alguien se ha puesto a desatornillar el mostrador. # mira fe_sad # FadeToBG oven_table # player fe_angry
Jonah: Silencio. Por favor. # fe_neutral # player fe_surprised # FadeToBG moment_quiet
CMD PlayMusic hush
Narrator: No lo ha dicho alto. Por eso lo oyen todos. Está en el mismo borde, con los ojos cerrados y la cabeza ladeada. # player fe_neutral
Narrator: Se oye gotear los canalones. Se oye el fuego. Detrás no hay nada, y Jonah lo escucha. # aside # FadeToBG quay_drop
Narrator: Entonces lo ves tú también. Está muy a la izquierda de donde mirabas. No es mayor que la cabeza de un alfiler. # player fe_surprised # jonah fe_surprised # FadeToBG moment_spark
Narrator: Larga.
Narrator: Larga.
Mira: Vamos. ¡Vamos, vamos, vamos! # fe_surprised
Narrator: Corta.
Narrator: Nadie hace un ruido. Desde hace una semana todos saben qué significa. Solo que nunca había estado nadie a este lado de la señal. # mira fe_surprised
Jonah: «Casi en casa», dice. # fe_shy # FadeToBG moment_nearly_home # player fe_happy # mira fe_sad
Jonah: «Pon la tetera.» # fe_happy # player fe_shy # mira fe_surprised
CMD PlayMusic kettles
Mira: ¡La TETERA! ¿Quién tiene una [i]tetera?[/i] ¡Pongan de una vez la maldita [i]tetera![/i] # fe_happy # player fe_happy # jonah fe_happy # FadeToBG moment_kettle
-> rope

=== rope ===
CMD FadeToBG quay_kettles
Narrator: Primero llegan los remos, a destiempo. Luego una voz que cuenta. Luego la proa verde sale de la niebla, como si alguien la estuviera dibujando.
Narrator: Esta vez nadie está de espaldas al barco. Pero todos tienen las manos llenas de teteras. # FadeToBG moment_hands_full
Elias_soaked: ¡Eh, tú! ¡Faro! # fe_happy # with player # player fe_surprised # FadeToBG moment_boat
CMD TimerStart 8 1
Elias_soaked: ¡Agárrala! # fe_happy # player fe_happy
* [FREE c9_catch Agarrar la cuerda]
    { caught_rope:
        Narrator: Te cae encima como un perro mojado. Lo reconocerías en cualquier parte. Alrededor del poste, y al revés. # player fe_surprised # FadeToBG moment_catch
    - else:
        Narrator: Te cae encima como un perro mojado. No lo sabías. Solo la habías oído pasar. Te agarras a ella con todo lo que tienes. # player fe_surprised # FadeToBG moment_catch
    }
* [FREE c9_dive Ir tras ella, escalera abajo]
    Narrator: Se queda corta. Bajas tras ella por los escalones, con el agua a la cintura, y la atrapas. El frío te quita el aliento y te lo devuelve en grito. # player fe_surprised # FadeToBG moment_dive
- Narrator: La barca vira. Dentro hay dos hombres, grises como masa de pan. Uno tiene los dos remos. El otro, las dos tazas, y las levanta para que las veas. # ansel holds mug # FadeToBG moment_two_men # player fe_shy # ansel fe_happy
Ansel_oilskin: No hemos perdido nada. He ido contando todo el camino. # fe_happy # holds mug
CMD FadeToBG moment_hands
Narrator: Sus manos están en el borde del muelle. Cuatro, una al lado de otra. Tú tienes dos.
CMD FadeToBG moment_hands
Player: Ven aquí. # fe_shy
* [FREE c9_first_elias Sacar primero a Elias]
    ~ first = "elias"
    ~ elias += 1
    Narrator: Sube por el borde como algo pesado y bien hecho. No te suelta la mano. Se le ha olvidado que no es un remo. # with elias_soaked # elias fe_shy # FadeToBG moment_oar # with player elias_soaked
    Elias_soaked: Te vi. Clara y preciosa. # fe_shy # player fe_sad
    Narrator: A eso no hay respuesta. Apoyas la frente en su jersey, y el puerto entero se escurre de él y te baja por el cuello. # FadeToBG moment_jersey # player fe_shy
    Narrator: Mira tiene a Ansel agarrado del cuello del impermeable, y tira. Él le da las gracias a cada escalón. # with mira ansel_oilskin # ansel fe_surprised # FadeToBG moment_collar
* [FREE c9_first_ansel Sacar primero a Ansel]
    ~ first = "ansel"
    ~ ansel += 1
    Narrator: Pesa menos de lo que creías. Cae contra ti, con tazas y todo. Tiene las manos en carne viva. Parecen las manos de otro hombre. # with ansel_oilskin # ansel fe_shy # FadeToBG moment_mugs # player fe_sad
    Ansel_oilskin: He remado. He remado de verdad. Dice que cada vez empeoraba más despacio. # fe_happy # holds mug # player fe_shy
    Narrator: Se ríe, y le castañetean los dientes, y se agarra a ti como si fueras lo último de una lista.
    Narrator: Elias sale solo. En el último escalón está la anciana señora Frost. Deja caer los bastones, le tira de las orejas, y luego ya no se las suelta. # without player ansel # with elias_soaked frost_scarf # elias fe_surprised # frost fe_angry # FadeToBG moment_ears
- Narrator: Y entonces llegan las teteras. Llegan a docenas. Nunca habrías dicho que un pueblo tuviera tantas, y todas hirviendo. # without frost # player fe_happy # elias fe_happy # FadeToBG quay_dozens
-> looking

=== looking ===
{ teeth:
    Narrator: Luego Elias está delante de ti, con una tetera en cada mano y de espaldas al mar. No se ha vuelto ni una vez. Te das cuenta antes que él. # without ansel # with elias_soaked # player fe_shy # FadeToBG moment_kettles # elias fe_happy
    Player: Estás mirando para el otro lado. # fe_happy
    Elias_soaked: No. # fe_shy # player fe_happy
}
-> fetched

=== fetched ===
{ foot == 1:
    Elias_soaked: En medio hubo una luz azul. Dije: eso es madera de deriva. Ese trozo lo conozco. Cojea. # fe_happy # player fe_happy # FadeToBG quay_moored # with player elias_soaked ansel_oilskin
}
{ foot == 2:
    Ansel_oilskin: Hemos traído a alguien. Nos salió al encuentro, a la altura de los Dientes. # fe_shy # FadeToBG quay_moored # with player elias_soaked
    Narrator: Lo saca del impermeable. Es la vieja pata del piano. # player fe_surprised # ansel fe_happy # FadeToBG moment_old_foot # elias fe_reads
    Elias_soaked: No quiso dejarla allí. Dijo que habían tocado juntos. # fe_happy # player fe_happy # ansel fe_shy
}
{ home == 1:
    Narrator: Llevas tres cucharas en el bolsillo. Cuando subiste por leña, la mesa estaba puesta, y no pudiste dejarlas allí. # with elias_soaked ansel_oilskin # player holds spoon # FadeToBG quay_moored # with player elias_soaked ansel_oilskin # player fe_reads
    Narrator: Les das una a cada uno, y te quedas otra. # elias fe_reads # ansel fe_reads # FadeToBG moment_spoons
    Ansel_oilskin: Tres. # fe_shy # elias fe_surprised # player fe_happy
    Narrator: Las cuenta otra vez. Por una vez no parece que sea por el número. # ansel fe_reads
}
{ home == 2:
    Narrator: Llevas dos pares de calcetines en el abrigo. Los descolgaste de la estufa a la luz de la cuarta cerilla. Todavía están un poco tibios. # with elias_soaked ansel_oilskin # player fe_shy # FadeToBG moment_dry # elias fe_reads # ansel fe_reads
    Narrator: Así que se sientan en los escalones del muelle, delante de cuatrocientas personas, y se cambian de calcetines. A nadie se le ocurre apartar la vista. # player fe_happy # elias fe_happy # ansel fe_happy
}
-> paint

=== paint ===
CMD FadeToBG cafe_floor_night
CMD PlayMusic warm_evening
Narrator: No queda nada donde sentarse. Todo Saltmere está en el suelo, alrededor de un horno, en un café sin ventana. Nadie quiere irse a casa.
Narrator: Elias tiene una manta, y Ansel la otra mitad. Tienen la misma taza de té. Por lo visto, eso quedó resuelto allí fuera. # player fe_happy # FadeToBG moment_cup
Corvin_sleeves: ¿Y la luz? ¿Llegaron? # fe_neutral # without player
Elias: No. Remamos derechos hacia ella hasta que se apagó. No se acercaba. # fe_neutral # holds cup
Ansel: Es como la jubilación. # fe_neutral # elias fe_surprised
Narrator: Hay silencio. Luego Elias empieza a temblar. Vas a taparlo con la manta. Pero es risa. Nunca has visto reírse así a dos personas tan cansadas. # elias fe_happy # ansel fe_happy # FadeToBG moment_howls
Elias: Lleva diciendo cosas así desde los Dientes. # fe_happy # ansel fe_happy # corvin fe_surprised # holds cup
{ called:
- "elias":
    Ansel: Te oímos, ¿sabes? No se distinguía desde dónde. Pero gritabas «Elias», y a partir de ahí él remó bastante más derecho. # fe_happy # without corvin # elias fe_shy # elias holds cup # FadeToBG moment_cup # player fe_happy
    Narrator: Elias está leyendo el fondo de la taza. Tiene las orejas rojas. Puede que sea el fuego. # elias fe_reads
- "ansel":
    Elias: Te oímos gritar. Él se puso de pie en la barca. Y eso que se lo había dicho. # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: Era mi nombre. Me pareció que había que levantarse. # fe_neutral # elias fe_happy
- else:
    Elias: Alguien gritaba «sopa». # fe_happy # without corvin # player fe_shy # FadeToBG moment_cup
    Ansel: En mi vida me había emocionado tanto. # fe_neutral # elias fe_happy
}
Narrator: El fuego se asienta. El niño de alguien se ha dormido encima de Corvin. Él no mueve el brazo, y parece alarmado. # corvin fe_neutral # FadeToBG moment_asleep
Player: Así que ahí fuera no había nada. # fe_neutral # FadeToBG moment_rim
Narrator: No contestan. Se miran por encima del borde de la taza. Es Ansel quien primero aparta la vista. # elias fe_sad # elias holds cup # ansel fe_reads
Elias: Estaba la otra mitad del Constance. Está en un banco de arena. Solo la popa. Con la marea baja asoma un metro. # fe_neutral # player fe_sad # holds cup # aside # FadeToBG sea_stern
Elias: Quise ponerle la mano encima. Como se hace. # fe_shy # holds cup # FadeToBG moment_rim
CMD PlayMusic lantern_mystery
Narrator: Saca la mano derecha de la manta. La levanta hacia el fuego y le da la vuelta. # elias holds nothing # FadeToBG moment_palm # elias fe_reads # player fe_neutral
Narrator: La palma está blanca. # ansel fe_neutral
Ansel: Es el nombre. «Constance, Saltmere.» Lo han pintado. Todas las letras, con mucho esmero. # fe_neutral # player fe_surprised # elias fe_reads # aside # FadeToBG sea_name
Mira: Pero si lleva ahí veinte años. ¿Quién iba a pintar un...? # fe_surprised # without ansel # player fe_neutral # elias fe_reads # FadeToBG moment_palm
Elias: Es albayalde con aceite de linaza. En noviembre tarda una semana en secarse. # fe_neutral
Narrator: Se pone un dedo en la palma, y lo aparta. Deja marca. # player fe_surprised # mira fe_surprised # FadeToBG moment_mark # elias fe_reads
Elias: Todavía está fresca. # fe_surprised # instant_emotion # player fe_surprised # mira fe_surprised
-> END
