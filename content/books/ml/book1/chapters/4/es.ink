// Mooring Lights, chapter 4: Something to Get Up For

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR caught_rope = 0
VAR ending = "read"
VAR kissed = 0
VAR keepsake = "photograph"
VAR ansel = 0           // how warm things are between her and the stranger
VAR danced = "elias"    // with whom she spent the wedding: elias, ansel or frost
VAR wedding_outfit = "of2_knit"
VAR rabbit = 0       // she met the purser by the stone, and got her rabbit back

-> dawn

=== dawn ===
CMD FadeToBG lantern_dawn
CMD PlayMusic lantern_room
Narrator: Al amanecer has puesto la tetera cinco veces, y nadie ha venido a tomarse el té. # FadeToBG moment_cross # elias fe_neutral
Narrator: La luz del mar paró a las diez y no volvió. Elias no se ha sentado desde entonces.
Narrator: Ha dibujado una cruz a lápiz en el cristal, en el sitio donde estaba. # aside # FadeToBG lantern_cross
Player: ¿Qué hay ahí? En esa línea. # fe_neutral # FadeToBG moment_cross
Elias_coat: Agua. # fe_neutral
Player: ¿Y detrás del agua? # fe_neutral
Elias_coat: Norrey. Llevo toda la vida mirándola. Son catorce millas. No hay farol que alcance catorce millas. # fe_angry # player fe_surprised
{ kissed:
    Narrator: Anoche lo besaste, y luego el mar dijo algo. Los dos se cuidan mucho de no mencionar ninguna de las dos cosas. # player fe_shy # elias fe_shy
- else:
    Narrator: Todavía lleva tu bufanda al cuello. Ninguno de los dos piensa sacar el tema. # player fe_shy # elias fe_shy
}
Player: Puede ser cualquiera, Elias. Alguien que encontró una señal antigua en un libro. # fe_neutral
Elias_coat: No está en ningún libro. # fe_angry # player fe_sad
Narrator: Ya lo sabes. Estabas delante cuando lo dijo Jonah. Solo querías ver si servía de algo.
Elias_coat: No se lo digas a los demás. Hoy no. Hoy tienen boda. # fe_neutral
Player: ¿Y esta noche? # fe_neutral
Elias_coat: Esta noche la cuento. Si es igual, pensaré algo. Hasta entonces no pienso pensar nada. # fe_angry # player fe_sad
Tilda_wedding: Han dejado que se apague la estufa. # fe_angry # player fe_surprised # elias fe_surprised # FadeToBG lantern_dawn # with player elias_coat
Narrator: Ha subido por la escalera con su abrigo bueno y un membrillo. Los mira a los dos. Mira el cristal. # player fe_shy # elias fe_shy
Narrator: Luego se saca un trapo del bolsillo y limpia el cristal, entero, de izquierda a derecha. # aside # FadeToBG moment_cleans
Narrator: Cuando termina, el mar está tan claro que podrían contarse las olas. La cruz sigue ahí. La ha rodeado con el trapo. # aside # FadeToBG lantern_cross
Tilda_wedding: Hay que mover un piano. Me han dicho que aquí hay alguien que carga. # fe_neutral # player fe_happy # elias fe_neutral # FadeToBG lantern_dawn # with player elias_coat
-> way_down

=== way_down ===
Narrator: Al puerto se baja por dos sitios. Tilda y Elias van por las escaleras. Son más cortas, y en ellas no se puede hablar. El camino da la vuelta por la piedra.
* [FREE c4_steps Ir con ellos]
    Narrator: A medio camino, Tilda corta el membrillo. Un tercio para cada uno. # FadeToBG moment_quince # with player elias_coat tilda_wedding # tilda fe_reads
    Narrator: Es como morder el poste de una verja. Durante diez minutos nadie tiene que decir nada. # player fe_surprised # FadeToBG lighthouse_day # with player elias_coat tilda_wedding # elias fe_angry
    Tilda_wedding: Para eso sirve. # fe_happy
* [FREE c4_road Ir por el camino, sola]
    -> at_the_stone
- -> boathouse

=== at_the_stone ===
CMD PlayMusic hush
-> groom

