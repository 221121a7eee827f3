using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The one large thing by which a pair of trousers is its owner's. It lies below the shade of the folds. Across the leg 100 is the outer edge, and along it 50
/// is the knee.
/// </summary>
sealed class TrouserMotifs(Ribbon leg, int side, Costume wear)
{
    readonly LegPlanes _on = new(leg, side);

    public void Draw(SKCanvas c)
    {
        switch (wear.Motif)
        {
            case Motif.Check: Check(c); break;
            case Motif.Braid:
                Braid(c);
                if (wear.Shoes == ShoeKind.Boxing) HemFlames.Draw(c, leg, side, LegParts.Shorts);
                break;
            case Motif.Stars: Stars(c); break;
            case Motif.Pockets: Pocket(c); break;
            case Motif.Patches or Motif.Turnups: Faded(c); break;
        }
    }

    /// <summary>What lies on the cloth, and has light and shade of its own.</summary>
    public void DrawOver(SKCanvas c)
    {
        if (wear.Motif != Motif.Turnups) return;
        if (side < 0)
        {
            Note(c);
            Tune(c);
        }
        Turnup(c);
    }

    /// <summary>What is sewn on over a knee, and bends with it in one piece.</summary>
    public Action<SKCanvas>? OnKnee => wear.Motif switch
    {
        Motif.Knees => Knee,
        Motif.Rivets => Rivets,
        Motif.Patches when side < 0 => Bolt,
        Motif.Compass => Compass,
        _ => null,
    };

    /// <summary>Woven in, and so without a line of its own.</summary>
    void Check(SKCanvas c)
    {
        var thread = Tone.Paper.Mix(wear.BottomColor, .42f);
        foreach (var at in new[] { -.6f, .05f, .66f })
        {
            using var band = leg.Slice(0, 1, t => at + Shifted(t) - .035f, t => at + Shifted(t) + .035f);
            c.Fill(band, thread);
        }
        for (var t = .03f; t < 1; t += .083f)
        {
            using var band = new Ribbon([.. Enumerable.Range(-5, 11).Select(i => i * .21f).Select(u => leg.Point(t + Round(t, u), u))], _ => 1.4f).Outline;
            c.Fill(band, thread);
        }

        // it is even, but behind the knee and over the shoe some of the cloth lies hidden in a fold
        static float Shifted(float t) => .13f * Beyond(t, .52f) - .12f * Beyond(t, .92f);

        // round the leg it sinks in front, and rises where the cloth is pulled up
        float Round(float t, float u) => .014f * (1 - u * u) - .016f * MathF.Max(0, u * side) * MathF.Exp(-MathF.Pow((t - .53f) / .035f, 2));

        static float Beyond(float t, float fold) => Math.Clamp((t - fold) / .016f + .5f, 0, 1);
    }

    /// <summary>Denim is washed out where a leg pushes against it: down the thigh, on the knee, and in whiskers below the hip.</summary>
    void Faded(SKCanvas c)
    {
        var pale = wear.BottomColor.Mix(Tone.Hex("E4F2FF"), .62f);
        using (var thigh = leg.Slice(.09f, .46f, t => -.5f * Full(t, .09f, .46f), t => .5f * Full(t, .09f, .46f))) c.Soft(thigh, pale.Fade(.75f), 9);
        using (var shin = leg.Slice(.45f, .8f, t => -.42f * Full(t, .45f, .8f), t => .42f * Full(t, .45f, .8f))) c.Soft(shin, pale.Fade(.7f), 8);
        foreach (var (along, down) in new[] { (.1f, .035f), (.135f, .025f), (.17f, .03f) })
        {
            var (from, middle, to) = (leg.Point(along + down, -.8f * side), leg.Point(along + down * .3f, -.1f * side), leg.Point(along, .8f * side));
            c.Stroke($"{from.X},{from.Y} {middle.X},{middle.Y} {to.X},{to.Y}", 6, pale.Fade(.42f));
        }
        if (wear.Motif == Motif.Turnups) Sewn(c, pale);

        static float Full(float t, float from, float to) => MathF.Sin((t - from) / (to - from) * MathF.PI);
    }

