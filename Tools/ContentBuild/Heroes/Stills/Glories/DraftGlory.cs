using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The room where he draws, at sunrise.</summary>
sealed class DraftGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE8B8"), Tone.Hex("6A74D8"), new(-.8f, -.6f)) { Rim = .6f };
    public override Statue Statue(Suit suit) => new RulerStatue(suit, RulerPose.Draw);
    public override Statue OnCard(Suit suit) => new RulerStatue(suit, RulerPose.Cut);
    public override Statue Blow(Suit suit) => new LungingStatue(new RulerStatue(suit, RulerPose.Strike), Lunge.Of(Card.Hero)!);
    public override Statue Shadow(Suit suit) => new RulerStatue(suit, RulerPose.Cut);
    public override (float X, float Y, float Size)[] Gleams => [(581, 54, 40), (80, 1304, 34)];
    public override Flurry Flurry => new(_sun, Flurry.Paper, ("FFFFFF", "6A8AE8"), ("BCE4FF", "2A4AA8"));
    public override float Brush => -70;
    public override float Halo => .08f;

    public override void Behind(SKCanvas c)
    {
        DraftRoom.Draw(c);
        // his silver hair stands out against it
        c.Spot(Face.X - 150, Face.Y - 40, 330, 420, Tone.Hex("9A6AA8"), .2f, SKBlendMode.Multiply);
    }

    /// <summary>What he measures is drawn into the air in light: circles with their degrees, and the angles between them.</summary>
    void Draft(SKCanvas c) => c.Move(Face.X + 60, Face.Y + 230, () =>
    {
        var (blue, white) = (Tone.Hex("3A9AFF"), Tone.Hex("E8F8FF"));
        c.Layer(SKBlendMode.Screen, () => Lines(14, blue.Fade(.9f)), 9);
        Lines(2.6f, white.Fade(.85f));

        void Lines(float wide, SKColor light)
        {
            foreach (var radius in new[] { 250f, 400, 470 })
            {
                using var circle = Geo.Disc(0, 0, radius);
                c.Line(circle, light, wide);
            }
            for (var degree = 0; degree < 360; degree += 5)
                c.Move(0, 0, () => c.Trace($"0,-470! 0,{(degree % 15 == 0 ? -424 : -448)}!", light, wide), turn: degree);
            foreach (var turn in new[] { 0, 60 })
            {
                using var star = Geo.Star(0, 0, 400, 3, .5f);
                c.Move(0, 0, () => c.Line(star, light, wide), turn: turn);
            }
        }
    }, turn: 12);

    static readonly SKPoint _sun = new(600, 330);

    /// <summary>His ruler has drawn an arc round him, down to the floor.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        Draft(c);
        Trail(c, "860,470 985,700 960,960 800,1150 500,1262 96,1296", Tone.Hex("6AC8FF"), 2, 22, 44, 60, 52, 20);
    }

    /// <summary>Morning falls on his face through the window, and his coat lies in the dusk of the room.</summary>
    public override void Upon(SKCanvas c)
    {
        Shine(c, new(140, 120), new(900, 1300), "FFF0D0", "2A1268");
        // and his ruler throws it back
        c.Glow(330, 1110, 480, Tone.Hex("F4FAFF").Fade(.7f));
    }

    /// <summary>What he draws comes to life.</summary>
    public override void Before(SKCanvas c)
    {
        foreach (var (x, y, size, turn, wide) in new[] { (56f, 790f, .66f, -24f, .72f), (70, 540, .42f, -6, -1),
            (86, 150, 1.05f, 12, 1), (900, 1090, .6f, 8, -.8f) })
            c.Move(x, y, () =>
            {
                // each has turned another way
                c.Scale(wide, 1);
                PaperCrane.Draw(c);
            }, size, turn);
    }
}
