using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What makes a slipper a hare: ears, a sleeping face on its toes, and wool round the ankle.</summary>
static class HareSlipper
{
    static readonly Stuff _wool = Stuff.Of("FFF8EC"), _eye = Stuff.Of("5A3A2A"), _nose = Stuff.Of("FF8AA8");

    /// <param name="ankle">as for the shoe</param>
    public static void Hare(this Sculpture clay, Place ankle, SKColor felt)
    {
        var (ear, group) = (new Stuff(felt.Mix(Tone.White, .35f)), clay.NewGroup());
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            clay.Ball(_wool, ankle.To(cos * 4.2f, 1 + sin * .6f, sin * 4.2f - .4f), 2.1f, 1.9f, 2.1f, group);
        }
        clay.Ball(_nose, ankle.To(0, -4.4f, 20.4f), 1, .8f, .7f);
        foreach (var side in new[] { -1, 1 })
        {
            // on the ground the shadow of an ear would be a stick
            clay.IsLight = true;
            clay.Tube(ear, ankle.Way(side * .4f, 1, .5f), [new(ankle.At(side * 1.8f, -1.6f, 12), .9f), new(ankle.At(side * 2.8f, .8f, 10.4f), 1.7f, .7f, .7f),
                new(ankle.At(side * 4.6f, 3.4f, 8), 2, .7f, .7f), new(ankle.At(side * 6.6f, 4, 5.4f), .5f)], null, 0, 30, 24);
            clay.IsLight = false;
            clay.Tube(_eye, ankle.Up, [new(ankle.At(side * 3.4f, -2.8f, 15.4f), .3f), new(ankle.At(side * 2.5f, -2.9f, 16.8f), .42f),
                new(ankle.At(side * 1.3f, -2.5f, 16), .3f)], null, 0, 16, 10);
        }
    }
}
