using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// What the weapon leaves in the air as it is swung, behind the whole figure: white-hot within, full of colour around it, and with a dark edge,
/// so that it is seen before any sky. Painted as the weapon itself.
/// </summary>
sealed class Flourish(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly Shades Fire = Shades.Of(Tone.Hex("FF7A1E")) with { Light = Tone.Hex("FFD83E") }, Gold = Shades.Of(Tone.Hex("FFB21E")),
        Sea = Shades.Of(Tone.Hex("2E8CEC")), Air = Shades.Of(Tone.Hex("2EB4E8"));

    /// <summary>None for those round whom enough is flying already.</summary>
    public Action<SKCanvas>? Draw => Suit.Weapon switch
    {
        Weapon.Blade => Sunrise,
        Weapon.Gauntlet => Flames,
        Weapon.Bow => Gust,
        Weapon.Pin => Butterflies,
        Weapon.Anchor => Wave,
        Weapon.Claw => Lightning,
        Weapon.Spear => Rush,
        Weapon.Fan => Petals,
        Weapon.Wrench => Turning,
        Weapon.Hammer => Impact,
        _ => null,
    };

    /// <param name="half">how far it is from the edge to the white core</param>
    static void Burn(SKCanvas c, Shades tone, float half, params SKPath[] pieces)
    {
        using var whole = pieces.Aggregate(static (a, b) => a.Op(b, SKPathOp.Union) ?? a);
        c.Soft(whole, tone.Base.Fade(.5f), 9);
        c.Line(whole, tone.Shade.Mix(tone.Line, .45f), 4.6f);
        c.Fill(whole, Tone.White);
        c.Inside(whole, () =>
        {
            foreach (var (deep, colour) in new[] { (1, tone.Light.Mix(Tone.White, .3f)), (.74f, tone.Light.Mix(tone.Base, .5f)), (.46f, tone.Base) })
                c.Line(whole, colour, 2 * half * deep);
        });
    }

    static void Sparks(SKCanvas c, Shades tone, params (float X, float Y, float Radius)[] sparks)
    {
        foreach (var (x, y, radius) in sparks) Burn(c, tone, radius * .3f, Geo.Star(x, y, radius, 4, .42f));
    }

    static SKPath Streak(SKPoint[] way, params float[] widths) => new Ribbon(way, Ribbon.Widths(widths)).Outline;

    /// <param name="end">how far from the middle the arc ends; it begins at the radius</param>
    static SKPoint[] Arc(float x, float y, float radius, float from, float to, float? end = null) => [.. Enumerable.Range(0, 13).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((from + (to - from) * i / 12) * MathF.PI / 180);
        var far = radius + ((end ?? radius) - radius) * i / 12;
        return new SKPoint(x + sin * far, y + cos * far);
    })];

    /// <summary>The blade rises as the sun does, and its tip leaves a burning sickle.</summary>
    void Sunrise(SKCanvas c)
    {
        Burn(c, Fire, 26, [Streak(Arc(0, 20, 284, 0, -90, 140), 0, 15, 27, 31, 22, 10, 0),
            .. new[] { (-22f, 258f, 12f), (-38, 232, 13), (-54, 205, 11), (-70, 176, 8) }.Select(lick =>
                Streak(Arc(0, 20, lick.Item2, lick.Item1, lick.Item1 - 21, lick.Item2 + 10), lick.Item3, lick.Item3, lick.Item3 * .6f, 0))]);
        Sparks(c, Gold, (-160, 194, 14), (-200, 120, 9), (-196, 30, 12), (-106, 104, 8), (-164, 2, 8));
    }

    /// <summary>Each claw draws a stroke of fire.</summary>
    void Flames(SKCanvas c)
    {
        foreach (var (radius, to, wide) in new[] { (396f, -48f, 15f), (350, -56, 19), (302, -50, 14) })
            Burn(c, Fire, wide * .7f, Streak(Arc(20, -240, radius, -6, to), 6, wide, wide * .7f, 0));
    }

    /// <summary>Wind winds ever closer round the arrow and takes leaves along.</summary>
    void Gust(SKCanvas c)
    {
        Burn(c, Stone, 9, [.. new[] { -1, 1 }.Select(side => Streak([.. Enumerable.Range(0, 25).Select(i =>
            new SKPoint(27 + side * MathF.Sin(i * MathF.PI / 12) * (74 - i * 2.5f), 24 + i * 7.4f))], 0, 10, 11, 8, 6, 4, 0))]);
        foreach (var (x, y, turn, size) in new[] { (112f, 84f, 40f, 1f), (-60, 104, -50, .9f), (86, 160, 20, .8f), (-20, 184, -30, .7f) })
            c.Move(x, y, () => c.Part($"0,-24! 15,-4 0,30! -15,-4", Stone, .6f), size, turn);
        Sparks(c, Stone, (27, 204, 17), (62, 196, 8));
    }

    void Butterflies(SKCanvas c)
    {
        foreach (var (x, y, turn, size) in new[] { (-92f, 262f, 200f, 1f), (-128, 170, 170, .74f), (-104, 92, 215, .52f) })
            c.Move(x, y, () => Butterfly(c), size, turn);
        Sparks(c, Gold, (-40, 300, 12), (-60, 210, 9), (-84, 130, 8), (-160, 230, 9), (-150, 110, 6));
    }

    void Butterfly(SKCanvas c)
    {
        var brown = Shades.Of(Suit.Panel);
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"0,4! {side * 14},8 {side * 38},14 {side * 34},40 {side * 16},40", brown, 0);
            c.Part($"0,6! {side * 10},-22 {side * 44},-48 {side * 58},-36 {side * 50},2 {side * 24},14", brown, 0);
            using var upper = Curve.Closed($"{side * 7},2! {side * 16},-18 {side * 40},-36 {side * 46},-26 {side * 38},-2");
            c.Fill(upper, Tone.Orange, Tone.Hex("FFE45A"));
            using var lower = Curve.Closed($"{side * 8},12! {side * 30},18 {side * 26},32 {side * 16},32");
            c.Fill(lower, Tone.Orange);
        }
        c.Part($"0,-16 5,0 0,34! -5,0", brown, 0);
    }

    /// <summary>The sea breaks on the anchor.</summary>
    void Wave(SKCanvas c)
    {
        Burn(c, Sea, 22, Streak(Curve.Points("0,424 -130,380 -214,300 -236,216"), 0, 26, 26, 0));
        var wave = new Ribbon(Curve.Points("-40,420 110,392 216,306 240,204 200,132 140,136"), Ribbon.Widths(0, 26, 46, 44, 30, 8));
        Burn(c, Sea, 36, wave.Outline);
        foreach (var (from, to, tone) in new[] { (.5f, .74f, Sea.Shade), (-.66f, -.5f, Tone.White) })
            c.Fill(wave.Slice(.16f, .84f, t => wave.DarkEdge * (from + .1f * MathF.Sin(t * 12)), t => wave.DarkEdge * (to - .5f * MathF.Abs(t - .5f))), tone);
        // its crest breaks into fingers of foam
        Burn(c, Sea, 7, [.. new[] { "246,150 206,106 160,118 128,156", "226,130 176,132 154,180", "236,150 202,160 186,206", "206,122 150,106 108,126" }
            .Select(finger => Streak(Curve.Points(finger), 9, 17, 13, 0))]);
        foreach (var (x, y, radius) in new[] { (118f, 190f, 10f), (92, 158, 6), (156, 222, 7), (264, 112, 9), (-254, 186, 9), (-224, 172, 5) })
            Burn(c, Sea, radius * .6f, Geo.Disc(x, y, radius));
    }

    void Lightning(SKCanvas c)
    {
        foreach (var (turn, size) in new[] { (-24f, .96f), (0, 1.08f), (24, .96f) })
            c.Move(0, 30, () => Burn(c, Gold, 9, Curve.Poly(-4, 20, 13, 92, 1, 96, 17, 160, 6, 163, 14, 232, -14, 150, -3, 147, -17, 84, -5, 81)), size, turn);
    }

    /// <summary>Air that the runner leaves behind, and the wave before the tips that part it.</summary>
    void Rush(SKCanvas c)
    {
        foreach (var (x, from, to, wide) in new[] { (206f, -120f, -420f, 5f), (232, -150, -310, 3), (54, -180, -480, 5), (16, -180, -430, 3),
            (-26, -180, -500, 5.5f), (-140, -190, -460, 4.5f) })
            Burn(c, Air, wide, Streak([new(x, from), new(x, (from + to) / 2), new(x, to)], 0, wide, wide * .8f, wide * .5f, 0));
        Burn(c, Air, 5, Streak(Curve.Points("-42,262 -25,289 0,299 25,289 42,262"), 0, 4, 6, 4, 0));
    }

    void Petals(SKCanvas c)
    {
        Burn(c, Colour, 12, Streak(Arc(0, 0, 160, -36, -124), 0, 13, 17, 10, 0));
        foreach (var (turn, radius, size) in new[] { (-38f, 190f, .9f), (-62, 200, .7f), (-84, 190, .8f), (-74, 130, .6f), (-108, 184, .6f) })
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            c.Move(sin * radius, cos * radius, () => c.Part($"0,-26! 14,-12 13,8 0,26! -9,8 -10,-12", Stone, .6f), size, turn * 3);
        }
    }

    /// <summary>Two strokes round its jaws show which way it turns.</summary>
    void Turning(SKCanvas c)
    {
        foreach (var from in new[] { 20f, 200 }) Burn(c, Stone, 10, Streak(Arc(0, 186, 106, from, from + 104), 0, 6, 10, 12, 0));
    }

    /// <summary>Where the bolster lands, stars fly out to both sides.</summary>
    void Impact(SKCanvas c) => Sparks(c, Gold, [.. new[] { (-50f, 102f, 19f), (-70, 138, 13), (-46, 168, 9), (-92, 118, 9), (127, 124, 17),
        (138, 158, 10) }.Select(star =>
    {
        var (sin, cos) = MathF.SinCos(star.Item1 * MathF.PI / 180);
        return (-118 - cos * star.Item2, 188 + sin * star.Item2, star.Item3);
    })]);
}