=== groom ===
CMD FadeToBG cape_road_dusk
~ rabbit = 1
Narrator: Alguien ha llegado antes. Junto a la piedra hay un hombre de uniforme, con un petate al lado. # with player purser # purser holds list # player fe_surprised # purser fe_neutral
Narrator: Aún no ha clareado del todo. Lee en voz alta, de una lista. # purser fe_reads
Purser: Frost, William, uno, de ida. Frost, Peter, uno, de ida. Para el sábado. # fe_sad # holds list
Narrator: Es el sobrecargo. Se casa dentro de unas horas. Pone el dedo debajo de la línea antes de volverse. # purser fe_reads
Purser: Les estoy pidiendo la mano de su madre. Hay que pedírsela a la familia. No hay más familia. # fe_shy # player fe_shy # FadeToBG moment_asks
Player: ¿Y qué dicen? # fe_neutral
Purser: Se lo están pensando. Por las mañanas nunca fueron muy rápidos. # fe_neutral
Narrator: Así que esperas con él. Abajo, en el puerto, a alguien se le cae una bandeja, y detrás sube la cuesta la voz de Mira.
Narrator: Una de las rosas de madera se ha soltado. El viento la hace rodar por la hierba. Se para en la punta de su zapato. # player fe_surprised # purser fe_surprised # aside # FadeToBG cape_road_toe
Purser: Yo eso lo tomo por un sí. # fe_happy # player fe_happy # FadeToBG moment_asks
Player: Tómelo antes de que cambien de opinión. # fe_happy
Narrator: Devuelve la rosa con las demás. Luego se queda ahí abajo, con una rodilla en tierra, y desata el petate. # FadeToBG cape_road_dusk # purser fe_reads
Purser: Hoy me mudo a su casa. He vaciado el camarote. Había una cosa que no es mía. # fe_neutral # with player
Narrator: Entre una hamaca y un sextante se asoma alguien. Es gris y tiene una oreja. # player fe_surprised # FadeToBG moment_called_for
Narrator: Lleva al cuello una etiqueta de equipaje: [i]«Conejo. Pasarán a recogerlo.»[/i] # purser holds rabbit # player fe_neutral
Player: Pero si iba en la maleta. Lo metí yo. # fe_surprised
Purser: Lo sacó usted para que viera la luz. Cuando amarramos, seguía sentado en la popa. # fe_shy # holds rabbit # player fe_sad
Purser: Le escribí a su madre. La carta volvió sin abrir. Así que le he quitado el polvo todos los viernes. # fe_neutral # holds rabbit
Player: ¿Veinte años? # fe_shy
Purser: Por si acaso. # fe_neutral # holds rabbit # player fe_shy
Narrator: Te lo aprietas contra la cara. Huele a aceite de motor y a sopa. Antes era mucho más grande. # player holds rabbit # purser holds nothing # player fe_shy # FadeToBG moment_rabbit
Narrator: Cuando vuelves a ver algo, el sobrecargo te tiende la lista y el lápiz mojado. Mira el mar, por encima de tu hombro. # purser holds list # FadeToBG cape_road_dusk # with player purser
Purser: Tiene que firmarme el recibí. # fe_neutral # holds list
Narrator: Así que firmas por un conejo. Luego le enderezas la corbata al sobrecargo, y él se queda muy quieto, como alguien a quien están pesando. # player fe_happy # purser fe_shy
-> boathouse

