using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// The place at the moment of a blow: it sinks into a night opposed to the colour of whoever strikes, so that both fighters stand out, and that colour shines
/// behind the struck one. Hard lines, which jump from frame to frame as long as all stand still, lead to where it lands.
/// </summary>
public sealed class StrokeField() : BriefStroke(arrival: .03f, stays: .44f, seconds: .78f)
{
    const int Lines = 48, BehindStrokes = HeroStroke.BehindFighters - 1;

    /// <summary>Beyond every edge of the screen, wherever the blow lands.</summary>
    const float Far = 70;

    /// <summary>How far the light reaches; the striker stands beyond its bright part.</summary>
    const float Shine = 15;

    /// <summary>How often in a second the lines jump.</summary>
    const float Jumps = 14;

    static readonly SKColor BlueNight = new(0x38, 0x40, 0x98), VioletNight = new(0x5C, 0x34, 0x90), WineNight = new(0x78, 0x28, 0x58),
        SeaNight = new(0x28, 0x50, 0x80);

    HeroStroke? _stroke;
    double _whiteUntil;

    /// <param name="white">for so many seconds nothing but dark lines is seen of the place</param>
    public void Play(HeroStroke stroke, double white)
    {
        (_stroke, _whiteUntil) = (stroke, Clock.UnscaledTime + white);
        Play(BehindStrokes, 1);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        if (_stroke is not { } stroke) return;
        var (left, isWhite) = (came * (1 - gone * gone), Clock.UnscaledTime < _whiteUntil);
        var night = pen.Fresh(isWhite ? SKColors.White : SKColors.White.Mix(NightFor(stroke.Color), left));
        if (!isWhite) night.BlendMode = SKBlendMode.Modulate;
        pen.Canvas.DrawPaint(night);

        stroke.Mesh.Clear();
        var brush = new StrokeBrush(stroke.Mesh, 1, 0, 1);
        if (!isWhite) brush.Disc(default, Shine, StrokeTone.Shine);
        var jump = (int)(Clock.UnscaledTime * Jumps) % 5 * Lines;
        for (var i = 0; i < Lines; i++) Line(brush, i, jump + i, gone, isWhite);
        stroke.Mesh.Draw(pen, left, isWhite ? SKBlendMode.SrcOver : SKBlendMode.Plus);
    }

    /// <summary>The place is multiplied by it.</summary>
    public static SKColor NightFor(SKColor colour)
    {
        colour.ToHsv(out var hue, out _, out _);
        return hue switch { < 70 or > 290 => BlueNight, < 180 => VioletNight, < 250 => WineNight, _ => SeaNight };
    }

    /// <summary>Every third is broad; as the blow burns out they draw back from its middle.</summary>
    static void Line(StrokeBrush brush, int i, int seed, float gone, bool isInk)
    {
        var isBroad = i % 3 == 0;
        var (way, half) = ((i + .8f * StrokeBrush.Chance(seed)) * MathF.Tau / Lines, (isBroad ? .036f : .018f) * (.6f + .8f * StrokeBrush.Chance(seed + 7)));
        var from = (isBroad ? 7 : 9) + 6 * StrokeBrush.Chance(seed + 3) + 30 * gone;
        Span<Vector2> one = [At(way, from), At(way - half, Far)], other = [At(way, from), At(way + half, Far)];
        brush.Band(one, other, isInk ? StrokeTone.Ink : isBroad ? StrokeTone.Ray : StrokeTone.White);
    }

    static Vector2 At(float way, float far) => new Vector2(MathF.Cos(way), MathF.Sin(way)) * far;
}
