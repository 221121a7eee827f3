using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

enum PropKind { None, Umbrella, Lens, Microphone, Lamp, Chopsticks, Handset, Can }

/// <summary>A thing that tells a card's story. It is drawn upright, with the middle of the hand at 0,0 and the fingers to the left.</summary>
sealed record Prop(PropKind Kind, SKColor Colour)
{
    static readonly Shades Gold = Shades.Of(Tone.Gold), Dark = Shades.Of(Tone.Dusk);

    Shades Own => Shades.Of(Colour);

    /// <summary>The piece that lies behind the head.</summary>
    public Action<SKCanvas>? Far => Kind == PropKind.Umbrella ? c => c.Move(0, 0, () => Canopy(c), turn: 180) : null;

    public void Draw(SKCanvas c) => c.Move(0, 0, () => Upright(c), turn: 180);

    void Upright(SKCanvas c)
    {
        Action<SKCanvas> draw = Kind switch
        {
            PropKind.Umbrella => Umbrella,
            PropKind.Lens => Lens,
            PropKind.Microphone => Microphone,
            PropKind.Lamp => Lamp,
            PropKind.Chopsticks => Chopsticks,
            PropKind.Handset => Handset,
            PropKind.Can => Can,
            _ => static _ => { },
        };
        draw(c);
    }

    void Umbrella(SKCanvas c)
    {
        c.Part($"-4,-372! 4,-372! 4,0! -4,0!", Shades.Of(Tone.Silver), .3f);
        using (var crook = new Ribbon(Curve.Points("0,-48 0,10 0,66 -18,90 -38,68"), _ => 8).Outline)
            c.Part(crook, Own, 2.2f, .5f);
    }

    void Lens(SKCanvas c)
    {
        c.Part($"-7,-60! 7,-60! 9,44! 0,52 -9,44!", Shades.Of(Tone.Bronze), .4f);
        using (var glass = Geo.Disc(0, -104, 46))
        {
            // so thick that no torn end of a lock is seen through it
            c.Fill(glass, Tone.HoloCyan.Mix(Tone.White, .8f).Fade(.94f), Tone.HoloCyan.Mix(Tone.White, .35f).Fade(.94f));
            using var gleam = Geo.Poly(0, new(-50, -70), new(20, -152), new(36, -152), new(-50, -50));
            c.Inside(glass, () => c.Fill(gleam, Tone.White.Fade(.5f)));
            c.Line(glass, Gold.Line, 14);
            c.Line(glass, Gold.Base, 9);
        }
        c.Stroke($"-35,-104 -29,-124 -15,-136", 4, Tone.White);
    }

    void Microphone(SKCanvas c)
    {
        c.Cord($"8,60 6,96 22,140 30,220 -6,330 -30,480", Dark, 7, 4);
        c.Part($"-5,-84! 21,-84! 17,62! -1,62!", Dark, .5f);
        Ball(c, 8, -104, 27, Shades.Of(Tone.Silver));
        c.Part($"-18,-98! 34,-98! 31,-88! -15,-88!", Own, .3f);
    }

    static void Lamp(SKCanvas c) => c.Move(0, 28, () => StormLantern.Draw(c));

    /// <summary>A phone at somebody's ear: the hand lies on its back.</summary>
    void Handset(SKCanvas c)
    {
        using var body = Geo.Round(new(-46, -82, 8, 50), 9);
        using var lens = Geo.Round(new(-39, -75, -19, -55), 5);
        c.Part(body, Own, 2.4f, .6f);
        c.Part(lens, Shades.Of(Tone.Night), 1.2f, 0);
        c.Spot(-29, -65, 4.5f, 4.5f, Tone.HoloCyan, .7f);
    }

    /// <summary>Between them is a slice of egg.</summary>
    static void Chopsticks(SKCanvas c)
    {
        var wood = Shades.Of(Tone.Hex("B8483E"));
        c.Move(0, -126, () =>
        {
            using var egg = Geo.Round(new(-22, -20, 22, 20), 11);
            c.Part(egg, Shades.Of(Tone.Hex("FFD24A")), 2.4f, .8f);
            c.Stroke($"-13,6 0,13 13,4 8,-10 -8,-9 -8,2 4,3", 3, Tone.Hex("D8862A"), .6f, .4f);
        });
        // one lies between thumb and forefinger, the other ends behind the longer fingers
        foreach (var (tip, root, end) in new[] { (-22, -22, 34), (22, 8, -10) })
            c.Part($"{root - 4.5f},{end}! {root + 4.5f},{end}! {tip + 1.5f},-144! {tip - 1.5f},-144!", wood, .3f);
    }