=== boathouse ===
CMD FadeToBG boathouse_laid
CMD PlayMusic harbor_theme
Narrator: A las diez, el astillero tiene farolillos de papel, sesenta sillas y olor a cebolla. La barca a medio hacer lleva mantel. # aside # FadeToBG boathouse_cloth
Mira: ¡A la izquierda! ¡A la izquierda! ¡Ese es el pastel! ¡La [i]otra[/i] izquierda! # fe_angry # with player # player fe_surprised # FadeToBG boathouse_laid
Narrator: Elias y tres primos Haddad están metiendo el piano. Pasa junto a ti a la altura de la barbilla, tarareando. # aside # FadeToBG moment_humming
{ ending:
- "lamp":
    Narrator: Gente que no conoces te saluda por encima de montones de sillas. «Cuidado con el sesenta», dicen. Es una especie de buenos días. # player fe_happy # FadeToBG boathouse_laid
- "shared":
    Narrator: Gente que no conoces te saluda por encima de montones de sillas. La tía de alguien te endereza el cuello y no espera a que le des las gracias. # player fe_happy # FadeToBG boathouse_laid
- else:
    Narrator: «Bonita noche la de ayer», te dicen por encima de montones de sillas. «Algo de viento.» Guiñan el ojo con tanta fuerza que tiene que doler. # player fe_happy # FadeToBG boathouse_laid
}
Player: ¿Qué puedo hacer? # fe_happy # FadeToBG moment_busy
Mira: Puedes no ponerte eso. # fe_happy
Player: Tengo tres cosas, Mira. Dos son de la abuela. # fe_shy
Mira: He mandado bajar el baúl de tu abuela, y he metido dentro cosas que no eran suyas. Detrás de la vela. ¡Corre! # fe_happy # player fe_happy
CMD OpenCloset wedding of2_knit wedding_outfit
{ wedding_outfit == "of5_oilskin":
    Mira: Eso es un impermeable. # fe_surprised # player fe_shy
    Player: Es una boda con un párroco que se cae dentro de las cosas. # fe_happy
    Mira: ...Guárdame sitio detrás de ti. # fe_happy
- else:
    Mira: Date la vuelta. Ahora quédate así, y no comas nada que lleve remolacha. # fe_happy # player fe_happy
}
CMD OpenHairCloset wedding {haircut}
Corvin_wedding: Señorita Pell. Segunda mesa, entre una corriente de aire y la hermana del sobrecargo. He procurado ser justo con todos. # fe_neutral # holds list # player fe_surprised # FadeToBG moment_seats
Narrator: Corvin Lisle tiene una lista. La ha hecho él mismo, con regla, y la disfruta más de lo que querría que se le notara. # player fe_happy # corvin fe_happy
Player: ¿Le han dejado repartir los asientos? # fe_happy
Corvin_wedding: Me lo pidió la señora Frost. Le dije que quizá a la gente no le gustara que yo le dijera dónde sentarse. # fe_neutral # holds list
Corvin_wedding: Dijo que un Lisle lleva ochenta años diciéndoselo, y que esta vez al menos habría sopa. # fe_shy # holds list # player fe_happy
Player: ¿Dónde se sienta usted? # fe_happy
Narrator: Repasa la lista, por delante y por detrás. Se le ha olvidado ponerse. # corvin fe_reads # player fe_surprised
Mira: Va a mi lado. Que sujete la salsa. # fe_neutral # corvin fe_shy # player fe_happy # FadeToBG boathouse_laid # with player corvin_wedding
Jonah_wedding: ¡El barco de mediodía ha pasado la boya! ¡Tengo al capitán, cuatro cajas de cebollas y un pasajero, varón! # fe_happy # FadeToBG boathouse_laid # with player mira
Mira: Ese es mi pianista. Vamos, antes de que vea el tiempo que hace y se vuelva. # fe_happy # player fe_happy
-> passenger

=== passenger ===
CMD FadeToBG harbor_arrival
CMD PlayMusic harbor_rain
Narrator: El mar es del color de la pizarra, con una marejada que ayer no estaba. El ferri entra de lado y avergonzado.
Narrator: Baja un hombre. Tiene un abrigo gris, una maleta y una cara que la travesía ha desteñido como una camisa. # with ansel # ansel fe_sad
Narrator: Deja la maleta en el suelo, dobla el billete por la mitad, y otra vez por la mitad, y busca dónde tirarlo. # ansel holds ticket
Mira: ¡Llegas tarde! # fe_angry # player fe_happy # ansel fe_surprised # FadeToBG moment_by_the_sleeve
Ansel: Sí. Creo que sí. Lo siento mucho. # fe_shy
Mira: ¿Traes tus partituras? # fe_neutral
Ansel: ¿Mis partit...? No. Yo busco el... # fe_neutral
Mira: Está en el astillero. Tienes diez minutos. ¿Vas a ir así vestido? # fe_angry # ansel fe_surprised # player fe_surprised
Narrator: Baja la vista para ver cómo va vestido. # ansel fe_reads
Ansel: Sí. # fe_shy
Player: Está verde, Mira. Déjalo respirar. # fe_happy
Mira: Que respire en cuatro por cuatro. ¿Te sabes «El adiós del marinero»? # fe_neutral
Ansel: Llevo diecinueve años sin tocar. # fe_reads # player fe_neutral
Mira: ¡Y modesto! Me gusta. # fe_happy # ansel fe_surprised
Narrator: Lo tiene agarrado de la manga. Por encima del hombro te lanza una mirada, como quien va en la ventanilla de un tren que ha salido antes de hora. # player fe_shy # ansel fe_surprised
Narrator: Podría decir que es un error. Ves que lo intenta. Pero hay un muelle entero de gente con su mejor sombrero, sonriéndole. # aside # FadeToBG harbor_arrival
Ansel: ¿En qué tono? # fe_shy # FadeToBG moment_by_the_sleeve
-> wedding

