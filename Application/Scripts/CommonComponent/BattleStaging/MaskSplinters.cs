using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>A few chips fly away from a blow, and fall: dark and small, so that the struck one is still seen.</summary>
static class MaskSplinters
{
    const int Large = 3, All = 9;
    const float Outline = .1f;

    static readonly SKColor _ink = new(0x20, 0x12, 0x4A), _shell = new(0x9A, 0x86, 0xE8);

    /// <param name="came">from 0 to 1 as the blow arrives</param>
    /// <param name="gone">from 0 to 1 as it burns out</param>
    public static void Draw(Pen pen, float came, float gone)
    {
        var line = pen.Fresh(_ink);
        (line.IsStroke, line.StrokeWidth, line.StrokeJoin) = (true, Outline, SKStrokeJoin.Miter);
        Draw(pen, line, came, gone);
        Draw(pen, pen.Fresh(_shell), came, gone);
    }

    /// <summary>One by one: for all in one outline, a mask as large as their whole flight would be painted for each frame.</summary>
    static void Draw(Pen pen, SKPaint paint, float came, float gone)
    {
        for (var i = 0; i < All; i++)
        {
            using var chip = Geo.Poly(0, Chip(i, came * .5f + gone, gone));
            pen.Canvas.DrawPath(chip, paint);
        }
    }

    static SKPoint[] Chip(int i, float flight, float fall)
    {
        var size = (i < Large ? .42f : .2f) * (1 + .6f * StrokeBrush.Chance(i + 30)) * (1 - fall * fall * fall);
        // the large ones fly apart, the small ones anywhere between them, and none up over the face
        var (sin, cos) = MathF.SinCos(MathF.PI * (.5f + .5f * (i < Large ? (float)i / Large : StrokeBrush.Chance(i + 11))));
        var way = 3 + (6 + 8 * StrokeBrush.Chance(i + 70)) * flight;
        var at = new SKPoint(cos * way, sin * way * .8f + 6 * fall * fall);
        var (turnSin, turnCos) = MathF.SinCos(i * 2.1f + fall * (i % 2 == 0 ? 4 : -3));
        return [At(-1, 0), At(.1f, .5f), At(1, .1f), At(-.2f, -.6f)];

        SKPoint At(float along, float across) =>
            at + new SKPoint((turnCos * along - turnSin * across) * size, (turnSin * along + turnCos * across) * size);
    }
}
