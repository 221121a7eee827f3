/*
 * Holds the looks of the cast as plain data: each entry joins a face, hair, an outfit, a build, a
 * stance, an expression, marks and an accent colour. Nothing is painted here; the hair is text
 * with coordinates that has to be parsed elsewhere. The skin tones, the expressions and the Face
 * helper are shared by the entries, and All gathers the finished ones. Static fields are set in
 * the order in which they are written, so the expressions must stay above the heroes and All below
 * them.
 */
namespace Pelso.ContentBuild.Heroes;

/// The seventeen heroes and the guide. Hair: lists of locks, "root ... tip width". See characters.md for the frame of reference.
static class Cast
{
    /// <summary>
    /// Derives the third colour of the face from the hair colour, mixed with Palette.Ink at 0.38,
    /// so that it follows the hair without being written out. SKColor.Parse throws on a malformed
    /// colour, and as this runs while the class is being initialised, one bad string makes the
    /// whole of Cast unusable. The defaults 1, 1 and 0 leave jaw, brow and length unchanged.
    /// </summary>
    static FaceLook Face(string skin, string hair, EyeLook eyes, float jaw = 1, float brow = 1, float length = 0) =>
        new(skin, eyes, Ink.Mix(SKColor.Parse(hair), Palette.Ink, 0.38f), jaw, brow, length);

    /// <summary>
    /// Constants are fixed at compile time, so unlike the expressions below they don't depend on
    /// the order of the fields. Each tone but Brown serves several heroes: a change to Pale
    /// recolours seven of them.
    /// </summary>
    const string Pale = "#FFEBE2", Fair = "#FFE2D2", Warm = "#FCD3B8", Tan = "#EDB48E", Brown = "#C58A66";

    /// <summary>
    /// Bases that the heroes share. An entry that needs a small difference copies one using "with",
    /// which leaves the base as it is for the others. Cool and Sleepy have a single user each, Jin
    /// and Nemu; a change to Soft, Grin or Calm reaches several faces at once.
    /// </summary>
    static readonly Expression Soft = Expression.Neutral, Grin = new("", MouthOpen: 0.5f, Smile: 1.1f, MouthWidth: 1.15f), Calm = new("", Smile: 0.45f, MouthWidth: 0.85f, Blush: 0.3f),
        Cool = new("", Smile: 0.7f, MouthWidth: 0.95f, BrowAngle: 0.25f, Blush: 0.15f), Sleepy = new("", EyeOpen: 0.72f, Smile: 0.5f, MouthWidth: 0.7f, BrowUp: 0.3f, Blush: 0.6f);

    /// <summary>
    /// Reads as a model for the hair text. Semicolons part the locks, pairs with a comma are
    /// points, and the lone last number is the width: the first fringe lock starts at 24,-158, ends
    /// at 106,-4 and is 44 wide. Larger y lies further down. In Side the widths are negative, and
    /// the sign belongs to the value. Accent is passed by name because the mark before it is left
    /// out and keeps its default.
    /// </summary>
    public static readonly Hero Sorato = new("sorato", "朝凪 ソラト", "SORATO ASANAGI", 17, false, Team.Compass,
        Face(Warm, "#C9622F", new("#7A2E12", "#F07A22", "#FFE08A", 0.92f, 0.82f, 0.35f, 0.7f), 1.06f, 1.5f, 6),
        new("#E8713A", "#FFB45E",
            Fringe: "24,-158 84,-122 108,-64 106,-4 44; 16,-160 62,-116 84,-66 78,-22 44; 8,-162 34,-112 46,-66 32,-22 46; 0,-162 -2,-112 2,-70 -20,-24 46; -8,-162 -40,-116 -46,-70 -66,-18 48; -14,-158 -76,-122 -96,-66 -108,-2 46",
            Side: "-84,-76 -122,-76 -156,-44 -72; -92,-34 -120,-14 -140,22 -58; -96,-10 -112,24 -104,56 -34; 84,-80 124,-84 160,-58 -72; 92,-38 124,-22 146,10 -58; 96,-10 112,24 104,56 -34; -62,-112 -104,-134 -146,-122 -76; -34,-130 -64,-176 -112,-184 -74; 2,-136 -8,-188 -44,-214 -76; 36,-132 52,-184 38,-222 -74; 66,-116 106,-152 148,-146 -76; 56,-126 92,-172 112,-200 -60"),
        new(new(TopKind.Tee, "#FBFAFF", "#FF9A3C", SleeveKind.Short, PrintKind.Star), new(CollarKind.Rib, "#2E5C8A", "#FFC531", 505, 46, RibHem: true, Stripe: true), BottomKind.Trousers, "#3A3C5E"),
        Build.Boy, new(0.75f, 4.05f, -1, ArmPose.Pocket, ArmPose.Down), Grin, Accent: "#FF9A3C");