=== wedding ===
CMD FadeToBG boathouse_wedding
Narrator: Se sienta al piano como quien se sienta a una mesa donde hubo una pelea. # with ansel_piano # ansel fe_reads
Narrator: Se quita los guantes. Los dobla. Pone un dedo en una tecla, sin apretar lo bastante para que suene. # aside # FadeToBG boathouse_gloves
Narrator: El primer acorde está mal. «Usted perdone», le dice al piano. # FadeToBG boathouse_wedding # with ansel_piano # ansel fe_reads
CMD PlayMusic warm_evening
Narrator: Y de pronto ya no está mal. Detrás de ti, alguien deja una bandeja. # ansel fe_happy
Elias_wedding: Ese no es el piano que yo cargué. # fe_surprised # with player # player fe_surprised # alone
Narrator: Pero lo es. Tiene dos teclas muertas y una pata de madera de deriva. Él ya ha encontrado las teclas. Toca rodeándolas. # alone # with ansel_piano # ansel fe_happy
Narrator: Entra la anciana señora Frost con sus dos bastones. El sobrecargo aguarda bajo unas banderas de señales que dicen «Necesito remolcador». # alone # with purser frost # purser fe_shy # frost fe_happy
Narrator: «En la salud y en la enfermedad», dice el párroco, de pie en un tablón seco, a cierta distancia de todo. # FadeToBG moment_in_case
Purser: Por si acaso. # fe_neutral
Frost: ¿Por si acaso qué? # fe_happy
Purser: Por si acaso cualquier cosa. # fe_shy # frost fe_happy
Narrator: Saca el lápiz, lo chupa y escribe el nombre de ella en su lista. Lo escribe de lado a lado de la hoja. # aside # FadeToBG wedding_list
Narrator: Buscas un pañuelo. Corvin te tiende el suyo sin volver la cabeza. También está zurcido. # player fe_sad # corvin fe_sad # FadeToBG moment_hanky
Mira_wedding: ¡Si ella llorara, yo podría llorar! ¿Por qué no llora? # fe_angry # player fe_shy # FadeToBG boathouse_wedding # with player tilda_wedding
Tilda_wedding: Lo suyo ya lo ha llorado. # fe_neutral # player fe_sad
Narrator: Luego apartan las mesas. El hombre del piano mira alrededor, por si alguien más va a parar. No para nadie. # player fe_happy # mira fe_surprised # FadeToBG boathouse_wedding # with player mira_wedding
Mira_wedding: ¡No te quedes ahí! ¡Alguien tiene que bailar primero, y yo llevo salsa en los zapatos! # fe_happy # player fe_surprised
* [FREE c4_elias Sacar a bailar a Elias]
    ~ danced = "elias"
    ~ elias += 1
    -> with_elias
* [FREE c4_pages Sentarte junto al pianista]
    ~ danced = "ansel"
    ~ ansel += 1
    -> with_ansel
* [FREE c4_bride Sacar a bailar a la novia]
    ~ danced = "frost"
    -> with_frost

=== with_elias ===
Player: Baila conmigo. # fe_shy # alone # with elias_wedding # elias fe_surprised
Elias_wedding: Yo no bailo. # fe_neutral
Player: ¿Y qué haces en las bodas? # fe_happy
Elias_wedding: Yo cargo. # fe_neutral # player fe_happy
Narrator: Se lo piensa. Ves venir la idea, y cómo él la mira por debajo, por si está podrida. # elias fe_surprised
CMD FadeToBG moment_carry
Narrator: Luego te levanta en brazos, sin más. Te pasea por todo el astillero al compás de la música, mirando al frente.
CMD FadeToBG moment_carry
Player: Elias. Nos está mirando todo el mundo. # fe_shy
Elias_wedding: Miran el piano. # fe_neutral
Narrator: No miran el piano. Los primos Haddad han empezado a dar palmas. # player fe_happy # elias fe_shy
Player: Podría ir andando. # fe_happy
Elias_wedding: Lo sé. # fe_happy
Narrator: Da dos vueltas, y una lenta. Te baja como si fueras de cristal, y no te suelta el codo hasta estar seguro de que te tienes en pie. # player fe_shy # elias fe_shy
-> cake

