/*
 * Paints a night city below a large moon, from back to front, because later steps cover or
 * brighten what is already there. Stage washes the picture dark, sets the moon, calls Row for six
 * rows of houses and ends with fifteen calls of Lantern. Moon and lanterns add their light in
 * Screen layers, while the houses go straight onto the canvas between them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those who keep the night: the city lies below them with all its windows, and lanterns rise to the moon.</summary>
sealed class LanternGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    protected override void Stage(SKCanvas c, Action<SKCanvas> place)
    {
        var moon = new SKPoint(Width * (.5f - Side * .12f), Height * .27f);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, Height * .1f), new SKPoint(0, Height), Tone.Night.Fade(.3f), Dark.Mix(Tone.Night, .55f).Fade(.75f),
            Tone.Night);
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(moon.X, moon.Y, 620, Second.Fade(.6f));
            using var disc = Geo.Disc(moon.X, moon.Y, 330);
            c.Fill(disc, new SKPoint(0, moon.Y - 330), new SKPoint(0, moon.Y + 330), Tone.White.Fade(.95f), Pale.Fade(.8f), Own.Fade(.5f));
            foreach (var (x, y, r) in new[] { (-120f, -90f, 56f), (70, 40, 84), (-60, 150, 40), (170, -130, 34) })
                c.Spot(moon.X + x, moon.Y + y, r, r, Own.Fade(.3f), .7f);
        });
        for (var row = 0; row < 6; row++) Row(c, row);
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 15; i++) Lantern(c, new(Dice.Next(Width), Height * (.12f + Dice.NextSingle() * .7f)), 12 + Dice.Next(22));
        });
    }

    /// <summary>Roofs, from the far ones to the near ones.</summary>
    void Row(SKCanvas c, int row)
    {
        // The square of the row widens the steps towards the viewer: row 0 stands at .52 of the
        // height, row 1 at .568 and row 5 at 1.02. That last one lies below the picture, so it
        // shows just what its houses raise above it.
        var (top, size) = (Height * (.52f + row * row * .013f + row * .035f), 26 + row * 15f);
        // The step is at the end of the body, since it depends on the width drawn for this house.
        for (var x = -40f; x < Width;)
        {
            var (wide, tall) = (size * (1.4f + Dice.NextSingle() * 1.8f), size * (1 + Dice.NextSingle() * 3.4f));
            using var house = Geo.Round(Geo.Box(x, top - tall, wide, Height), 2);
            c.Fill(house, new SKPoint(0, top - tall), new SKPoint(0, top + 260), Dark.Mix(Tone.Night, .45f + row * .07f), Tone.Night.Mix(Tone.Ink, row * .12f));
            using var roof = Geo.Round(Geo.Box(x, top - tall, wide, 3), 0);
            c.Fill(roof, Pale.Fade(.5f));
            var pane = size * .17f;
            for (var y = top - tall + pane * 1.6f; y < top + 200; y += pane * 2.5f)
                for (var at = x + pane; at < x + wide - pane * 1.4f; at += pane * 2)
                {
                    // Two panes in five stay dark. This skips a pane, not the house, so x still
                    // advances.
                    if (Dice.Next(5) < 2) continue;
                    using var window = Geo.Round(Geo.Box(at, y, pane, pane * 1.3f), 1);
                    c.Fill(window, Dice.Next(6) == 0 ? Second.Mix(Tone.White, .3f) : Tone.Hex("FFD98A"));
                }
            x += wide + size * .12f;
        }
    }

    void Lantern(SKCanvas c, SKPoint at, float size)
    {
        // The glow comes first and reaches four times the size, so the paper stays crisp on top.
        c.Glow(at.X, at.Y, size * 4, Tone.Hex("FFB04A").Fade(.5f));
        using var paper = Curve.Closed($"{at.X - size * .7f},{at.Y - size}! {at.X + size * .7f},{at.Y - size}! {at.X + size * .9f},{at.Y} {at.X + size * .5f},{at.Y + size}! {at.X - size * .5f},{at.Y + size}! {at.X - size * .9f},{at.Y}");
        c.Fill(paper, Tone.Hex("FFB85A"), Tone.Hex("FFF0B8"));
    }
}
