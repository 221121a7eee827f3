/*
 * Paints two closing stills: Alone, where the guide holds the last lit answer among rings of
 * others, and Hello, where she is seen at sunrise beside two filled-in fields on a cord. Finale
 * hands both painters to Still, and each paints through Scene from back to front. In Alone, Kept
 * paints the held slab and KeptSlab gives the outline by which the hands are cut, so the two must
 * agree. In Hello, one point for the sun steers glow, rays, floor and lamp.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The closing pictures of the season's last chapters.</summary>
sealed partial class Tableaux
{
    IEnumerable<Product> Finale() =>
    [
        Still("Alone", Roof, Alone, [], Pelka),
        Still("Hello", Tower, Hello, [], Pelka),
    ];

    /// <summary>The guide takes back what she has answered, and is in every line that she cuts.</summary>
    void Alone(SKCanvas c)
    {
        Answers(c);
        TremblingSmile.Draw(c);
    }

    /// <summary>
    /// From back to front: a dark wash, rings 1 to 5, the guide, the slab, her hands, and the
    /// nearest ring. She is painted twice, first whole and then with free hands through a clip,
    /// since her hands lie partly behind the slab and partly before it.
    /// </summary>
    void Answers(SKCanvas c) => Scene(c, Roof, Tone.HoloCyan, scene =>
    {
        scene.Wash(SKBlendMode.SrcOver, new SKPoint(Width / 2f, 230), 900, Tone.Dusk.Fade(.72f), Tone.Night.Fade(.9f), Tone.Ink);
        // The fixed seed repeats the same picture. ToList below matters too: the query throws the
        // dice, and without it each reading of the answers would throw anew.
        var dice = new Random(23);
        // Ring r is an ellipse with half axes 150 + 92r and 70 + 62r, so ring 1 has 7 answers at
        // 242 by 132. Odd rings are turned by half a step. An answer is lit when a throw of 0 to
        // 12 is below its ring: 1 in 13 for ring 1, 5 in 13 for ring 5. Those that are out are
        // sorted first, so within one call of Around the lit ones cover them.
        var answers = (from ring in Enumerable.Range(1, 6)
            // the nearest hang far from each other, or one could not see through them
            let count = ring < 6 ? ring * 7 : 15
            from i in Enumerable.Range(0, count)
            let angle = (i + ring % 2 * .5f) * MathF.Tau / count
            select (Ring: ring, IsOut: dice.Next(13) >= ring, Turn: dice.Next(7) - 3, Size: ring > 5 ? 1.15f : .34f + ring * .09f,
                At: new SKPoint(Width / 2f + MathF.Cos(angle) * (150 + ring * 92), 250 + MathF.Sin(angle) * (70 + ring * 62))))
            .OrderByDescending(answer => answer.IsOut).ThenByDescending(answer => answer.Ring).ToList();
        // whatever is still lit can be read
        answers.RemoveAll(far => !far.IsOut && (IsCut(far.At, 92 * far.Size) || answers.Any(near => !near.IsOut && near.Ring > far.Ring && near.Ring < 6
            && MathF.Abs(near.At.X - far.At.X) < 96 * (near.Size + far.Size) && MathF.Abs(near.At.Y - far.At.Y) < 32 * (near.Size + far.Size))));
        // By now lit answers are gone where an upright edge of the slab, about 350 from the
        // middle, would cut them, or where a lit one of a nearer ring below 6 is too close. For
        // sizes .79 and .7 that means under 143 across and 48 down.
        scene.Layer(SKBlendMode.SrcOver, () => Around(1, 3), 2.4f);
        Around(4, 5);
        const float size = 1.04f;
        // so high does she hold it that her cuffs are seen below
        const int raised = 20;
        var (light, eyes) = (Lamp(Hour.Night, 664, 660, Tone.HoloCyan, .6f) with { IsNear = true }, new SKPoint(Width / 2, 290));
        Somebody(scene, light, eyes, size,
            $"{Pelka}/1 keeps sad Tears=0 GazeY=.3 Nod=.6 Mouth=0 MouthOpen=0 EyeL=.84 EyeR=.84 CheekL=.5 CheekR=.5 "
                + "FrownL=-1.5 FrownR=-1.5 BrowYL=-.2 BrowYR=-.2 Grief=1", -4);
        PinkLock.Shade(scene, "908,246! 927,272 940,310 952,350 974,390 997,430 1013,470 1021,520 1024,620 1032,670 1046,706 1068,742!",
            "1030,700 1006,640 960,550 914,490 878,450 862,420! 870,300!", "900,330 930,384 962,430 984,490");
        // what she holds shines up at her chin
        using (var chin = Curve.Closed("589,431! 613,455 640,469 667,472 693,468 727,452 757,429 780,399! 756,425 725,447 692,462 667,465 641,462 614,450"))
            scene.Fill(chin, Tone.Hex("A8F4FF").Fade(.85f));
        PupilLight.Draw(scene, (619, 331, 14), (735, 351, 12.5f));
        Mouthpiece.Draw(scene, new(549, 421), $"549,421! 584,431 614,430", new(620, 428), 1.1f);
        Tears.Weep(scene, 614, 380, 1.1f, 6, .4f, 2);
        Tears.Weep(scene, 735, 397, 1.15f, 6, .55f, -6);
        var kept = new SKPoint(657, 629);
        scene.Layer(SKBlendMode.ColorDodge, () => scene.Spot(kept.X, kept.Y + 30, 400, 190, Tone.Hex("0A4860"), .2f));
        // Up to the matching Restore everything lies 20 higher: the slab's middle of 629 shows at
        // 609.
        scene.Save();
        scene.Translate(0, -raised);
        Kept(scene, kept.X, kept.Y);
        using var slab = KeptSlab(kept);
        // the thumbs lie before it, and the palms behind
        using var left = Curve.Closed("400,711! 410,701 424,668 437,650 452,656 450,700 440,716! 432,760! 380,760! 384,734!");
        using var right = Curve.Closed("900,692! 891,682 874,650 859,636 846,648 850,682 858,690! 864,760! 918,760! 912,706!");
        using var thumbs = left.Op(right, SKPathOp.Union);
        using var behind = slab.Op(thumbs, SKPathOp.Difference);
        scene.Inside(slab, () => scene.Layer(SKBlendMode.Multiply, () =>
        {
            scene.Stroke($"446,662 434,700 414,742", 38, Tone.Hex("58A0D8"), .5f, .6f);
            scene.Stroke($"868,652 876,692 896,734", 38, Tone.Hex("58A0D8"), .5f, .6f);
        }, 4));
        scene.Save();
        // What follows shows only outside the slab and on the thumbs. Adding raised to the eyes
        // undoes the shift, 310 - 20 = 290, so the second guide falls on the first.
        scene.ClipPath(behind, SKClipOperation.Difference, true);
        // in the light of the answer alone they would be gray
        Somebody(scene, Lamp(Hour.Day, 664, 560, Tone.Hex("F0F0FF")), eyes + new SKPoint(0, raised), size,
            $"{Pelka}/1 keeps sad hands free", -4, new(Width, Height + raised));
        // Clips add up: now the thumbs are shut out too, and the shade stays off the slab.
        scene.ClipPath(slab, SKClipOperation.Difference, true);
        scene.Layer(SKBlendMode.Multiply, () =>
        {
            scene.Trace($"334,732! 390,730!", Tone.Hex("DCA8BC"), 15);
            scene.Trace($"908,703! 974,699!", Tone.Hex("DCA8BC"), 15);
        }, 1);
        // Drops both clips, because the details of the thumbs lie within the slab's outline.
        scene.Restore();
        Thumb(scene, $"404,709 397,714 389,724 386,735", $"434,657 441,657 443,664 440,671 434,670 432,664", $"416,695 423,699 431,697");
        Thumb(scene, $"889,685 898,694 907,701 912,713", $"863,644 857,643 854,649 856,657 862,657 865,651", $"866,682 873,684 880,679");
        scene.Restore();
        scene.Layer(SKBlendMode.SrcOver, () => Around(6, 6), 2.6f);

        // by the one that she holds
        static bool IsCut(SKPoint at, float wide) => at.Y is > 480 and < 720 && MathF.Abs(MathF.Abs(at.X - Width / 2f) - 350) < wide;

        // Answer gets last as its nearness, not the ring itself. This works because the groups 1
        // to 3, 4 to 5 and 6 match the steps of its switch; Around(1, 5) would give ring 1 the
        // colour of ring 5.
        void Around(int first, int last)
        {
            foreach (var (ring, isOut, turn, size, at) in answers.Where(answer => answer.Ring >= first && answer.Ring <= last))
            {
                // those that are nearest hang before her, and would hide her
                if (ring > 5 && MathF.Abs(at.X - Width / 2f) < 420) continue;
                scene.Move(at.X, at.Y, () => Answer(scene, isOut, last), size, turn);
            }
        }
    }, Hour.Night);

    /// <summary>
    /// Kept and KeptSlab both use these; the half width of 306 becomes about 346.
    /// </summary>
    const float KeptTurn = -3, KeptSize = 1.13f;

    /// <param name="web">where it grows out of the palm, which goes on behind</param>
    static void Thumb(SKCanvas c, FormattableString web, FormattableString nail, FormattableString joint)
    {
        using var shape = Curve.Closed(nail);
        c.Trace(web, Tone.Hex("5A3858"), 3.4f);
        c.Stroke(joint, 2.4f, Tone.Hex("C07A90"), .5f, .1f);
        c.Fill(shape, Tone.Hex("FFE8EC"));
        c.Line(shape, Tone.Hex("C07A90"), 1.6f);
    }

    /// <summary>All of it on the picture, with its thickness.</summary>
    static SKPath KeptSlab(SKPoint at)
    {
        using var front = KeptShape();
        // The same 4 and 15 as the thickness in Kept. They are taken before scaling, so it ends up
        // about 17 deep.
        using var depth = front.Moved(4, 15);
        using var whole = front.Op(depth, SKPathOp.Union);
        // Scaled, then turned, then moved, so 0,0 lands on the given point and the right end about
        // 18 higher. The caller disposes of the path.
        return whole.Moved(SKMatrix.CreateScale(KeptSize, KeptSize).PostConcat(SKMatrix.CreateRotationDegrees(KeptTurn))
            .PostConcat(SKMatrix.CreateTranslation(at.X, at.Y)));
    }

    /// <summary>The last answer that is still lit.</summary>
    static void Kept(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 230, Tone.HoloCyan.Fade(.2f)));
        using var bubble = KeptShape();
        c.Layer(SKBlendMode.Screen, () => c.Line(bubble, Tone.HoloCyan, 18), 8);
        // it is as thick as glass, and shines at its edge
        c.Move(4, 15, () =>
        {
            c.Line(bubble, Tone.Hex("1C4C9C"), 3);
            c.Fill(bubble, Tone.Hex("2A8CD8"), Tone.Hex("3CB4E8"), Tone.Hex("2468C0"));
        });
        c.Fill(bubble, Tone.White, Tone.HoloCyan.Light());
        c.Inside(bubble, () => Polished(c, bubble));
        c.Line(bubble, Tone.White, 3);
        c.Text("だいじょうぶです", -5, -11, TextStyle.Label.At(46), Tone.Ink, Align.Center);
    }, KeptSize, KeptTurn);

    /// <summary>Its edges are ground, and what is bright elsewhere lies on it in stripes.</summary>
    static void Polished(SKCanvas c, SKPath bubble)
    {
        // The stripes lean 80 to the left on their way down and reach 2 beyond the bubble above
        // and below; the clip set in Kept trims them.
        foreach (var (from, to) in new[] { (-250, -170), (-150, -128), (190, 262) })
        {
            using var shine = Curve.Poly(from, -90, to, -90, to - 80, 64, from - 80, 64);
            c.Fill(shine, Tone.White.Fade(.85f), Tone.White.Fade(.25f));
        }
        c.Layer(SKBlendMode.Multiply, () => c.Line(bubble, Tone.Hex("5CB8EC"), 24), 5);
        using var ground = Geo.Round(new(-295, -77, 295, 51), 21);
        c.Line(ground, Tone.Hex("2C90D4").Fade(.55f), 2);
        c.Move(1.5f, 2, () => c.Line(ground, Tone.White.Fade(.9f), 1.6f));
    }

    /// <summary>
    /// Its middle lies at -13, not at 0, and the text at -11 follows that.
    /// </summary>
    static SKPath KeptShape() => Geo.Round(new(-306, -88, 306, 62), 30);

    /// <param name="ring">how near it is</param>
    static void Answer(SKCanvas c, bool isOut, int ring)
    {
        // Half of it is 92 by 26; the 92, 96 and 32 with which Answers tests for cuts and overlaps
        // depend on this.
        using var bubble = Geo.Round(new(-92, -26, 92, 26), 18);
        var light = Tone.HoloCyan.Light();
        var near = Tone.Blue.Mix(Tone.Night, .3f).Fade(.5f);
        c.Fill(bubble, isOut ? Tone.Dusk.Fade(.55f) : ring switch { < 4 => light.Mix(Tone.Dusk, .55f), < 6 => light, _ => near });
        c.Text("だいじょうぶです", 0, 0, TextStyle.Label.At(20), isOut ? light.Fade(.2f) : Tone.Ink, Align.Center);
    }

    /// <summary>Somebody has rung the guide. Both fields are filled in.</summary>
    void Hello(SKCanvas c) => Scene(c, Tower, Tone.Gold.Light(), scene =>
    {
        // she is seen so much nearer than when her face was drawn
        const float size = .89f, near = 1.09f;
        var sun = new SKPoint(610, 196);
        scene.Layer(SKBlendMode.SrcOver, () => scene.Move(-16, -9, () => LastPlaces.Morning(scene), (Width + 32) / 1440f), 1.5f);
        Terrace(scene, sun);
        scene.Wash(SKBlendMode.Multiply, default, new SKPoint(0, Height), Tone.Hex("E4E0FF"), Tone.Hex("FFCDBE"), Tone.Hex("DCC4F4"));
        scene.Glow(sun.X, sun.Y, 560, Tone.Gold.Light().Fade(.9f));
        scene.Glow(sun.X, sun.Y, 150, Tone.White);
        scene.Layer(SKBlendMode.Screen, () => Sunrise(scene, sun.X, sun.Y), 5);
        // The cord falls 113 over 710, about 9 degrees, which is also the turn of the fields. At x
        // = 184 it is at about 329, within the height of the pegs there, 318 to 343, so cord and
        // fields must move together.
        using var cord = Geo.Svg($"M-10 298 L700 411 Q1000 458 1344 500");
        scene.Line(cord, Tone.Ink, 7);
        scene.Line(cord, Tone.Hex("E8B48C"), 3);
        Field(scene, 184, 435, "うれしい", Tone.Gold, "鳴りました");
        Field(scene, 503, 486, "さみしい", Tone.Blue, "切れる音");
        scene.Move(172, 730, () => PegBasket.Draw(scene), .9f);
        var (drawn, eyes) = (new SKPoint(932, 244), new SKPoint(906, 262));
        Somebody(scene, Lamp(Hour.Dawn, sun.X, sun.Y - 60, Tone.Gold.Light(), 2), eyes, size * near,
            $"{Pelka}/1 cherishes weeping handset Turn=-.6 GazeX=-1 GlanceX=-.4 GazeY=1 GlanceY=.4 Mouth=1 MouthOpen=1 Loud=.4 "
                + "BrowYL=.2 BrowYR=.2 CheekL=.8 CheekR=.8 Grief=.7", -6);
        // The details inside are placed for eyes at drawn. Scaling by near and shifting by this
        // difference brings that point to eyes: 932 * 1.09 - 109.88 = 906.
        scene.Move(eyes.X - drawn.X * near, eyes.Y - drawn.Y * near, () =>
        {
            PinkLock.Shade(scene, "1124,160! 1150,192 1184,254 1232,314 1254,350 1260,400 1262,460 1286,520 1318,558!",
                "1262,532 1217,480 1190,405 1154,360 1114,318! 1114,240!", "1128,226 1168,282 1206,336 1224,400");
            Mouthpiece.Draw(scene, new(853, 378), $"853,378! 864,378 870,376", new(875, 375), .88f);
            PupilLight.Draw(scene, (867, 294, 8.5f), (955, 287, 11.5f));
            Tears.Weep(scene, 865, 324, .9f, 4, .56f, 3);
            Tears.Weep(scene, 977, 318, 1.2f, -4, .88f, -8);
        }, near);
        LongFingers.OnOwnTelephone(scene);
    }, Hour.Dawn);

    static void Sunrise(SKCanvas c, float x, float y)
    {
        // The turns are 0, 24, 48, 60, 84 and so on: gaps of 24, 24 and 12 repeat until 18 rays
        // close the circle.
        for (var ray = 0; ray < 18; ray++)
            c.Move(x, y, () =>
            {
                using var light = Curve.Poly(-8, 0, 8, 0, 74, 1100, -74, 1100);
                c.Fill(light, Tone.Hex("FFD890").Fade(.62f), Tone.Hex("FFB08C").Fade(0));
            }, turn: ray * 20 + ray % 3 * 4);
    }

    /// <summary>The floor before the railing, whose posts throw long shadows towards us.</summary>
    static void Terrace(SKCanvas c, SKPoint sun)
    {
        // The long joints run towards a point straight below the sun at height 380, though the
        // floor already ends at 620.
        const float edge = 620, farther = 380;
        using var floor = Geo.Svg($"M0 {edge} H{Width} V{Height} H0Z");
        c.Fill(floor, Tone.Hex("F0D0DC"), Tone.Hex("C4A8E0"));
        c.Stone(floor, Tone.Hex("DCBCD8"), 3);
        c.Inside(floor, () =>
        {
            foreach (var y in new[] { 646, 688 }) Joint($"0,{y}! {Width},{y}!");
            for (var x = -1400; x < 2800; x += 190)
                Joint($"{sun.X + (x - sun.X) * (edge - farther) / (Height - farther)},{edge}! {x},{Height}!");
            c.Layer(SKBlendMode.Multiply, () =>
            {
                for (var x = 22f; x < Width; x += 113.8f)
                {
                    // Shadows spread away from the sun: a point 300 to its right moves on by 102.
                    // They also widen, from 17 at the railing to about 32 at the lower border.
                    float At(float from) => from + (from - sun.X) * .34f;
                    c.Fill(Curve.Poly(x, edge, x + 17, edge, At(x + 20), Height, At(x - 4), Height), Tone.Hex("9A78C0"), Tone.Hex("C8B0E0"));
                }
            }, 2);
            c.Layer(SKBlendMode.Screen, () => c.Spot(sun.X, 650, 190, 60, Tone.Gold.Light().Fade(.8f), .2f));
        });

        void Joint(FormattableString line)
        {
            c.Trace(line, Tone.Hex("7A5CA0").Fade(.7f), 3);
            c.Move(0, 2.4f, () => c.Trace(line, Tone.White.Fade(.6f), 1.4f));
        }
    }

    /// <summary>Paper that was once folded in four: the sun behind it shows its fibres.</summary>
    static void Backlit(SKCanvas c, SKPath sheet)
    {
        // The fixed seed gives both fields the same fibres.
        var (dark, dice) = (Tone.Hex("C07A58"), new Random(5));
        c.Line(sheet, Tone.Hex("7A4A60"), 4);
        c.Fill(sheet, Tone.Hex("FFF7E4"));
        c.Inside(sheet, () =>
        {
            c.Wash(SKBlendMode.Multiply, new SKPoint(170, -112), 440, Tone.White, Tone.Hex("FFF4DC"), Tone.Hex("FFE0C4"), Tone.Hex("ECC4C8"));
            for (var i = 0; i < 240; i++)
            {
                var (x, y, lean, length) = (dice.Next(-170, 170), dice.Next(-112, 112), dice.Next(-9, 10), 5 + dice.Next(12));
                c.Trace($"{x},{y} {x + length / 2},{y + lean * .3f} {x + length},{y + lean}", (i % 3 == 0 ? Tone.White : dark).Fade(.2f + i % 5 * .05f), 1);
            }
            foreach (var (x, y, wide, high) in new[] { (-174, -116, 176, 114), (2, -2, 176, 118) })
                c.Fill(Geo.Round(Geo.Box(x, y, wide, high), 0), dark.Fade(0), dark.Fade(.12f));
            // Each fold is drawn dark and then white, 2 aside, like a ridge with one lit flank.
            foreach (var (off, tone) in new[] { (0f, dark.Fade(.55f)), (2, Tone.White.Fade(.95f)) })
            {
                c.Trace($"{2 + off},-114! {off},0! {3 + off},114!", tone, 1.8f);
                c.Trace($"-172,{off - 3}! 0,{off - 2}! 172,{off - 1}!", tone, 1.8f);
            }
            c.Line(sheet, Tone.White.Fade(.9f), 5);
        });
        // one corner has come up
        c.Part($"168,86! 140,113! 143,91!", Shades.Of(Tone.Hex("FFE2B0")), .3f);
    }

    /// <summary>It hangs from a cord, in the light of the morning.</summary>
    /// <param name="answer">written by somebody who has never filled in anything</param>
    static void Field(SKCanvas c, float x, float y, string name, SKColor ink, string answer) => c.Move(x, y, () =>
    {
        // the wind takes it aside below its pegs
        c.Translate(-3.4f, 0);
        // The skew moves a point by -.03 of its y: near the pegs, at -113, that is 3.4 and cancels
        // the shift before it, while the lower edge goes about 7 to the left.
        c.Skew(-.03f, 0);
        // The cut from 168,86 to 140,113 is where Backlit folds the corner over; change both
        // together.
        using var sheet = Curve.Closed("-170,-112! 170,-112! 171,0 168,86! 140,113! 70,103 -40,120 -110,116 -169,106! -171,0");
        using var field = Geo.Round(new(-150, -54, 150, 94), 6);
        c.Shadow(sheet, 18, 9);
        Backlit(c, sheet);
        foreach (var clip in new[] { -110, 110 })
        {
            using var peg = Geo.Round(Geo.Box(clip - 9, -130, 18, 28), 4);
            c.Line(peg, Tone.Ink, 4);
            c.Fill(peg, ink.Light(), ink);
        }
        c.Text(name, -148, -82, TextStyle.Button.At(32), Tone.Ink);
        c.Line(field, ink, 5);
        // Characters stand 52 apart around the middle, four of them at -78, -26, 26 and 78. The
        // remainders vary height, size and tilt by the index alone, so the writing looks unsteady
        // but repeats exactly. The answer is cut char by char and must hold no surrogate pairs.
        for (var i = 0; i < answer.Length; i++)
            c.Move((i - (answer.Length - 1) / 2f) * 52, 20 + i * 37 % 17 - 8,
                () => c.Text(answer[i..(i + 1)], 0, 0, TextStyle.Note.At(46 + i * 5 % 9), ink.Shade(2), Align.Center), turn: i * 29 % 19 - 9);
    }, .9f, 9);
}