=== with_ansel ===
Narrator: Te sientas en la punta de la banqueta. Él se corre, para hacerte más sitio del que hay. # alone # with player ansel_piano
Ansel_piano: ¿Va usted a pasarme las páginas? # fe_shy # player fe_happy
Player: No hay páginas. # fe_neutral
Ansel_piano: No. Pero siempre tuve quien me las pasara. Veo que le sigo dejando el hueco. # fe_shy # player fe_shy
CMD FadeToBG moment_pages
Narrator: Así que le miras las manos, y cuando asiente te inclinas y pasas una página de nada. Él respira. La melodía sigue.
CMD FadeToBG moment_pages
Player: Dijo que llevaba diecinueve años. # fe_neutral
Ansel_piano: Tenía diez. Vendieron nuestro piano. Después dije que nunca me había gustado. # fe_shy
Ansel_piano: Una cosa así se dice para castigar a alguien. Y luego ya está dicha. # fe_sad # player fe_shy
Narrator: Asiente. Pasas la página. Tu manga le tapa la vista, y toca los cuatro compases siguientes con los ojos cerrados.
Ansel_piano: Se ha adelantado. # fe_happy # player fe_happy
Player: Es una pieza difícil. # fe_happy
-> cake

=== with_frost ===
Player: Señora Frost. ¿Me permite? # fe_shy # alone # with frost # frost fe_surprised
Frost: Por fin. Me han tratado todos con tanto cuidado que me dan ganas de gritar. # fe_happy
Narrator: Le da los bastones al párroco, que casi se cae encima de ellos. # player fe_happy
Narrator: No pesa nada. Huele a alcanfor y a ginebra. Pone los dos pies sobre los tuyos, como los niños, y dice: «Arranca.» # FadeToBG moment_waltz
CMD FadeToBG moment_waltz
Narrator: Y arrancas. Giras hasta que los farolillos son una sola línea larga. Ella se ríe sin ruido, con la boca abierta de par en par.
Narrator: «Aquí bailé con mi Will», te dice al oído. «Tenía cinco años. Se subía a mis pies. Y pensé que me gustaría saber cómo es.»
CMD FadeToBG moment_waltz
Player: ¿Y cómo es? # fe_shy # frost fe_happy
Narrator: «Muy alto», dice la anciana señora Frost. El sobrecargo la espera al borde de la pista, con los bastones y un vaso de agua. # player fe_happy
Narrator: «Si alguna vez necesitas algo, niña», dice. «Una silla, digo. Lo que sea.» # player fe_shy
-> cake

=== cake ===
CMD PlayMusic harbor_theme
Narrator: El sobrecargo tiene que dar un discurso. Lleva temiéndolo desde agosto. Se levanta, despliega la lista y lee la fecha. # alone # with player purser # purser holds list # FadeToBG boathouse_wedding # purser fe_reads
Purser: En cuarenta años he apuntado a nueve mil y pico que se iban. Se los apunta en la pasarela. Se les dice: cuidado con el escalón. # fe_neutral # holds list # frost fe_happy # with frost
Purser: Nunca tuve columna para los que vuelven. Nadie me la había pedido. # fe_sad # holds list # player fe_neutral
Narrator: Busca el sitio con el dedo.
Purser: El jueves tracé una. # fe_shy # holds list # player fe_shy
Narrator: Y se sienta. La gente tarda un rato en entender que eso era todo. Bajo la mesa, la señora Frost lo ha agarrado de la manga. # frost fe_shy # FadeToBG moment_tablecloth
Narrator: Estudias el mantel. Es el de una barca, y está muy limpio. Todos tienen la bondad de mirar el pastel. # aside # FadeToBG moment_wedding_cake
Mira_wedding: ¡El pastel! Lleva algo dentro, así que a morder como señoras. # fe_happy # alone # with player # player fe_surprised # FadeToBG boathouse_wedding
Player: ¿Qué lleva? # fe_surprised
Mira_wedding: Suerte. En un trozo va la suerte. Casi siempre son monedas. Una vez fue un empaste, pero se lo devolvimos. # fe_happy
* [FREE c4_corner La esquina, con el ancla de azúcar]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: Algo te tintinea contra un diente. Te lo sacas con todo el disimulo que puedes. La hermana del sobrecargo lo ha visto, y empieza a aplaudir. # player fe_shy
* [FREE c4_middle El centro, que no quiere nadie]
    CMD RandomReward ml4_cake Diamonds 3
    Narrator: Está un poco quemado, como todos los centros. Hay una moneda envuelta en papel, y en el papel pone: «Sabía que serías tú. M.» # player fe_happy
