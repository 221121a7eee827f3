using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hall of glass at sunrise, drawn with the ruler, rib after rib.</summary>
sealed class DraftGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE8B8"), Tone.Hex("6A74D8"), new(-.8f, -.6f)) { Rim = .6f };
    public override Statue Statue(Suit suit) => new RulerStatue(suit, RulerPose.Draw);
    public override Statue OnCard(Suit suit) => new RulerStatue(suit, RulerPose.Cut);
    public override Statue Blow(Suit suit) => new LungingStatue(new RulerStatue(suit, RulerPose.Strike), Lunge.Of(Card.Hero)!);
    public override (float X, float Y, float Size)[] Gleams => [(581, 54, 40), (80, 1304, 34)];
    public override Flurry Flurry => new(_sun, Flurry.Paper, ("FFFFFF", "6A8AE8"), ("BCE4FF", "2A4AA8"));
    public override float Brush => -70;
    public override float Halo => .08f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "2A1E6E", "8A2E7A", "3A1E6A", "140E40");
        c.Glow(_sun.X, _sun.Y, 1050, Tone.Hex("FF7A4A"));
        c.Glow(_sun.X, _sun.Y, 700, Tone.Hex("FFC85A"));
        Vault(c);
        // far from the sun the glass is full of colour
        c.Wash(SKBlendMode.Multiply, _sun, 900, Tone.White, Tone.White, Tone.Hex("E8B8D8"), Tone.Hex("9A78C8"), Tone.Hex("5A4AA0"));
        Disc(c, _sun.X, _sun.Y, 150, Tone.Hex("FFFBE0"), Tone.Hex("FFD06A"), .9f);
        foreach (var (radius, from, sweep, ticks) in new[] { (236f, 0f, 359f, 15f), (262, 0, 359, 3), (440, 20, 200, 5), (620, -70, 170, 3),
            (640, -70, 170, 15) }) Protractor(c, radius, from, sweep, ticks);
        Floor(c);
        // his silver hair stands out against it
        c.Layer(SKBlendMode.Multiply, () => c.Spot(Face.X - 150, Face.Y - 40, 330, 420, Tone.Hex("9A6AA8"), .2f));
    }

    static readonly SKPoint _sun = new(600, 330), _end = new(560, 520);

    /// <summary>Ribs of iron with panes between them run towards the sun, which stands at the far end.</summary>
    void Vault(SKCanvas c)
    {
        const int panes = 14, bays = 9;
        string[] lights = ["FF9A5A", "F0506A", "C83A98", "8A3AB8", "5A4AD0"];
        for (var bay = bays; bay > 0; bay--)
        {
            for (var i = 0; i < panes; i++)
            {
                using var pane = Geo.Poly(0, On(bay + 1, i), On(bay + 1, i + 1), On(bay, i + 1), On(bay, i));
                var tone = Tone.Hex(lights[(i * 2 + bay + Dice.Next(2)) % lights.Length]).Mix(Tone.Hex("FFD8A0"), bay * .07f);
                c.Fill(pane, On(bay + 1, i), On(bay, i), Tone.Hex("FFE0B0").Fade(.5f), tone.Fade(.9f));
                // here and there one throws the sun back
                if (Dice.Next(5) == 0) c.Fill(pane, On(bay + 1, i + 1), On(bay, i), Tone.White.Fade(.75f), Tone.White.Fade(0));
            }
            using var line = new SKPathBuilder();
            line.AddPoly([.. Enumerable.Range(0, panes + 1).Select(i => On(bay, i))], false);
            using var rib = line.Detach();
            c.Line(rib, Tone.Hex("3A1E6A"), 40f / (1 + .6f * bay));
            c.Line(rib, Tone.Hex("FFE0B0"), 12f / (1 + .6f * bay));
            Marks(bay);
        }
        for (var i = 0; i <= panes; i++)
        {
            var (from, to) = (On(bays + 1, i), On(1, i));
            using var beam = Geo.Poly(0, from, to + new SKPoint(7, 0), to - new SKPoint(7, 0));
            c.Fill(beam, from, to, Tone.Hex("FFE0B0"), Tone.Hex("6A3A8A"));
        }

        // each rib is a ruler
        void Marks(int bay)
        {
            for (var mark = 0; mark <= panes * 5; mark++)
            {
                var (from, to) = (On(bay, mark / 5f), On(bay + (mark % 5 == 0 ? .34f : .17f), mark / 5f));
                c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Tone.Hex("FFF4D8").Fade(.9f), (mark % 5 == 0 ? 11f : 7) / (1 + .6f * bay));
            }
        }

        static SKPoint On(float bay, float pane)
        {
            // upright walls carry a round roof
            var (size, at) = (1040 / (.4f + .6f * bay), pane / panes * 2 - 1);
            return MathF.Abs(at) > .8f ? _end + new SKPoint(MathF.Sign(at) * size, (MathF.Abs(at) - .8f) * 3 * size)
                : _end + new SKPoint(MathF.Sin(at / .8f * MathF.PI / 2) * size, -MathF.Cos(at / .8f * MathF.PI / 2) * size);
        }
    }

    /// <summary>The floor is a sheet of drafting paper, and the sun lies on it.</summary>
    static void Floor(SKCanvas c)
    {
        const float far = 980;
        Mass(c, $"-40,{far}! 1000,{far}! 1000,1400! -40,1400!", "5A3A9A", "141A5A");
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var path = Geo.Poly(0, new(_sun.X - 90, far), new(_sun.X + 90, far), new(_sun.X + 330, 1400), new(_sun.X - 330, 1400));
            c.Fill(path, Tone.Hex("FFB06A").Fade(.85f), Tone.Hex("FF7A5A").Fade(.15f));
        }, 16);
        var ink = Tone.Hex("D8E4FF");
        for (var i = -22; i <= 22; i++)
            c.Trace($"{_sun.X + i * 34},{far}! {_sun.X + i * 190},1400!", ink.Fade(i % 5 == 0 ? .7f : .3f), i % 5 == 0 ? 4 : 2);
        for (var row = 1; row < 14; row++)
        {
            var y = far + 460 / (1 + (13 - row) * .42f) - 62;
            c.Trace($"-40,{y}! 1000,{y}!", ink.Fade(row % 5 == 0 ? .7f : .3f), row % 5 == 0 ? 4 : 2);
        }
        // the hall ends in a low wall, with the iron of the roof standing on it
        Mass(c, $"-40,{far + 4}! -40,{far - 46}! 1000,{far - 46}! 1000,{far + 4}!", "6A2E6A", "3A1E5A");
        c.Trace($"-40,{far - 46}! 1000,{far - 46}!", Tone.Hex("FFE0B0"), 5);
        // so far away everything lies in the haze of the morning
        c.Spot(_sun.X - 80, far - 20, 760, 90, Tone.Hex("FFB890").Fade(.5f), .2f);
    }

    static void Protractor(SKCanvas c, float radius, float from, float sweep, float ticks)
    {
        using var b = new SKPathBuilder();
        b.AddArc(new(_sun.X - radius, _sun.Y - radius, _sun.X + radius, _sun.Y + radius), from, sweep);
        using var arc = b.Detach();
        c.Line(arc, Tone.Hex("FFFAE8").Fade(.85f), 4);
        for (var turn = from; turn < from + sweep; turn += ticks)
            c.Move(_sun.X, _sun.Y, () => c.Trace($"{radius},0! {radius + 8 + ticks},0!", Tone.Hex("FFFAE8").Fade(.8f), 3), turn: turn);
    }

    /// <summary>His ruler has drawn an arc round him, down to the floor.</summary>
    public override void Under(SKCanvas c, SKImage figure) =>
        Trail(c, "860,470 985,700 960,960 800,1150 500,1262 96,1296", Tone.Hex("6AC8FF"), 2, 22, 44, 60, 52, 20);

    /// <summary>Morning falls on his face through the glass, and his coat lies in the colours of the hall.</summary>
    public override void Upon(SKCanvas c)
    {
        Shine(c, new(140, 120), new(900, 1300), "FFF0D0", "2A1268");
        // and his ruler throws it back
        c.Glow(330, 1110, 480, Tone.Hex("F4FAFF").Fade(.7f));
    }

    /// <summary>What he draws comes to life.</summary>
    public override void Before(SKCanvas c)
    {
        foreach (var (x, y, size, turn, wide) in new[] { (56f, 790f, .66f, -24f, .72f), (126, 330, .42f, -6, -1),
            (86, 150, 1.05f, 12, 1), (900, 1090, .6f, 8, -.8f) })
            c.Move(x, y, () =>
            {
                // each has turned another way
                c.Scale(wide, 1);
                PaperCrane.Draw(c);
            }, size, turn);
    }
}