    /// <summary>
    /// A lock may have any number of points: the fringe uses four, the tail in Back five. All three
    /// locks of the tail have positive x, so it hangs on one side only; it first rises to -210 and
    /// then falls to 170 or so. The outer layer has no sleeves, so the long ones are those of the
    /// turtleneck.
    /// </summary>
    public static readonly Hero Chitose = new("chitose", "楡崎 チトセ", "CHITOSE NIREZAKI", 19, true, Team.Compass,
        Face(Fair, "#1E6B52", new("#0E4A3A", "#2FA877", "#D4FF9A", 1, 0.92f, 0.55f), 0.95f, 1.05f),
        new("#2A8062", "#8FD66A",
            Fringe: "30,-160 92,-122 112,-60 106,14 40; 26,-162 78,-116 98,-66 94,-16 40; 22,-162 46,-116 70,-66 60,-20 42; 20,-162 10,-112 16,-70 20,-30 38; 16,-162 -26,-118 -34,-70 -34,-22 48; 14,-160 -66,-124 -84,-70 -78,-12 50; 10,-158 -92,-120 -112,-56 -106,18 42",
            Side: "-100,-40 -118,20 -108,80 -98,122 22; 100,-40 118,20 108,80 98,122 22",
            Back: "40,-130 150,-210 214,-110 190,40 214,170 70; 50,-130 130,-190 176,-90 150,60 162,190 74; 40,-140 120,-170 146,-60 128,70 118,150 56"),
        new(new(TopKind.Turtleneck, "#F4E9D8", "#D8C3A4", SleeveKind.Long), new(CollarKind.None, "#5A7A4A", "#2C4A3A", 470, 40, SleeveKind.None, Pockets: true), BottomKind.Trousers, "#5B4636"),
        Build.TallGirl, new(-0.75f, -4.05f, 1, ArmPose.Down, ArmPose.Hip), Soft, Mark.Earring, "#8FD66A");

    /// <summary>
    /// Mass is one outline, not a list of locks: it has points only and no width at the end. It
    /// runs down the negative side from -104,-80, along the hem at about 120, up the other side and
    /// over the crown at 0,-150. The fringe is mirrored around a middle lock, with differences of a
    /// unit or two.
    /// </summary>
    public static readonly Hero Miori = new("miori", "駒鳥 ミオリ", "MIORI KOMADORI", 16, true, Team.Compass,
        Face(Pale, "#8A4A3C", new("#6E2A4A", "#D9628A", "#FFD0C0", 1.04f, 1.06f, -0.4f), 1.0f, 0.9f),
        new("#A85A48", "#E8957A",
            Fringe: "20,-156 84,-120 106,-60 102,16 44; 14,-158 66,-116 82,-64 74,-10 46; 8,-158 38,-112 46,-66 38,-16 44; 0,-158 0,-112 2,-66 2,-20 42; -8,-158 -38,-112 -44,-66 -36,-16 44; -14,-158 -66,-116 -80,-64 -72,-10 46; -20,-156 -84,-120 -106,-60 -102,16 44",
            Side: "-98,-60 -126,0 -122,60 -84,104 46; 98,-60 126,0 122,60 84,104 46",
            Mass: "-104,-80 -132,0 -128,70 -100,112 -50,122 0,118 50,122 100,112 128,70 132,0 104,-80 0,-150"),
        new(new(TopKind.Shirt, "#FFF6EE", "#E8957A", SleeveKind.Long, Bow: true, Tie: "#C8403C"), new(CollarKind.Shawl, "#E2A84A", "#B87A2A", 520, 46), BottomKind.Skirt, "#7A3B4A"),
        Build.Petite, new(0.6f, 6.75f, -1, ArmPose.Back, ArmPose.Back), Soft, Mark.Beret, "#C8403C");

