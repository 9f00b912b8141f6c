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
Narrator: La una de la mañana. En la mesa hay dos libros de cuentas que están de acuerdo, y alrededor, tres personas que no los entienden. # corvin fe_reads # player fe_reads # ansel fe_reads
Corvin: El dinero no sale de la nada. Lo he intentado. # fe_neutral
Ansel: Era oficinista. Los domingos comíamos cordero. Los lunes comíamos el mismo. No podía ganar para cuatro pensiones. # fe_neutral # player fe_happy
Player: ¿Y por las noches? ¿Cuando salía? # fe_neutral # ansel fe_shy
Narrator: Ansel mira su maleta. La mira como se mira a un perro del que te han dicho que no muerde. # ansel fe_shy # player fe_neutral # FadeToBG cottage_suitcase
Ansel: He traído el traje. Pensé que, si la encontraba, a lo mejor lo reconocía. # fe_shy # corvin fe_neutral # player fe_neutral # FadeToBG moment_signature
Narrator: Es un esmoquin. Es viejo, y lo han cepillado todas las semanas de su vida. Le brillan los codos. # FadeToBG moment_jacket
Player: Tiene los puños gastados. Por debajo. Los dos igual. # fe_reads # ansel fe_neutral
Ansel: De la mesa, supongo. De apoyar los brazos. Cenando. Con ella. # fe_shy # player fe_sad
Narrator: Corvin toma la manga. Entiende de puños. La acerca a la lámpara y apoya su propia muñeca en el borde de la mesa, como si fuera otra cosa.
Corvin: Esto no es de una mesa. Cenando no se gasta un puño. Habría que deslizarse. # fe_neutral # player fe_surprised # ansel fe_neutral
Narrator: Mueve las manos. A la izquierda, a la derecha. Sube, y vuelve a bajar. # FadeToBG moment_slides
Narrator: Nadie dice nada. El viento ha encontrado el ojo de la cerradura y sopla en él una sola nota. # FadeToBG cottage_keyhole
Ansel: No. Lo había dejado. Vendió nuestro piano. Me dijo que eso no daba dinero. # fe_angry # corvin fe_sad # FadeToBG moment_jacket # player fe_neutral
Narrator: Metes la mano en el bolsillo interior. Hay un papelito que ha pasado por la colada y por la plancha. # player fe_reads # FadeToBG moment_inside
Narrator: [i]«Hotel Continental. Pianista, comedor y bar. Martes, jueves, viernes y sábado, de ocho a una. Esmoquin propio.»[/i] # player fe_reads # ansel fe_reads
Player: Cuatro noches por semana. # fe_surprised # holds page # FadeToBG moment_private # ansel fe_neutral
Player: Cuatro familias. # fe_neutral # holds page # corvin fe_surprised # ansel fe_surprised
Narrator: Ansel se levanta. Va a la ventana, donde no hay nada que ver más que a sí mismo. # FadeToBG moment_night_pane
Ansel: Mi madre planchaba esa camisa. El cuello, dos veces. Pensaba que, si tenía que ir, al menos que fuera guapo. # fe_shy # player fe_sad
-> grey_tape

=== grey_tape ===
CMD PlayMusic cottage_clock
-> drawer

