/*
 * Paints a tower with four sails turning in front of it. Draw goes from far to near: Tower with
 * its windows and roof, then Sail four times around the origin, then the brass axle, which hides
 * where the arms meet. The layer's colour reaches the wall alone.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It stands among flowers, with cloth on its sails. 0 is the axle that these turn on.</summary>
static class Windmill
{
    const float Length = 210, Broad = 52;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Tower(c, Shades.Of(layer.Or(Tone.Hex("FFF0DC"))));
        var (wood, cloth) = (Shades.Of(Tone.Hex("C07A4A")), Shades.Of(Tone.Hex("FFF2DC")));
        // The extra 18 degrees set the cross aslant.
        for (var i = 0; i < 4; i++) c.Move(0, 0, () => Sail(c, wood, cloth), 1, 18 + i * 90);
        using var axle = Geo.Disc(0, 0, 15);
        c.Throw(axle, 3, 6);
        c.Part(axle, Shades.Brass, 1.6f, .6f);
    }

    static void Tower(SKCanvas c, Shades wall)
    {
        using var tower = Curve.Closed("-52,10! 52,10! 92,420! -92,420!");
        c.Part(tower, wall, 1.6f, 2.4f);
        c.Inside(tower, () =>
        {
            // Odd rows start 22 further on, half the step of 44, so the joints alternate like
            // masonry.
            for (var row = 0; row < 12; row++)
                for (var x = -96 + row % 2 * 22; x < 96; x += 44) c.Trace($"{x},{40 + row * 32}! {x + 24},{40 + row * 32}!", wall.Shade, 3);
        });
        foreach (var y in new[] { 96, 232 })
        {
            using var window = Curve.Closed($"-15,{y + 44}! -15,{y + 10} 0,{y - 6} 15,{y + 10} 15,{y + 44}!");
            c.Part(window, Shades.Of(Tone.Hex("6A78D8")), 3, .6f);
        }
        using var roof = Curve.Closed("-70,16! -52,-34 0,-74 52,-34 70,16!");
        c.Throw(roof, 0, 12);
        c.Part(roof, Shades.Of(Tone.Hex("8A6EDC")), 1.6f, 1.6f);
    }

    /// <summary>A ladder of laths beside its arm, and cloth before that.</summary>
    static void Sail(SKCanvas c, Shades wood, Shades cloth)
    {
        using var sheet = Geo.Round(new(2, -Length, Broad, -44), 3);
        c.Throw(sheet, 4, 8);
        c.Part(sheet, cloth, 1.6f, .7f);
        // Laths lie at -190, -166 and so on to -70; the next, -46, fails the test.
        for (var y = -Length + 20; y < -50; y += 24) c.Trace($"0,{y}! {Broad},{y}!", wood.Light, 3.4f);
        c.Trace($"{Broad / 2},{-Length}! {Broad / 2},-44!", wood.Light, 3.4f);
        // The arm comes last, to cover the inner ends of cloth and laths.
        c.Cord($"0,0! 0,{-Length - 10}!", wood, 11, 8);
    }
}