    /// <summary>
    /// The only hero with a Cap, a band whose outer edge peaks at -162 and whose inner edge peaks
    /// at -104. The fringe roots, between -120 and -110, lie within that band and the tips sweep up
    /// as far as -226, so moving the cap means moving the roots with it. Jaw and brow are the
    /// largest of the cast.
    /// </summary>
    public static readonly Hero Gou = new("gou", "碇谷 ゴウ", "GOU IKARIYA", 21, false, Team.Compass,
        Face(Brown, "#3A2A3A", new("#3A2412", "#9A6A2A", "#FFD98A", 0.86f, 0.66f, 0.3f, 0.7f), 1.11f, 2f, 9),
        new("#4A3850", "#8A5A6A",
            Fringe: "-40,-120 -70,-160 -60,-204 52; -20,-116 -40,-170 -16,-220 56; 0,-114 -6,-176 28,-226 56; 24,-114 30,-170 66,-212 56; 46,-118 66,-156 100,-186 50; -60,-112 -96,-138 -104,-170 42; 66,-110 98,-130 124,-150 40",
            Side: "-98,-90 -112,-40 -103,8 26; 98,-90 112,-40 103,8 26",
            Cap: "-100,0! -112,-50 -104,-110 -60,-150 0,-162 60,-150 104,-110 112,-50 100,0! 94,-50 70,-92 0,-104 -70,-92 -94,-50"),
        new(new(TopKind.Tank, "#FBFAFF", "#D98A3C", SleeveKind.None), new(CollarKind.Stand, "#C7522E", "#2B2A4A", 520, 54, SleeveKind.Rolled, Stripe: true, Pockets: true), BottomKind.Trousers, "#34385A"),
        Build.Big, new(-0.6f, -2.7f, 1, ArmPose.Down, ArmPose.Pocket), Grin, Mark.None, "#FFB03C");

    /// <summary>
    /// In Mass the six points with "!" are the low tips of the hem, at 130 to 160, and alternate
    /// with unmarked points at 116 to 126; move a point together with its mark. Side mixes both
    /// signs of width: the hanging locks are positive, the short ones that stand out are negative.
    /// The expression is Grin with only the brow angle changed.
    /// </summary>
    public static readonly Hero Rekka = new("rekka", "茜部 レッカ", "REKKA AKANABE", 17, true, Team.Pulse,
        Face(Fair, "#B0202E", new("#7A1420", "#F0384A", "#FFC04A", 1, 0.98f, 0.95f), 0.97f, 1.2f),
        new("#E2323F", "#FF8A4A",
            Fringe: "-30,-158 40,-124 92,-76 108,-4 50; -32,-160 24,-116 62,-66 66,-10 50; -34,-160 -6,-110 22,-66 16,-14 46; -36,-160 -40,-112 -34,-66 -40,-20 44; -38,-158 -74,-120 -84,-64 -84,-8 44; -42,-156 -96,-116 -112,-56 -104,20 38",
            Side: "-96,-60 -140,-10 -132,60 -160,100 52; 96,-60 140,-10 132,60 162,96 52; -106,-40 -122,44 -106,100 -116,146 44; 106,-40 122,44 106,100 118,146 44; -80,-80 -118,-84 -152,-52 -66; 80,-80 118,-86 154,-58 -66; 10,-146 44,-184 92,-184 -50; -60,-120 -100,-138 -134,-122 -60",
            Mass: "-104,-80 -140,0 -134,70 -150,130! -112,116 -96,160! -60,126 -30,150! 0,124 36,152! 60,126 98,160! 112,116 150,130! 134,70 140,0 104,-80 0,-150"),
        new(new(TopKind.Tank, "#231F4D", "#FF5C93", SleeveKind.None), new(CollarKind.Rib, "#FBFAFF", "#E2323F", 440, 52, RibHem: true, Stripe: true), BottomKind.Shorts, "#2E2A52"),
        Build.Girl, new(0.9f, 5.4f, -2, ArmPose.Hip, ArmPose.Down), Grin with { BrowAngle = 0.35f }, Mark.Fang, "#FF4D5E");

    /// <summary>
    /// StreakLock picks the lock for the streak by number, so adding, removing or reordering locks
    /// can move the streak to another one. The short negative locks in Side continue over the
    /// crown, up to -196, while Back fills in the neck down to 150.
    /// </summary>
    public static readonly Hero Jin = new("jin", "鳴瀬 ジン", "JIN NARUSE", 20, false, Team.Pulse,
        Face(Pale, "#2A2745", new("#6A4A08", "#E8A818", "#FFF6A0", 0.90f, 0.66f, 0.95f, 0.8f), 1.05f, 1.5f, 13),
        new("#35325A", "#5A5690",
            Fringe: "-26,-160 60,-130 104,-70 106,8 46; -28,-162 36,-120 80,-66 84,14 48; -30,-162 10,-114 48,-66 52,6 46; -32,-162 -10,-112 14,-66 8,-14 40; -36,-162 -50,-116 -50,-70 -64,-20 40; -40,-160 -86,-124 -104,-66 -106,6 44",
            Side: "-98,-50 -118,0 -106,52 34; 98,-50 118,0 106,52 34; -92,-50 -124,-30 -142,4 -60; 92,-50 124,-30 144,0 -60; -94,-6 -116,20 -124,58 -44; 94,-6 116,20 126,56 -44; -76,-100 -112,-112 -142,-86 -60; 78,-100 114,-114 144,-90 -60; 30,-146 66,-180 104,-176 -48; -20,-146 -34,-178 -66,-196 -50",
            Back: "-70,40 -92,90 -84,140 44; 70,40 92,90 86,140 44; -50,60 -62,110 -50,150 40; 50,60 62,110 52,150 40", Streak: "#FFC531", StreakLock: 2),
        new(new(TopKind.Turtleneck, "#24213F", "#4A467A", SleeveKind.Long), new(CollarKind.Lapel, "#4A4568", "#FFC531", 700, 48), BottomKind.Trousers, "#24213F"),
        Build.Tall, new(-0.9f, -4.05f, 1, ArmPose.Pocket, ArmPose.Pocket), Cool, Mark.Earring, "#FFC531");