=== drawer ===
Narrator: En el fondo de la maleta hay una carpeta atada con cinta gris. «Privado», pone, con esa letra clara y tímida. # FadeToBG moment_folder
Ansel: Esa no la he abierto nunca. Pone «Privado». # fe_shy
Corvin: Señor Moon. Lleva seis años muerto. # fe_neutral
Ansel: Sí. Pero lo sigue poniendo. # fe_neutral
Narrator: Te la empuja por encima de la mesa, y mira la estufa. Así que eres tú quien tira del lazo. # player fe_reads # ansel fe_shy
Narrator: Llevas oyendo hablar de esta hoja desde el día en que llegaste. Es más fina de lo que pensabas. # player fe_reads # FadeToBG moment_private
CMD ShowItem paper_two
Narrator: [i]«Yo, Hester Pell, farera, me quedé dormida la noche del 9, y la luz se apagó.»[/i] # player fe_reads # FadeToBG moment_private
Narrator: Ha puesto un punto después de la firma. En las tarjetas de cumpleaños nunca lo ponía. # player fe_shy
Player: Es el original. ¿Por qué no lo tiene el seguro? # fe_angry # holds page # ansel fe_reads
Ansel: Debería tenerlo. Él tendría que haberlo entregado. ¿Hay algo detrás? # fe_neutral
Narrator: Una copia en papel carbón, con un cisne. [i]«Vapor Constance. Lamentamos comunicarle que la prima no se abonó. La póliza nunca entró en vigor.»[/i] # player fe_surprised # ansel fe_surprised # FadeToBG cottage_carbon
Corvin: Mi padre. # fe_shy # player fe_surprised # FadeToBG moment_private
Narrator: Lo dice casi con ligereza. Se ha agarrado al borde de la mesa.
Corvin: Ahorraba en todo. En los pernos. En el bote salvavidas. Yo creía que al menos en la póliza habría puesto el límite. # fe_shy # player fe_neutral # ansel fe_surprised
Player: O sea que el barco no estaba asegurado. Y su padre lo descubrió... # fe_neutral # holds page
Ansel: Cuando ella ya había firmado. Mire la fecha. Volvió con el papel en el bolsillo, para traerles su dinero. Y no había dinero. # fe_reads # holds page # player fe_surprised # corvin fe_reads
Narrator: Puedes verlo. Está sentado en el ferri, bajo la lluvia, un hombre tímido con sombrero. Les ha dicho a cuatro viudas que no pasarán apuros. # FadeToBG moment_passenger
Narrator: A cambio ha dejado que una mujer entregue su nombre, y a su hija, y a una niña de ocho años con un conejo.
Ansel: Podría haberles escrito. Una carta. «Lamentamos comunicarle.» Tenemos un impreso. # fe_angry # FadeToBG moment_private # player fe_neutral
Player: Pero entonces todo habría sido para nada. # fe_neutral # ansel fe_reads
Ansel: Sí. # fe_sad # player fe_shy
Narrator: Se pone el esmoquin sobre el brazo. Alisa la manga, una vez, dos veces. # FadeToBG moment_strokes
Ansel: Así que fue y se aprendió «Lilas a las nueve», en todos los tonos. # fe_shy # player fe_sad
Narrator: Detrás de ti hay corriente. Ya vas conociendo esa corriente. # ansel fe_surprised
Narrator: La puerta está abierta. No hay nadie. En el umbral queda media manzana. # ansel fe_surprised # corvin fe_surprised # aside # FadeToBG cottage_threshold
-> step

=== step ===
CMD FadeToBG lighthouse_rain_step
CMD PlayMusic harbor_rain
Narrator: La encuentras en el escalón de la torre cuando amanece. No está comiendo nada. # aside
Tilda: Lo oí. Tengo que dejar de escuchar detrás de las puertas. Se me ha pegado de la torre. # fe_reads # FadeToBG moment_found # player fe_neutral
Player: Ven adentro, Tilda. Estás empapada. # fe_neutral # tilda fe_reads
Tilda: No había dinero. O sea que ella no tenía por qué firmar. O sea que yo no tenía por qué pedírselo. # fe_neutral # player fe_sad
Narrator: La lluvia le corre por la cara, y ella la deja. Tiene las manos en el regazo, sin nada que pelar.
Tilda: Le quité a una mujer la vida entera, por un impreso. Y acabó en un cajón. # fe_sad # player fe_sad
Tilda: Di algo. Tú has estudiado. # fe_angry # player fe_surprised
* [FREE c7_words «Pagó porque ella había firmado.»]
    Player: Pagó porque ella había firmado. Vio lo que le había costado. Después de eso no podía irse a casa y escribir «Lamentamos». # fe_neutral # tilda fe_reads
    Player: Si hubiera dicho que no, él lo habría sentido mucho y se habría ido a cenar. Y Mira no habría tenido horno. # fe_neutral # tilda fe_sad
    Tilda: Te lo estás inventando para ser buena. # fe_angry # player fe_shy
    Player: Yo no soy buena. Pregúntale a cualquiera. Robé una bicicleta. # fe_neutral # tilda fe_reads
    Narrator: Lo piensa a fondo, despacio, como quien muerde una moneda. # tilda fe_reads # player fe_shy
