using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds from above, in the light of one star.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE6A0"), Tone.Hex("5A48C8"), new(.75f, -.66f));
    public override Statue Statue(Suit suit) => new PillowStatue(suit);
    public override Statue OnCard(Suit suit) => new SleepingStatue();
    public override float Brush => -24;
    public override float Halo => 0;
    public override float Sinks => .2f;
    public override int Dust => 0;

    /// <summary>Where the string in her hand ends.</summary>
    SKPoint Star => Face + new SKPoint(SleepingStatue.Star.X, -SleepingStatue.Star.Y).Times(CardPainter.Scale(Card) * 6.6f);

    public override void Behind(SKCanvas c)
    {
        Sky(c, "100C3C", "2A1E74", "6A4AA8", "4A3A8A", "2A1E64");
        for (var i = 0; i < 60; i++) c.Spot(Dice.Next(Width), Dice.Next(330), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.Hex("FFF0D0").Fade(.85f), .5f);
        // row by row, the nearer the larger
        for (var row = 0; row < 6; row++)
        {
            var (number, down) = (row, 270 + row * 170f + row * row * 6);
            Puffs(c, "2A1C5A", "5E489E", "C4A6E8", [.. Enumerable.Range(0, 12).Select(i =>
                (i * (90f + number * 14) - 100 + number % 2 * 60, down - i * 9 + 34 * MathF.Cos(i * 1.9f + number * 2),
                    70 + number * 14 + 18 * MathF.Sin(i * 1.3f + number)))]);
        }
        // where she has sunk in
        c.Spot(Face.X + 210, Face.Y + 420, 330, 420, Tone.Hex("140C4A").Fade(.7f), .3f);
    }

    public override void Before(SKCanvas c)
    {
        Puffs(c, "2A1C5A", "5E489E", "D4B8F4", (0, 1200, 130), (190, 1290, 140), (430, 1330, 130), (660, 1350, 140), (900, 1310, 140));
        c.Wash(SKBlendMode.Multiply, Curve.Mix(Star, Face, .45f), 1000, Tone.White, Tone.White, Tone.Hex("DCC8F0"), Tone.Hex("A08CD0"), Tone.Hex("7C68B4"),
            Tone.Hex("66549C"));
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(Face.X + 60, Face.Y, 330, Tone.Hex("FFE2A0").Fade(.8f)));
        c.Layer(SKBlendMode.Screen, () => c.Glow(Star.X, Star.Y, 420, Tone.Hex("FF8A2A").Fade(.6f)));
        c.Move(Star.X, Star.Y, () =>
        {
            const float radius = 108;
            using var star = Geo.Star(0, 0, radius, 5, .54f, radius * .16f);
            c.Line(star, Tone.Hex("B85A3A"), radius * .08f);
            c.Fill(star, Tone.Hex("FFFDE8"), Tone.Hex("FFE27A"), Tone.Hex("FFB04A"));
            // each point has a lit side
            for (var i = 0; i < 5; i++)
                c.Move(0, 0, () =>
                {
                    using var side = Curve.Poly(0, 0, 0, -radius * .9f, radius * .3f, -radius * .42f);
                    c.Fill(side, Tone.Hex("FF8A3A").Fade(.3f));
                }, turn: i * 72);
        }, turn: 14);
    }
}