    /// <summary>
    /// There is no Side; the two tails are in Back, each made of a wide outer lock of 78 and an
    /// inner one of 60. The halves mirror each other exactly, so change x on both sides with
    /// opposite signs. Null as the second garment means that nothing is worn over the hoodie.
    /// </summary>
    public static readonly Hero Kohana = new("kohana", "桃瀬 コハナ", "KOHANA MOMOSE", 16, true, Team.Pulse,
        Face(Tan, "#C24A80", new("#6A1A5A", "#E84A9A", "#FFD0EA", 1.05f, 1.06f, 0.1f), 0.98f, 0.95f),
        new("#FF86B0", "#FFD0C8",
            Fringe: "4,-160 80,-124 106,-64 106,20 40; 2,-160 62,-118 82,-64 80,-6 44; 2,-160 34,-112 46,-64 46,-16 42; 0,-160 8,-112 14,-64 14,-22 36; -2,-160 -20,-112 -22,-64 -18,-18 40; -2,-160 -50,-116 -58,-64 -52,-14 44; -4,-160 -76,-120 -92,-64 -84,-2 42; -4,-160 -92,-120 -112,-56 -106,22 34",
            Back: "-84,-110 -180,-150 -206,-40 -170,70 -196,160 78; -90,-100 -160,-100 -166,0 -136,100 -150,180 60; 84,-110 180,-150 206,-40 170,70 196,160 78; 90,-100 160,-100 166,0 136,100 150,180 60"),
        new(new(TopKind.Hoodie, "#FBFAFF", "#FF5C93", SleeveKind.Wide, PrintKind.Bolt), null, BottomKind.Skirt, "#5A4FCF"),
        Build.Petite, new(0.45f, -6.75f, 1, ArmPose.Down, ArmPose.Front), Grin, Mark.Ribbon, "#7A5CFF");

    /// <summary>
    /// Side is not only for the sides of the head: its last two locks start near the crown at about
    /// -140 and stand up to -184 and -204. The pairs before them are mirrored only roughly, so an
    /// edit on one side has to be carried over by hand.
    /// </summary>
    public static readonly Hero Haru = new("haru", "砂原 ハル", "HARU SUNAHARA", 16, false, Team.Pulse,
        Face(Warm, "#C08A2A", new("#1A5A6A", "#2AA8C0", "#C8FFF0", 0.96f, 0.92f, -0.1f, 0.7f), 1.02f, 1.35f, 2),
        new("#FFCB57", "#FFE9A8",
            Fringe: "10,-158 82,-120 104,-62 100,6 46; 6,-160 58,-114 76,-64 62,-12 46; 4,-160 26,-110 38,-66 24,-18 42; 0,-160 -10,-110 -4,-66 -16,-16 44; -4,-160 -46,-114 -50,-64 -58,-10 46; -8,-158 -78,-120 -96,-62 -100,8 46",
            Side: "-96,-60 -120,-10 -108,40 44; 96,-60 120,-10 108,40 44; -92,-60 -118,-50 -136,-24 -56; 92,-60 118,-52 138,-28 -56; -70,-110 -104,-126 -134,-104 -64; 70,-110 106,-128 138,-110 -64; -20,-140 -44,-176 -80,-184 -62; 16,-142 20,-182 52,-204 -56"),
        new(new(TopKind.Tee, "#FFF0C8", "#FF5C93", SleeveKind.Short, PrintKind.Stripes), new(CollarKind.Hood, "#3FA7C9", "#FBFAFF", 510, 46, SleeveKind.Short, Pockets: true), BottomKind.Shorts, "#6A5A4A"),
        Build.Slim, new(0.6f, 5.4f, -1, ArmPose.Back, ArmPose.Back), Grin, Mark.Plaster, "#3FA7C9");