* [FREE c7_sit Sentarte a su lado]
    ~ sat_with_tilda = 1
    Narrator: No se te ocurre nada. Así que te sientas. El escalón está frío, y tiene un hueco gastado, y al lado del hueco hay otro. # FadeToBG moment_beside # tilda fe_reads # player fe_shy
    Narrator: Estás sentada en el de tu abuela. Te queda bien. # player fe_shy
    Narrator: Te quedas lo que se tarda en mojarse hasta los codos. Tu rodilla toca la suya. Es una rodilla muy pequeña.
    Tilda: Ella hizo eso. Cuando murió mi hermana. Estuvo ahí sentada de lunes a jueves. # fe_shy # player fe_neutral
- Tilda: ¿Tú crees que ella lo sabía? ¿Hester? Lo del pianista. # fe_neutral # player fe_shy
Player: Pintó una taza para su hijo. # fe_shy # tilda fe_surprised
Narrator: Tilda levanta la vista hacia la lámpara. De día está apagada. No es más que un montón de cristal con el tiempo dentro. # FadeToBG lighthouse_rain_foot # aside
Tilda: Recibió una carta, en septiembre. La leyó tres veces, y luego se fue a pintar una taza. Le pregunté qué decía. # fe_neutral # player fe_surprised # FadeToBG moment_beside
Player: ¿Y qué dijo? # fe_neutral
Tilda: «El tiempo.» # fe_angry # player fe_happy
Tilda: Se había enterado de que todo fue para nada. Y me dejó aquí sentada sin saberlo. La muy [i]bruja.[/i] # fe_angry # player fe_neutral
CMD FadeToBG moment_step
Narrator: Y entonces Tilda se ríe. Suena como una verja. Dura mucho. Al final ya no es risa, y la sujetas por el impermeable hasta que pasa.
CMD FadeToBG lighthouse_rain
Tilda: Bueno. Es miércoles. Hay que limpiar el cristal. # fe_neutral # with player # player fe_shy
-> saucer

=== saucer ===
{ apple:
    Narrator: En el alféizar de la casa hay un platillo. Tilda ya ha pasado de largo cuando se detiene. # tilda fe_surprised
    { apple == 1:
        Narrator: Desde la guerra tenía el borde mellado. Ahora hay ahí un trocito de cedro, tan bien encajado que solo se encuentra con la uña. # tilda fe_surprised # player fe_surprised # aside # FadeToBG cottage_saucer
    - else:
        Narrator: Le han sacado brillo. Encima hay un huevo, en una servilleta que alguien ha doblado en forma de cisne. Es un cisne algo preocupado. # tilda fe_shy # player fe_happy # aside # FadeToBG cottage_swan
    }
    Tilda: Ahora ya no puedo echarle las pepitas. Ahora es un platillo [i]bueno[/i]. # fe_angry # player fe_happy # FadeToBG lighthouse_rain # with player
}
-> carry

=== carry ===
CMD FadeToBG boathouse_piano
CMD PlayMusic boathouse_plane
Narrator: A mediodía lo sabe todo el mundo. Tú no se lo has dicho a nadie. En Saltmere, las noticias brotan del suelo. # with player # player fe_neutral
Narrator: El astillero no tiene puertas. El piano se muda a casa de los Lisle, donde hay salón de baile y ningún mueble que pueda ponerse celoso. # aside
Narrator: Cuando Ansel entra a ayudar, se hace el silencio. Los primos Haddad bajan su lado. Uno se quita la gorra. # with ansel # ansel fe_shy # player fe_neutral
Ansel: No, por favor. Yo también acabo de enterarme. # fe_neutral
Narrator: Elias rodea el piano. Se limpia las manos en el pantalón, por un lado y por el otro; luego se las mira, y se las vuelve a limpiar. # with elias # elias fe_reads
Elias: Mi madre tenía reuma. Ya no podía con las redes. Aquel invierno habríamos perdido la casa. # fe_neutral # ansel fe_sad # player fe_neutral
Ansel: No tiene por qué... # fe_shy
Elias: Pude quedarme con el cobertizo. Tenía diez años. Todo lo que sé lo aprendí en ese cobertizo. # fe_neutral # ansel fe_shy # player fe_neutral
Elias: El lunes dije una cosa de sus manos. # fe_shy # ansel fe_surprised # player fe_neutral
CMD FadeToBG moment_clasp
Narrator: Le tiende la suya. Ansel le da la suya, con cuidado, como si fuera de otro. No se las estrechan. Solo aguantan, como quien prueba una cuerda. # elias fe_reads # ansel fe_reads
CMD FadeToBG moment_trust
Elias: Tuvo que ser un buen hombre. # fe_neutral # player fe_shy # ansel fe_reads
Ansel: Yo siempre creí que no le gustaba mucho estar en casa. # fe_shy # elias fe_neutral
Narrator: Elias asiente. Va a su banco y vuelve con una cosa pequeña de nogal. Es una pata para el piano. La ha torneado igual que las otras. # with player ansel elias # elias fe_reads # FadeToBG moment_walnut
Elias: Cojea. Pensé que, si va a tocarlo, tiene que estar derecho. # fe_shy # ansel fe_surprised # player fe_happy
Narrator: Lo levantan cuatro hombres. Ansel es el quinto. Suben la cuesta bajo la lluvia, muy despacio, con un piano en medio, y hablan de sus madres. # FadeToBG moment_uphill
-> driftwood