- Narrator: Le llevas un plato al del piano. No ha comido. Está mirando toda la sala, cara por cara, como si la estuviera contando. # without mira # with ansel # FadeToBG boathouse_wedding # ansel fe_neutral
Player: Ha estado usted maravilloso. Tenga. Es de ciruela. # fe_happy # FadeToBG moment_slice # ansel fe_reads
Ansel: Gracias. ¿Puedo preguntarle una cosa? La señorita del pañuelo amarillo. ¿Qué edad tendrá? # fe_neutral
Player: ¿Mira? Veintiocho. ¿Por qué? # fe_neutral
Ansel: ¿Y las orejas las tiene de su madre? # fe_neutral # player fe_surprised
Narrator: Parece que lo pregunta en serio. Miras las orejas de Mira. Son orejas. # mira fe_happy # FadeToBG boathouse_wedding # with mira_wedding
Jonah_wedding: ¡Lo siento muchísimo! ¡Tengo que decir algo, y voy a decirlo demasiado alto! # fe_shy # player fe_surprised # ansel fe_surprised # FadeToBG boathouse_wedding # with player ansel # without mira
Narrator: Está en la puerta, con los auriculares al cuello. El viento entra por su lado y apaga la mitad de los farolillos. # aside # FadeToBG boathouse_blown
Jonah_wedding: He hablado con el pianista. Perdió el barco. Está en el continente. Está resfriado. # fe_neutral # player fe_surprised # ansel fe_shy # FadeToBG boathouse_wedding # with player ansel
Narrator: La sala tarda un poco en volverse. Sesenta sillas crujen, una tras otra. # aside
Mira_wedding: ¿Y entonces ese quién es? # fe_surprised # instant_emotion # player fe_surprised # without jonah # ansel fe_shy
CMD PlayMusic lantern_mystery
Narrator: Se ha puesto de pie. Tiene pastel en una mano, y busca un sitio donde dejarlo. # ansel fe_shy
Ansel: Intenté decirlo. En el muelle. Lo siento en el alma. Lo he pasado muy bien. # fe_shy
Ansel: Me llamo Ansel Moon. Soy de la Mutua del Norte. De Siniestros. # fe_neutral # player fe_surprised # mira fe_surprised
Narrator: Se rompe un plato. En un astillero, el suelo queda muy lejos. # aside # FadeToBG boathouse_shards
Corvin_wedding: El seguro. # fe_angry # alone # FadeToBG boathouse_wedding
Ansel: Sí. Tengo algunas preguntas sobre un barco. Hace ya muchísimo tiempo. # fe_neutral # corvin fe_surprised
Narrator: Y entonces, de golpe, Saltmere recuerda que se ha dejado algo en el fuego.
Narrator: Se van con educación. Se llevan abrigos y niños. El párroco se lleva la sopa. En dos minutos no quedan más que sesenta sillas. # without corvin mira # FadeToBG boathouse_left # aside
Narrator: La novia sale la última. Se detiene ante él. «Toca usted precioso, joven», dice. «Es una verdadera lástima.» # frost fe_sad # with player ansel frost # ansel fe_sad # player fe_neutral
-> everyone_left

=== everyone_left ===
CMD FadeToBG moment_come
-> empty

=== empty ===
Narrator: En la puerta de atrás ves a Mira, que te hace señas con los dos brazos. Sin voz, dice algo. O es «Ven» o es «Huye». # with player mira_wedding # mira fe_surprised # player fe_surprised # FadeToBG moment_come
Narrator: Ansel Moon ha vuelto a sentarse, en medio de todas esas sillas. Se está comiendo el pastel, porque se lo llevaste tú. # player fe_sad # FadeToBG moment_slice # ansel fe_reads
* [FREE c4_go Salir con los demás]
    -> outside
* [PRICE_TIER 103 ID c4_piano Quedarte con él y echar el cerrojo]
    ~ ansel += 2
    -> nocturne