    /// <summary>
    /// Three layers make up the long hair: the side locks and Mass both reach 330, and the locks in
    /// Back go on to between 440 and 462. Whoever shortens the hair has to shorten all three, or
    /// the lower layers stick out beneath the others.
    /// </summary>
    public static readonly Hero Shion = new("shion", "水縹 シオン", "SHION MIHANADA", 18, true, Team.Tuner,
        Face(Pale, "#4A86B8", new("#2A4A9A", "#5A9AE8", "#D8F8FF", 1.02f, 1.0f, -0.55f), 0.94f, 0.85f),
        new("#8CCBF2", "#D6F2FF",
            Fringe: "-18,-160 56,-126 102,-72 110,20 44; -18,-162 36,-118 76,-66 84,0 46; -18,-162 10,-112 38,-66 40,-14 44; -20,-162 -22,-112 -10,-66 -12,-20 42; -22,-162 -56,-116 -56,-66 -54,-14 44; -24,-160 -84,-122 -98,-64 -96,6 44; -26,-158 -98,-116 -114,-50 -108,30 32",
            Side: "-102,-40 -124,50 -116,150 -130,250 -118,330 40; 102,-40 124,50 116,150 130,250 118,330 40",
            Mass: "-106,-80 -134,20 -136,150 -130,300 0,330 130,300 136,150 134,20 106,-80 0,-150",
            Back: "-70,60 -96,220 -70,330 -92,460 74; 70,60 96,220 70,330 92,462 74; -108,20 -138,180 -134,310 -168,440 70; 108,20 138,180 134,310 168,444 70"),
        new(new(TopKind.Knit, "#F6F8FF", "#8CCBF2", SleeveKind.Wide), new(CollarKind.None, "#3E6FB0", "#DDEBFF", 0, 0, SleeveKind.None), BottomKind.Skirt, "#4A76B8"),
        Build.Girl, new(-0.6f, -5.4f, 1, ArmPose.Down, ArmPose.Down), Calm, Mark.HairClip, "#5A9AE8");

    /// <summary>
    /// With no Mass, Back or Top, the eleven locks in Side form all of the outline beyond the
    /// fringe. Mind the end of a lock such as "-140,-40 -66": the pair is the tip and the lone -66
    /// is the width, so a comma too many or too few changes the meaning of both.
    /// </summary>
    public static readonly Hero Kanata = new("kanata", "弓削 カナタ", "KANATA YUGE", 17, false, Team.Tuner,
        Face(Fair, "#2A9A88", new("#5A3A8A", "#A87AE8", "#FFD8F4", 0.95f, 0.86f, -0.5f, 0.8f), 1f, 1.15f, 5),
        new("#5FD0B8", "#C8F5DC",
            Fringe: "10,-158 76,-136 112,-84 88,-30 54; 8,-160 60,-126 82,-74 50,-20 54; 4,-160 30,-118 46,-70 12,-22 50; 0,-160 -4,-118 6,-70 -32,-18 50; -6,-160 -46,-120 -36,-70 -72,-12 52; -10,-158 -80,-130 -84,-70 -110,-8 52",
            Side: "-84,-90 -124,-92 -146,-66 -140,-40 -66; 84,-90 126,-96 150,-70 142,-44 -66; -92,-44 -126,-40 -142,-10 -132,14 -60; 92,-44 128,-44 146,-14 134,10 -60; -108,-20 -122,10 -124,46 -104,68 -40; 108,-20 124,8 126,42 106,64 -40; -62,-120 -96,-142 -132,-132 -142,-108 -70; 62,-120 98,-146 136,-136 146,-112 -70; -22,-136 -44,-172 -84,-180 -106,-162 -72; 24,-136 48,-176 90,-182 110,-164 -72; 0,-140 6,-180 -20,-198 -44,-190 -66"),
        new(new(TopKind.Shirt, "#EAFBF6", "#5FD0B8", SleeveKind.Long), new(CollarKind.Shawl, "#7A6AB8", "#B9A8F0", 540, 42), BottomKind.Trousers, "#4A4A6E"),
        Build.Slim, new(0.75f, 5.4f, -1, ArmPose.Down, ArmPose.Pocket), Soft, Mark.None, "#A87AE8");