=== driftwood ===
Narrator: Eres la última en salir. En el suelo está la pata vieja, la de madera de deriva. # FadeToBG boathouse_open # with player # player fe_reads
Narrator: Ha sostenido un piano durante una boda y un temporal, y nadie le ha dado las gracias. # FadeToBG moment_driftwood # player fe_shy
* [FREE c7_foot Guardártela en el abrigo]
    ~ foot = 1
    Narrator: Está salada, y pesa más de lo que parece. Te va golpeando la cadera toda la cuesta, como si quisiera saber adónde van. # player fe_happy # FadeToBG moment_hip
* [FREE c7_sea Devolvérsela al mar]
    ~ foot = 2
    Narrator: La tiras desde la rampa, tan lejos como puedes. Se hunde, sale y da una vuelta para ver quién ha sido. Luego pone rumbo a los Dientes. # FadeToBG boathouse_open # with player # player fe_happy
- -> resting

=== resting ===
{ organ:
    CMD FadeToBG harbor_rain
    CMD PlayMusic harbor_rain
    Narrator: En la esquina del muelle lo bajan para respirar. Ansel viene a tu lado, soplándose los dedos. # with player ansel # ansel fe_neutral # player fe_shy
    Ansel: Esta mañana he vuelto a la iglesia a medirlo. Del órgano al fuelle. # fe_neutral # player fe_surprised
    Player: ¿Y? # fe_happy
    Ansel: Cuatro pasos. Yo habría dicho uno. # fe_shy # player fe_happy
}
-> house

=== house ===
CMD FadeToBG lisle_wallpaper
CMD PlayMusic lisle_waltz
Narrator: En casa de los Lisle hay fuego en una sola habitación. En las otras, el papel te enseña dónde estaban los cuadros. Corvin hace de guía.
Corvin: Salón de baile. Aforo, doscientas personas. Asistencia actual, un ratón. # fe_happy # player fe_happy # FadeToBG ballroom_piano # with player
Corvin: Detrás de esa puerta está el despacho de mi padre. Llevo seis años sin entrar. Pensaba que tal vez seguiría sumando. # fe_shy # player fe_neutral
Player: ¿Busca la póliza? # fe_neutral
Corvin: Busco un motivo. Me conformaría con uno pequeño. # fe_neutral # player fe_neutral
Narrator: Del piso de arriba llega el sonido de un bastón en el suelo. Tres golpes. # player fe_surprised # corvin fe_surprised
Corvin: Es mi madre. Ha oído entrar un piano. Quiere saber quién se ha muerto. # fe_happy # player fe_happy
Narrator: En el salón, Ansel ha abierto la tapa. Se ha puesto el esmoquin. Parece un niño al que han mandado bajar a dar las buenas noches. # with ansel_jacket # ansel fe_shy # player fe_happy
Ansel_jacket: Quería saber cómo era. De ocho a una. # fe_shy # player fe_happy
* [FREE c7_study Abrir el despacho con Corvin]
    -> study
* [PRICE_TIER 2 ID c7_ball «Entonces le hará falta público.»]
    ~ continental = 1
    ~ ansel += 2
    -> ball