=== outside ===
CMD FadeToBG harbor_boxes
CMD PlayMusic night_water
Narrator: Están detrás de las cajas de pescado, todos, vestidos de boda. Ha empezado a soplar. # with player mira_wedding corvin_wedding # mira fe_surprised # corvin fe_reads
Mira_wedding: ¡Lo agarré de la manga! ¡Le di [i]pastel![/i] ¡Le pedí «El adiós del marinero», delante de las [i]viudas![/i] # fe_angry # player fe_shy
Corvin_wedding: Querrá los papeles del barco. Luego querrá los pagos. Será amabilísimo. Siempre lo son, antes de contar. # fe_angry # player fe_sad
Elias_wedding: En un día no puede hacer gran cosa. # fe_neutral # alone # with player
Jonah_wedding: No es un día. Tengo el parte. Viene un temporal de Islandia, y se ha traído a la familia. # fe_sad # player fe_surprised # alone # with player elias_wedding
Jonah_wedding: El ferri se queda en puerto hasta el domingo. No puede marcharse. # fe_neutral # player fe_sad # elias fe_angry
Narrator: Lo escuchan un rato. Tras las tablas, en el astillero vacío, alguien se ha puesto a apilar sillas. Lo hace con mucho esmero.
Mira_wedding: Está recogiendo. Ay, qué horror. Es [i]buena gente.[/i] # fe_sad # without jonah
Tilda_wedding: Alguien tendrá que hablar con él. # fe_neutral # player fe_neutral # alone # with player mira_wedding
Narrator: Notas que a tu alrededor hay más sitio. Cuatrocientas personas han dado un paso atrás. # without mira tilda # player fe_surprised
Player: ¿Yo? ¡Si llevo aquí tres días! # fe_angry
Tilda_wedding: Por eso. No sabes nada. Sigue así. # fe_happy # player fe_neutral
Narrator: Elias te pone su abrigo sobre los hombros. Con el cuello se entretiene un poco más de lo que hace falta. # without mira tilda # aside # FadeToBG moment_coat
Elias_wedding: Estaré en la ventana. A las diez menos diez. # fe_shy # player fe_shy # with player
-> uphill

=== nocturne ===
CMD PlayMusic harbor_rain
Narrator: Echas el cerrojo. En el patio, Mira se tapa los ojos con las manos. # FadeToBG boathouse_bolted # with player
Ansel: No tiene por qué quedarse. La gente no suele. # fe_reads # FadeToBG moment_bolted
Player: ¿Siempre se van así? # fe_neutral
Ansel: Normalmente antes me ofrecen una silla. # fe_happy # player fe_happy
Narrator: Hay sesenta. No lo habías visto sonreír. La sonrisa sube por un lado, y luego se la guarda, como una buena pluma. # ansel fe_happy # player fe_shy
Player: Toque algo que no le haya pedido nadie. # fe_happy
CMD FadeToBG boathouse_nocturne
CMD PlayMusic lilacs_at_nine
Narrator: El viento se apoya en las puertas. Uno tras otro se apagan los farolillos, hasta que solo queda el del piano, con sus manos dentro.
Narrator: Es una pieza lenta, que empieza como si se hubiera equivocado de puerta. Da media vuelta, se disculpa y prueba la siguiente.
Player: ¿Qué es? # fe_neutral # FadeToBG moment_unfinished
Ansel_piano: No lo sé. La tarareaba mi padre al afeitarse. Nunca he averiguado qué era. # fe_shy # player fe_neutral
Narrator: Sube. Piensas: ahora va a llegar. Y ahí él levanta las manos. # player fe_happy
Player: ¡Siga! # fe_surprised
Ansel_piano: No puedo. Él siempre paraba ahí. Creo que era cuando llegaba a la barbilla. # fe_shy # player fe_happy
Narrator: Se ríen los dos, y luego él ya no. Mira las teclas. # ansel fe_reads # player fe_happy
Ansel_piano: Podría inventarme un final. Dicen que la gente lo hace. # fe_neutral # player fe_sad
Player: No lo haga. # fe_angry
Narrator: Pones la mano en el último acorde, donde estaba la suya. Las teclas siguen tibias. Él pone la suya al lado, a una tecla blanca de distancia. # player fe_shy # ansel fe_shy # FadeToBG moment_gap
Narrator: Eso es todo. Están ahí, ante las sillas vacías de toda una boda, y el viento intenta una y otra vez que le salga la melodía.
Ansel_piano: La vela está en las últimas. Debería decirle a qué he venido antes de que se apague. Quedaría mejor. # fe_neutral # FadeToBG moment_unfinished
-> uphill