    /// <summary>
    /// The fringe parts at about x 30: two locks fall to the positive side and three across the
    /// face to the negative one. Side, Mass and Back swing out and in at similar heights, which
    /// makes the waves, so shift them together. The marks are joined with "|", which works only
    /// while each Mark has a bit of its own.
    /// </summary>
    public static readonly Hero Utane = new("utane", "鈴代 ウタネ", "UTANE SUZUSHIRO", 20, true, Team.Tuner,
        Face(Warm, "#B07A3A", new("#2A5A2A", "#6AB04A", "#F4FF9A", 1, 0.92f, -0.2f), 0.95f, 1),
        new("#E8B45A", "#FFE2A0",
            Fringe: "40,-156 100,-116 116,-50 106,30 42; 36,-160 82,-118 104,-60 100,6 42; 30,-162 10,-122 -30,-76 -50,-14 52; 26,-162 -36,-130 -76,-76 -84,-4 52; 22,-160 -70,-130 -110,-64 -108,28 48",
            Side: "-100,-40 -136,30 -104,100 -140,180 -110,270 54; 100,-40 136,30 104,100 140,180 110,270 54",
            Mass: "-106,-80 -140,10 -132,80 -140,160 -126,250 0,280 126,250 140,160 132,80 140,10 106,-80 0,-150",
            Back: "-80,60 -120,170 -84,260 -110,370 72; 80,60 120,170 84,260 110,372 72; -108,20 -146,120 -124,220 -166,330 66; 108,20 146,120 124,220 166,332 66"),
        new(new(TopKind.Wrap, "#C84A5A", "#FFD66B", SleeveKind.Long), null, BottomKind.Skirt, "#7A2A4A"),
        Build.TallGirl, new(0.75f, 5.4f, -1, ArmPose.Hip, ArmPose.Down), Soft with { Smile = 0.9f }, Mark.Mole | Mark.Earring, "#E24A6A");

    /// <summary>
    /// The accent #4BA8FF stands in three places, as second colour of the shirt, as second colour
    /// of the coat and as accent of the hero. They are separate strings, so a new accent has to be
    /// written into each. The side-parted fringe has its roots between x 18 and 36.
    /// </summary>
    public static readonly Hero Touya = new("touya", "玻璃川 トウヤ", "TOUYA HARIKAWA", 19, false, Team.Prism,
        Face(Pale, "#7A86A8", new("#2A3A7A", "#5A7AE0", "#C8E8FF", 0.92f, 0.74f, 0.6f, 0.8f), 1f, 1.2f, 11),
        new("#C6D0E6", "#F2F6FF",
            Fringe: "36,-158 96,-120 112,-60 106,10 42; 32,-160 76,-116 94,-64 88,-14 42; 30,-162 40,-116 62,-70 52,-26 38; 26,-162 -10,-122 -22,-74 -30,-20 46; 22,-162 -44,-126 -66,-74 -72,-14 48; 18,-160 -78,-126 -106,-64 -106,12 46",
            Side: "-98,-60 -118,-10 -106,48 32; 98,-60 118,-10 106,48 32"),
        new(new(TopKind.Shirt, "#DCE8FF", "#4BA8FF", SleeveKind.Long, Tie: "#2B4FA8"), new(CollarKind.Lapel, "#FBFAFF", "#4BA8FF", 700, 44, Pockets: true), BottomKind.Trousers, "#3A4468"),
        Build.Tall, new(0.6f, -2.7f, 1, ArmPose.Pocket, ArmPose.Down), Calm, Mark.Glasses, "#4BA8FF");

    /// <summary>
    /// Top holds two thin locks, 16 wide, that rise from the crown at -160 to -216 and -196. The
    /// buns are not in the hair text but are set as a mark, together with the clip. Without an
    /// outer garment, the tee and the overall are the complete outfit.
    /// </summary>
    public static readonly Hero Hinagi = new("hinagi", "彩木 ヒナギ", "HINAGI SAIKI", 16, true, Team.Prism,
        Face(Fair, "#8A3AA8", new("#0A6A6A", "#1AC0B0", "#E8FFB0", 1.06f, 1.08f, 0.1f), 1, 1),
        new("#B565D8", "#FF9AC8",
            Fringe: "-10,-158 64,-124 104,-66 104,18 44; -10,-160 44,-116 74,-64 70,-8 44; -12,-160 18,-112 34,-64 26,-20 42; -14,-160 -14,-112 -8,-66 -18,-14 40; -16,-160 -48,-114 -52,-64 -58,-18 42; -20,-158 -84,-120 -104,-60 -102,16 44",
            Side: "-98,-50 -124,10 -104,60 -120,96 34; 98,-50 124,10 104,60 122,96 34",
            Top: "-4,-160 -30,-190 -20,-216 16; 4,-160 30,-196 60,-196 16"),
        new(new(TopKind.Tee, "#FFE45A", "#FBFAFF", SleeveKind.Long), null, BottomKind.Overall, "#3E7FD0"),
        Build.Petite, new(-0.75f, 6.75f, -1, ArmPose.Down, ArmPose.Front), Grin, Mark.Buns | Mark.HairClip, "#1AC0B0");