=== study ===
Player: Entro con usted. Entre dos se suma más deprisa. # fe_neutral
CMD FadeToBG lisle_study
Narrator: La puerta se resiste, y cede. Huele a puros que se apagaron antes de que tú supieras leer.
Narrator: Hay un escritorio como un ferri. Hay también un retrato, de un hombre que está mirando cuánto cobra quien lo pinta.
Corvin: Buenas noches, padre. # fe_neutral # player fe_neutral
Narrator: Registra los cajones de abajo arriba, como un ladrón, o como un hijo. Facturas. Facturas. Un barco dibujado por un niño, con cera roja. # FadeToBG moment_tonnage # corvin fe_reads
Corvin: Se lo regalé yo. Tenía siete años. Mire, me corrigió el tonelaje. # fe_happy # player fe_happy
Player: Pero lo guardó. # fe_shy # corvin fe_neutral
Corvin: Lo guardaba todo. No es lo mismo. ¿O sí? # fe_angry # player fe_sad
Narrator: En el último cajón hay un fajo de cartas de la Mutua, con cisnes. Son avisos de pago. No abrió ni una. # player fe_reads # FadeToBG moment_drawer # corvin fe_reads
Narrator: Esperabas encontrar a un malvado. Habrías sabido qué decirle. Solo hay un hombre al que no le gustaba abrir cartas. # player fe_shy
Corvin: No hay motivo. Casi esperaba que hubiera sido malo. Con eso habría podido hacer algo. # fe_shy # player fe_neutral
CMD PlayMusic lilacs_at_nine
Narrator: A través de la pared oyes el piano. Alguien toca «Lilas a las nueve», despacio, y le salen bien todas las notas. # corvin fe_surprised # player fe_neutral
Narrator: Luego viene otra melodía, más lenta. Sube, mira alrededor y se para a medio paso. Arriba, el bastón golpea el suelo. Ocho veces. # player fe_surprised # corvin fe_reads
Corvin: Dice mi madre que se ha dejado algo. # fe_neutral # player fe_happy
Narrator: Corvin le da la vuelta al retrato. Detrás hay un precio. Lo lee, y levanta una ceja. # corvin fe_surprised # FadeToBG moment_price
Corvin: Serían siete sacos de carbón. # fe_happy # FadeToBG moment_price # with player
-> watch

=== ball ===
Player: Comedor y bar. Eso no se le puede tocar a un ratón. # fe_happy
Corvin: Señorita Pell. En esta casa no ha habido un baile desde que yo tenía nueve años. # fe_surprised # ansel fe_surprised # player fe_happy
Player: Entonces sabrá dónde están las velas. # fe_happy # ansel fe_happy
Narrator: Te mira. Mira el salón. Despacio, como quien vuelve a meterse en un río, saca una servilleta del bolsillo y se la pone en el brazo. # corvin fe_happy
CMD OpenCloset ball of4_gala ball_outfit
CMD PlayMusic lilacs_at_nine
CMD FadeToBG ballroom_guests
{ ball_outfit == "of4_gala" or ball_outfit == "of6_lantern":
    Corvin: La señora tiene reserva. La señora tiene reserva desde hace veinte años. # fe_happy # with player # player fe_happy
- else:
    Corvin: La señora viene directa de su yate. En el Continental estamos acostumbrados. # fe_happy # with player # player fe_happy
}
Narrator: A las seis hay sesenta personas en el salón. Han traído cada cual su silla. Han entendido enseguida de qué va, sin que nadie lo explicara. # aside
Narrator: Mira es condesa. Lleva el gato al cuello. El carnicero es dos caballeros suizos. Tilda es la detective del hotel, y pela una naranja bajo el abrigo. # with mira tilda # mira fe_happy # tilda holds orange # alone
Mira: ¡Garçon! ¡Hay una corriente de aire en mi sopa! # fe_happy
Corvin: Es à la carte, condesa. # fe_happy
Narrator: No hay sopa. Hay agua caliente, a la que han enseñado una cebolla. Él la sirve por la izquierda.
Narrator: Y nadie escucha al pianista. Es como se hace. Hablan, y ríen, y tintinean las cucharas, y él toca por debajo de todo, como una alfombra. # aside
Narrator: Eres la única que lo mira. A las siete tiene los hombros de su padre. A las ocho ha dejado de mirar las teclas. # player fe_shy # FadeToBG moment_pianist
Ansel_concert: Podía verlas. Desde aquí se ven todas las mesas. Todas las familias. Ellos creen que uno es un mueble. # fe_neutral # player fe_shy
Player: ¿Está triste? # fe_neutral # ansel fe_reads
Ansel_concert: Yo creía que él estaba por ahí, siendo feliz sin nosotros. Y lo era. Un poco. Cuánto me alegro. # fe_happy # player fe_shy
Narrator: Hacia las nueve empieza la lenta, la que su padre tarareaba al afeitarse. Sube, y mira alrededor. Él levanta las manos. # ansel fe_reads
Player: ¿Por qué se para ahí? # fe_neutral
Ansel_concert: Es ella la que se para. Él siempre había llegado a la barbilla. # fe_shy
CMD PlayMusic lilacs_answered
Narrator: Hay silencio. Y en lo alto de la escalera, a oscuras, alguien tararea el resto. # ansel fe_surprised # player fe_surprised
Narrator: Es una voz vieja, y no muy firme. Baja ocho notas, como quien baja con un vestido largo, y ya está en casa. # ansel fe_shy # player fe_happy
Corvin: ¿Madre? # fe_surprised # alone # FadeToBG ballroom_concert
Lisle: Siempre la tocaban al final. En el Continental. Quiere decir que te vayas a la cama. # fe_shy # corvin fe_surprised
Narrator: Ansel toca las ocho notas. Las toca otra vez. A la tercera, Mira se echa a llorar, con gato y todo, y los dos caballeros suizos se toman de la mano. # FadeToBG moment_pianist # ansel fe_shy
Narrator: Cuando se apagan las velas, él sigue ahí. Te sientas a su lado, por donde deja el hueco. # FadeToBG moment_bench # player fe_neutral # ansel fe_reads
Ansel_concert: La tarareaba todas las mañanas. Nos estaba diciendo que había acabado de trabajar. # fe_shy # player fe_neutral
Narrator: Apoya la cabeza en tu hombro. El esmoquin huele a cigarrillos de otros, muy débilmente, y a almidón.
-> watch

