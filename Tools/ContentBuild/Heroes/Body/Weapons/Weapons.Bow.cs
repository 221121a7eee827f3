using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Weapons
{
    /// <summary>The string of a bow and the arrow on it, as far as the other hand has drawn them; at 0 the arrow has left.</summary>
    /// <param name="looming">the bow comes towards us: it shrinks behind the hand, by which a straight string would bend</param>
    public void String(SKCanvas c, float nock, bool looming = false)
    {
        const float half = .535f, tip = 212, end = -44;
        var middle = nock > 0 ? new SKPoint(27, -nock) : new(0, -44);
        var (left, right) = (Half(-1), Half(1));
        using var cord = Curve.Open($"{-tip},{end}! {left.X},{left.Y} {middle.X},{middle.Y}! {right.X},{right.Y} {tip},{end}!");
        c.Line(cord, Stone.Line, 7.6f);
        c.Line(cord, Suit.Glow.Mix(Tone.White, .5f), 4.6f);
        if (nock <= 0) return;
        // it lies on the hand, clear of the arm behind it
        c.Move(27, 0, () =>
        {
            using (var shaft = Curve.Poly(-4.6f, -nock, 4.6f, -nock, 6, 134, -6, 134))
            {
                Edge(c, shaft);
                c.Fill(shaft, new SKPoint(-7, 0), new SKPoint(7, 0), Suit.Glow.Mix(Tone.White, .5f), Tone.White, Stone.Light, Stone.Base);
            }
            Point(c);
        });

        SKPoint Half(int side) => Curve.Mix(middle, new(side * tip, end), half) + new SKPoint(looming ? side * 14.3f : 0, 0);
    }

    /// <summary>Ground to a ridge, of which one side meets the light.</summary>
    void Point(SKCanvas c)
    {
        using var point = Curve.Closed($"-27,112! -20,147 0,200! 20,147 27,112! 0,128!");
        c.Rim(point, Stone.Line, 2.4f);
        c.Fill(point, Suit.Glow.Mix(Tone.White, .6f));
        using var away = Curve.Closed($"0,200! 20,147 27,112! 0,128!");
        c.Fill(away, Stone.Base.Mix(Suit.Glow, .25f));
        c.Inside(point, () => c.Line(point, Stone.Light.Mix(Tone.White, .5f), 3.4f));
        c.Trace($"0,130! 0,197!", Stone.Line, 1.8f);
    }

    void Bow(SKCanvas c)
    {
        var limb = new Ribbon(Curve.Points("-215,-46 -168,2 -92,18 -46,-2 0,-20 46,-2 92,18 168,2 215,-46"),
            Ribbon.Widths(6, 16, 22, 23, 22, 23, 22, 16, 6));
        using (var arc = limb.Outline)
        {
            var wood = Shades.Of(Tone.Hex("D8954A"));
            c.Part(arc, wood, 2.4f, 1.3f);
            c.Inside(arc, () => Grain(c, limb, wood));
        }
        // wound with hide where the hand holds it
        using (var hold = new Ribbon(Curve.Points("-36,-9 0,-20 36,-9"), _ => 19).Outline) c.Part(hold, Shades.Of(Tone.Hex("6A3E2E")), 2.4f, .6f);
        foreach (var x in new[] { -38, 38 }) Forge(c, $"{x - 5},-30! {x + 5},-30! {x + 5},13! {x - 5},13!");
        foreach (var side in new[] { -1, 1 })
            c.Move(side * 124, -16, () =>
            {
                c.Part($"0,0! 19,16 17,42 1,72! -15,44 -15,17", Colour with { Base = Colour.Base.Mix(Suit.Glow, .4f) });
                c.Stroke($"0,0 2,36 1,66", 2.6f, Colour.Line, .1f);
            }, 1.2f, -24 * side, side < 0);
    }

    /// <summary>The years of the tree run along the bow, round a knot in each half, and its back keeps the pale sapwood.</summary>
    static void Grain(SKCanvas c, Ribbon limb, Shades wood)
    {
        using (var sapwood = limb.Slice(0, 1, _ => .5f, _ => 1.1f)) c.Fill(sapwood, wood.Light);
        foreach (var across in new[] { -.8f, -.5f, -.2f, .1f, .36f, .62f })
        {
            using var year = limb.Slice(.01f, .99f, Bowed, t => Bowed(t) + .09f + .05f * MathF.Sin(t * 40 + across * 9));
            c.Fill(year, wood.Shade.Mix(wood.Line, .3f).Fade(.75f));

            float Bowed(float t) => across + (across < -.1f ? -.3f : .3f) * (Knot(t - .3f) + Knot(t - .7f)) + .05f * MathF.Sin(t * 21 + across * 5);
        }
        foreach (var at in new[] { .3f, .7f })
        {
            var knot = limb.Point(at, -.08f);
            using var heart = Curve.Oval(knot.X, knot.Y, 6, 3.4f);
            c.Fill(heart, wood.Line);
        }

        static float Knot(float away) => MathF.Exp(-away * away * 900);
    }
}
