using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stones that feet have worn, in the ground of a street that ends at 0. They lie over the colours that it has.</summary>
static class Setts
{
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        const float wide = .42f;
        var (dice, joint) = (new Random(12), layer.Or(Tone.Hex("8A7CB8")));
        using var ground = Curve.Poly(-110, 168, 500, 168, 500, 520, -400, 520, -400, 312, -240, 268, -150, 262);
        c.Inside(ground, () =>
        {
            var row = 0;
            for (var y = 160f; y < 520; y *= 1.085f, row++)
                for (var column = -8; column < 9; column++)
                {
                    var (left, right, next) = ((column + row % 2 * .5f) * wide, (column + 1 + row % 2 * .5f) * wide, y * 1.085f);
                    using var stone = Curve.Poly(left * y, y, right * y, y, right * next, next, left * next, next);
                    c.Fill(stone, Tone.White.Mix(joint, .2f * dice.NextSingle()));
                    c.Stone(stone, Tone.Hex("CCC4E4"), dice.Next(90));
                    c.Line(stone, joint, y * .008f);
                }
        });
    }
}