    /// <summary>Coffee from a machine. It has not helped. It reaches as far as the fingers round it.</summary>
    static void Can(SKCanvas c) => c.Move(-12, 0, () =>
    {
        using var tin = Curve.Closed($"-26,-60! 0,-54 26,-60! 32,-49! 32,45! 27,53! 0,58 -27,53! -32,45! -32,-49!");
        c.Part(tin, Shades.Of(Tone.Hex("A8442E")), 2.6f, .6f);
        c.Inside(tin, () =>
        {
            foreach (var y in new[] { -39, 35 }) c.Part($"-36,{y}! 0,{y + 6} 36,{y}! 36,{y + 8}! 0,{y + 14} -36,{y + 8}!", Gold, 0);
            c.Stroke($"-20,-47 -20,45", 6, Tone.White.Fade(.6f), .3f, .3f);
        });
        using var lid = Curve.Oval(0, -60, 26, 7);
        c.Part(lid, Shades.Of(Tone.Silver), 2.2f, .3f);
    });

    /// <summary>Seen from below: the ribs run out from the top of the shaft.</summary>
    void Canopy(SKCanvas c) => c.Move(0, -330, () =>
    {
        const int ribs = 10;
        for (var i = 0; i < ribs; i++)
        {
            var (a, b) = (Tip(i, 1), Tip(i + 1, 1));
            var sag = Tip(i + .5f, .9f);
            using var gore = Curve.Closed($"0,-40! {a.X},{a.Y}! {sag.X},{sag.Y} {b.X},{b.Y}!");
            // light comes through the cloth on the side of the lamp
            var lit = .5f - .5f * MathF.Sin((i + .5f) * MathF.Tau / ribs + .8f);
            var cloth = Shades.Of(Colour.Mix(Tone.White, .06f + .32f * lit));
            c.Part(gore, cloth, 4.4f, 0);
            c.Inside(gore, () =>
            {
                // each is stretched between two ribs, and so has a side of its own in the shade
                c.Part($"0,-40! {sag.X},{sag.Y}! {b.X * 1.1f},{b.Y * 1.1f}!",
                    cloth with { Base = cloth.Base.Mix(cloth.Shade, .55f), Line = SKColors.Transparent }, 0);
                foreach (var (from, to, tone) in new[] { (.66f, .9f, Tone.White), (.7f, .86f, Tone.Hex("3E8CE0")) })
                {
                    using var stripe = Curve.Closed($@"{a.X * from},{a.Y * from}! {sag.X * from},{sag.Y * from} {b.X * from},{b.Y * from}!
                        {b.X * to},{b.Y * to}! {sag.X * to},{sag.Y * to} {a.X * to},{a.Y * to}!");
                    c.Fill(stripe, tone.Mix(cloth.Base, .12f));
                }
                using (var away = Curve.Poly(0, -40, sag.X * 1.1f, sag.Y * 1.1f, b.X * 1.1f, b.Y * 1.1f)) c.Fill(away, cloth.Line.Fade(.16f));
                c.Stroke($"{a.X * .97f},{a.Y * .97f} {sag.X * .95f},{sag.Y * .95f} {b.X * .97f},{b.Y * .97f}", 9, cloth.Light, .5f, 1);
            });
        }
        // the dome is deepest, and darkest, round the shaft
        c.Spot(0, -30, 190, 120, Own.Shade.Fade(.75f));
        for (var i = 0; i < ribs; i++)
        {
            var (end, joint) = (Tip(i, .98f), Tip(i, .5f));
            c.Trace($"0,-40! {end.X},{end.Y}!", Own.Line, 4);
            c.Trace($"0,34! {joint.X},{joint.Y - 18}!", Own.Line, 6);
            c.Trace($"0,34! {joint.X},{joint.Y - 18}!", Tone.Silver, 3);
        }
        c.Part($"-10,22! 10,22! 10,46! -10,46!", Dark, .4f);

        static SKPoint Tip(float rib, float reach) => new(MathF.Cos(rib * MathF.Tau / ribs) * 310 * reach, MathF.Sin(rib * MathF.Tau / ribs) * 200 * reach);
    });

    static void Ball(SKCanvas c, float x, float y, float radius, Shades tone)
    {
        using var ball = Geo.Disc(x, y, radius);
        c.Part(ball, tone, 2.2f, MathF.Min(.8f, radius / 40));
    }
}
