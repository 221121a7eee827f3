/*
 * Draws a shut eye as tapering ribbons round the eye's own origin, so the canvas has to be moved
 * there first. Sleep and Laugh share Arc, which adds lashes; Near has a finer lid, fold and lashes
 * of its own, and Lifted draws only a fold. These pass their lines through Place, which stretches
 * them to the eye's width and leans them, whereas Squeeze uses fixed points.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>The lines of an eye that is asleep, laughs, or is squeezed with pain.</summary>
sealed class ShutEye(EyeLook eyes)
{
    /// <summary>
    /// Only its corners are used, for the lean in Place: an outer corner 9 higher than the inner
    /// gives a level lid, and the slope stops at .18, or 4.5 units at x 25.
    /// </summary>
    readonly EyeShape _lids = new(eyes, eyes.Lids);
    readonly SKColor _color = eyes.Ink;

    public void Sleep(SKCanvas c) => Arc(c, 2, [new(-26, 4), new(-13, 13), new(2, 16.5f), new(15, 12.5f), new(25, 3)],
        ["16,12 22,15 25.5,20", "21.5,6.5 28,8.5 32,11.5"]);

    /// <summary>Asleep, and so near that one sees the fold of the lid and every lash.</summary>
    /// <param name="room">towards the other eye</param>
    public void Near(SKCanvas c, SKColor fold, float room)
    {
        // Place multiplies by the width again, so the room is divided by it first: 20 at a width
        // of 1.25 gives 16, which lands 20 from the centre.
        var inner = MathF.Min(26, room / eyes.Wide);
        SKPoint[] lid = [new(-inner, 4), new(-inner / 2, 13), new(2, 16.5f), new(17, 12.5f), new(29, 2)];
        c.Spot(0, 0, 34 * eyes.Wide, 19, SKColors.White.Fade(.16f), .2f);
        // The fold lies 11 above the lid in the middle, but the square term brings its ends
        // closer: at x 29 it is only about 8.5.
        Hair([.. lid.Select(static at => new SKPoint(at.X * .84f, at.Y - 11 + at.X * at.X * .003f))], fold, .1f, .45f, .6f, .5f, .1f);
        Hair(lid, _color, .3f, 1.2f, 1.9f, 2.1f, .4f);
        if (eyes.Lash < .9f || eyes.Kind == EyeKind.Sharp) return;
        for (var i = 0; i < 9; i++)
        {
            var (x, length) = (-14 + i * 5f, 5.5f + i * .75f);
            // Two half parabolas follow the lid, lowest at x 2, to root the lashes on it: y is
            // about 12.4 at -14 and 5.3 at 26.
            var y = 16.8f - (x - 2) * (x - 2) * (x < 2 ? .017f : .02f);
            Hair([new(x, y), new(x + 1 + i * .25f, y + length * .6f), new(x + 3.4f + i * .75f, y + length)], _color, .8f, .5f, .1f);
        }

        void Hair(SKPoint[] line, SKColor color, params float[] widths)
        {
            using var drawn = new Ribbon(Array.ConvertAll(line, at => Place(at, 2)), Ribbon.Widths(widths)).Outline;
            c.Fill(drawn, color);
        }
    }

    public void Laugh(SKCanvas c) =>
        Arc(c, 0, [new(-26, 13), new(-15, -2), new(1, -9), new(17, -3), new(29, 11)], ["22,4 30,3 35,-2"]);

    /// <summary>In a wink the cheek is pushed up, into a fold.</summary>
    public void Lifted(SKCanvas c, SKColor skin)
    {
        using var fold = new Ribbon([.. Curve.Points("-12,16 2,10.5 17,14").Select(at => Place(at, 0))], Ribbon.Widths(.1f, 1.3f, .1f)).Outline;
        c.Fill(fold, skin);
    }

    void Arc(SKCanvas c, float drop, SKPoint[] line, string[] tips)
    {
        // Even a lash of 0 keeps .6 of the thickness, so 4.2 becomes about 2.5.
        using var arc = new Ribbon(Array.ConvertAll(line, at => Place(at, drop)),
            Ribbon.Widths([.. new[] { .8f, 3.0f, 4.2f, 4.2f, .7f }.Select(w => w * (.6f + .4f * eyes.Lash))])).Outline;
        c.Fill(arc, _color);
        if (eyes.Lash < .9f) return;
        foreach (var tip in tips)
        {
            using var hair = new Ribbon([.. Curve.Points(tip).Select(at => Place(at, drop))], t => 2.2f * (1 - t)).Outline;
            c.Fill(hair, _color);
        }
    }

    /// <summary>A shut eye leans as the open one does.</summary>
    SKPoint Place(SKPoint p, float drop) =>
        new(p.X * eyes.Wide, p.Y + drop + p.X * Math.Clamp((_lids.Outer.Y - _lids.Inner.Y + 9) / 55, -.18f, .18f));

    public void Squeeze(SKCanvas c)
    {
        // Both lines meet at -16,5, and 5 is midway between -11 and 21, which makes an even wedge.
        foreach (var end in new[] { -11f, 21 })
        {
            using var line = new Ribbon([new(25, end), new(6, (end + 5) / 2), new(-16, 5)], Ribbon.Widths(1, 3.3f, 2.5f)).Outline;
            c.Fill(line, _color);
        }
    }
}