=== uphill ===
CMD FadeToBG moment_turns
Narrator: A las nueve y media subes al cabo con un hombre del seguro. Sopla tan fuerte que hay que turnarse para hablar. # FadeToBG moment_turns
Player: ¿No hay nadie que lo espere? ¿En casa? # fe_neutral
Ansel: Una planta. # fe_neutral # player fe_happy
Narrator: Lleva la maleta en brazos, como algo que pudiera despertarse. Cuando llega el haz, se para, todas las veces, para dejarlo pasar. # ansel fe_reads # player fe_happy
Player: No hace falta que lo espere. No le molesta. # fe_happy # ansel fe_neutral
Ansel: Leo sobre él desde los veintitrés años. Uno no pasa por delante como si nada. # fe_shy
Player: ¿Y de verdad se apellida Moon? ¿Luna? # fe_happy
Ansel: Sí. ¿Por qué? # fe_neutral
Player: Esto es un faro. Es usted la competencia. # fe_happy
Narrator: Lo considera. Siete pasos después se ríe, una vez, y mira alrededor para ver quién ha sido. # ansel fe_happy
Narrator: Entonces deja de reírse. Está mirando más allá de ti, al mar. # ansel fe_surprised # player fe_neutral # FadeToBG moment_behind_her
Ansel: Tienen ustedes otra luz ahí fuera. # fe_surprised # player fe_surprised
Narrator: No te vuelves. No hace falta. Allá arriba, tras el cristal de la linterna, hay un hombre que está contando.
Narrator: Larga, piensas. Larga.
Ansel: Y una corta. ¿Qué significa? # fe_neutral
CMD TimerStart 8 2
Player: ¿Eso? # fe_shy
* [FREE c4_fisher «Es un pescador.»]
    Player: Es un pescador. # fe_happy
    Ansel: ¿Con este tiempo? # fe_surprised
    Player: Es un mal pescador. # fe_neutral
* [FREE c4_nothing «Yo no veo nada.»]
    Player: Yo no veo nada. # fe_neutral
    Narrator: Él mira el mar, y luego a ti. Estás de espaldas al mar. # player fe_shy
    Ansel: No. # fe_neutral # player fe_shy
- Narrator: Saca una libreta del abrigo y anota la hora. El viento le pasa la página. # ansel holds notebook # player fe_sad # FadeToBG lighthouse_hill # with player ansel
-> letter

=== letter ===
CMD FadeToBG inn_keys
CMD PlayMusic cottage_clock
Narrator: En Saltmere hay una posada. Esta noche está llena, dice el dueño, y mira ocho llaves en ocho ganchos. # FadeToBG inn_keys # aside
Narrator: Así que es en tu cocina donde Ansel Moon cuelga el abrigo. Pregunta dónde está el clavo. Le quita el polvo al clavo. # FadeToBG cottage_tea # with player ansel
Player: Puede dormir en el banco. Hay corriente, pero está acostumbrada a la gente. # fe_neutral # with ansel
Ansel: Es usted muy amable. Debo decirle que no es usted quien me espera. Me espera una tal señora Hester Pell. # fe_neutral # player fe_surprised
Narrator: El viento amaina un segundo, como siempre que quiere oír algo.
Player: Mi abuela murió en septiembre. # fe_sad
Narrator: No dice que lo siente. Se levanta de la silla. Se queda de pie, con los brazos a los lados, hasta que ha sido bastante. # ansel fe_sad
Ansel: Entonces debió de escribir esto justo antes. # fe_neutral # player fe_surprised
Narrator: Del bolsillo del pecho saca un sobre abierto con cuchillo, y leído hasta quedar blando. # ansel holds envelope # ansel fe_reads
CMD ShowItem old_letter
Narrator: Ese lápiz lo reconocerías en cualquier parte. # player holds letter # ansel holds nothing # player fe_reads # FadeToBG moment_patience
Narrator: [i]«Estimado señor Moon: Ya me extrañaba que ninguno preguntara. Venga en noviembre, que el barco va medio vacío y la despensa también.»[/i]
Narrator: [i]«Mi nieta le dará té. Dígale lo que busca. Ella todavía no sabe lo mucho que sabe.»[/i]
Player: Sabía que vendría usted. Y que yo estaría aquí. # fe_shy # holds letter
Ansel: Hay una posdata. Le he dado muchas vueltas. # fe_neutral # player fe_neutral
Narrator: Le das la vuelta a la hoja. # player fe_reads
Narrator: [i]«P. D.: Al principio le mentirá. Déjela. Es cosa de familia.»[/i] # instant_emotion # player fe_surprised
Narrator: La tetera se pone a cantar. Ansel Moon te mira por encima de la mesa, con un lápiz en la mano y muchísima paciencia. # player fe_shy
Ansel: ¿Es cosa de familia? # fe_neutral
Player: No. # fe_happy # holds letter
-> END
