/*
 * Hangs tears, sweat and the comic signs on a puppet as parts that its parameters control. Add
 * declares the three parameters, then the parts that refer to them by name: tears and sweat fade
 * with their own, while the signs share one that moves in steps. The drawing methods keep no state
 * and are handed over as callbacks.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The numbers are the values of the "Sign" parameter and have to run on from 0, since its upper
/// end is their count less one, here 4. None has no part of its own.
/// </summary>
enum Sign { None, Sparkle, Vein, Burst, Sleep }

/// <summary>Tears, a drop of sweat, and the comic signs beside the head.</summary>
static class Signs
{
    static readonly Shades Water = new(Tone.Hex("BDEBFF"), Tone.Hex("7CC8F5"), Tone.White, Tone.Hex("3C79B8"));

    public static void Add(Puppet puppet, HeroLook look)
    {
        // Measured from this hero's own face and eyes, so that the tears sit 11 below the foot of
        // the eye whatever its shape.
        var cheek = new FaceShape(look).Eyes + new EyeShape(look.Eyes).Foot + 11;
        puppet.Parameter("Tears", 0, 1);
        puppet.Parameter("Sweat", 0, 1);
        puppet.Parameter("Sign", 0, Enum.GetValues<Sign>().Length - 1, steps: true);
        puppet.Part("tears", 132, puppet.On("cheeks"), c =>
        {
            Drop(c, -52, cheek, .8f);
            Drop(c, 52, cheek, .8f);
        }).FadesBy("Tears");
        puppet.Part("sweat", 181, puppet.On("head"), c => Drop(c, 92, -38, 1.35f)).FadesBy("Sweat");
        foreach (var (sign, draw) in new (Sign, Action<SKCanvas>)[] { (Sign.Sparkle, Sparkle), (Sign.Vein, Vein), (Sign.Burst, Burst), (Sign.Sleep, Sleep) })
            puppet.Part("sign" + sign, 182, puppet.On("head"), draw).In("Sign", (float)sign);
    }

    static void Drop(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        using var drop = Curve.Closed($"0,-15! 8,1 5,10 0,12 -5,10 -8,1");
        c.Part(drop, Water, 1.6f, .35f);
        c.Spot(-2.5f, 2, 2, 3.2f, Tone.White, .6f);
    }, size);

    static void Sparkle(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-136f, -66f, 22f), (-154f, -34f, 11f), (140f, 66f, 15f) })
        {
            using var star = Geo.Star(x, y, r, 4, .32f);
            c.Line(star, Tone.White, 7);
            c.Part(star, Shades.Of(Tone.Hex("FFE27A")), 1.8f, 0);
        }
    }

    static void Vein(SKCanvas c)
    {
        using var line = Curve.Open($"-16,-5! -6,-6 -5,-16!");
        // White goes round all four quarters before red starts, or a later quarter's border would
        // cover red already drawn. The border is (13 - 6.5) / 2, or 3.25, on each side before
        // enlarging.
        foreach (var (color, width) in new[] { (Tone.White, 13f), (Tone.Red, 6.5f) })
            for (var i = 0; i < 4; i++) c.Move(160, -104, () => c.Line(line, color, width), 1.5f, i * 90 + 8);
    }

    static void Burst(SKCanvas c)
    {
        // Turns of -78, -48 and -18 fan the rays out up and to the left; they start 20 from the
        // centre, which stays empty.
        for (var i = -1; i <= 1; i++)
            c.Move(-108, -88, () =>
            {
                using var ray = Curve.Poly(-4, -20, 4, -20, 2, -54, -7, -54);
                c.Line(ray, Tone.White, 8);
                c.Part(ray, Shades.Of(Tone.Yellow), 2, 0);
            }, turn: -48 + i * 30);
    }

    static void Sleep(SKCanvas c)
    {
        foreach (var (x, y, size) in new[] { (112f, -96f, 26f), (138f, -128f, 34f), (172f, -164f, 44f) })
            c.Text("Z", x, y, TextStyle.Title.At(size), Tone.Lilac, Align.Center, Tone.Dusk, size * .24f);
    }
}