    /// <summary>Twice with yellow thread down the side, where the seam has gone pale.</summary>
    void Sewn(SKCanvas c, SKColor pale)
    {
        const float stitch = .012f;
        using (var rubbed = leg.Slice(.02f, .9f, _ => -.86f * side, _ => -.56f * side)) c.Fill(rubbed, pale.Fade(.55f));
        foreach (var across in new[] { -.81f, -.66f })
            for (var t = .03f; t < .88f; t += stitch * 1.7f)
            {
                using var thread = leg.Slice(t, t + stitch, _ => across * side, _ => (across + .07f) * side);
                c.Fill(thread, Tone.Hex("F2A83C"));
            }
    }

    /// <summary>Of stronger cloth in the colour of the jacket.</summary>
    void Knee(SKCanvas c) => Patch(c, wear.Patch, "-64,43.2! 0,41.4 68,42.8! 84,50 70,58! 0,61 -62,58.4! -78,50.6",
        "-48,45 0,43.4 52,44.6 66,50 54,56 0,58.8 -46,56.4 -60,50.6");

    /// <summary>It bends with the knee: its upper half faces the lamp, and what lies below or away from it does not.</summary>
    void Patch(SKCanvas c, SKColor color, string border, string seam)
    {
        var cloth = Shades.Of(color);
        _on.Paint([border], piece =>
        {
            c.Throw(piece, 1, 4);
            c.Part(piece, cloth, 2.8f, 0);
            c.Inside(piece, () => new LegPlanes(leg).Paint(["140,38! 50,38! 34,47 42,52.4! 4,54.4 -40,53.6 -110,51.6! -110,70! 140,70!"],
                away => c.Shade(away, cloth)));
        });
        _on.Paint([seam], way => c.Sew(way, color.Mix(Tone.Paper, .6f), 2.8f, 7, 5.5f));
    }

    /// <summary>For whoever kneels at work.</summary>
    void Rivets(SKCanvas c)
    {
        Knee(c);
        foreach (var (along, across) in new[] { (.448f, -.44f), (.448f, .46f), (.566f, -.42f), (.566f, .46f) })
        {
            var at = leg.Point(along, across * side);
            using var rivet = Geo.Disc(at.X, at.Y, 3.4f);
            c.Part(rivet, Shades.Brass, 1.2f, 0);
        }
    }

    /// <summary>A bright one on one knee, for whoever crawls under machines.</summary>
    void Bolt(SKCanvas c)
    {
        Patch(c, wear.BottomColor.Mix(Tone.White, .5f), "-58,42.4! 0,41 58,42! 66,50 58,59.4! 0,60.8 -58,60! -66,51",
            "-46,44 0,42.8 46,43.6 53,50 46,57.8 0,59 -46,58.4 -53,51");
        _on.Paint(["12,43.6! -38,52! -4,52! -20,58.6! 38,49.8! 4,49.8! 22,43.6!"], bolt => c.Part(bolt, Shades.Of(wear.Top.Color), 1.6f, 0));
    }

    /// <summary>For whoever runs without a map.</summary>
    void Compass(SKCanvas c)
    {
        var gold = Shades.Of(Tone.Hex("FFC531"));
        _on.Paint(["0,42! 15,48.2! 66,50.4! 15,52.6! 0,59! -15,52.6! -66,50.4! -15,48.2!"], rose => c.Part(rose, gold, 2.4f, 0));
        _on.Paint(["0,42! 15,48.2! 0,50.4!", "66,50.4! 15,52.6! 0,50.4!", "0,59! -15,52.6! 0,50.4!", "-66,50.4! -15,48.2! 0,50.4!"],
            half => c.Fill(half, Tone.Paper));
    }

    /// <summary>Sewn on by someone who hums at it.</summary>
    void Note(SKCanvas c) => _on.Paint(["-6,29! 62,28.4! 66,38.6! -2,39.4!"], patch =>
    {
        var (box, cloth) = (patch.Bounds, Shades.Of(wear.Jacket!.Color));
        c.Part(patch, cloth, 2.2f, 0);
        c.Inside(patch, () => c.Line(patch, wear.Jacket.Accent, 7));
        c.Icon("note", box.MidX, box.MidY, box.Height * .62f, Tone.Paper, Tone.Paper, 0);
    });

    /// <summary>Embroidered round the patch, in the colours of the jacket.</summary>
    void Tune(SKCanvas c)
    {
        foreach (var (along, across, size) in new[] { (.19f, .1f, 32f), (.5f, -.25f, 38), (.64f, .2f, 34), (.78f, -.1f, 30) })
        {
            var at = leg.Point(along, across * side);
            c.Icon("note", at.X, at.Y, size, wear.Jacket!.Accent.Mix(Tone.White, .4f), wear.Jacket.Color, 4);
        }
    }

