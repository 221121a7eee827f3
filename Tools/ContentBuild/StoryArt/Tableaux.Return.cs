/*
 * Paints the "Return" still, a phone in its cradle with a weeping face on its screen. Return works
 * inside Print, which buffers the picture and colours it at the end. The order of calls is the
 * depth: enlarged room, shutter, counter, rings and shadows, then the phone, and last the cradle
 * that hides its foot. Loan, Cradle, Notice and Tag draw around their own zero, and a Move by the
 * caller puts them in place. Wood and Boards take edge and light as arguments, so the Board and
 * Guide stills use Wood too.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The loan phone on the counter, close up. Whoever lives in it does not want to be given back.</summary>
sealed partial class Tableaux
{
    /// <summary>How much nearer than in the room, and where the counter's top begins.</summary>
    const float Near = 1.75f, Edge = 396;

    /// <summary>Where the phone stands in the room, and here.</summary>
    static readonly SKPoint _small = new(652, 343), _large = new(700, 300);

    /// <summary>
    /// Measured from the phone's middle, before Return enlarges it by 1.43: 300 by 472 becomes
    /// about 429 by 675 pixels. Casing repeats 150 and 236 as bounds for its scratches, so a new
    /// size must be entered there too.
    /// </summary>
    static readonly SKRect _phone = new(-150, -236, 150, 236), _screen = new(-130, -206, 130, 206);

    void Return(SKCanvas c) => Print(c, canvas =>
    {
        var room = backdrops.Get(Counter, Hour.Day, Width, Height);
        // Shifting the room by minus _small inside a Move to _large lands the phone's spot in the
        // room on the point around which the large one is arranged. At 1.75 the backdrop spans
        // -441 to 1893 across and -300 to 1012 down. With Near below about 1.11 the bottom of the
        // picture would be bare.
        canvas.Layer(SKBlendMode.SrcOver, () => canvas.Move(_large.X, _large.Y,
            () => canvas.DrawImage(room, -_small.X, -_small.Y, new SKSamplingOptions(SKCubicResampler.Mitchell)), Near), 6);
        // This darkens the room alone, since shutter and counter are not there yet; the second
        // Multiply wash further down takes in those as well.
        canvas.Wash(SKBlendMode.Multiply, _large, 900, Tone.Hex("D4DCFF"), Tone.Hex("8C88D0"), Tone.Hex("585098"));
        Shutter(canvas, 268);
        Wood(canvas, Edge, _large.X, Tone.HoloCyan);
        canvas.Wash(SKBlendMode.Screen, _large, 560, Tone.HoloCyan.Fade(.62f), Tone.Blue.Fade(.28f), Tone.Blue.Fade(0));
        Ringing(canvas);
        canvas.Spot(_large.X + 12, 690, 268, 28, Tone.Night.Fade(.75f), .5f);
        NightDesk.Papers(canvas, 250, 560, 18, 230);
        canvas.Spot(1206, 598, 92, 15, Tone.Night.Fade(.8f), .5f);
        TeaCup.Draw(canvas, 1190, 560, 1.5f, Tone.Blue);
        // nobody else is there, and the shop is closed
        canvas.Wash(SKBlendMode.Multiply, _large, 760, Tone.White, Tone.Hex("C4C0EC"), Tone.Hex("9894D4"));
        // Puts the phone's middle at (700, 352). The pupils and the mouth after it are given in
        // canvas pixels, not in the phone's units, so moving or scaling the phone means moving
        // them by hand too.
        canvas.Move(_large.X, _large.Y + 52, () => Loan(canvas), 1.43f);
        PupilLight.Draw(canvas, (654, 284, 10.5f), (749, 292, 10));
        Mouthpiece.Draw(canvas, new(611, 368), $"611,368! 635,377 655,375", new(661, 372), .84f);
        // Both shadows lie where the cradle ends, near 713 (694 + 16 × 1.2), and come before it so
        // that it covers their upper part.
        canvas.Spot(_large.X + 60, 716, 290, 20, Tone.Night.Fade(.7f), .6f);
        canvas.Spot(_large.X + 12, 715, 258, 7, Tone.Ink.Fade(.9f), .8f);
        // Has to follow the phone, whose foot it hides: the cradle begins near 615 (694 - 66 ×
        // 1.2), while the phone reaches down to 689.
        canvas.Move(_large.X + 8, 694, () => Cradle(canvas), 1.2f);
    });

    /// <summary>The top of a counter or desk, which something on it lights.</summary>
    /// <param name="edge">where it begins</param>
    static void Wood(SKCanvas c, float edge, float lit, SKColor light)
    {
        using var top = Geo.Svg($"M0 {edge} H{Width} V{Height} H0Z");
        c.Fill(top, Tone.Hex("D08668"), Tone.Hex("AC6468"), Tone.Hex("6C3E64"));
        // Boards and light are clipped to the counter's outline. The rim is stroked afterwards,
        // outside the clip, and so keeps its full width.
        c.Inside(top, () =>
        {
            Boards(c, edge, lit);
            c.Spot(lit, edge + 104, 560, 120, light.Fade(.75f), .1f);
            c.Spot(lit, edge + 130, 300, 56, Tone.White.Fade(.5f), .1f);
        });
        using var rim = Geo.Svg($"M0 {edge} H{Width}");
        c.Line(rim, Tone.Hex("FFD9B0").Fade(.75f), 4);
    }

    /// <summary>They run towards us, and become wider on the way.</summary>
    static void Boards(SKCanvas c, float edge, float lit)
    {
        // In units before coarse: a board is 42 × 1.8 = 75.6 pixels wide at the edge and 1.3 times
        // that, about 98, at its near end, which falls below the picture.
        const int wide = 42;
        const float grows = .3f, coarse = 1.8f;
        var deep = (Height - edge) / coarse;
        // These 33 boards reach from 1210 pixels left of lit to 1285 right of it. Guide passes
        // 1120, which leaves only 90 to spare on the left; a light beyond 1210 would need more
        // boards.
        for (var i = -16; i <= 16; i++)
        {
            // it is sawn lying down, and then seen in perspective
            c.Save();
            c.Translate(lit, edge);
            // Persp1 lets the divisor fall from 1 at the edge to 1/1.3 at the depth Height - edge,
            // which widens what is near. Persp2 must be set, as the initializer leaves it 0
            // otherwise. A point passes the calls in reverse: scaled, turned, put in perspective,
            // then moved, so the boards fan out around lit.
            c.Concat(new SKMatrix { ScaleX = 1, ScaleY = 1, Persp1 = -grows / (1 + grows) / (Height - edge), Persp2 = 1 });
            c.RotateDegrees(90);
            c.Scale(coarse);
            // After the quarter turn x runs down the picture and y runs to the left, hence the
            // minus: board 0 lies just right of lit, board -1 just left.
            using var board = Geo.Round(new(0, -(i + 1) * wide, deep, -i * wide), 0);
            c.Wood(board, Tone.Hex("C48C88"), i + 40);
            c.Trace($"0,{-i * wide}! {deep},{-i * wide}!", Tone.Ink.Fade(.6f), 1.7f);
            c.Trace($"0,{-i * wide - 1.6f}! {deep},{-i * wide - 1.6f}!", Tone.Hex("FFC8A0").Fade(.5f), 1.1f);
            c.Restore();
        }
    }

    /// <summary>Somebody has just pulled it down nearly to the counter.</summary>
    /// <param name="bottom">where its lowest bar hangs</param>
    static void Shutter(SKCanvas c, float bottom)
    {
        const int slat = 30;
        using var gap = Geo.Svg($"M0 {bottom} H{Width} V{Edge} H0Z");
        c.Fill(gap, Tone.Night.Fade(.6f), Tone.Night.Fade(0));
        // Slats are stacked upwards until the next would lie wholly above the picture: with bottom
        // at 268 the first begins at 238, the ninth and last at -2.
        for (var y = bottom - slat; y > -slat; y -= slat)
        {
            using var metal = Geo.Svg($"M0 {y} H{Width} V{y + slat} H0Z");
            c.Fill(metal, Tone.Hex("8C90D8"), Tone.Hex("5A5AA8"), Tone.Hex("3A3878"));
            using var joint = Geo.Svg($"M0 {y} H{Width}");
            c.Line(joint, Tone.Night.Fade(.8f), 4);
        }
        using var bar = Geo.Round(new(-20, bottom - 6, Width + 20, bottom + 24), 6);
        c.Line(bar, Tone.Ink, 6);
        c.Fill(bar, Tone.Hex("C8CCF4"), Tone.Hex("6A6AB4"));
        c.Move(262, 138, () => Notice(c), turn: -3);
        // Comes last so that the phone's light falls on slats, bar and notice alike.
        c.Wash(SKBlendMode.Screen, _large, 520, Tone.HoloCyan.Fade(.35f), Tone.Blue.Fade(0));
    }

    /// <summary>A painted board that hangs from a hook in the shutter.</summary>
    static void Notice(SKCanvas c)
    {
        var paint = Shades.Of(Tone.Hex("FFF2DC"));
        using var board = Geo.Round(new(-176, -62, 176, 66), 7);
        using var field = Geo.Round(new(-164, -50, 164, 54), 4);
        c.Throw(board, 14, 16, Tone.Hex("3A3078").Fade(.8f), 6);
        // The cord's ends lie 12 units below the board's upper edge, so the board must be drawn
        // over them; the two dark spots then mark where it goes in.
        c.Cord($"-140,-50! 0,-112! 140,-50!", Shades.Of(Tone.Hex("E8B478")), 7, 4);
        c.Part($"-7,-122! 7,-122! 6,-104! -6,-104!", Shades.Brass, .5f);
        c.Part(board, paint, 3.4f, .5f);
        c.Wood(board, Tone.Hex("C89888"), 3);
        c.Line(field, Tone.Hex("B85A58"), 2.6f);
        foreach (var x in new[] { -140, 140 }) c.Spot(x, -50, 6, 6, Tone.Hex("5A3048"), .8f);
        // The two lines read "returns counter" and "reception closed".
        c.Text("返却窓口", 0, -22, TextStyle.Button.At(34), Tone.Ink, Align.Center);
        c.Text("受付終了", 0, 26, TextStyle.Title.At(50), Tone.Red.Shade(), Align.Center);
    }

    /// <summary>
    /// Three bows on each side, the first 274 pixels from the middle and so clear of the phone.
    /// Each is fainter and thinner than the one before: white goes .95, .71, .47. A fifth would get
    /// a negative opacity.
    /// </summary>
    static void Ringing(SKCanvas c)
    {
        for (var ring = 0; ring < 3; ring++)
            foreach (var side in new[] { -1, 1 })
            {
                var (x, y) = (_large.X + side * (274 + ring * 46), 66 + ring * 10);
                using var wave = Geo.Svg($"M{x} {_large.Y - y} Q{x + side * (26 + ring * 8)} {_large.Y} {x} {_large.Y + y}");
                c.Line(wave, Tone.HoloCyan.Fade(.5f - ring * .12f), 22 - ring * 4);
                c.Line(wave, Tone.White.Fade(.95f - ring * .24f), 9 - ring * 2);
            }
    }

    /// <summary>Of maple, in which the phone stands.</summary>
    static void Cradle(SKCanvas c)
    {
        using var front = Geo.Svg("M-196 -58 Q-190 -66 -178 -66 H178 Q190 -66 196 -58 L214 6 Q214 16 202 16 H-202 Q-214 16 -214 6Z");
        using var top = Geo.Svg("M-190 -62 H190 L194 -48 H-194Z");
        using var plate = Geo.Round(new(-62, -42, 62, 4), 5);
        c.Line(front, Tone.Ink, 6);
        c.Fill(front, Tone.Hex("FFC88C"), Tone.Hex("D88A6C"), Tone.Hex("A05A68"));
        c.Wood(front, Tone.Hex("A86458"), 12);
        c.Layer(SKBlendMode.Screen, () => c.Fill(top, Tone.HoloCyan.Fade(.35f)), 1);
        c.Part(plate, Shades.Brass, 2.6f, .6f);
        c.Fill(plate, new SKPoint(-62, -42), new SKPoint(62, 4), Shades.Brass.Light, Shades.Brass.Base, Tone.White, Shades.Brass.Base, Shades.Brass.Shade);
        foreach (var x in new[] { -52, 52 }) c.Spot(x, -19, 4, 4, Shades.Brass.Line, .7f);
        c.Text("17", 0, -20, TextStyle.Title.At(36), Tone.Ink, Align.Center);
    }

    void Loan(SKCanvas c)
    {
        // The same shape pushed right by 16 to 18 units and drawn first, so what the body leaves
        // uncovered looks like the phone's thickness.
        using var back = Geo.Round(new(_phone.Left + 16, _phone.Top + 4, _phone.Right + 18, _phone.Bottom + 2), 40);
        using var body = Geo.Round(_phone, 40);
        using var screen = Geo.Round(_screen, 20);
        using var speaker = Geo.Round(new(-30, -225, 30, -217), 4);
        c.Line(back, Tone.Ink, 8);
        c.Fill(back, Tone.Dusk, Tone.Night);
        c.Line(body, Tone.Ink, 8);
        Casing(c, body);
        c.Fill(speaker, Tone.Ink);
        c.Line(screen, Tone.Ink, 7);
        c.Fill(screen, Tone.White, Tone.HoloCyan, Tone.Blue);
        c.Inside(screen, () =>
        {
            c.Glow(0, -60, 210, Tone.White.Fade(.9f));
            var (size, eyes) = (new SKSizeI(1040, 1280), new SKPoint(520, 580));
            // She gets a picture of her own, drawn at half size with her eyes at (0, -66). It
            // spans -260 to 260 and -356 to 284, more than the screen, and Inside trims it.
            // Return's scale brings it to .715 of its pixels, hence the mipmaps.
            using var her = Picture.Draw(size.Width, size.Height, picture =>
            {
                Somebody(picture, Lamp(Hour.Day, 520, 0, Tone.HoloCyan), eyes, 1.14f,
                    $"{Pelka}/1 pleads weeping Mouth=3 MouthOpen=.9 EyeL=1 EyeR=1 FrownL=-1.5 FrownR=-1.5 BrowYL=0 BrowYR=0 "
                        + "CheekL=.7 CheekR=.7 Grief=1", picture: size);
                Tears.Weep(picture, 454, 660, 1.6f, 6, .42f, -2);
                Tears.Weep(picture, 592, 666, 1.6f, 2, .7f, 6);
            });
            c.Move(0, -66, () => c.DrawImage(her, -eyes.X, -eyes.Y, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)), .5f);
            // Two reflections laid over her as on glass; their lower ends lie 250 units further
            // left, so they slant out through the screen's left side.
            foreach (var (from, to) in new[] { (-20, 60), (76, 96) })
            {
                using var shine = Geo.Svg($"M{from} -206 H{to} L{to - 250} 206 H{from - 250}Z");
                c.Fill(shine, Tone.White.Fade(.26f), Tone.White.Fade(.04f));
            }
        });
        c.Move(_phone.Right + 6, -10, () => Tag(c), turn: -3);
    }

    /// <summary>Brushed metal, which many borrowers have had in their hands.</summary>
    static void Casing(SKCanvas c, SKPath body)
    {
        c.Fill(body, new SKPoint(_phone.Left, _phone.Top), new SKPoint(_phone.Right, _phone.Bottom),
            Tone.White, Tone.Hex("B8B4E0"), Tone.Hex("F4F0FF"), Tone.Hex("9A94D0"), Tone.Hex("DCD8F8"), Tone.Hex("7A74B8"));
        c.Inside(body, () =>
        {
            // The fixed seed gives the same scratches on each run. Those that start low run past
            // the body, such as 235 + 53 = 288 against 236, and are clipped.
            var dice = new Random(17);
            for (var i = 0; i < 260; i++)
            {
                var (x, y, length) = (dice.Next(-150, 150), dice.Next(-236, 236), 14 + dice.Next(40));
                c.Trace($"{x},{y}! {x},{y + length}!", (i % 2 == 0 ? Tone.White : Tone.Hex("5A5098")).Fade(.28f), .8f);
            }
            using var edge = Geo.Round(new(_phone.Left + 4, _phone.Top + 4, _phone.Right - 4, _phone.Bottom - 4), 36);
            c.Line(edge, Tone.White.Fade(.8f), 2);
        });
    }

    /// <summary>What a borrower signs for. It hangs from a ring at 0.</summary>
    static void Tag(SKCanvas c)
    {
        using var cord = Geo.Svg("M0 6 Q-4 26 0 46");
        using var paper = Geo.Cut(new(-29, 32, 29, 168), 12, 4);
        using var hole = Geo.Disc(0, 46, 5);
        // Cord and ring come after the paper and its hole, so that the cord is seen to pass from
        // one to the other.
        c.Shadow(paper, 6, 6);
        c.Line(paper, Tone.Ink, 7);
        c.Fill(paper, Tone.Hex("FFF0D8"), Tone.Hex("F0CCA0"));
        c.Stone(paper, Tone.Hex("D8A88C"), 5);
        // Read downwards, "for lending". Letters sit at 74, 110 and 146 on paper that ends at 168;
        // a fourth, at 182, would miss it.
        foreach (var (i, letter) in new[] { "貸", "出", "用" }.Index()) c.Text(letter, 0, 74 + i * 36, TextStyle.Title.At(35), Tone.Red.Shade(), Align.Center);
        using var loop = Geo.Disc(0, 0, 9);
        c.Fill(hole, Tone.Ink);
        c.Line(loop, Tone.Ink, 9);
        c.Line(loop, Tone.Silver, 4);
        c.Line(cord, Tone.Ink, 9);
        c.Line(cord, Tone.Red, 4);
    }
}
