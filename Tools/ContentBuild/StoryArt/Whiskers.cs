using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What an old man grows on his face, around the place between the eyes.</summary>
static class Whiskers
{
    const string Curls = "0,69 -14,66 -32,73 -46,77 -62,62! -57,82 -38,90 -16,84 0,80! 16,84 38,90 57,82 62,62! 46,77 32,73 14,66";
    const string Brush = "0,65 -16,62 -34,70 -46,84 -51,97! -36,95 -18,88 0,84! 18,88 36,95 51,97! 46,84 34,70 16,62";
    const string Walrus = "0,61 -20,57 -42,67 -55,86 -58,114! -42,109 -34,98 -16,91 0,86! 16,91 34,98 42,109 58,114! 55,86 42,67 20,57";
    const string Beard = "-93,-30! -85,8 -74,42 -58,64 -47,84 -37,99 -20,108 0,111 20,108 37,99 47,84 58,64 74,42 85,8 93,-30!"
        + " 96,12 94,46 85,90! 78,82! 75,108 62,134! 54,126! 46,148 28,164! 20,156! 12,168 0,172"
        + " -12,168 -20,156! -28,164! -46,148 -54,126! -62,134! -75,108 -78,82! -85,90! -94,46 -96,12";

    /// <summary>They move with the nose, and hide the upper lip.</summary>
    /// <param name="turn">how far the head is turned aside and down</param>
    public static void Draw(SKCanvas c, Elder man, SKColor hair, SKPoint turn)
    {
        var (at, left, right) = (turn.X * (29 + 36 * MathF.Max(0, MathF.Abs(turn.X) - .8f)), 1 - .5f * MathF.Max(0, -turn.X), 1 - .5f * MathF.Max(0, turn.X));
        var (dark, light) = (hair.Mix(Tone.Dusk, .55f), hair.Mix(Tone.White, .45f));
        c.Move(0, turn.Y * 12, () =>
        {
            if (man == Elder.Beard) Grow(Beard, 114, 134, 156, .9f);
            Grow(man switch { Elder.Curls => Curls, Elder.Walrus => Walrus, _ => Brush }, 66, 78, 98, 1.15f);
        });

        void Grow(string outline, float top, float middle, float bottom, float spread)
        {
            using var shape = Curve.Closed(outline, point => new(X(point.X), Y(point)));
            c.Line(shape, dark, 3);
            c.Fill(shape, light, light, hair.Mix(Tone.Dusk, .12f));
            c.Inside(shape, () =>
            {
                foreach (var x in new[] { -38, -26, -14, 14, 26, 38 })
                    c.Stroke($"{X(x * .5f)},{top} {X(x * .9f)},{middle} {X(x * spread)},{bottom}", 2.6f, dark.Fade(.6f), .5f, .1f);
            });
        }

        // the far sideburn of a turned head is out of sight
        float Y(SKPoint point) => point.Y > 64 ? point.Y : 64 - (64 - point.Y) * (1 - MathF.Min(.9f, MathF.Max(0, turn.X * MathF.Sign(point.X))));

        float X(float x)
        {
            // seen from the front, the cheeks end before the ears
            const float mouth = 58;
            var cheek = MathF.Max(0, MathF.Abs(x) - mouth) * (.5f + .625f * MathF.Min(.8f, MathF.Abs(turn.X)));
            var aside = MathF.Sign(x) * (MathF.Min(mouth, MathF.Abs(x)) + cheek);
            return at + Math.Clamp(aside, -100 - 20 * MathF.Min(0, turn.X), 100 - 20 * MathF.Max(0, turn.X)) * (x < 0 ? left : right);
        }
    }
}
