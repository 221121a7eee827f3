/*
 * Paints one row of houses from left to right across the picture, at a distance that decides gaps,
 * windows and extras. Paint picks size and tone for each house and House draws it: first what
 * rises from the roof, then the body over its foot, then windows and light clipped to the body,
 * and last a sign. Each choice takes the next number from the shared Random, so one draw more or
 * less changes the houses after it.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Skyline;

/// <summary>How much of a row of houses can be made out.</summary>
enum Distance
{
    Far, Middle, Near
}

/// <summary>A row of houses from edge to edge.</summary>
sealed class Towers(SKCanvas c, Air air, Random r, Distance distance)
{
    public required float Ground { get; init; }
    public required SKColor Color { get; init; }
    public required (int Least, int Most) Width { get; init; }
    public required (float Least, float Most) Height { get; init; }

    /// <summary>How far the row sinks in the middle of the picture, 0 to 1.</summary>
    public float Valley { get; init; }

    public void Paint()
    {
        for (float x = -30; x < Space.Width + 20;)
        {
            // Squaring t favours low houses: t = .5 adds only a quarter of the range. Width.Most
            // itself is never drawn.
            float w = r.Next(Width.Least, Width.Most), t = (float)r.NextDouble(), h = Height.Least + t * t * (Height.Most - Height.Least);
            // The dip is full within about 82 units of the middle, 667, and gone beyond about 412;
            // there a Valley of 1 would bring the roofs down to Ground.
            h *= 1 - Valley * Math.Clamp(1.25f - Math.Abs(x + w / 2 - 667) / 330, 0, 1);
            House(x, Ground - h, w, h + 10, Color.Mix(r.Next(2) == 0 ? Tone.White : air.Near, (float)r.NextDouble() * .13f));
            // Farther rows may overlap by up to 3 units, so w must exceed that for x to advance.
            x += w + (distance == Distance.Near ? r.Next(2, 40) : r.Next(-3, 12));
        }
    }

    void House(float x, float y, float w, float h, SKColor tone)
    {
        var near = distance == Distance.Near;
        var cut = r.Next(5) < 2 ? w * (.2f + .25f * (float)r.NextDouble()) : 0;        // some roofs are cut like a crystal
        var left = r.Next(2) == 0;
        using var body = Poly(2, P(x, y + (left ? cut : 0)), P(x + w, y + (left ? 0 : cut)), P(x + w, y + h), P(x, y + h));
        if (r.Next(3) == 0)
            Bar(x + w * .5f - 1.25f, y - 18 - r.Next(26), 2.5f, 60, tone);
        if (cut == 0 && r.Next(3) == 0)
            Bar(x + w * .2f, y - 12, w * .4f, 16, tone.Mix(air.Near, .12f), 2);
        // Near its middle a cut roof lies about cut / 2 below y, so the stones start some 16 units
        // under it, where the body hides their feet.
        if (near && r.Next(3) == 0)
            Growth(x + w * .45f, y + cut * .5f + 16);
        c.Fill(body, tone, tone.Mix(air.Horizon, .35f));
        // The clip trims the windows, which run past the foot by cut, and the side shade, which is
        // as wide as the house.
        c.Inside(body, () =>
        {
            if (distance != Distance.Far)
                Windows(x, y + cut, w, h);
            using var side = Round(Box(x + w * .72f, y - 4, w, h + 8), 0);
            c.Fill(side, air.Near.Fade(.26f), air.Near.Fade(.05f));
            using var edge = Round(Box(x, y - 4, 3, h), 0);
            c.Fill(edge, Tone.White.Fade(.3f), Tone.White.Fade(0));
        });
        // Drawn after the clip ends, since the board, 17 wide, stands out 7 units past the right
        // wall.
        if (near && r.Next(3) == 0 && h > 110)
            Sign(x + w - 10, y + cut + 22);
    }

    /// <summary>Chaostones that grow out of a roof; the house is painted over their feet.</summary>
    void Growth(float x, float y)
    {
        var color = ((Attr)(1 + r.Next(4))).Color();
        c.Glow(x, y - 34, 60, color.Fade(.4f));
        c.Facets(Shard(x - 16, y, 18, 44, -9), color, .34f, .8f);
        c.Facets(Shard(x + 17, y, 16, 38, 9), color, .34f, .8f);
        c.Facets(Shard(x, y, 26, 66 + r.Next(18), 2), color, .34f, .8f);
    }

    void Windows(float x, float y, float w, float h)
    {
        float pitch = distance == Distance.Near ? 17 : 12;
        int columns = Math.Max(2, (int)(w / pitch)), kind = r.Next(4);
        var step = (w - 12) / columns;
        if (kind == 3)
        {
            for (var bar = x + 10; bar < x + w - 6; bar += pitch)
            {
                using var glass = Round(Box(bar, y + 14, pitch * .5f, h), 2);
                c.Fill(glass, air.Window.Fade(.3f), air.Window.Fade(.05f));
            }
            return;
        }
        var wide = kind == 0;
        for (var top = y + 12; top < y + h; top += pitch)
            for (var i = 0; i < (wide ? 1 : columns); i++)
            {
                // One number decides both state and strength: with Awake at .3, lit panes range
                // from .5 to .8.
                var t = (float)r.NextDouble();
                Bar(x + 7 + i * step, top, wide ? w - 16 : step - pitch * .32f, pitch * (kind == 1 ? .62f : .42f),
                    t < air.Awake ? air.Window.Fade(.5f + t) : air.Near.Fade(.22f), 1);
            }
    }

    void Sign(float x, float y)
    {
        var color = ((Attr)(1 + r.Next(4))).Color();
        using var board = Round(Box(x, y, 17, 66), 3);
        c.Glow(x + 8, y + 33, 46, color.Fade(.45f));
        c.Fill(board, color.Mix(Tone.White, .2f), color);
        for (var i = 0; i < 4; i++)
            Bar(x + 4.5f, y + 7 + i * 14, 8, 8, Tone.White.Fade(.92f), 1);
    }

    void Bar(float x, float y, float w, float h, SKColor color, float round = 0)
    {
        using var bar = Round(Box(x, y, w, h), round);
        c.Fill(bar, color);
    }
}