=== watch ===
CMD FadeToBG lantern_sixty
CMD PlayMusic lantern_room
Narrator: Arriba, en la torre, hay luz en la escalera. Elias te ha dejado un farol en el escalón sesenta, con un papelito debajo que dice «60». # aside # FadeToBG lantern_sixty
Narrator: Está de pie ante el cristal. La cruz a lápiz tiene compañía. Ya son cinco, en fila, tan juntas que se tocan. # FadeToBG moment_glass
Elias: No se mueve. Ni un palmo. Con este tiempo, una barca iría a la deriva. # fe_neutral # player fe_neutral
Player: Entonces no es una barca. # fe_neutral
Elias: Norrey tampoco es. No es nada. Solo es puntual. # fe_happy
Narrator: Está de buen humor. Al principio no se nota, porque lo lleva por dentro. Silba entre dientes algo que tiene lilas. # elias fe_happy # player fe_happy
Elias: Dice Jonah que mañana para el viento. Una noche. Luego vuelve por el otro lado. # fe_neutral # player fe_neutral # FadeToBG moment_whole_back
Player: ¿Y? # fe_neutral
Elias: La barca verde está seca. # fe_neutral # player fe_surprised
* [FREE c7_dont «No.»]
    Player: No. # fe_angry # elias fe_shy
    Elias: No he dicho nada. # fe_neutral # player fe_angry
    Player: Lo has dicho con toda la espalda. # fe_sad # elias fe_shy
* [FREE c7_ask «¿Qué le dirías?»]
    Player: Si llegaras. ¿Qué le dirías? # fe_neutral # elias fe_reads
    Narrator: Eso lo tiene pensado. Se nota, porque contesta enseguida. # elias fe_shy
    Elias: «Estamos en casa.» # fe_shy # player fe_sad
- Narrator: Echa el aliento en el cristal y lo limpia con la manga. Por el hueco limpio mira la casa, donde alguien acaba de encender tu estufa. # elias fe_shy # FadeToBG moment_wiped # player fe_neutral
Elias: Se le habrá olvidado abrir el tiro. Mañana se lo enseño. # fe_happy # player fe_happy
Elias: Me cae bien. Es un fastidio. # fe_shy # player fe_happy
-> kettle