    /// <summary>
    /// The seven fringe locks share almost one root, between x -44 and -34, and fan out from there
    /// to tips from 112 to -106; moving the parting means moving all seven roots. Back lies on the
    /// positive side only and ends at 150, so this hair is uneven on purpose of its data, not by
    /// mirroring.
    /// </summary>
    public static readonly Hero Roku = new("roku", "円城 ロク", "ROKU ENJO", 18, false, Team.Prism,
        Face(Tan, "#1E4A5A", new("#6A2A0A", "#D06A2A", "#FFD89A", 0.92f, 0.78f, -0.2f, 0.7f), 1.06f, 1.6f, 8),
        new("#2F6A80", "#5AB0B8",
            Fringe: "-34,-156 44,-130 96,-84 112,-16 46; -36,-158 24,-122 72,-76 84,-20 46; -38,-158 -2,-118 36,-76 44,-30 44; -38,-158 -26,-116 -18,-76 -28,-38 40; -40,-158 -52,-118 -54,-72 -64,-26 40; -40,-158 -70,-124 -84,-74 -92,-20 42; -44,-156 -96,-114 -112,-56 -106,12 36",
            Side: "-98,-60 -116,0 -104,54 28; 98,-60 116,0 104,54 28; -20,-144 -52,-176 -86,-172 -44; 30,-144 66,-178 106,-170 -50",
            Back: "70,-60 140,-30 150,50 126,130 52; 70,-50 120,0 130,80 104,150 40"),
        new(new(TopKind.Knit, "#E8E2D4", "#D06A2A", SleeveKind.Rolled), new(CollarKind.None, "#3F4E78", "#FFC531", 520, 50, SleeveKind.None, Pockets: true), BottomKind.Trousers, "#5A4A3E"),
        Build.Boy, new(-0.75f, -5.4f, 1, ArmPose.Pocket, ArmPose.Hip), Soft, Mark.Freckles, "#5AB0B8");

    /// <summary>
    /// The fringe is listed in mirrored pairs from the outside in, not from one side to the other
    /// as for the rest. Six of its eight widths carry "=", all but those of the two outermost
    /// locks, and the sign must stay attached to its width. Mass reaches 600, the longest hair of
    /// the cast.
    /// </summary>
    public static readonly Hero Yue = new("yue", "宵待 ユエ", "YUE YOIMACHI", 18, true, Team.Lantern,
        Face(Pale, "#2A2250", new("#5A1A7A", "#A84AE0", "#FFC8FF", 1, 0.95f, 0.5f), 0.92f, 0.85f),
        new("#3B3272", "#7A5AC8",
            Fringe: "4,-160 92,-122 112,-60 104,4 40; 4,-160 72,-116 90,-64 88,-12 44=; -4,-160 -92,-122 -112,-60 -104,4 40; -4,-160 -72,-116 -90,-64 -88,-12 44=; 2,-160 44,-112 56,-64 56,-17 42=; -2,-160 -44,-112 -56,-64 -56,-17 42=; 0,-160 14,-112 20,-64 20,-20 44=; 0,-160 -14,-112 -19,-64 -19,-19 40=",
            Side: "-104,-40 -118,30 -112,80 -110,118 46; 104,-40 118,30 112,80 110,118 46",
            Mass: "-106,-80 -134,20 -138,180 -146,340 -160,560 -80,600 0,600 80,600 160,560 146,340 138,180 134,20 106,-80 0,-150"),
        new(new(TopKind.Wrap, "#EDE6FF", "#7A5AC8", SleeveKind.Wide), null, BottomKind.Skirt, "#2B2558"),
        Build.Girl, new(0.45f, 2.7f, -1, ArmPose.Front, ArmPose.Down), Calm, Mark.Moon, "#A84AE0");

    /// <summary>
    /// The hair is long on one side only: two locks with negative x fall to 300 and 280, while the
    /// single one opposite stops at 70. Mirroring Side would lose that. The expression is Calm with
    /// its smile raised from 0.45 to 0.8; mouth width and blush stay those of Calm.
    /// </summary>
    public static readonly Hero Itsuki = new("itsuki", "灯宮 イツキ", "ITSUKI TOMIYA", 22, false, Team.Lantern,
        Face(Fair, "#26376A", new("#1A4A5A", "#3A9AA8", "#D8FFE8", 0.88f, 0.66f, 0.3f, 0.8f), 1.07f, 1.5f, 15),
        new("#3A5088", "#7A9AD0",
            Fringe: "30,-160 96,-124 114,-56 104,34 44; 28,-162 82,-120 100,-62 92,8 40; 26,-162 62,-118 78,-72 70,-26 38; 24,-162 14,-118 2,-74 0,-34 40; 24,-162 -8,-126 -40,-74 -52,-6 46; 20,-162 -42,-130 -84,-72 -88,12 48; 16,-160 -74,-128 -112,-60 -108,40 42",
            Side: "-98,-20 -124,60 -110,130 -84,220 -98,300 52; -92,0 -108,80 -88,150 -66,230 -74,280 36; 100,-40 116,20 106,70 26",
            Mass: "-104,-80 -126,10 -122,90 -90,130 0,120 80,110 118,60 120,0 104,-80 0,-150"),
        new(new(TopKind.Shirt, "#E8E4F8", "#3A5088", SleeveKind.Long), new(CollarKind.Stand, "#2B2A55", "#FFD66B", 700, 38), BottomKind.Trousers, "#24224A"),
        Build.Tall, new(0.75f, 4.05f, -1, ArmPose.Back, ArmPose.Down), Calm with { Smile = 0.8f }, Mark.None, "#FFD66B");

