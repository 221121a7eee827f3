namespace Pelso.ContentBuild.Heroes;

/// <summary>Fur that is near enough to see its hairs.</summary>
static class Pelt
{
    /// <summary>The same outline in small tufts, which hang down a little.</summary>
    /// <param name="length">of the longest hairs</param>
    public static SKPath Furred(this SKPath skin, float length, int seed = 5)
    {
        const float tuft = 6.5f;
        using var round = new SKPathMeasure(skin, true);
        using var fur = new SKPathBuilder();
        var dice = new Random(seed);
        var count = (int)(round.Length / tuft);
        for (var i = 0; i < count; i++)
        {
            round.GetPositionAndTangent(round.Length * i / count, out var root, out var way);
            var outward = new SKPoint(way.Y, -way.X);
            if (skin.Contains(root.X + outward.X, root.Y + outward.Y)) outward = outward.Times(-1);
            var (high, aside) = (length * (.35f + .65f * dice.NextSingle()), way.Y >= 0 ? tuft * .7f : tuft * .3f);
            var tip = root + outward.Times(high) + way.Times(aside) + new SKPoint(0, high * .5f);
            if (i == 0) fur.MoveTo(root);
            else fur.LineTo(root);
            fur.QuadTo(root + outward.Times(high * .7f), tip);
        }
        fur.Close();
        return fur.Detach();
    }

    /// <summary>Hairs that lie on a body, in its own tones.</summary>
    /// <param name="way">in which they lie, by their place</param>
    public static void Hairs(this SKCanvas c, SKPath body, Shades fur, Func<SKPoint, SKPoint> way, int count, float length)
    {
        var (box, dice) = (body.Bounds, new Random(count));
        c.Inside(body, () =>
        {
            for (var i = 0; i < count; i++)
            {
                var root = new SKPoint(box.Left + box.Width * dice.NextSingle(), box.Top + box.Height * dice.NextSingle());
                var tip = root + way(root).Times(length * (.6f + .6f * dice.NextSingle()));
                c.Stroke($"{root.X},{root.Y} {(root.X + tip.X) / 2 + 1},{(root.Y + tip.Y) / 2} {tip.X},{tip.Y}", 2,
                    (i % 3 == 0 ? fur.Light : fur.Shade).Fade(.45f), .3f);
            }
        });
    }
}