=== kettle ===
CMD FadeToBG cottage_gale_tea
CMD PlayMusic cottage_clock
Narrator: Entras pasadas las once. { saved_coal: La lámpara está en su hora oscura. Encuentras la puerta por el olor a humo. Se le olvidó abrir el tiro. | La lámpara arde sobre el tejado y se come sus cuarenta casas. } # with player ansel_jacket # player fe_neutral
Narrator: A los dos se les ha pasado el cansancio. Pones la tetera. Él deja la libreta negra en la mesa, y la mira con algo parecido al cariño. # with player ansel_jacket # ansel fe_reads
CMD ShowItem black_notebook
Ansel_jacket: Ahora quisiera leerla desde el principio. Siempre me daba un poco de miedo encontrármelo ahí. # fe_shy # holds diary # player fe_neutral # FadeToBG moment_week
Player: Las primeras páginas estaban pegadas, ¿no? # fe_neutral # ansel fe_shy
Ansel_jacket: Sí. Solo hay una semana cualquiera. De antes de venir aquí. Pero me gustaría tener esa semana cualquiera. # fe_shy # player fe_happy # holds diary
* [FREE c7_steam Ponerla al vapor]
    Narrator: La pones al vapor, como hace Tilda con las cartas ajenas. Te ha enseñado ella. No hay que parar la mano, ni ser avariciosa. # aside # FadeToBG moment_steam
* [FREE c7_knife Darle el cuchillo más fino de la abuela]
    Narrator: Desliza la hoja entre las páginas como si ahí dentro durmiera alguien. Contiene el aliento. Se le da bien. # ansel holds diary # ansel fe_reads
- Narrator: Se levanta una esquina. Luego se suelta una página entera, con un sonido de beso. # ansel fe_surprised # player fe_happy # FadeToBG moment_week
Narrator: La tinta se ha corrido un poco. Pero Henry Moon tenía la letra clara. Apretaba mucho en los números. # ansel fe_reads # player fe_neutral # FadeToBG cottage_figures
Ansel_jacket: «Lunes. Lluvia. Suelas nuevas, 4,50.» Es él. Es él de pies a cabeza. # fe_happy # player fe_happy # holds diary # FadeToBG moment_week
Ansel_jacket: «Martes. A. practica hasta las nueve. Ya le sale la parte lenta.» ¡Ese soy yo! Tenía nueve años. Era el Schumann. # fe_happy # holds diary # player fe_surprised
Narrator: Nunca lo habías visto así. Lee con el dedo, y toda su cara tiene nueve años.
Ansel_jacket: Ese viernes di mi primer concierto de verdad. En el ayuntamiento. Estaba seguro de que llegaría tarde. Siempre lo mandaban a ver algún barco. # fe_happy # holds diary # player fe_happy
Narrator: Algo se enfría en la habitación. Todavía no sabes qué es. Miras la estufa. # ansel fe_happy # player fe_neutral # FadeToBG moment_ships
Player: ¿A ver barcos? Creía que él llevaba los papeles. # fe_neutral
Ansel_jacket: Eso fue después. Antes era inspector. Se metía por dentro con un martillo. Les daba el visto bueno, o no. # fe_neutral # holds diary # player fe_sad
Narrator: Pasa la página. La siguiente está muy limpia. Parece escrita hoy. # ansel fe_reads # player fe_reads
Narrator: La lees del revés, desde el otro lado de la mesa. Eres un poco más rápida que él. # player fe_surprised
Player: Ansel. Mejor mañana. # fe_sad # ansel fe_happy
Ansel_jacket: Solo es el viernes. Son solo tres líneas más. # fe_happy # player fe_sad # holds diary
CMD PlayMusic lantern_mystery
Ansel_jacket: «Viernes. Vapor de Saltmere, segunda inspección. Casco en buen estado.» # fe_reads # holds diary # FadeToBG moment_friday
Narrator: Su dedo sigue. Ya está en la línea siguiente. Lo ves llegar antes que él. # ansel fe_reads # player fe_surprised
Ansel_jacket: «Once minutos. No levanté las tablas.» # fe_surprised # instant_emotion # player fe_sad # holds diary
Narrator: La tetera se ha quedado sin agua. Cruje. Ninguno de los dos se levanta. # FadeToBG moment_hob
Ansel_jacket: «Alcancé el barco de las cuatro. Concierto de A. a las siete.» # fe_reads # holds diary # FadeToBG moment_friday # player fe_sad
Narrator: Cierra la libreta. La deja derecha, al borde de la mesa. Pone encima las dos manos, como se sujeta una tapa. # ansel holds nothing # FadeToBG moment_lid
Ansel_jacket: Estaba allí. Lo vi entrar, en la parte lenta. Venía sin aliento. Me puse tan contento. # fe_shy # player fe_sad
Narrator: Fuera pasa el haz, o no pasa. No te habrías dado cuenta.
Ansel_jacket: Aquella noche toqué muy bien. # fe_sad
-> END
