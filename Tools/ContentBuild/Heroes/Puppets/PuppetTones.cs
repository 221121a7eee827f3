using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Which few clear tones a stuff shows, by how much of the light it gets.</summary>
sealed class PuppetTones(Shades tone, Cloth cloth)
{
    readonly Vector3 _darker = tone.Darker().ToVector();
    readonly Vector3 _deeper = Vector3.Lerp(tone.Darker().ToVector() * tone.Darker().ToVector(), tone.Line.ToVector(), .15f);
    readonly SKColor _bounce = tone.Bounce();

    /// <summary>How far a border between two tones runs out: wool has no sharp ones.</summary>
    readonly float _soft = cloth == Cloth.Knit ? .11f : .004f;

    /// <summary>Where the shade begins.</summary>
    const float Border = .36f;

    /// <summary>How strong the deepest shade is, which would soil pale cloth.</summary>
    readonly float _depth = cloth is Cloth.Cotton or Cloth.Knit ? 0 : .55f - .35f * Vectors.Step(60, 80, Paleness(tone.Base));

    readonly SKColor _glow = cloth is Cloth.Cotton or Cloth.Knit ? Glowing(tone.Base) : default;

    public bool Glows => _glow.Alpha > 0;

    /// <summary>Dark cloth shows its form by light, pale cloth by shade.</summary>
    public static SKColor Glowing(SKColor color)
    {
        const float lighter = 10;
        color.ToHsl(out var hue, out var full, out var light);
        var lit = SKColor.FromHsl(hue, full, MathF.Min(100, light + lighter));
        return new SKColor(Gained(color.Red, lit.Red), Gained(color.Green, lit.Green), Gained(color.Blue, lit.Blue)).Thin(1 - Vectors.Step(34, 56, light));

        static byte Gained(byte from, byte to) => (byte)(Math.Max(0, to - from) * 255 / Math.Max(1, 255 - from));
    }

    static float Paleness(SKColor color)
    {
        color.ToHsl(out _, out _, out var light);
        return light;
    }

    /// <summary>By what its colour is multiplied.</summary>
    /// <param name="step">by how much the light changes within a pixel</param>
    public Vector3 Shade(float lit, float step)
    {
        var soft = MathF.Max(_soft, step);
        if (cloth == Cloth.Steel) return Mirrored(lit);
        var turning = cloth == Cloth.Cotton ? 0 : 1 - Over(.44f, .1f, lit);
        var shade = Vector3.Lerp(Vector3.One, _darker, MathF.Max(1 - Over(Border, soft, lit), turning * .22f));
        return Vector3.Lerp(shade, _deeper, (1 - Over(-.08f, soft, lit)) * _depth);
    }

    /// <summary>The light that lies over its colour.</summary>
    /// <param name="away">how far it turns to the side that gets light from the surroundings alone</param>
    public SKColor Gleam(float lit, float away)
    {
        if (away > .86f) return _bounce.Thin((cloth == Cloth.Steel ? 1.6f : .2f) * Vectors.Step(.86f, .93f, away));
        var shine = cloth switch
        {
            Cloth.Leather => MathF.Max(.2f * Over(.84f, .015f, lit), .85f * Over(.93f, .008f, lit)),
            Cloth.Steel => MathF.Max(.95f * Over(.9f, .015f, lit), .5f * Between(.2f, .32f, lit)),
            _ => 0,
        };
        return tone.Light.Mix(SKColors.White, cloth == Cloth.Steel ? .6f : 0).Thin(shine);
    }

    /// <summary>By how much cloth grows lighter wherever it is not in the shade. It is screened, so that prints and seams show through.</summary>
    public SKColor Glow(float lit, float step) => _glow.Thin(Over(Border, MathF.Max(_soft, step), lit));

    /// <summary>Bright sky, the dark horizon with hard edges, and ground that is lit again.</summary>
    Vector3 Mirrored(float lit)
    {
        var ground = Vector3.Lerp(Vector3.One, _darker, .6f);
        var horizon = Vector3.Lerp(_darker * _darker, tone.Line.ToVector(), .35f);
        return lit > .47f ? Vector3.Lerp(horizon, Vector3.One, Over(.64f, .02f, lit)) : Vector3.Lerp(ground, horizon, Over(.36f, .03f, lit));
    }

    static float Between(float from, float to, float lit) => Over(from, .025f, lit) * (1 - Over(to, .025f, lit));

    static float Over(float border, float soft, float lit) => Vectors.Step(border - soft, border + soft, lit);
}
