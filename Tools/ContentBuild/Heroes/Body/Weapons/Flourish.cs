using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What the weapon leaves in the air as it is swung: clear as glass, and behind the whole figure. Painted as the weapon itself.</summary>
sealed class Flourish(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    const float Clear = .64f;

    /// <summary>None for those round whom enough is flying already.</summary>
    Action<SKCanvas>? Shape => Suit.Weapon switch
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
        _ => null,
    };

    public Action<SKCanvas>? Draw => Shape is not { } shape ? null : c =>
    {
        using var clear = new SKPaint { Color = SKColors.White.Fade(Clear) };
        c.SaveLayer(clear);
        shape(c);
        c.Restore();
    };

    /// <summary>A stroke of light: full of colour at its edge, white in the middle.</summary>
    static void Stroke(SKCanvas c, SKColor tone, SKPoint[] way, params float[] widths) => Stroke(c, tone, Tone.White, way, widths);

    static void Stroke(SKCanvas c, SKColor tone, SKColor core, SKPoint[] way, params float[] widths)
    {
        var band = new Ribbon(way, Ribbon.Widths(widths));
        using var whole = band.Outline;
        c.Soft(whole, tone.Fade(.5f), 9);
        c.Fill(whole, tone);
        c.Fill(band.Slice(.02f, .98f, _ => -.6f, _ => .5f), tone.Mix(core, .45f));
        c.Fill(band.Slice(.05f, .94f, _ => -.22f, _ => .14f), core);
    }

    static SKPoint[] Arc(float x, float y, float radius, float from, float to) => [.. Enumerable.Range(0, 13).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((from + (to - from) * i / 12) * MathF.PI / 180);
        return new SKPoint(x + sin * radius, y + cos * radius);
    })];

    /// <summary>The blade rises as the sun does, and leaves all its length in the air.</summary>
    void Sunrise(SKCanvas c)
    {
        var (hot, gold) = (Tone.Hex("FF8A1E"), Tone.Hex("FFD23E"));
        foreach (var (radius, wide, to, tones) in new[]
        {
            (196f, 74f, -84f, new[] { gold, hot, hot.Fade(.5f) }),
            (222, 40, -70, [Tone.White, gold, gold.Fade(.3f)]),
        })
        {
            var way = Arc(0, 20, radius, 0, to);
            using var trail = new Ribbon(way, Ribbon.Widths(wide, wide * .84f, wide * .5f, wide * .2f, 0)).Outline;
            c.Fill(trail, way[0], way[^1], tones);
        }
    }

    /// <summary>Each claw draws a stroke of fire.</summary>
    void Flames(SKCanvas c)
    {
        foreach (var (radius, to, wide) in new[] { (396f, -48f, 15f), (350, -56, 19), (302, -50, 14) })
            Stroke(c, Tone.Hex("FF5A1E"), Tone.Hex("FFE45A"), Arc(20, -240, radius, -6, to), 6, wide, wide * .7f, 1);
    }

    /// <summary>Wind winds round the arrow and takes leaves along.</summary>
    void Gust(SKCanvas c)
    {
        Stroke(c, Stone.Base, [.. Enumerable.Range(0, 25).Select(i => new SKPoint(27 + MathF.Cos(i * .55f) * (58 - i * 1.6f), 24 + i * 11))], 1, 8, 10, 8, 1);
        foreach (var (x, y, turn, size) in new[] { (100f, 70f, 40f, 1f), (-44, 118, -50, .9f), (84, 196, 20, .8f), (-14, 250, -30, .7f) })
            c.Move(x, y, () => c.Part($"0,-24! 15,-4 0,30! -15,-4", Stone, .6f), size, turn);
    }

    void Butterflies(SKCanvas c)
    {
        foreach (var (x, y, turn, size) in new[] { (-92f, 262f, 200f, 1f), (-128, 170, 170, .74f), (-104, 92, 215, .52f) })
            c.Move(x, y, () =>
            {
                foreach (var side in new[] { -1, 1 })
                {
                    using var wings = Curve.Closed($@"0,6! {side * 12},-26 {side * 46},-40 {side * 48},-10 {side * 30},4! {side * 38},20 {side * 22},36
                        {side * 6},20");
                    c.Soft(wings, Stone.Base.Fade(.6f), 8);
                    c.Fill(wings, Tone.Hex("FF8A1E"));
                    c.Inside(wings, () => c.Spot(side * 26, -8, 24, 32, Tone.Hex("FFE45A"), .3f));
                }
            }, size, turn);
    }

    /// <summary>The sea breaks on the anchor.</summary>
    void Wave(SKCanvas c)
    {
        var sea = Shades.Of(Tone.Hex("3A9CEC"));
        foreach (var (outline, tone) in new[]
        {
            ("0,380! 120,340 196,250 214,178 200,138 172,132 146,154! 148,106 196,84 240,118 264,178 252,260 190,336 100,392!", sea.Base),
            ("60,384! 170,320 228,242 232,172 212,128! 250,160 248,242 190,322 110,386!", sea.Light),
            ("-60,384! -150,330 -214,250 -250,196! -238,270 -190,340 -110,390!", sea.Base),
        })
        {
            using var wave = Curve.Closed(outline);
            c.Fill(wave, tone);
            c.Crescent(wave, new(4, 10), Tone.White);
            c.Crescent(wave, new(-7, -4), sea.Base.Mix(Tone.Dusk, .35f));
        }
        foreach (var (x, y, radius) in new[] { (126f, 172f, 10f), (112, 198, 6) })
        {
            using var drop = Geo.Disc(x, y, radius);
            c.Fill(drop, sea.Base);
        }
    }

    void Lightning(SKCanvas c)
    {
        foreach (var (turn, size) in new[] { (-25f, .72f), (0, .84f), (25, .72f) })
            c.Move(0, 30, () =>
            {
                using var bolt = Curve.Poly(-4, 20, 13, 92, 1, 96, 17, 160, 6, 163, 14, 232, -14, 150, -3, 147, -17, 84, -5, 81);
                c.Soft(bolt, Suit.Glow.Fade(.8f), 8);
                c.Line(bolt, Tone.Orange, 5);
                c.Fill(bolt, Tone.White, Suit.Glow);
            }, size, turn);
    }

    /// <summary>Air that the runner leaves behind.</summary>
    void Rush(SKCanvas c)
    {
        foreach (var (x, from, to, wide) in new[] { (92f, 210f, -120f, 9f), (-92, 190, -170, 10), (122, 120, -40, 5), (-122, 100, -70, 5) })
            Stroke(c, Tone.Hex("38B8D8"), [new(x * .8f, from), new(x, (from + to) / 2), new(x * 1.06f, to)], 1, wide, wide * .7f, 1);
    }

    void Petals(SKCanvas c)
    {
        Stroke(c, Colour.Base.Mix(Tone.Pink, .4f), Arc(0, 0, 190, -74, -8), 1, 9, 13, 1);
        foreach (var (turn, radius, size) in new[] { (-26f, 204f, .9f), (-50, 176, .7f), (-60, 212, .8f), (-82, 184, .6f) })
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            c.Move(sin * radius, cos * radius, () => c.Part($"0,-26! 14,-12 13,8 0,26! -9,8 -10,-12", Stone, .6f), size, turn * 3);
        }
    }

    /// <summary>Two strokes round its jaws show which way it turns.</summary>
    void Turning(SKCanvas c)
    {
        foreach (var from in new[] { 20f, 200 }) Stroke(c, Stone.Base, Arc(0, 186, 106, from, from + 104), 1, 6, 10, 13, 1);
    }
}
