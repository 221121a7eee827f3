using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What an old man grows on his face, around the place between the eyes.</summary>
static class Whiskers
{
    const string Curls = "0,69 -14,66 -32,73 -46,77 -62,62! -57,82 -38,90 -16,84 0,80! 16,84 38,90 57,82 62,62! 46,77 32,73 14,66";
    const string Brush = "0,65 -16,62 -34,70 -46,84 -51,97! -36,95 -18,88 0,84! 18,88 36,95 51,97! 46,84 34,70 16,62";
    const string Walrus = "0,61 -20,57 -42,67 -55,86 -58,114! -42,109 -34,98 -16,91 0,86! 16,91 34,98 42,109 58,114! 55,86 42,67 20,57";
    const string Beard = "-93,-30! -90,6 -82,36 -70,56 -56,68! -60,76 -50,90 -37,99 -20,108 0,111 20,108 37,99 50,90 60,76 56,68!"
        + " 70,56 82,36 90,6 93,-30! 96,12 94,46 87,92! 79,84! 75,110 60,138! 53,128! 46,150 27,168! 20,158! 12,172 0,178"
        + " -12,172 -20,158! -27,168! -46,150 -53,128! -60,138! -75,110 -79,84! -87,92! -94,46 -96,12";

    /// <summary>Locks of a full beard, on one side.</summary>
    static readonly SKPoint[][] _locks =
    [
        [new(90, 0), new(88, 40), new(80, 84)], [new(82, 42), new(76, 78), new(62, 112)], [new(66, 82), new(60, 106), new(54, 128)],
        [new(50, 98), new(44, 124), new(30, 150)], [new(28, 110), new(25, 134), new(19, 158)], [new(9, 116), new(8, 138), new(4, 164)],
    ];

    /// <summary>They move with the nose, and hide the upper lip.</summary>
    /// <param name="turn">how far the head is turned aside and down</param>
    public static void Draw(SKCanvas c, Elder man, SKColor hair, SKPoint turn)
    {
        var (at, left, right) = (turn.X * (29 + 36 * MathF.Max(0, MathF.Abs(turn.X) - .8f)), 1 - .5f * MathF.Max(0, -turn.X), 1 - .5f * MathF.Max(0, turn.X));
        var (ink, dark, light) = (hair.Mix(Tone.Ink, .7f), hair.Mix(Tone.Dusk, .55f), hair.Mix(Tone.White, .45f));
        c.Move(0, turn.Y * 12, () =>
        {
            if (man == Elder.Beard) Full();
            // the beard hangs from the jaw, and what grows below the nose goes further aside with it
            // of a broad one the near half would else cover the cheek
            c.Move(HeadTurn.NoseAside(turn.X) - at + (man == Elder.Walrus ? turn.X * 14 : 0), 0,
                () => Grow(man switch { Elder.Curls => Curls, Elder.Walrus => Walrus, _ => Brush }, 66, 78, 98, 1.15f));
        });

        void Full()
        {
            using var shape = Curve.Closed(Beard, point => new(X(point.X), Y(point)));
            using var collar = Geo.Round(new(X(-58), 100, X(58), 200), 0);
            c.Inside(collar, () => c.Move(-3, 10, () => c.Fill(shape, Tone.Hex("7A3A5A").Fade(.5f))));
            c.Line(shape, ink, 3.8f);
            c.Fill(shape, light, hair, hair.Mix(Tone.Dusk, .2f));
            c.Inside(shape, () =>
            {
                c.Layer(SKBlendMode.Multiply, () => c.Spot(X(0), 108, 66, 20, Tone.Hex("A894C4"), .3f), 3);
                foreach (var side in new[] { -1, 1 })
                    foreach (var lockOfHair in _locks)
                    {
                        var (from, by, to) = (On(lockOfHair[0]), On(lockOfHair[1]), On(lockOfHair[2]));
                        c.Stroke($"{from.X + 5},{from.Y} {by.X + 5},{by.Y} {to.X + 4},{to.Y}", 5, Tone.White.Fade(.8f), .5f, .2f);
                        c.Stroke($"{from.X},{from.Y} {by.X},{by.Y} {to.X},{to.Y}", 3.4f, dark.Fade(.62f), .3f, .1f);

                        SKPoint On(SKPoint point) => new(X(side * point.X), Y(new(side * point.X, point.Y)));
                    }
            });
        }

        void Grow(string outline, float top, float middle, float bottom, float spread)
        {
            using var shape = Curve.Closed(outline, point => new(X(point.X), Hanging(point)));
            c.Line(shape, man == Elder.Beard ? ink : dark, 3);
            c.Fill(shape, light, light, hair.Mix(Tone.Dusk, .12f));
            c.Inside(shape, () =>
            {
                // it is parted below the nose, and shines where it bends
                foreach (var side in new[] { -1, 1 })
                    c.Stroke($"{X(side * 7)},{top + 3} {X(side * 24)},{top + 3} {X(side * 42)},{middle + 2}", 6, Tone.White.Fade(.6f), .5f, .1f);
                foreach (var x in new[] { -38, -26, -14, 14, 26, 38 })
                    c.Stroke($"{X(x * .5f)},{top} {X(x * .9f)},{middle} {X(x * spread)},{bottom}", 2.6f, dark.Fade(.6f), .5f, .1f);
                c.Stroke($"{X(0)},{top - 8} {X(1)},{top + 4} {X(0)},{middle + 6}", 3.4f, dark, .3f, .3f);
            });
        }

        // beyond the far cheek of a turned head a tip would hang in the air
        float Hanging(SKPoint point) => man != Elder.Walrus || point.Y < 64 ? Y(point)
            : 64 + (point.Y - 64) * (1 - .55f * MathF.Max(0, turn.X * MathF.Sign(point.X)));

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
