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
            case Motif.Breeches: Breeches(c); break;
            case Motif.Quilting: Quilting(c); break;
            case Motif.Braid: Braid(c); break;
            case Motif.Stars: Stars(c); break;
            case Motif.Patches: Patches(c); break;
        }
    }

    /// <summary>What lies on the cloth, and has light and shade of its own.</summary>
    public void DrawOver(SKCanvas c)
    {
        switch (wear.Motif)
        {
            case Motif.Pads: Pads(c); break;
            case Motif.Turnups: Turnup(c); break;
        }
    }

    /// <summary>Woven in, and so without a line of its own.</summary>
    void Check(SKCanvas c)
    {
        var thread = Tone.Paper.Mix(wear.BottomColor, .42f);
        foreach (var at in new[] { -.6f, .05f, .66f })
        {
            using var band = leg.Slice(0, 1, _ => at - .035f, _ => at + .035f);
            c.Fill(band, thread);
        }
        for (var t = .03f; t < 1; t += .083f)
        {
            using var band = LegTrims.Tube(leg, t, t + .0045f, _ => 1.04f);
            c.Fill(band, thread);
        }
    }

    /// <summary>Cloth like that of the vest covers the knees, for whoever climbs.</summary>
    void Breeches(SKCanvas c) => Sewn(c, "-140,40! 140,40! 140,61! -140,61!", wear.Jacket!.Color.Mix(Tone.Night, .18f), Tone.Gold);

    /// <summary>Bright ones on the knees, for whoever crawls under machines.</summary>
    void Patches(SKCanvas c)
    {
        var (cloth, sign) = side > 0 ? (wear.Top.Color, wear.BottomColor) : (Tone.Hex("FF8EC0"), Tone.White);
        _on.Paint(["-70,40.5! 66,39.5! 74,50 66,61.5! -70,62.5! -78,51"], patch =>
        {
            c.Part(patch, Shades.Of(cloth), 2.4f, 0);
            // large stitches, as she was in a hurry
            using var dashes = SKPathEffect.CreateDash([8, 7], 0);
            using var thread = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3.4f, Color = Tone.White, PathEffect = dashes };
            c.DrawPath(patch, thread);
        });
        _on.Paint(["12,43.6! -38,52! -4,52! -20,58.6! 38,49.8! 4,49.8! 22,43.6!"], bolt => c.Fill(bolt, sign));
    }

    /// <summary>Hard ones with straps, for whoever kneels at work.</summary>
    void Pads(SKCanvas c)
    {
        foreach (var y in new[] { .405f, .6f })
        {
            using var strap = LegTrims.Tube(leg, y, y + .02f, _ => 1.03f);
            c.Part(strap, Shades.Of(Tone.Night), 1.6f, 0);
        }
        var hard = Shades.Of(wear.Jacket!.Color.Mix(Tone.Night, .3f));
        _on.Paint(["-52,38.6! 46,38! 70,46 66,56 44,63! -50,63.6! -74,56 -74,46"], pad => c.Part(pad, Shades.Of(wear.ShoeColor), 2.2f, .6f));
        _on.Paint(["-38,41! 34,40.6! 52,47 50,55 32,60.4! -38,61! -56,55 -56,47"], cap => c.Part(cap, hard, 1.4f, .8f));
        _on.Paint(["-30,43! 0,42.6! -14,46 -18,50.6! -44,51! -44,46"], gleam => c.Fill(gleam, hard.Light.Thin(.7f)));
    }

    void Quilting(SKCanvas c)
    {
        var strong = wear.ShoeColor.Mix(wear.BottomColor, .25f);
        Sewn(c, "-140,42! 140,42! 140,62! -140,62!", strong, Tone.Gold);
        foreach (var y in new[] { 46.6f, 51.6f, 56.6f })
        {
            using var seam = LegTrims.Tube(leg, y / 100, y / 100 + .006f, _ => 1.04f);
            c.Fill(seam, Shades.Of(strong).Line.Thin(.7f));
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

    /// <summary>It runs down the outer seam, as on a uniform.</summary>
    void Braid(SKCanvas c)
    {
        var cloth = Shades.Of(wear.BottomColor);
        foreach (var (from, to, color) in new[] { (1.1f, .5f, cloth.Line), (1.1f, .56f, wear.Jacket!.Accent), (.84f, .74f, cloth.Base) })
        {
            using var band = leg.Slice(0, 1, _ => -from * side, _ => -to * side);
            c.Fill(band, color);
        }
    }

    /// <summary>A piece of other cloth with a seam inside its border.</summary>
    void Sewn(SKCanvas c, string shape, SKColor cloth, SKColor thread) => _on.Paint([shape], piece =>
    {
        c.Line(piece, Shades.Of(cloth).Line, 4);
        c.Fill(piece, cloth);
        c.Inside(piece, () =>
        {
            c.Line(piece, thread.Mix(cloth, .2f), 13);
            c.Line(piece, cloth, 8);
        });
    });
}