    /// <summary>
    /// Top is a single lock of width 14 that rises from the crown to -200 and bends over to the
    /// negative side, ending at -58,-182. The four side locks overlap the edge of Mass, whose hem
    /// lies between 126 and 132, so their tips at 86 and 134 break up its outline.
    /// </summary>
    public static readonly Hero Nemu = new("nemu", "鴇田 ネム", "NEMU TOKITA", 16, true, Team.Lantern,
        Face(Pale, "#A080C8", new("#7A3A6A", "#E08AC0", "#FFE8D8", 1.04f, 1.02f, -0.7f), 1.02f, 0.9f),
        new("#D2B8F2", "#FFE0F0",
            Fringe: "10,-158 84,-126 110,-70 92,0 52; 8,-160 62,-118 78,-66 56,-8 50; 4,-160 32,-112 38,-66 14,-16 46; 0,-160 -6,-112 -10,-66 -30,-10 46; -6,-160 -46,-116 -56,-66 -74,-6 48; -10,-158 -84,-124 -106,-66 -106,10 46",
            Side: "-96,-60 -142,-20 -130,50 -96,86 58; 96,-60 144,-24 132,46 98,84 58; -104,-30 -128,50 -118,108 -84,134 42; 104,-30 128,50 118,108 84,134 42",
            Mass: "-104,-80 -142,0 -138,80 -100,132 -50,126 0,130 50,126 100,132 138,80 142,0 104,-80 0,-150", Top: "0,-160 -16,-196 -46,-200 -58,-182 14"),
        new(new(TopKind.Hoodie, "#6A5AA8", "#FFE9B8", SleeveKind.Wide, PrintKind.Star), null, BottomKind.Shorts, "#3A3468"),
        Build.Petite, new(-0.45f, -9.45f, 1, ArmPose.Down, ArmPose.Down), Sleepy, Mark.None, "#FFD66B");

    /// <summary>
    /// Side and Mass are both longer at positive x: the locks there reach 220 and 200 and the
    /// outline 190, against 118 and 124 on the other side. Keep the two in step when the length
    /// changes. The smile of 0.9 is set on a copy of Soft, as for Utane.
    /// </summary>
    public static readonly Hero Pelka = new("pelka", "ペルカ", "PELKA", 20, true, Team.Guide,
        Face(Pale, "#8A90C0", new("#6A3AD0", "#4AB8F0", "#FFB8E0", 1.04f, 1.04f, 0.2f), 0.95f, 0.85f),
        new("#EEF0FF", "#A8E8FF",
            Fringe: "-28,-160 50,-126 100,-70 110,24 46; -28,-162 32,-118 72,-66 80,4 46; -30,-162 4,-112 34,-66 34,-12 42; -32,-162 -32,-112 -20,-66 -30,-18 42; -34,-160 -72,-118 -78,-64 -76,-8 44; -38,-158 -98,-116 -114,-50 -106,26 38",
            Side: "-100,-40 -126,20 -112,80 -84,118 44; 100,-40 132,40 122,130 138,220 52; 96,0 120,80 106,150 110,200 40",
            Mass: "-104,-80 -132,0 -128,70 -92,124 0,120 70,160 130,190 138,100 134,0 104,-80 0,-150"),
        new(new(TopKind.Shirt, "#FBFAFF", "#FF5C93", SleeveKind.Long, Tie: "#FF5C93"), new(CollarKind.Lapel, "#3A3478", "#5FE3FF", 480, 36), BottomKind.Skirt, "#231F4D"),
        Build.Girl, new(0.45f, 4.05f, -1, ArmPose.Down, ArmPose.Front), Soft with { Smile = 0.9f }, Mark.Headset, "#5FE3FF");

    /// <summary>
    /// Written out by hand, so a new hero is missing here until added. The order is that of the
    /// fields: four each for Compass and Pulse, three each for Tuner, Prism and Lantern, and the
    /// guide last. Placed above the heroes, this array would be filled before they were set.
    /// </summary>
    public static readonly Hero[] All =
        [Sorato, Chitose, Miori, Gou, Rekka, Jin, Kohana, Haru, Shion, Kanata, Utane, Touya, Hinagi, Roku, Yue, Itsuki, Nemu, Pelka];
}