    /// <summary>The pale inside of the denim, as a flat band with a seam along its upper edge.</summary>
    void Turnup(SKCanvas c)
    {
        const float from = .89f;
        var (pale, half, middle) = (Shades.Of(Tone.Hex("D4E6FF")), Legs.Knee(leg) * .94f, leg.Point(from, 0));
        c.Move(middle.X, middle.Y, () =>
        {
            var high = leg.Point(1, 0).Y - middle.Y + 4;
            using var band = Curve.Closed($"{-half},0! 0,7 {half},0! {half - 2},{high}! 0,{high + 8} {2 - half},{high}!");
            c.Throw(band, 0, -6);
            c.Part(band, pale, 2.2f, 0);
            c.Inside(band, () =>
            {
                c.Turned(pale, Cloth.Cotton, $"{half * .3f},-9! {half * .36f},{high + 20}! {half + 9},{high + 20}! {half + 9},-9!");
                c.Trace($"{-half},8! 0,15 {half},8!", pale.Line.Thin(.55f), 2.2f);
            });
        });
    }

    /// <summary>For whoever never got out of bed.</summary>
    void Stars(SKCanvas c)
    {
        foreach (var (across, along, r) in new[] { (-.5f, .09f, 9f), (.2f, .06f, 6), (.62f, .12f, 10), (-.1f, .15f, 11), (-.66f, .19f, 7), (.4f, .21f, 8) })
        {
            var at = leg.Point(along, across * side);
            using var star = Geo.Star(at.X, at.Y, r, 5, .5f);
            c.Fill(star, wear.ShoeColor);
        }
    }

    /// <summary>Sewn on the outside of shorts, with a flap and the turned-up hem in the colour of the jacket.</summary>
    void Pocket(SKCanvas c)
    {
        foreach (var (tone, shape, seam) in new[]
        {
            (wear.BottomColor, "104,10! 60,10 14,10! 16,18 20,21.6! 60,22.4 104,21.6!", "140,11! 60,11 22,11! 23,17 27,20! 60,20.8 140,20!"),
            (wear.Patch, "106,7.6! 60,7.4 8,7.6! 10,11.6! 58,14.4 106,11.8!", "140,8.6! 60,8.4 17,8.6! 18,10.8! 58,13.2 140,10.6!"),
        })
        {
            _on.Paint([shape], cloth =>
            {
                c.Throw(cloth, 1, 5);
                c.Part(cloth, Shades.Of(tone), 2, .3f);
            });
            _on.Paint([seam], way => c.Sew(way, tone.Mix(Tone.Paper, .6f), 2, 5, 4));
        }
        var button = leg.Point(.115f, -.58f * side);
        using var round = Geo.Disc(button.X, button.Y, 4);
        c.Part(round, Shades.Brass, 1.3f, 0);
    }

    /// <summary>It runs down the outer seam, as on a uniform.</summary>
    void Braid(SKCanvas c)
    {
        var cloth = Shades.Of(wear.BottomColor);
        if (wear.Bottom == BottomKind.Slim) Crease(c, cloth);
        Stripe(c, 1.1f, .5f, cloth.Line);
        Stripe(c, 1.1f, .56f, wear.Jacket!.Accent);
        Stripe(c, .84f, .74f, cloth.Base);
    }

    /// <summary>Folds would be smears on stripes so bright.</summary>
    public void DrawOverFolds(SKCanvas c)
    {
        if (wear.Motif != Motif.Braid) return;
        Stripe(c, 1.1f, .84f, wear.Jacket!.Accent.Thin(.75f));
        Stripe(c, .74f, .56f, wear.Jacket.Accent.Thin(.75f));
    }

    void Stripe(SKCanvas c, float from, float to, SKColor color)
    {
        using var band = leg.Slice(0, 1, _ => -from * side, _ => -to * side);
        c.Fill(band, color);
    }

    /// <summary>Pressed in from hip to boot, it catches the light.</summary>
    void Crease(SKCanvas c, Shades cloth)
    {
        using var edge = leg.Slice(.06f, .97f, _ => 0, t => .2f * MathF.Sin((t - .06f) / .91f * MathF.PI));
        c.Fill(edge, cloth.Base.Mix(cloth.Light, .45f));
    }
}
